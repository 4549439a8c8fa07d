// Filled next.
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

import type { IconName } from '../../icons';
import type { TextButtonProps } from './TextButton';

export interface TextButtonWithIconProps
  extends Omit<TextButtonProps, 'multiline' | 'contentStyle' | 'accessible'> {
  leftIconName?: IconName;
  rightIconName?: IconName;
  /** By `textSize` when absent. */
  leftIconSize?: number;
  /** By `textSize` when absent. */
  rightIconSize?: number;
  /** The label's colour when absent. */
  rightIconColor?: ColorValue;
  /** Added to the icon's margin. */
  leftIconStyle?: StyleProp<ViewStyle>;
  /** Added to the icon's margin. */
  rightIconStyle?: StyleProp<ViewStyle>;
  /** "TextButtonWithIcon_container" when absent. */
  testID?: string;
}

export function TextButtonWithIcon(_props: TextButtonWithIconProps) {
  return null;
}
