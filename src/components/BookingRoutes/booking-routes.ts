import { RouteConstants, ToastIds, type RouteName } from '@/foundation/constants';
import { ports } from '@/foundation/ports';
import {
  dismissToScreen,
  navigateTo,
  resetStack,
  type RouteDestination,
  type ScreenNavigator,
} from '@/navigation';
import { showToast } from '@/state/app-slices';
import { PaymentMethodSubmissionConst } from '@/state/constants/payment';
import { globalState } from '@/state/global-store';
import { selectIsRequiredAdditionalFieldsFilledIn } from '@/state/selectors/contract';
import { selectModifyReservation } from '@/state/selectors/initiate';
import { selectModifiedResPriceDifference, tovoLoginStatus } from '@/state/selectors/reservation-session';

/** The navigator of the calling screen. */
export interface NavigatorWithState {
  getState(): { routes: readonly { name: string; params?: object }[] } | undefined;
}

/** Opens the saved cards of a member, or the card page for a guest. */
export function navigateToPaymentMethod(): void {
  if (tovoLoginStatus(globalState())) {
    navigateTo({ pathname: RouteConstants.reservationPaymentMethod });
    return;
  }
  navigateTo({
    pathname: RouteConstants.reservationPaymentMethodWebview,
    params: { submissionType: PaymentMethodSubmissionConst.ONE_TIME_PAYMENT },
  });
}

/**
 * Whether the account of the booking has all answers that it requires. Else the review screen, on which they are given,
 * says so: ask before whatever books or leads to the payment, and go back there.
 */
export function checkRequiredAnswers(): boolean {
  const isComplete = selectIsRequiredAdditionalFieldsFilledIn(globalState());
  if (!isComplete) showToast(ToastIds.additionalInfoNotProvided);
  return isComplete;
}

/** Opens the start of a booking, or returns to it. */
export function navigateToLdt(navigation: NavigatorWithState, lastPage: RouteName): void {
  const isOpen = navigation.getState()?.routes.some(({ name }) => name === RouteConstants.ldtScreen);
  const go = isOpen ? dismissToScreen : navigateTo;
  go({ pathname: RouteConstants.ldtScreen, params: { lastPage } });
}

/** The review of a booking that is changed. The way back from there gives the change up. */
export const reviewOfChange = {
  pathname: RouteConstants.reviewAndReserve,
  params: { lastPage: RouteConstants.reservationConfirmation, hideProgressBar: 'true' },
} satisfies RouteDestination;

/** Returns to the review of the booking as it was opened: of a change it shows no progress. */
export function returnToReview(navigation: NavigatorWithState): void {
  const review = navigation
    .getState()
    ?.routes.findLast(({ name }) => name === RouteConstants.reviewAndReserve);
  dismissToScreen({ pathname: RouteConstants.reviewAndReserve, params: { ...review?.params } });
}

/**
 * Shows what was just booked. The way back is closed, also for who was led away meanwhile: nobody may come back to a page
 * that books again. Where they are now, the booking comes as news.
 */
export function showConfirmation(
  screen: ScreenNavigator & { isFocused(): boolean },
  confirmation: ReturnType<typeof confirmationOfShown>,
): void {
  const isInFront = screen.isFocused();
  resetStack(screen, [confirmation]);
  if (!isInFront) {
    ports.tellLateNews({ kind: confirmation.params.isModify === 'true' ? 'changed' : 'booked' });
  }
}

/** The confirmation of the booking that shows. Ask before it is booked: the answer replaces it. */
export function confirmationOfShown() {
  const state = globalState();
  const isModifying = selectModifyReservation(state);
  const difference = selectModifiedResPriceDifference(state)?.difference_amount_view.amount ?? '0';
  return {
    pathname: RouteConstants.reservationConfirmation,
    params: {
      lastScreen: RouteConstants.reviewAndReserve,
      isModify: String(isModifying),
      modifiedResPriceDifferenceAmount: isModifying ? difference : undefined,
    },
  } satisfies RouteDestination;
}
