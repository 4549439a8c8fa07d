import { getReservationContextByTrip, trackActionForAdobe } from '@/analytics';
import { RouteConstants, type ModalId } from '@/foundation/constants';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { globalState } from '@/state/global-store';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { selectHasMember } from '@/state/session-gate';
import type { ActiveRentalSummary } from '@/state/selectors/trips';

/**
 * The card as it was when one of its buttons was pressed. On the dashboard a search takes the card away while the action
 * runs on, so after each wait an action reads the state and never a hook.
 */
export interface RentalCard {
  rental: ActiveRentalSummary;
  isFromDeeplink: boolean;
  underLoader: CallUnderLoader;
  /** What the screen has to say so. */
  returnConfirmedModal: ModalId;
}

/** What comes before a return is confirmed or changed. */
export interface TicketSteps {
  /** Opens the ticket. False when the renter has to say first who they are. */
  open: (card: RentalCard) => Promise<boolean>;
  /** Leads to where they do. */
  confirmIdentity: () => void;
}

/** Whether the rental is changed by the member's own calls, or by those for rentals that were looked up. */
export const isMembersRental = ({ isFromDeeplink }: RentalCard): boolean =>
  !isFromDeeplink && selectHasMember(globalState());

/**
 * Whether the session holds the ticket of this very rental, with the return that the card shows. A link may have opened
 * another one meanwhile, or a new return was priced and never agreed to. Then the ticket has to be opened anew.
 */
export function isTicketOpen({ ticketNumber, returnTime, returnLocationId }: ActiveRentalSummary): boolean {
  const ticket = selectRentalTicket(globalState());
  return (
    ticket?.ticket_number === ticketNumber &&
    ticket.return_time === returnTime &&
    ticket.return_location?.id === returnLocationId
  );
}

/** There the renter gets a link that shows who they are. */
export const navigateToConfirmIdentity = ({ rental }: RentalCard, isModifying: boolean): void =>
  navigateTo({
    pathname: RouteConstants.confirmIdentity,
    params: { ticketNumber: rental.ticketNumber, confirmModifyFlow: String(isModifying) },
  });

export const trackReturn = (action: string, start: string, { rental }: RentalCard): void =>
  trackActionForAdobe({
    action,
    prependStateInAction: true,
    optionalContext: {
      [start]: true,
      ...getReservationContextByTrip({
        pickup_time: rental.pickupTime,
        return_time: rental.returnTime,
        pickup_location: rental.pickupLocation,
        return_location: rental.returnLocation,
        one_way_rental: rental.oneWayRental,
      }),
    },
  });
