import type { Selector } from '../selecting';
import { selectReservationSession } from './reservation-view';

export interface RentalTimes {
  pickUpTime?: string;
  returnTime?: string;
  pickUpTimeUtc?: string;
}

/** Of the booking in the session, or of its check-in ticket when that knows them better. */
export const selectCheckedInAwarePickReturnTimes: Selector<RentalTimes> = selectReservationSession;
