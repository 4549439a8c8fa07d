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

  const agreed = {
    return_time: ticket.return_time,
    return_location: ticket.return_location,
    rental_return_confirmed: ticket.return_confirmed,
    within24_hrs_of_return_time: ticket.allowed_to_confirm_rental,
    after_hours_return_selected: ticket.after_hours_return_selected,
  };
  globalDispatch(
    setNuviState(
      key('nuvi.tovo.trips.current.trip_summaries'),
      trips.map(trip => (isOpen(trip) ? { ...trip, ...agreed } : trip)),
    ),
  );
}
