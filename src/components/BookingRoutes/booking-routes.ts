import { getGlobalState } from '@/analytics/helpers';
import { RouteConstants, ToastIds, type RouteName } from '@/foundation/constants';
import { dismissToScreen, navigateTo } from '@/navigation';
import { showToast } from '@/state/app-slices';
import { PaymentMethodSubmissionConst } from '@/state/constants/payment';
import { selectIsRequiredAdditionalFieldsFilledIn } from '@/state/selectors/contract';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';

/** The navigator of the calling screen. */
export interface NavigatorWithState {
  getState(): { routes: readonly { name: string }[] } | undefined;
}

/** Opens the saved cards of a member, or the card page for a guest. */
export function navigateToPaymentMethod(): void {
  if (tovoLoginStatus(getGlobalState())) {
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
  const isComplete = selectIsRequiredAdditionalFieldsFilledIn(getGlobalState());
  if (!isComplete) showToast(ToastIds.additionalInfoNotProvided);
  return isComplete;
}

/** Opens the start of a booking, or returns to it. */
export function navigateToLdt(navigation: NavigatorWithState, lastPage: RouteName): void {
  const isOpen = navigation.getState()?.routes.some(({ name }) => name === RouteConstants.ldtScreen);
  const go = isOpen ? dismissToScreen : navigateTo;
  go({ pathname: RouteConstants.ldtScreen, params: { lastPage } });
}

export function conditionalRouteTo<Truthy, Falsy>({
  truthyRoute,
  falsyRoute,
  condition,
}: {
  truthyRoute: Truthy;
  falsyRoute: Falsy;
  condition: unknown;
}): Truthy | Falsy {
  return condition ? truthyRoute : falsyRoute;
}
