// Filled next.
import { memo } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';

export interface ShortButtonProps {
  /** Whether the picker is open: turns the chevron. */
  open?: boolean;
  /** The button was pressed. */
  setOpen?: (event: GestureResponderEvent) => void;
  /** Right of the chevron. */
  label?: string;
  accessibilityLabel?: string;
  dropdownContainerStyle?: StyleProp<ViewStyle>;
  /** "Dropdown" when absent. */
  testID?: string;
}

/** A compact trigger of a picker, for the right end of an input. */
export const ShortButton = memo(function ShortButton(_props: ShortButtonProps) {
  return null;
});
