import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { navigateTo } from '@/navigation';
import { getCurrentTripTicket } from '@/services/calls/booking';
import { isApiError } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { setCMFlowStart } from '@/state/slices/account';
import { mustConfirmIdentity, openByKeptLink } from './guest-token';
import {
  isMembersRental,
  isTicketOpen,
  navigateToConfirmIdentity,
  trackReturn,
  type RentalCard,
  type TicketSteps,
} from './rental-card';

/** The renter wants to bring the car back at another time. Some rentals can only be changed by phone. */
export async function handleModifyReturnClicked(card: RentalCard): Promise<void> {
  trackReturn(AnalyticsAction.dynamicModifyReturn, 'frictionless.modify_start', card);
  if (card.rental.shouldShowExtendRentalModal) return showExtendRentalModal();
  await modifyUnderLoader(card, {
    open: openByKeptLink,
    confirmIdentity: () => navigateToConfirmIdentity(card, true),
  });
}

/** Leads to the choice of another return, from wherever somebody asks for it. */
export async function modifyUnderLoader(
  card: RentalCard,
  { open, confirmIdentity }: TicketSteps,
): Promise<void> {
  if (mustConfirmIdentity(card.rental)) return confirmIdentity();
  await card.underLoader(
    async whileHere => {
      if (!(await whileHere(open(card)))) return confirmIdentity;
      // The next screen works with the ticket, which brings its branch along.
      if (!isTicketOpen(card.rental)) {
        await getCurrentTripTicket(card.rental.ticketNumber, isMembersRental(card), false);
      }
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

const codesToCallAbout: readonly string[] = [
  TOVOErrorCode.MODIFY_RETURN_SCHEDULED_TOO_FAR,
  TOVOErrorCode.MODIFY_RETURN_NOT_ELIGIBLE,
];
