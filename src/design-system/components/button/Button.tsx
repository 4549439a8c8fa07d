// Filled next.
import type {
  ColorValue,
  DimensionValue,
  GestureResponderEvent,
  StyleProp,
  TextStyle,
  ViewStyle,
} from 'react-native';

import type { IconName } from '../../icons';
import type { LoadingAnimation } from '../loader';

export interface ButtonProps {
  label?: string;
  onPress?: (event: GestureResponderEvent) => void;
  /** Takes the presses of a disabled button, which keeps its disabled look. */
  onDisabledPress?: (event: GestureResponderEvent) => void;
  /** Filled ("primary", when absent) or outlined. */
  variant?: 'primary' | 'secondary';
  /** The form for green surfaces. */
  onColor?: boolean;
  disabled?: boolean;
  /** "large" when absent. */
  size?: 'small' | 'medium' | 'large';
  leftIconName?: IconName;
  rightIconName?: IconName;
  /** Added to the left icon's margin. */
  leftIconStyle?: StyleProp<ViewStyle>;
  /** Shows a loader in the label's place. Presses go on; set `disabled` too where they must not. */
  loading?: boolean;
  /** What the loader plays; by the button's look when absent. */
  loadingAnimation?: LoadingAnimation;
  loaderStyle?: StyleProp<ViewStyle>;
  /** Colours the label alone, not the icons. */
  labelColor?: ColorValue;
  labelStyle?: StyleProp<TextStyle>;
  labelDecorationLine?: 'none' | 'underline';
  width?: DimensionValue;
  borderRadius?: number;
  paddingBottom?: DimensionValue;
  /** Style of the view around the button. */
  containerStyle?: StyleProp<ViewStyle>;
  /** The last word on the button's own box. */
  touchableContainerStyle?: StyleProp<ViewStyle>;
  /** The label when absent. */
  accessibilityLabel?: string;
  accessibilityHint?: string;
  /** "Button" when absent. */
  testID?: string;
}

export function Button(_props: ButtonProps) {
  return null;
}
