/*
 * Brings together, for the payment step of a check-in, the price and card in the store, the policy
 * modal and what the complete button does. Pressing that button commits the check-in under a
 * loader, unless the card has failed: then it shows the failure and commits nothing.
 */
import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { commitCheckIn } from '@/services/booking/check-in-commit';
import {
  selectAvailablePaymentMethod,
  selectCheckInNeedsPaymentMethod,
  selectPriceSummary,
} from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { useCardFailure } from '../shared/payment/useCardFailure';
import { usePaymentPolicy } from '../shared/payment/usePaymentPolicy';
import { showCheckedIn } from '../shared/show-checked-in';
import { useStepCall } from '../shared/useStepCall';

export function useCheckInPaymentMethod() {
  const needsPaymentMethod = useAppSelector(selectCheckInNeedsPaymentMethod);
  const card = useAppSelector(selectAvailablePaymentMethod)?.payment_detail;
  const { arrangement, onPaymentInfoPress, modalProps } = usePaymentPolicy();
  const { hasCardFailed, showCardFailure, onErrorClosed } = useCardFailure();
  const underLoader = useStepCall();

  const goToCardPage = () => navigateTo({ pathname: RouteConstants.checkInAddPayment });

  const complete = () =>
    underLoader(
      async () => {
        // Without a card the reference is undefined, as when no payment method is needed. The way
        // onward is returned uncalled and after the await, so a commit that rejects never leads to
        // the checked-in page.
        await commitCheckIn(card?.payment_reference_id);
        return showCheckedIn;
      },
      { log: 'Error confirming payment' },
    );

  return {
    needsPaymentMethod,
    card,
    shouldDisplayAddPayment: needsPaymentMethod && !card,
    estimatedTotal: useAppSelector(selectPriceSummary)?.renter_subtotal_view,
    arrangement,
    onPaymentInfoPress,
    policyModal: { ...modalProps, navigateToPaymentScreen: goToCardPage },
    goToCardPage,
    // A card that was refused must not seem to pay.
    handleOnCompleteCheckInPress: hasCardFailed ? showCardFailure : complete,
    onErrorClosed,
  };
}
