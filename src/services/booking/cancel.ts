import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { cancelReservation, retrieveReservation } from '../calls/booking';
import { sendOnce, type Change } from '../lost-answer';
import { forgetFirstReservation } from '../saved-reservations';
import { ofBooking, type KnownBooking } from './own-records';
import { forgetBookedTrips } from './reservation';

export const cancelBooking = (booking: KnownBooking): Promise<unknown> =>
  cancelOnce(booking, options =>
    cancelReservation(
      { confirmation_number: booking.confirmationNumber },
      { ...options, of: ofBooking(booking) },
    ),
  );

/**
 * Sends a cancellation once. After a lost answer the server is asked for the booking; when that stands, it is in the
 * session again. `waitFor` gets the question.
 */
export async function cancelOnce<Answer extends { cancelled?: undefined }>(
  booking: KnownBooking,
  send: Change<Answer, void>['send'],
  waitFor = (question: Promise<void>): Promise<void> => question,
): Promise<Answer | undefined> {
  // Not after the answer: when the app is closed before it, the dashboard would ask to save what is cancelled.
  forgetFirstReservation(booking.confirmationNumber);
  const answer = await sendOnce({
    name: `cancel ${booking.confirmationNumber}`,
    matter: 'booking',
    send,
    ask: options => waitFor(retrieveReservation(booking, options)),
    // Whatever can still be found stands.
    isDone: () => false,
    refusalWhenDone: TOVOErrorCode.RENTAL_NOT_FOUND_OR_INVALID,
    holds: { news: { kind: 'cancelled', number: booking.confirmationNumber } },
  });
  forgetBookedTrips();
  return answer;
}
