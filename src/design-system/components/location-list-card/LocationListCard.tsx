// Filled next.
import type { GestureResponderEvent } from 'react-native';

export interface LocationListCardProps {
  name: string;
  address: string;
  /** The round button at the right; the rest of the card does nothing. */
  onPress: (event: GestureResponderEvent) => void;
}

export function LocationListCard(_props: LocationListCardProps) {
  return null;
}
