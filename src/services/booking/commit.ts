import type { CommitRecord } from '@/client-library/records';
import type { DeliveryCollectionEntry } from '@/state/app-ui-state';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { formatCommitReservationRequest } from '@/state/formatters/reservation';
import { globalState } from '@/state/global-store';
import { selectDeliveryCollectionInfo } from '@/state/selectors/app-ui';
import { selectBookingDriver } from '@/state/selectors/booking-driver';
import { selectCommitState } from '@/state/selectors/commit-state';
import { selectOfferedStops } from '@/state/selectors/contract';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { commitReservation } from '../calls/booking';
import { sendOnce } from '../lost-answer';
import { getNumberToCall } from './number-to-call';
import { describeTrip, findTrip, forgetTrip, noteTrip } from './trip-in-doubt';

/** What books, or ends a change. */
interface CommitBody extends CommitRecord {
  delivery?: DeliveryCollectionEntry;
  collection?: DeliveryCollectionEntry;
}

/**
 * All that the user has filled in. Paying now goes with the session in which the bank has accepted a card; a change
 * that needs no new card, with the one that has paid.
 */
export function makeCommitBody(cardSessionId?: string): CommitBody {
  const state = globalState();
  const { selectedPaymentMethod, chargeType } = selectReservationSession(state);
  const { driver_info, ...filledIn } = formatCommitReservationRequest(
    selectCommitState(state) ?? {},
    selectedPaymentMethod,
  );
  const isPaidNow = Boolean(cardSessionId) || chargeType === ChargeTypeConsts.PREPAY;
  const { firstName, lastName } = selectBookingDriver(state);
  const { delivery, collection } = selectDeliveryCollectionInfo(state);
  // What was agreed for a booking stays while it is changed.
  const offered = selectModifyReservation(state)
    ? { delivery: true, collection: true }
    : selectOfferedStops(state);
  return {
    ...filledIn,
    driver_info: {
      ...driver_info,
      ...(firstName && { first_name: firstName }),
      ...(lastName && { last_name: lastName }),
    },
    ...(isPaidNow && paidByCard(cardSessionId ?? selectedPaymentMethod?.payment_session_id)),
    ...(delivery && offered.delivery && { delivery: withNumberToCall(delivery) }),
    ...(collection && offered.collection && { collection: withNumberToCall(collection) }),
  };
}

/** The server has no place for the country of the phone. */
function withNumberToCall(stop: DeliveryCollectionEntry): DeliveryCollectionEntry {
  if (!stop.phone) return stop;
  const phone = { ...stop.phone, phone_number: getNumberToCall(stop.phone), country_code: undefined };
  return { ...stop, phone };
}

/**
 * In place of whoever was to be billed, or to pay at the pick-up. That choice counts again when the renter pays later.
 */
const paidByCard = (sessionId: string | undefined): CommitRecord => ({
  billing_account: undefined,
  billing_account_type: undefined,
  payment_ids: sessionId ? [sessionId] : undefined,
  payment_method: sessionId ? { payment_session_id: sessionId } : undefined,
});

/**
 * Books once, from whichever screen. It completes when the booking stands, also when only the server could tell. While
 * that is unknown, each further try first asks again, and so does whatever else would change a booking.
 */
export async function commitBooking(
  body: CommitBody,
  params?: Parameters<typeof commitReservation>[1],
): Promise<void> {
  const trip = describeTrip();
  await sendOnce({
    // With another driver or card it is another try: what holds may not pass for it.
    name: `booking ${JSON.stringify([trip, body])}`,
    send: options => {
      noteTrip(trip);
      return commitReservation(body, params, options);
    },
    ask: async options => {
      const outcome = await findTrip(trip, options);
      if (outcome === 'lost') throw new Error('The session of the booking is gone.');
      return outcome;
    },
    isDone: outcome => outcome === 'done',
    holds: { matter: 'booking', news: { kind: trip.kind, number: trip.number }, onEnd: forgetTrip },
  });
}
