import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { isSuccess } from '@/client-library/request/is-success';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { navigateTo } from '@/navigation';
import { fetchLocationDetails, getCurrentTripTicket } from '@/services/calls/booking';
import { isApiError } from '@/services/errors';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectActiveRental } from '@/state/selectors/trips';
import { setCMFlowStart } from '@/state/slices/account';
import { showFailure, type CardHost } from './card-host';
import { findTripWithToken, openByToken } from './guest-token';
import { isMembersRental, navigateToConfirmIdentity, trackReturn, type RentalCard } from './rental-card';

/** The renter wants to bring the car back at another time. Some rentals can only be changed by phone. */
export async function handleModifyReturnClicked(card: RentalCard): Promise<void> {
  const { rental, host } = card;
  trackReturn(AnalyticsAction.dynamicModifyReturn, 'frictionless.modify_start', card);
  if (rental.shouldShowExtendRentalModal) return showExtendRentalModal();
  const tripWithToken = findTripWithToken(rental.ticketNumber);
  if (rental.shouldConfirmIdentity && !tripWithToken) return navigateToConfirmIdentity(card, true);

  showModal(host.loadingModalId);
  try {
    if (tripWithToken && !(await openByToken(tripWithToken))) {
      hideModal(host.loadingModalId);
      return navigateToConfirmIdentity(card, true);
    }
    await navigateToModifyMyReturn(card);
    hideModal(host.loadingModalId);
  } catch (error) {
    hideModal(host.loadingModalId);
    handleModifyReturnError(error, host);
  }
}

function showExtendRentalModal(): void {
  trackActionForAdobe({ action: ':extend rental modal', prependStateInAction: true });
  showModal(ModalIds.extendRentalModal);
}

/** The next screen works with the ticket and the branch that are loaded here. */
async function navigateToModifyMyReturn(card: RentalCard): Promise<void> {
  const { ticketNumber } = card.rental;
  const { hasTicket, pickupLocationId } = selectActiveRental(
    ticketNumber,
    card.isFromDeeplink,
  )(globalState());
  if (hasTicket) {
    await fetchLocationDetails(pickupLocationId);
  } else {
    const answer = await getCurrentTripTicket(ticketNumber, isMembersRental(card), false);
    const ticket = isSuccess(answer) ? answer.session.rental?.ticket : undefined;
    await fetchLocationDetails(ticket?.pickup_location?.id ?? '');
  }
  setCMFlowStart(true);
  navigateTo({ pathname: RouteConstants.modifyMyReturn });
}

const codesToCallAbout: readonly string[] = [
  TOVOErrorCode.MODIFY_RETURN_SCHEDULED_TOO_FAR,
  TOVOErrorCode.MODIFY_RETURN_NOT_ELIGIBLE,
];

function handleModifyReturnError(error: unknown, host: CardHost): void {
  if (!isApiError(error) || !codesToCallAbout.includes(error.code)) return showFailure(error, host);
  host.setErrorMessage(error.message);
  showModal(ModalIds.extendRentalModal);
}
