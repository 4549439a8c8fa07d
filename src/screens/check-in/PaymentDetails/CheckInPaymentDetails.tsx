/*
 * Lays out the payment details step inside the shared check-in frame. One hook supplies the texts,
 * flags and handlers, and this component hands them to the sections, the modals and the main
 * button. The detailed charges and the charges summary get only a test ID from here and read the
 * store themselves, so a change to the hook's values doesn't reach them.
 */
import { AnalyticsAction } from '@/analytics';
import { Text } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { CheckInStep } from '../shared/CheckInStep';
import { CheckInPaymentMethodSection } from '../shared/payment/CheckInPaymentMethodSection';
import { DepositInfoModal } from '../shared/payment/DepositInfoModal';
import { EstimatedCharges } from '../shared/payment/EstimatedCharges';
import { PaymentInfoModal } from '../shared/payment/PaymentInfoModal';
import { useIsModify } from '../steps';
import { ChargesSummary } from './ChargesSummary';
import { DetailedTotalCell } from './DetailedCharges/DetailedTotalCell';
import { PostCheckInChargesSummary } from './PostCheckInChargesSummary';
import { RentalDetails } from './RentalDetails/RentalDetails';
import { CheckInPaymentDetailsTestIds, styles } from './styles';
import { useCheckInPaymentDetails } from './useCheckInPaymentDetails';

/** The step of a check-in that tells what the rental costs, who pays it, and with which card. */
export function CheckInPaymentDetails() {
  // Decides only whether the post-check-in summary is shown; the rest of the layout doesn't depend
  // on it.
  const isModify = useIsModify();
  // Called once so that all parts share one result: `onPaymentInfoPress` goes to the estimate and
  // to the card section, while `policyModal` carries the props of the payment info modal.
  const details = useCheckInPaymentDetails();
  // Two flags are passed on inverted: the card section collects a payment method only while
  // `isPaymentLanguageOptimizations` is off, and shows its disclaimer only while `showAddPayment`
  // is off. A missing estimate reaches it as an empty string.
  return (
    <CheckInStep
      title={details.navigationTitle}
      step="checkInPaymentDetails"
      closeModalId={ModalIds.checkInClosePaymentDetails}
      closeTracking={closeTracking}
      buttons={{
        // `void` drops the result of the handler, so the button doesn't wait for it and a failure
        // has to be dealt with inside the hook.
        handleOnContinuePress: () => void details.handleOnPress(),
        label: details.label,
        analyticsAction: AnalyticsAction.postCheckinPaymentExtrasExitWithoutModifying,
        testId: CheckInPaymentDetailsTestIds.mainCta,
      }}
      hasFields={false}
      contentStyle={styles.content}
      modals={
        <>
          <PaymentInfoModal {...details.policyModal} />
          <DepositInfoModal />
        </>
      }
      onErrorClosed={details.onErrorClosed}
    >
      <Text variant="headingXl" accessibilityRole="header">
        {details.screenTitle}
      </Text>
      <EstimatedCharges
        title={details.estimatedChargesTitle}
        estimatedCharge={details.estimatedTotal}
        arrangement={details.arrangement}
        onPaymentInfoPress={details.onPaymentInfoPress}
        testID={CheckInPaymentDetailsTestIds.estimatedCharge}
      />
      {isModify && <PostCheckInChargesSummary />}
      <RentalDetails />
      <DetailedTotalCell testID={CheckInPaymentDetailsTestIds.detailedTotalCharges} />
      {details.shouldShowChargesSummary && (
        <ChargesSummary testID={CheckInPaymentDetailsTestIds.chargesSummary} />
      )}
      <CheckInPaymentMethodSection
        isCollectingPaymentMethod={!details.isPaymentLanguageOptimizations}
        shouldShowImportantPaymentInfo={details.shouldShowImportantPaymentInfo}
        isDebitCardAllowed={details.isDebitCardAllowed}
        isCorporateFullPay={details.arrangement.isCorporateFullPay}
        savedCard={details.savedCard}
        hasSelectedCard={details.hasSelectedCard}
        showPayInfoDisclaimer={!details.showAddPayment}
        showEUPaymentRequired={details.showEUPaymentRequired}
        estimatedTotal={details.estimatedTotal?.format ?? ''}
        onPaymentInfoPress={details.onPaymentInfoPress}
        onAddPaymentMethodPress={details.onAddPaymentMethodPress}
      />
    </CheckInStep>
  );
}

/**
 * Stands outside the component so that each render passes the same object. It may follow its use
 * because it is read only at render, after the module has loaded.
 */
const closeTracking = {
  trackAbandonAction: AnalyticsAction.postCheckInPaymentDetailsExitModalExit,
  trackResumeAction: AnalyticsAction.postCheckInPaymentDetailsExitModalContinue,
  trackCallUsAction: AnalyticsAction.postCheckInPaymentDetailsExitModalCallUs,
};
