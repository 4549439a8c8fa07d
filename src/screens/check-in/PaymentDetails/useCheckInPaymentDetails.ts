/*
 * Decides what the payment details step shows and what its main button does. The button either
 * leads to the page for adding a card or confirms the card on file and then moves on. Confirming
 * settles the car and arrival first, then the payment, and ends in onPaymentSettled, which picks
 * between the policy choice, the card failure and the next step. The same functions serve the
 * policy modal, so both ways through the step end alike.
 */
import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { isInSelectedEuropeanRegion } from '@/foundation/locale';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { settleCarAndArrival } from '@/services/booking/check-in-changes';
import { paymentConfirm } from '@/services/calls/check-in';
import { hideModalIfShown } from '@/state/app-slices';
import {
  selectAvailablePaymentMethod,
  selectCheckInPaymentDetailsScreenData,
  selectDebitCardAllowed,
  selectHasPaymentMethodStep,
  selectPriceSummary,
} from '@/state/selectors/check-in-session';
import { selectUserRegion } from '@/state/selectors/user-locale';
import { useAppSelector } from '@/state/use-app-selector';
import { useCardFailure } from '../shared/payment/useCardFailure';
import { usePaymentPolicy } from '../shared/payment/usePaymentPolicy';
import { useStepCall } from '../shared/useStepCall';
import { useIsModify, useStep } from '../steps';

export function useCheckInPaymentDetails() {
  const isModify = useIsModify();
  const { showNext } = useStep('checkInPaymentDetails');
  // With a step of its own for the payment method, this one only shows what the rental costs.
  const isPaymentLanguageOptimizations = useAppSelector(selectHasPaymentMethodStep);
  const { arrangement, showPaymentChoice, onPaymentInfoPress, modalProps } = usePaymentPolicy();
  const { isCorporateFullPay, isEUPrePay, isLOBCorporate, isEU } = arrangement;
  const { showCardFailure, hasCardFailed, onErrorClosed } = useCardFailure(isPaymentLanguageOptimizations);
  const underLoader = useStepCall();
  const savedCard = useSavedCard();
  const hasSelectedCard =
    useAppSelector(selectCheckInPaymentDetailsScreenData).selectedCard?.payment_detail !== undefined;
  // A card is asked for only when this step handles payment, none on file counts and the renter
  // has something to pay. If a company pays all, the button confirms even without a card.
  const showAddPayment = !isPaymentLanguageOptimizations && !savedCard && !isCorporateFullPay;

  const onAddPaymentMethodPress = () =>
    navigateTo({
      pathname: isModify ? RouteConstants.postCheckInAddPayment : RouteConstants.checkInAddPayment,
    });

  // The order matters: the choice of payment comes first, then a refusal that is still unread, and
  // only then the next step. A company paying a part in Britain, with no card entered, therefore
  // gets the modal after the payment call and stays on this step.
  const onPaymentSettled = () => {
    if (arrangement.isCorpPayAltLoc && !hasSelectedCard) showPaymentChoice();
    else if (hasCardFailed) showCardFailure();
    else showNext();
  };

  const onConfirmAndContinuePress = () => {
    // Only a first check-in is tracked as a submitted review, not a later change.
    if (!isModify) {
      trackActionForAdobe({
        action: AnalyticsAction.uciReviewSubmit,
        value: { template: AnalyticsActionValues.uciReviewSubmit },
      });
    }
    // With a separate step for the payment method nothing is charged here, even if a card is on
    // file.
    if (isPaymentLanguageOptimizations) return showNext();
    // Without a card there is nothing to confirm, and a card whose refusal has not been read is
    // not sent again.
    if (!savedCard || hasCardFailed) return onPaymentSettled();
    return underLoader(
      async () => {
        // Awaited before the payment, so a failure here means that paymentConfirm is not called.
        await settleCarAndArrival();
        await paymentConfirm(savedCard.payment_reference_id);
        // The function is handed back, not called, which leaves the moment of moving on to the
        // helper that runs this work.
        return onPaymentSettled;
      },
      { log: 'Error confirming payment' },
    );
  };

  // The charges summary is for a first check-in only: a European rental that is not corporate gets
  // it, and the same rental being modified does not.
  return {
    ...texts(isPaymentLanguageOptimizations),
    arrangement,
    estimatedTotal: useAppSelector(selectPriceSummary)?.renter_subtotal_view,
    isPaymentLanguageOptimizations,
    shouldShowChargesSummary:
      !isModify &&
      (isCorporateFullPay ||
        arrangement.isCorporatePartialPay ||
        isEUPrePay ||
        arrangement.isRedemptionCustomer ||
        (isEU && !isLOBCorporate)),
    shouldShowImportantPaymentInfo: !(
      isCorporateFullPay &&
      (arrangement.isResInNorthAmerica || arrangement.isAlternativePaymentRegion)
    ),
    showEUPaymentRequired: isEUPrePay && (arrangement.isZeroDue || arrangement.isAmountDue),
    isDebitCardAllowed: useAppSelector(selectDebitCardAllowed),
    savedCard,
    hasSelectedCard,
    showAddPayment,
    onPaymentInfoPress,
    onAddPaymentMethodPress,
    label: tx(
      showAddPayment ? 'check_in_payment_add_pay_method_cta' : 'check_in_payment_confirm_continue_cta',
    ),
    handleOnPress: showAddPayment ? onAddPaymentMethodPress : onConfirmAndContinuePress,
    onErrorClosed,
    policyModal: {
      ...modalProps,
      navigateToPaymentScreen: onAddPaymentMethodPress,
      navigateToTermsScreen: () => {
        // Closed before moving on, so the modal does not stay open over the next step.
        hideModalIfShown(ModalIds.paymentInfoModal);
        showNext();
      },
    },
  };
}

/**
 * The card on file, when it counts for this rental. In some European countries only a card that was entered for it does,
 * and never the one of the renter's profile.
 */
function useSavedCard() {
  const isModify = useIsModify();
  const available = useAppSelector(selectAvailablePaymentMethod);
  const { selectedCard } = useAppSelector(selectCheckInPaymentDetailsScreenData);
  const region = useAppSelector(selectUserRegion);
  const card = available?.payment_detail;
  const entered = selectedCard?.payment_detail;
  // Outside the selected regions the card on file counts as it is. Inside them, as in Germany,
  // card A counts if A was also entered in this session, or, during a change, if it is marked as
  // not coming from the profile. Profile card A with nothing entered gives undefined, and the step
  // asks for a card.
  const counts =
    !isInSelectedEuropeanRegion(region) ||
    (entered && entered.payment_reference_id === card?.payment_reference_id) ||
    (isModify && available?.payment_method_from_profile === false);
  return counts ? card : undefined;
}

/**
 * When the payment method has its own step, the titles speak of reviewing charges instead of
 * paying.
 */
const texts = (isPaymentLanguageOptimizations: boolean) =>
  isPaymentLanguageOptimizations
    ? {
        navigationTitle: tx('check_in_review_estimated_charges_nav_title'),
        screenTitle: tx('check_in_review_estimated_charges_screen_title'),
        estimatedChargesTitle: tx('check_in_total_authorized_cell_title'),
      }
    : {
        navigationTitle: tx('check_in_payment_details_nav_title'),
        screenTitle: tx('check_in_payment_details_screen_title'),
        estimatedChargesTitle: tx('check_in_payment_est_total_cell_title'),
      };
