// Filled next.
import type { GestureResponderEvent } from 'react-native';

import type { CheckboxStatus } from '../checkbox';

export interface KeepTrackOfReservationProps {
  title: string;
  /** Beside the check box. */
  label: string;
  checkBoxStatus: CheckboxStatus;
  handleSwitchCheckBoxStatus: (event: GestureResponderEvent) => void;
  onIconPressed: (event: GestureResponderEvent) => void;
  /** "KeepTrackOfReservation" when absent. */
  testID?: string;
}

export function KeepTrackOfReservation(_props: KeepTrackOfReservationProps) {
  // Null draws nothing, so no prop has an effect on the screen, the testID isn't found there, and
  // neither handler is called.
  return null;
}
