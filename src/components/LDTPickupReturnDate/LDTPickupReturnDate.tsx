import type { RouteDestination } from '@/navigation';
import type { DateTimeField } from '@/state/app-ui-state';

export interface LDTPickupReturnDateProps {
  /** As shown. Empty when not chosen, as the other three. */
  pickupDateString: string;
  /** "HH:mm" */
  pickupTimeString: string;
  returnDateString: string;
  /** "HH:mm" */
  returnTimeString: string;
  /** Where a date is picked. */
  calendarPath: RouteDestination;
  /** Where a time is picked. */
  timePickerPath: RouteDestination;
  /** Remembers which of the four is being picked, before its page opens. */
  setSelectedDateTimeOption: (option: DateTimeField) => void;
}

/** Dates and times of pick-up and return; a press on one leads to where it is picked. */
export function LDTPickupReturnDate(_props: LDTPickupReturnDateProps) {
  return null;
}
