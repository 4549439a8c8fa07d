import { isRefusal } from '@/foundation/api-errors';
import { ports } from '@/foundation/ports';
import { globalState } from '@/state/global-store';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { isStartOpen, selectMemberId } from '@/state/session-gate';
import { retrieveReservation } from '../calls/booking';
import { getCurrentSession } from '../calls/session';
import { fetchAuthUpcomingReservations } from '../calls/trips';
import { defaultCatcher, hasRequestError } from '../errors';
import { findHolding, takeUp, type Outcome } from '../in-doubt';
import { quietly, type CallOptions } from '../request';
import { confirmGuest, renewSession } from '../session';
import { learnWhoIsThere } from '../session-check';
import { inTurn } from '../turns';
import { presentTerms, unchangedTermsOf } from './terms';
import { findIn, forgetTrip, isSame, NOTE, readTrip, type TripInDoubt } from './trip-note';

/** The trip that the next call books or changes. */
export function describeTrip(): TripInDoubt {
  const state = globalState();
  const session = selectReservationSession(state);
  const isChange = selectModifyReservation(state);
  return {
    kind: isChange ? 'changed' : 'booked',
    memberId: selectMemberId(state),
    ...(isChange && {
      number: session.confirmationNumber,
      firstName: session.driverInfo.first_name,
      lastName: session.driverInfo.last_name,
      before: unchangedTermsOf(session.confirmationNumber),
      after: presentTerms(),
    }),
    pickupTime: session.pickUpTime,
    returnTime: session.returnTime,
    branchId: session.locationDetails?.id,
    car: session.carClassDetails?.make_model_or_similar_text,
  };
}

/**
 * What became of a trip, as the server's session tells. When that is gone, a change shows in the booking itself, and a new
 * one in the trips of the member. "Lost": neither can tell, or somebody else is there by now. Fails without an answer.
 */
export async function findTrip(
  trip: TripInDoubt,
  options: CallOptions,
): Promise<Exclude<Outcome, 'unknown'>> {
  const session = await getCurrentSession(true, options);
  if (hasRequestError(session)) throw session;
  const found = findIn(session, trip);
  if (found) return found === 'done' && reopened.has(trip) ? compare(trip) : found;
  const { tovo } = session;
  // After a start on a bad line a member can still be taken for a guest.
  if (!tovo.logged_in && tovo.remember_me_eligible) {
    await renewSession();
    await confirmGuest();
  }
  return findWithoutSession(trip, options);
}

async function findWithoutSession(trip: TripInDoubt, options: CallOptions) {
  if (selectMemberId(globalState()) !== trip.memberId) return 'lost';
  if (trip.number) return findChange(trip, options);
  return trip.memberId ? findBooked(trip, options) : 'lost';
}

/** Changes whose booking was opened anew to look at it. From then on the session holds it, whether it was changed or not. */
const reopened = new WeakSet<TripInDoubt>();

async function findChange(trip: TripInDoubt, options: CallOptions) {
  const { number = '', firstName = '', lastName = '' } = trip;
  reopened.add(trip);
  try {
    await retrieveReservation({ confirmationNumber: number, firstName, lastName }, options);
  } catch (failure) {
    if (isRefusal(failure)) return 'lost';
    throw failure;
  }
  return compare(trip);
}

/** With the booking that stands. Whether anything else was changed, such as an address, can't be told from here. */
function compare({ before, after }: TripInDoubt) {
  if (!before || before === after) return 'lost';
  const terms = presentTerms();
  if (terms === after) return 'done';
  return terms === before ? 'not done' : 'lost';
}

async function findBooked(trip: TripInDoubt, options: CallOptions) {
  const { upcoming_reservations, pre_write_tickets } = await fetchAuthUpcomingReservations(
    undefined,
    options,
  );
  const booked = [...upcoming_reservations, ...pre_write_tickets].find(other =>
    isSame(trip, { ...other, car_class_details: other.vehicle_details }),
  );
  if (!booked) return 'not done';
  const { confirmation_number: confirmationNumber, customer_first_name, customer_last_name } = booked;
  await retrieveReservation(
    { confirmationNumber, firstName: customer_first_name, lastName: customer_last_name },
    options,
  );
  return 'done';
}

/** At the start of the app: asks about the booking that was open when it was closed, and tells what became of it. */
export async function followUpTrip(): Promise<void> {
  const trip = readTrip();
  if (!trip) return forgetTrip();
  // This start has ended their session, and asked it before.
  if (trip.isDone && !isStartOpen() && !selectMemberId(globalState())) {
    forgetTrip();
    return ports.tellLateNews({ kind: trip.kind, isSignedOut: true });
  }
  await followUp(trip, findTrip);
}

/**
 * For who has signed in: a booking of theirs can have waited for them since the start. By now the session can hold the same
 * trip once more, half made. It is renewed while somebody books, too, and that is asked about already.
 */
export async function followUpWaitingTrip(): Promise<void> {
  if (findHolding('booking').some(({ state }) => state !== 'not done')) return;
  const trip = readTrip();
  if (trip?.kind !== 'booked' || trip.memberId !== selectMemberId(globalState())) return;
  await followUp(trip, findWithoutSession);
}

async function followUp(trip: TripInDoubt, find: typeof findTrip): Promise<void> {
  let isForSomebodyElse = false;
  takeUp({
    matter: 'booking',
    name: NOTE,
    holds: {
      news: { kind: trip.kind, number: trip.number },
      onEnd: () => isForSomebodyElse || forgetTrip(),
    },
    ask: async options => {
      try {
        await learnWhoIsThere();
        const outcome = await find(trip, options);
        isForSomebodyElse = trip.memberId !== '' && trip.memberId !== selectMemberId(globalState());
        // The note waits for its member, and hinders nobody else.
        return isForSomebodyElse ? 'not done' : outcome;
      } catch (failure) {
        defaultCatcher('the question after a closed app')(failure);
        return 'unknown';
      }
    },
  });
  // Without an answer the next change asks again.
  await inTurn('booking', async () => {}, quietly, { changesNothing: true }).catch(() => undefined);
}
