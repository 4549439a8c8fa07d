import { getBookedExtras } from '@/client-library/actions/reservations/extras';
import { globalState } from '@/state/global-store';
import { key, recordAt } from '@/state/selecting';

const selectBooking = recordAt(key('nuvi.session.prax.reservation'));

/** What people agree to in the booking of the session: times, branches, class, extras, and how it is paid. */
export function presentTerms(): string {
  const booking = selectBooking(globalState());
  const { pickup_location: pickup, return_location: back, car_class_details: car } = booking;
  const extras = getBookedExtras(booking).map(({ code, quantity }) => `${quantity} ${code}`);
  // The server's order is its own.
  extras.sort();
  return [
    booking.pickup_time,
    booking.return_time,
    pickup?.id,
    back?.id,
    car?.selected_car_class_code ?? car?.code,
    booking.charge_type,
    booking.redemption_day_count || 0,
    ...extras,
  ].join();
}

/** The terms of the booking that is being changed, as they were before. A reload of the page forgets them. */
let unchanged: { number?: string; terms: string } | undefined;

export function keepUnchangedTerms(): void {
  unchanged = { number: selectBooking(globalState()).confirmation_number, terms: presentTerms() };
}

export const unchangedTermsOf = (number?: string): string | undefined =>
  unchanged?.number === number ? unchanged?.terms : undefined;
