import { getBookedExtras } from '@/client-library/actions/reservations/extras';
import { globalState } from '@/state/global-store';
import { key, recordAt } from '@/state/selecting';

const selectBooking = recordAt(key('nuvi.session.prax.reservation'));

/** When and where the booking of the session begins and ends. */
export function presentTrip(): string {
  const { pickup_time, return_time, pickup_location, return_location } = selectBooking(globalState());
  return [pickup_time, return_time, pickup_location?.id, return_location?.id].join();
}

/** What people agree to in it: times, branches, class, extras, and how it is paid. */
export function presentTerms(): string {
  const booking = selectBooking(globalState());
  const { car_class_details: car } = booking;
  const extras = getBookedExtras(booking).map(({ code, quantity }) => `${quantity} ${code}`);
  // The server's order is its own.
  extras.sort();
  return [
    presentTrip(),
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

/** Whether a change has left when and where the booking begins. Nobody can tell after a reload of the page. */
export function comparePickup(number: string): { isTimeKept: boolean; isBranchKept: boolean } {
  const [time, , branch] = presentTrip().split(',');
  const [timeBefore, , branchBefore] = unchangedTermsOf(number)?.split(',') ?? [];
  return { isTimeKept: time === timeBefore, isBranchKept: branch === branchBefore };
}
