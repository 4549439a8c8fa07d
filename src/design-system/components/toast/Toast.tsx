// Filled next.
import type { ColorValue, StyleProp, TextStyle, ViewStyle } from 'react-native';

import type { ToastPosition } from './constants';

export interface ToastProps {
  /** The entry of `ToastIds` that shows it. `ToastControl` gives it. */
  toastId?: string;
  text?: string;
  /** "top" when absent. */
  position?: ToastPosition;
  /** Right above the keyboard, in place of `position`. */
  positionBasedOnKeyboard?: boolean;
  /** White when absent. */
  textColor?: ColorValue;
  /** Style of the bar. */
  style?: StyleProp<ViewStyle>;
  /** `ToastControl` gives it. */
  onPress?: () => void;
  /** Milliseconds until it hides, 5000 when absent; null keeps it. */
  autoDimissTimeout?: number | null;
  textFlexStyle?: StyleProp<TextStyle>;
  textContainerStyle?: StyleProp<ViewStyle>;
  /** The last word on the layer that places the bar. */
  animatedViewStyles?: StyleProp<ViewStyle>;
  /** The words when `text` has none. */
  getDebugText?: () => string;
  /** "pressableContainer" when absent. */
  testID?: string;
}

export interface ToastUIProps extends ToastProps {
  /** Where the top of the keyboard puts the toast. */
  toastPosition: number;
  isKeyboardVisible: boolean;
}

function ToastUI(_props: ToastUIProps) {
  return null;
}

function ToastOfStore(_props: ToastProps) {
  return null;
}

/** A bar over the screen that shows while the store names its id; `Toast.ToastUI` is its look alone. */
export const Toast = Object.assign(ToastOfStore, { ToastUI });
