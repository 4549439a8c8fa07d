import { icons, type IconDrawingProps, type IconName } from '../../icons';

export const IconTestID = 'Icon';

export interface IconProps extends Omit<IconDrawingProps, 'width' | 'height'> {
  name: IconName;
  /** Width and height. */
  size?: number;
}

/** The square icon that the design system's own components draw. Screens take the one of the icon set. */
export function Icon({ name, size, testID, ...drawing }: IconProps) {
  const Drawing = icons[name];
  return <Drawing width={size} height={size} testID={testID ?? IconTestID} {...drawing} />;
}
