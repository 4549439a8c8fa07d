import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { navigateTo } from '@/navigation';
import { fetchLocationDetails, getCurrentTripTicket } from '@/services/calls/booking';
import { isApiError } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { setCMFlowStart } from '@/state/slices/account';
import { findTripWithToken, openByToken } from './guest-token';
import {
  isMembersRental,
  isTicketOpen,
  navigateToConfirmIdentity,
  trackReturn,
  type RentalCard,
} from './rental-card';

/** The renter wants to bring the car back at another time. Some rentals can only be changed by phone. */
export async function handleModifyReturnClicked(card: RentalCard): Promise<void> {
  const { rental, underLoader } = card;
  trackReturn(AnalyticsAction.dynamicModifyReturn, 'frictionless.modify_start', card);
  if (rental.shouldShowExtendRentalModal) return showExtendRentalModal();
  const tripWithToken = findTripWithToken(rental.ticketNumber);
  if (rental.shouldConfirmIdentity && !tripWithToken) return navigateToConfirmIdentity(card, true);

  await underLoader(
    async () => {
      if (tripWithToken && !(await openByToken(tripWithToken))) {
        return () => navigateToConfirmIdentity(card, true);
      }
      await loadTicketAndBranch(card);
      return () => {
        setCMFlowStart(true);
        navigateTo({ pathname: RouteConstants.modifyMyReturn });
      };
    },
    { onFailure: offerCall },
  );
}

/** What can only be arranged by phone gets a modal of its own. */
export function offerCall(failure: unknown, tell: (failure: unknown) => void): void {
  if (isApiError(failure) && codesToCallAbout.includes(failure.code)) showModal(ModalIds.extendRentalModal);
  else tell(failure);
}

function showExtendRentalModal(): void {
  trackActionForAdobe({ action: ':extend rental modal', prependStateInAction: true });
  showModal(ModalIds.extendRentalModal);
}

/** The next screen works with the ticket and the branch that are loaded here. */
export async function loadTicketAndBranch(card: RentalCard): Promise<void> {
  const { ticketNumber } = card.rental;
  if (!isTicketOpen(ticketNumber)) await getCurrentTripTicket(ticketNumber, isMembersRental(card), false);
  await fetchLocationDetails(selectRentalTicket(globalState())?.pickup_location?.id ?? '');
}

const codesToCallAbout: readonly string[] = [
  TOVOErrorCode.MODIFY_RETURN_SCHEDULED_TOO_FAR,
  TOVOErrorCode.MODIFY_RETURN_NOT_ELIGIBLE,
];
