import { useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { IconSize, useTextSize } from '@/design-system/theme';

const SMALLEST = 20;
const TALL_WINDOW = 800;

/** Room above the controls of the drawer's header: less of it, in proportion, on tall phones. */
export function useDynamicPadding(): number {
  const { height } = useWindowDimensions();
  const { top } = useSafeAreaInsets();
  // A large title rises above the icons that it stands between.
  const titleRoom = (useTextSize().lineHeightOf('bodyLg') + IconSize.large) / 2;
  return Math.max(SMALLEST, titleRoom, height * (height <= TALL_WINDOW ? 0.04 : 0.03)) + top;
}
