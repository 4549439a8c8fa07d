// Filled next.
import type { StyleProp, ViewStyle } from 'react-native';

import type { TextInputProps } from '../text-input';

export interface DropdownInputOption<Value> {
  /** Shown in the list, and in the field once chosen. */
  label: string;
  value: Value;
}

/** All other inputs go to the `TextInput`, and win over the dropdown's own. */
export interface DropdownInputProps<Value> extends TextInputProps {
  items: readonly DropdownInputOption<Value>[];
  /** The chosen option's value, or null as soon as somebody types. */
  onSelectItem: (value: Value | null) => void;
  /** The highlighted option. */
  selectedValue?: Value;
  /** Chosen once, when the input first shows. */
  preselectedValue?: DropdownInputOption<Value>;
  /** Beside the chevron. */
  expandLabel?: string;
  listContainerStyle?: StyleProp<ViewStyle>;
}

export function DropdownInput<Value>(_props: DropdownInputProps<Value>) {
  return null;
}
