import { icons, type IconName } from './icons';
import type { IconDrawingProps } from './types';

export interface IconProps extends IconDrawingProps {
  name: IconName;
  /** Width and height. Artwork that isn't square takes `width` and `height` instead. */
  size?: number;
}

/** An icon of the set, as screens use it. */
export function Icon({ name, size, ...drawing }: IconProps) {
  const Drawing = icons[name];
  return <Drawing width={size} height={size} {...drawing} />;
}
