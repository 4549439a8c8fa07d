import type { Reservation, UpcomingTrip } from '@/client-library/records';
import type { LateNews } from '@/foundation/late-news';
import { isRecord } from '@/foundation/json';
import {
  clearStoredCredentials,
  getStoredCredentials,
  readStoredJson,
  setStoredCredentials,
} from '@/foundation/storage';
import { globalState } from '@/state/global-store';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { isSignedIn } from '@/state/session-gate';
import { askFirst, holdBack, type Outcome } from '../ask-first';
import { retrieveReservation } from '../calls/booking';
import { getCurrentSession } from '../calls/session';
import { fetchAuthUpcomingReservations } from '../calls/trips';
import { defaultCatcher, hasRequestError } from '../errors';
import type { CallOptions } from '../request';
import { confirmGuest, signInAgain } from '../session';

/** What a booking is known by before it has a number. */
interface TripInDoubt {
  kind: Extract<LateNews['kind'], 'booked' | 'changed'>;
  /** Of a booking that is changed. */
  number?: string;
  pickupTime?: string;
  returnTime?: string;
  branchId?: string;
  car?: string;
}

/** The trip that the next call books or changes. */
export function describeTrip(): TripInDoubt {
  const state = globalState();
  const session = selectReservationSession(state);
  const isChange = selectModifyReservation(state);
  return {
    kind: isChange ? 'changed' : 'booked',
    ...(isChange && { number: session.confirmationNumber }),
    pickupTime: session.pickUpTime,
    returnTime: session.returnTime,
    branchId: session.locationDetails?.id,
    car: session.carClassDetails?.make_model_or_similar_text,
  };
}

/**
 * What became of a trip, as the server's session tells, or else the trips of a member. "Lost": the session is gone, and
 * nobody is signed in. Fails without an answer.
 */
export async function findTrip(
  trip: TripInDoubt,
  options: CallOptions,
): Promise<Exclude<Outcome, 'unknown'>> {
  const session = await getCurrentSession(true, options);
  if (hasRequestError(session)) throw session;
  const { prax, tovo } = session;
  const found: Partial<Reservation> = prax.reservation ?? {};
  if (isSame(trip, found)) {
    return found.confirmation_number && tovo.reservation.modify !== true ? 'done' : 'not done';
  }
  if (!tovo.logged_in) {
    // After a start on a bad line a member can still be taken for a guest.
    if (tovo.remember_me_eligible) {
      await signInAgain(options);
      await confirmGuest();
    }
    if (!isSignedIn()) return 'lost';
  }

  const { upcoming_reservations, pre_write_tickets } = await fetchAuthUpcomingReservations(
    undefined,
    options,
  );
  const booked = [...upcoming_reservations, ...pre_write_tickets].find(other =>
    isSame(trip, { ...other, car_class_details: other.vehicle_details }),
  );
  if (!booked) return 'not done';
  await retrieveReservation(bookingOf(booked), options);
  return 'done';
}

const bookingOf = (trip: UpcomingTrip) => ({
  confirmationNumber: trip.confirmation_number,
  firstName: trip.customer_first_name,
  lastName: trip.customer_last_name,
});

/** What the server's session and its lists of trips both tell. */
type Found = Pick<
  Partial<Reservation>,
  'confirmation_number' | 'pickup_time' | 'return_time' | 'pickup_location'
> & { car_class_details?: { make_model_or_similar_text?: string } };

/** A booking that is changed keeps its number. */
function isSame(trip: TripInDoubt, found: Found): boolean {
  if (trip.number) return found.confirmation_number === trip.number;
  return (
    found.pickup_time === trip.pickupTime &&
    found.return_time === trip.returnTime &&
    found.pickup_location?.id === trip.branchId &&
    found.car_class_details?.make_model_or_similar_text === trip.car
  );
}

// People who see no answer close the app, so a note of the trip outlives it. Encrypted, as it says where they will be.

const NOTE = 'tripInDoubt';

export const noteTrip = (trip: TripInDoubt): void => setStoredCredentials(trip, NOTE);
export const forgetTrip = (): void => clearStoredCredentials(NOTE);

/** At the start of the app: asks about the booking that was open when it was closed, and tells what became of it. */
export async function followUpTrip(): Promise<void> {
  const trip = readStoredJson(NOTE, getStoredCredentials(NOTE), isTrip);
  if (!trip) return forgetTrip();
  holdBack({
    matter: 'booking',
    name: NOTE,
    news: { kind: trip.kind, number: trip.number },
    ask: () =>
      findTrip(trip, { skipShowNetworkErrorModal: true, isSettled: true }).catch((failure: unknown) => {
        defaultCatcher('the question after a closed app')(failure);
        return 'unknown';
      }),
    onEnd: forgetTrip,
  });
  // Without an answer the next change asks again.
  await askFirst('booking')?.catch(() => undefined);
}

const isTrip = (value: unknown): value is TripInDoubt =>
  isRecord(value) &&
  (value.kind === 'booked' || value.kind === 'changed') &&
  typeof value.pickupTime === 'string';
