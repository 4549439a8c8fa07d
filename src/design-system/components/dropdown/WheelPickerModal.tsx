// Filled next.
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';

import type { WheelProps } from './Wheel';

export interface WheelPickerModalProps<Value> {
  isVisible?: boolean;
  wheelProps: WheelProps<Value>;
  /** Nothing but this button closes the sheet. */
  onDonePress?: (event: GestureResponderEvent) => void;
  modalContainerStyle?: StyleProp<ViewStyle>;
  innerModalContainerStyle?: StyleProp<ViewStyle>;
  wheelHeaderStyle?: StyleProp<ViewStyle>;
  doneButtonStyle?: StyleProp<ViewStyle>;
}

/** A sheet at the bottom of the screen with a wheel to choose from. */
export function WheelPickerModal<Value>(_props: WheelPickerModalProps<Value>) {
  return null;
}
