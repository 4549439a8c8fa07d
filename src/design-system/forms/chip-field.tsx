// Filled next.
import type { ColorValue, StyleProp, ViewStyle } from 'react-native';

import type { IconName } from '../icons';

export interface ChipFieldProps {
  chipContent: string;
  onChipXPress: () => void;
  /** The red border. */
  error?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  chipContainerStyle?: StyleProp<ViewStyle>;
  iconWrapperStyle?: StyleProp<ViewStyle>;
}

/** A filled field, folded to a chip with an X. */
export function ChipField(_props: ChipFieldProps) {
  return null;
}

export interface ErrorMessageProps {
  text: string;
  /** Red when absent. */
  color?: ColorValue;
  /** "caution2" when absent. */
  iconName?: IconName;
  style?: StyleProp<ViewStyle>;
  /** "errorMessageContainer" when absent. */
  testID?: string;
}

/** The line under a field that failed. */
export function ErrorMessage(_props: ErrorMessageProps) {
  return null;
}

export interface FormTextFieldProps {
  label: string;
  content?: string;
  style?: StyleProp<ViewStyle>;
}

/** A value that can't be changed, with its label. */
export function FormTextField(_props: FormTextFieldProps) {
  return null;
}
