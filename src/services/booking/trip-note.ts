import type { ClockText, Reservation, WholeSessionAnswer } from '@/client-library/records';
import type { LateNews } from '@/foundation/late-news';
import { isRecord } from '@/foundation/json';
import {
  clearStoredCredentials,
  getStoredCredentials,
  readStoredJson,
  setStoredCredentials,
} from '@/foundation/storage';

/** What is known of a booking, or a change of one, before its answer has come. */
export interface TripInDoubt {
  kind: Extract<LateNews['kind'], 'booked' | 'changed'>;
  /** Who books; empty for a guest. */
  memberId: string;
  /** A booking that is changed, with what was agreed before and is now. */
  number?: string;
  firstName?: string;
  lastName?: string;
  before?: string;
  after?: string;
  // What a new one is known by, before it has a number:
  pickupTime?: ClockText;
  returnTime?: ClockText;
  branchId?: string;
  car?: string;
  /** The session that could show it was ended, and had it done. */
  isDone?: boolean;
}

/** What the server's session and its lists of trips both tell. */
type Found = Pick<
  Partial<Reservation>,
  'confirmation_number' | 'pickup_time' | 'return_time' | 'pickup_location'
> & { car_class_details?: { make_model_or_similar_text?: string } };

/** A booking that is changed keeps its number. */
export function isSame(trip: TripInDoubt, found: Found): boolean {
  if (trip.number) return found.confirmation_number === trip.number;
  return (
    found.pickup_time === trip.pickupTime &&
    found.return_time === trip.returnTime &&
    found.pickup_location?.id === trip.branchId &&
    found.car_class_details?.make_model_or_similar_text === trip.car
  );
}

/** What a session says of a trip. Undefined when it holds another one, or none. */
export function findIn(
  { prax, tovo }: WholeSessionAnswer,
  trip: TripInDoubt,
): 'done' | 'not done' | undefined {
  const found: Partial<Reservation> = prax.reservation ?? {};
  if (!isSame(trip, found)) return undefined;
  return found.confirmation_number && tovo.reservation.modify !== true ? 'done' : 'not done';
}

// People who see no answer close the app, so a note of the trip outlives it. Encrypted, as it says where they will be.

export const NOTE = 'tripInDoubt';

export const noteTrip = (trip: TripInDoubt): void => setStoredCredentials(trip, NOTE);
export const forgetTrip = (): void => clearStoredCredentials(NOTE);

export const readTrip = (): TripInDoubt | undefined =>
  readStoredJson(NOTE, getStoredCredentials(NOTE), isTrip) ?? undefined;

/** Before a start of the app ends the session of a member: later on nobody could ask it. */
export function keepOutcome(session: WholeSessionAnswer): void {
  const trip = readTrip();
  if (!trip) return;
  const outcome = findIn(session, trip);
  if (outcome === 'done') noteTrip({ ...trip, isDone: true });
  if (outcome === 'not done') forgetTrip();
}

const isTrip = (value: unknown): value is TripInDoubt =>
  isRecord(value) &&
  (value.kind === 'booked' || value.kind === 'changed') &&
  typeof value.pickupTime === 'string';
