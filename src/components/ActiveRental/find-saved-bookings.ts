import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { RetrievedTrips } from '@/client-library/records';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { momentAt } from '@/foundation/dates';
import { shouldRemoveRentalSavedLocally } from '@/foundation/saved-rentals';
import { KNotification } from '@/notifications';
import { retrieveTrips } from '@/services/calls/trips';
import type { CallOptions } from '@/services/request';
import {
  forgetFirstReservation,
  getSavedReservations,
  removeSavedReservations,
  updateFirstReservation,
} from '@/services/saved-reservations';
import { formatEventForCalendar } from '@/state/formatters/calendar-events';
import { formatTrips } from '@/state/formatters/reservation';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectRetrieved } from '@/state/selectors/trips';

/**
 * Looks up the bookings that a guest keeps on the phone, and forgets those that are gone for good. What was found before
 * stays in sight until the server says so: a refusal can mean that its systems are busy.
 */
export async function findSavedBookings(options?: CallOptions): Promise<RetrievedTrips> {
  const before = selectRetrieved(globalState());
  const trips = await retrieveTrips(formatTrips(getSavedReservations()), options);
  const { upcoming = [], failed_retrieves: failures = [] } = trips;
  upcoming.forEach(followChange);

  const gone = failures.filter(isGone).map(({ trip }) => trip.confirmation_number);
  forgetBookings(gone);
  gone.forEach(forgetFirstReservation);

  const unknown = failures.filter(failure => !isGone(failure) && !isPickedUp(failure));
  const inSight = before.filter(({ trip }) =>
    unknown.some(failure => failure.trip.confirmation_number === trip.confirmation_number),
  );
  if (inSight.length > 0) {
    globalDispatch(setNuviState(key('nuvi.tovo.trips.retrieve.upcoming'), [...upcoming, ...inSight]));
  }
  return trips;
}

export type FailedRetrieve = RetrievedTrips['failed_retrieves'][number];

const codeOf = ({ messages }: FailedRetrieve): string => messages?.[0]?.code ?? '';

const isGone = (failure: FailedRetrieve): boolean => shouldRemoveRentalSavedLocally(codeOf(failure));

export const isPickedUp = (failure: FailedRetrieve): boolean =>
  codeOf(failure) === TOVOErrorCode.TARQ_RESERVATION_OPEN_TICKET;

export function forgetBookings(numbers: readonly string[]): void {
  removeSavedReservations(numbers);
  for (const number of numbers) void KNotification.takeBackReminders(number);
}

/** The dashboard offers to put the first booking into the calendar: at the times of now. */
function followChange({ trip, check_in_data }: RetrievedTrips['upcoming'][number]): void {
  // Some come without their trip, or without times.
  if (!trip?.pickup_time || !trip.return_time) return;
  const { confirmation_number: confirmationNumber, pickup_location, return_location } = trip;
  const pickupAt = momentAt(check_in_data?.pickup_time ?? trip.pickup_time, pickup_location?.time_zone_id);
  const returnAt = momentAt(trip.return_time, return_location?.time_zone_id);
  updateFirstReservation({
    confirmationNumber,
    pickupDateTime: pickupAt.toISOString(),
    returnDateTime: returnAt.toISOString(),
    pickupEventDetails: formatEventForCalendar(pickup_location, confirmationNumber, pickupAt),
    returnEventDetails: formatEventForCalendar(return_location, confirmationNumber, returnAt),
  });
}
