import { Icon as SetIcon, type IconProps as SetIconProps } from '../../icons';

export const IconTestID = 'Icon';

type IconProps = Omit<SetIconProps, 'width' | 'height'>;

/** The square icon that the design system's own components draw. Screens take the one of the icon set. */
export function Icon({ testID = IconTestID, ...icon }: IconProps) {
  return <SetIcon testID={testID} {...icon} />;
}
