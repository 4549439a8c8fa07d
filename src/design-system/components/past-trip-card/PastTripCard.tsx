// Filled next.
import type { GestureResponderEvent } from 'react-native';

export interface PastTripCardProps {
  /** The dates of the rental. */
  title: string;
  /** The branch. */
  subtitle: string;
  rentalAgreementNumber: string;
  vehicleModel: string;
  /** The button that shows the receipt. */
  onPress: (event: GestureResponderEvent) => void;
  /** Of the title, "PastTripCard" when absent. */
  testID?: string;
}

export function PastTripCard(_props: PastTripCardProps) {
  return null;
}
