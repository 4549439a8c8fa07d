/*
 * Works out what the icons add to a bundle, by building a screen with an icon and one with bare
 * shapes and subtracting their sizes. Both rows read the same pair of builds, each by its own file
 * ending.
 */
import { buildForSizes, sizeOf } from '../builds';
import type { Row } from '../row';

export const rows: Row[] = [
  { name: 'icons, web bundle', unit: 'KB', measure: () => sizeOfIcons('.js') },
  { name: 'icons, Android bundle', unit: 'KB', measure: () => sizeOfIcons('.hbc') },
];

const SCREEN = `
  import { Icon } from '@/design-system/icons';
  export default () => <Icon name="car" size={24} />;`;

/** Has what every drawing needs, and the app needs anyway. */
const SCREEN_WITHOUT_ICONS = `
  import { Circle, Path, Rect, Svg } from 'react-native-svg';
  import { Colors } from '@/design-system/theme';
  export default () => <Svg><Circle fill={Colors.black} /><Path /><Rect /></Svg>;`;

let builds: Promise<{ icons: string; none: string }> | undefined;

async function build() {
  const icons = await buildForSizes('icons', SCREEN);
  const none = await buildForSizes('no-icons', SCREEN_WITHOUT_ICONS);
  return { icons, none };
}

async function sizeOfIcons(ending: string): Promise<number> {
  const { icons, none } = await (builds ??= build());
  // With 512,000 bytes against 409,600 the difference is 102,400, and the row shows 100 KB.
  return (sizeOf(icons, ending) - sizeOf(none, ending)) / 1024;
}
