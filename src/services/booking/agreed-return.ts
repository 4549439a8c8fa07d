import { setNuviState } from '@/client-library/actions/nuvi-state';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectCurrentSummaries } from '@/state/selectors/active-rental';
import { selectRentalTicket } from '@/state/selectors/profile-session';

/**
 * For after a return was confirmed or changed. The ticket closes, and the member's rentals would show the old return for as
 * long as the server doesn't list them again.
 */
export function keepAgreedReturn(): void {
  const state = globalState();
  const ticket = selectRentalTicket(state);
  const trips = selectCurrentSummaries(state);
  const isOpen = ({ rental_agreement_number }: (typeof trips)[number]) =>
    rental_agreement_number === ticket?.ticket_number;
  if (!ticket || !trips.some(isOpen)) return;

  const { return_time, return_location, return_confirmed, allowed_to_confirm_rental } = ticket;
  const agreed = {
    return_time,
    return_location,
    rental_return_confirmed: return_confirmed,
    within24_hrs_of_return_time: allowed_to_confirm_rental,
  };
  globalDispatch(
    setNuviState(
      key('nuvi.tovo.trips.current.trip_summaries'),
      trips.map(trip => (isOpen(trip) ? { ...trip, ...agreed } : trip)),
    ),
  );
}
