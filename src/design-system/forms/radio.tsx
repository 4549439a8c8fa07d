// Filled next.
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

import type { TextVariant } from '../theme';

export const RadioGroupTestIds = { container: 'RadioGroup_container' } as const;

export const RadioButtonTestID = {
  Selected_Icon: 'Selected_Icon',
  Unselected_Icon: 'Unselected_Icon',
  Disabled_Icon: 'Disabled_Icon',
  Error_Icon: 'Error_Icon',
  Label: 'Radio_Label',
  Error_Message: 'Error_Message',
} as const;

export type RadioStatus = 'selected' | 'unselected' | 'disabled' | 'error';

export interface RadioButtonProps {
  title: string;
  /** "unselected" when absent. */
  status?: RadioStatus;
  onPress?: () => void;
  /** Under the row while the status is "error". */
  errorMessage?: string;
  textColor?: ColorValue;
  iconColor?: ColorValue;
  /** "bodySm" when absent. */
  textVariant?: TextVariant;
  style?: StyleProp<ViewStyle>;
}

export function RadioButton(_props: RadioButtonProps) {
  return null;
}

/** The `id` is the button's own in its group. */
export interface RadioGroupButton extends Omit<RadioButtonProps, 'style' | 'textVariant'> {
  id: string;
}

export interface RadioGroupProps {
  buttons: readonly RadioGroupButton[];
  /** Takes no presses, and shows it. */
  disableSelections?: boolean;
  testID?: string;
}

export function RadioGroup(_props: RadioGroupProps) {
  return null;
}
