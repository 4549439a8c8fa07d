import type { TicketVehicle } from '@/client-library/records';
import { globalState } from '@/state/global-store';
import { selectCheckInTicketObject } from '@/state/selectors/check-in-session';
import { cancelPostCheckInRes } from '../calls/booking';
import { cancelOnce } from './cancel';

/** What was cancelled. */
interface CancelledBooking {
  number: string;
  car?: TicketVehicle;
}

/**
 * Cancels the booking whose check-in is open, once. `waitFor` gets the question after a lost answer, so that a screen can
 * show a loader meanwhile.
 */
export async function cancelCheckedIn(
  waitFor: (question: Promise<void>) => Promise<void>,
): Promise<CancelledBooking> {
  const ticket = selectCheckInTicketObject(globalState());
  const { confirmation_number: number = '', driver_info: driver } = ticket ?? {};
  const booking = {
    confirmationNumber: number,
    firstName: driver?.first_name ?? '',
    lastName: driver?.last_name ?? '',
  };
  const answer = await cancelOnce(booking, cancelPostCheckInRes, waitFor);
  return { number, car: (answer ? answer.session.check_in?.ticket : ticket)?.car_class_details };
}
