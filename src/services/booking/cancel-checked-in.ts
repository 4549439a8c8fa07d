import type { CheckInTicket, TicketVehicle } from '@/client-library/records';
import { cancelPostCheckInRes } from '../calls/booking';
import { cancelOnce } from './cancel';
import { bookingOfTicket, ofCheckIn } from './own-records';

/**
 * Cancels the booking of a ticket that is checked in, once, and tells which car it had. `waitFor` gets the question after
 * a lost answer, so that a screen can show a loader meanwhile.
 */
export async function cancelCheckedIn(
  ticket: CheckInTicket | undefined,
  waitFor: (question: Promise<void>) => Promise<void>,
): Promise<TicketVehicle | undefined> {
  const booking = bookingOfTicket(ticket);
  const answer = await cancelOnce(
    booking,
    options => cancelPostCheckInRes({ ...options, of: ofCheckIn(booking) }),
    waitFor,
  );
  return (answer ? answer.session.check_in?.ticket : ticket)?.car_class_details;
}
