import type { TicketVehicle } from '@/client-library/records';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { globalState } from '@/state/global-store';
import { selectCheckInTicketObject } from '@/state/selectors/check-in-session';
import { cancelPostCheckInRes, retrieveReservation } from '../calls/booking';
import { sendOnce } from '../lost-answer';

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
  const answer = await sendOnce({
    name: `cancel ${number}`,
    send: cancelPostCheckInRes,
    ask: options =>
      waitFor(
        retrieveReservation(
          {
            confirmationNumber: number,
            firstName: driver?.first_name ?? '',
            lastName: driver?.last_name ?? '',
          },
          options,
        ),
      ),
    // Whatever can still be found stands.
    isDone: () => false,
    refusalWhenDone: TOVOErrorCode.RENTAL_NOT_FOUND_OR_INVALID,
  });
  return { number, car: (answer ? answer.session.check_in?.ticket : ticket)?.car_class_details };
}
