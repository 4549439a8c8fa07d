// Filled next.
import type {
  AccessibilityState,
  ColorValue,
  GestureResponderEvent,
  LayoutChangeEvent,
  StyleProp,
  ViewStyle,
} from 'react-native';

import type { IconProps } from '../../icons';
import { Sizes } from '../../theme';

export const IconButtonTestID = 'IconButton';

export const iconButtonHitSlop = {
  top: Sizes.medium,
  bottom: Sizes.medium,
  left: Sizes.medium,
  right: Sizes.medium,
};

/** All other inputs go to the icon. */
export interface IconButtonProps extends IconProps {
  onPress?: (event: GestureResponderEvent) => void;
  /** Disabled, with the disabled look. */
  disabled?: boolean;
  /** Disabled, but looking as usual. */
  disabledWithNoStyle?: boolean;
  /** Takes the presses of a disabled button. */
  onDisabledPress?: (event: GestureResponderEvent) => void;
  /** Bright green when absent. */
  color?: ColorValue;
  /** Style of the pressable box around the icon. */
  viewStyle?: StyleProp<ViewStyle>;
  /** What screen readers say. The icon's own `accessibilityLabel` doesn't name the button. */
  buttonAccessibilityLabel?: string;
  buttonAccessibilityHint?: string;
  buttonAccessibilityState?: AccessibilityState;
  /** Size and place of the pressable box. */
  onLayout?: (event: LayoutChangeEvent) => void;
  /** "IconButton" when absent. */
  testID?: string;
}

export function IconButton(_props: IconButtonProps) {
  return null;
}
