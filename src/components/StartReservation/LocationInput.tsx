// Filled next.
import type { StyleProp, ViewStyle } from 'react-native';

export interface LocationInputProps {
  /** The field is for the return branch of a one-way trip. */
  isOneWay?: boolean;
  placeholder?: string;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Looks like a text field, and opens the search for a branch. */
export function LocationInput(_props: LocationInputProps) {
  return null;
}
