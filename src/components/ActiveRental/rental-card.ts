import { getReservationContextByTrip, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants, type ModalId } from '@/foundation/constants';
import type { CallUnderLoader, LoaderHost } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { setDashboardErrorMessage } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import type { ActiveRentalSummary } from '@/state/selectors/trips';
import { setRentalDetailErrorMessage } from '@/state/slices/account';

/** What the screen around the card has mounted for it. */
interface ActiveRentalHost extends Required<LoaderHost> {
  returnConfirmedModal: ModalId;
}

export const hosts = {
  dashboard: {
    loader: ModalIds.dashboardLoadingModal,
    errorModal: ModalIds.dashboardErrorModal,
    returnConfirmedModal: ModalIds.dashboardReturnConfirmedModal,
    setMessage: setDashboardErrorMessage,
  },
  rentalDetails: {
    loader: ModalIds.myRentalDetailsLoadingModal,
    errorModal: ModalIds.myRentalDetailsServiceErrorModal,
    returnConfirmedModal: ModalIds.myRentalDetailsReturnConfirmedModal,
    setMessage: setRentalDetailErrorMessage,
  },
} satisfies Record<string, ActiveRentalHost>;

/**
 * The card as it was when one of its buttons was pressed. On the dashboard a search takes the card away while the action
 * runs on, so after each wait an action reads the state and never a hook.
 */
export interface RentalCard {
  rental: ActiveRentalSummary;
  isFromDeeplink: boolean;
  host: ActiveRentalHost;
  underLoader: CallUnderLoader;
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
  !isFromDeeplink && tovoLoginStatus(globalState());

/** Whether the session holds the ticket of this very rental. A link may have opened another one meanwhile. */
export const isTicketOpen = (ticketNumber: string): boolean =>
  selectRentalTicket(globalState())?.ticket_number === ticketNumber;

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
