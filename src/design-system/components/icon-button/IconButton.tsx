import type { Ref } from 'react';
import {
  TouchableOpacity,
  type AccessibilityRole,
  type AccessibilityState,
  type ColorValue,
  type GestureResponderEvent,
  type LayoutChangeEvent,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';

import { asArrowBack } from '@/platform/taps';
import { Icon, type IconProps } from '../../icons';
import { Colors, Sizes } from '../../theme';

export const IconButtonTestID = 'IconButton';

export const iconButtonHitSlop = {
  top: Sizes.medium,
  bottom: Sizes.medium,
  left: Sizes.medium,
  right: Sizes.medium,
};

/** All other inputs go to the icon. */
export interface IconButtonProps extends IconProps {
  /** Gets the pressable box. */
  ref?: Ref<View>;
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
  /** "button" when absent. */
  buttonAccessibilityRole?: AccessibilityRole;
  /** Size and place of the pressable box. */
  onLayout?: (event: LayoutChangeEvent) => void;
  /** "IconButton" when absent. */
  testID?: string;
}

export function IconButton({
  ref,
  onPress,
  disabled = false,
  disabledWithNoStyle = false,
  onDisabledPress,
  color = Colors.primary3,
  viewStyle,
  buttonAccessibilityLabel,
  buttonAccessibilityHint,
  buttonAccessibilityState,
  buttonAccessibilityRole = 'button',
  testID = IconButtonTestID,
  onLayout,
  ...icon
}: IconButtonProps) {
  const isDisabled = disabled || disabledWithNoStyle;
  return (
    <TouchableOpacity
      ref={ref ?? (icon.name === 'chevronLeft' ? asArrowBack : undefined)}
      accessibilityRole={buttonAccessibilityRole}
      accessibilityLabel={buttonAccessibilityLabel}
      accessibilityHint={buttonAccessibilityHint}
      accessibilityState={buttonAccessibilityState}
      hitSlop={iconButtonHitSlop}
      disabled={isDisabled && !onDisabledPress}
      onPress={isDisabled ? onDisabledPress : onPress}
      onLayout={onLayout}
      testID={testID}
      style={[viewStyle, disabled && { backgroundColor: Colors.secondary8 }]}
    >
      <Icon {...icon} color={color} />
    </TouchableOpacity>
  );
}
