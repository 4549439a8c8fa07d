// Filled next.
import type { GestureResponderEvent } from 'react-native';

export interface RentalFooterCtasProps {
  firstCtaLabel: string;
  onFirstCtaPress?: (event: GestureResponderEvent) => void;
  secondCtaLabel: string;
  /** Opens the search for a branch when absent. */
  onSecondCtaPress?: (event: GestureResponderEvent) => void;
  /** The button with the telephone. */
  thirdCtaLabel: string;
  onThirdCtaPress?: (event: GestureResponderEvent) => void;
  /** "RentalFooterCtasContainer" when absent. */
  testID?: string;
}

export function RentalFooterCtas(_props: RentalFooterCtasProps) {
  return null;
}
