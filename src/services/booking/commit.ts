import type { CommitRecord } from '@/client-library/records';
import { CONFIG } from '@/client-library/config/config';
import type { ApiError } from '@/foundation/api-errors';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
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
import { isLostAnswer, sendOnce } from '../lost-answer';
import { sessionExpired } from '../send';
import { confirmRenter } from '../session';
import { inTurn } from '../turns';
import { getNumberToCall } from './number-to-call';
import { assertOffer, getShownOffer, hearUnread } from './offer';
import { selectIsAgeOpen } from './renter-age';
import { forgetBookedTrips } from './reservation';
import { describeTrip, findTrip } from './trip-in-doubt';
import { forgetTrip, noteTrip } from './trip-note';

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
  const { selectedPaymentMethod, chargeType, cardDetails } = selectReservationSession(state);
  const { driver_info, ...filledIn } = formatCommitReservationRequest(
    selectCommitState(state) ?? {},
    selectedPaymentMethod,
  );
  const isPaidNow = Boolean(cardSessionId) || chargeType === ChargeTypeConsts.PREPAY;
  const paidBefore = selectedPaymentMethod?.payment_session_id;
  // A card that was named for the pick-up has paid nothing yet.
  const hasPaid = cardDetails !== undefined;
  // What has paid pays nothing once the renter pays later, or with points. What was chosen for that stays.
  const isLeftOver =
    !isPaidNow && hasPaid && paidBefore !== undefined && filledIn.payment_ids?.includes(paidBefore);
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
    ...(isPaidNow && paidByCard(cardSessionId ?? paidBefore)),
    ...(isLeftOver && { payment_ids: undefined, payment_method: undefined }),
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

/** Whether anything is booked the server has to tell. */
const unreadable: ApiError = {
  code: TOVOErrorCode.ERR_BAD_RESPONSE,
  message: CONFIG.ERROR_DEFAULT,
  exception: 'The answer holds no booking',
};

/** The review shows what the booking costs with the right one. */
const otherAge: ApiError = {
  code: TOVOErrorCode.ERR_CANCELED,
  message: 'The booking was begun with another age than that of the member.',
};

/**
 * Books once, from whichever screen. It completes when the booking stands, also when only the server could tell. While
 * that is unknown, each further try first asks again, and so does whatever else would change a booking. What is
 * booked is read only when it is clear who books. Nothing is when that would be something else than the review has shown.
 */
export async function commitBooking(makeBody: () => CommitBody, isForProfile?: () => boolean): Promise<void> {
  const shown = getShownOffer();
  const confirmation = confirmRenter();
  // Whoever leaves the wait meanwhile books nothing.
  if (confirmation) await inTurn(undefined, () => confirmation);
  if (selectIsAgeOpen(globalState())) throw otherAge;
  const body = makeBody();
  const params = isForProfile && { profileUpdate: isForProfile() };
  const trip = describeTrip();
  await sendOnce({
    // With another driver or card it is another try: what holds may not pass for it.
    name: `booking ${JSON.stringify([trip, body])}`,
    matter: 'booking',
    send: async options => {
      await hearUnread(options);
      assertOpen();
      assertOffer(shown);
      noteTrip(trip);
      const answer = await commitReservation(body, params, options);
      if (!answer.session?.prax?.reservation?.confirmation_number) throw unreadable;
      return answer;
    },
    ask: options => findTrip(trip, options),
    isDone: outcome => outcome === 'done',
    isLost: outcome => outcome === 'lost',
    holds: {
      news: { kind: trip.kind, number: trip.number },
      showsDone: true,
      onEnd: forgetTrip,
    },
  }).catch((failure: unknown) => {
    if (isLostAnswer(failure) && failure.outcome === 'not done') assertOpen();
    throw failure;
  });
  forgetBookedTrips();
}

/**
 * The server can forget a change while it is filled in. The question then opens the booking as it stands, and whoever
 * sends that would book it a second time.
 */
function assertOpen(): void {
  const state = globalState();
  const isBooked = Boolean(selectReservationSession(state).confirmationNumber);
  if (isBooked && !selectModifyReservation(state)) throw sessionExpired;
}
