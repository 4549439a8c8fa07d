// Filled next.
import { memo } from 'react';
import type { DimensionValue, GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';

import type { TextVariant } from '../../theme';
import { ShortButton } from '../short-button';
import { WheelPickerModal } from './WheelPickerModal';

export interface DropdownProps {
  /** Whether the picker is open: turns the chevron. */
  open?: boolean;
  /** The field was pressed. */
  setOpen?: (event: GestureResponderEvent) => void;
  /** The current choice. */
  label?: string;
  accessibilityLabel?: string;
  /** Above the field. */
  title?: string;
  /** "bodySmBold" when absent. */
  titleVariant?: TextVariant;
  /** Puts " *" behind the title. */
  required?: boolean;
  /** The line under the field, and red borders. */
  errorMessage?: string;
  /** "98%" when absent. */
  width?: DimensionValue;
  dropdownContainerStyle?: StyleProp<ViewStyle>;
  /** The caller draws the container: no grey, and no `dropdownContainerStyle`. */
  useExternalContainer?: boolean;
  /** "Dropdown" when absent. */
  testID?: string;
}

function ClosedField(_props: DropdownProps) {
  return null;
}

/** The closed field. The caller wires it to a `Dropdown.WheelPickerModal`. */
export const Dropdown = Object.assign(memo(ClosedField), { WheelPickerModal, ShortButton });
