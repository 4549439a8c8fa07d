// Filled next.
import type { GestureResponderEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { IconButtonProps } from '../icon-button';

export interface HeaderProps {
  title?: string;
  /** The left icon button, 24 units and white unless it says otherwise. */
  leftIconProps?: IconButtonProps;
  /** The right icon button, 24 units and white unless it says otherwise. */
  rightIconProps?: IconButtonProps;
  /** A text button right of the left icon. */
  leftIconLabel?: string;
  /** A text button left of the right icon. */
  rightIconLabel?: string;
  onPressLeftLabel?: (event: GestureResponderEvent) => void;
  onPressRightLabel?: (event: GestureResponderEvent) => void;
  headerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  /** "Header" when absent. */
  testID?: string;
}

export function Header(_props: HeaderProps) {
  return null;
}
