/*
 * Draws the step that asks for a payment method, or tells the renter that none is needed, and
 * completes the check-in from its button. The state and the actions come from
 * useCheckInPaymentMethod; this code chooses the texts, the content and the button from two of its
 * flags. CheckInStep supplies the frame and receives the modals as a prop, so they are mounted in
 * each variant of the content. They are opened through the store by id: the links in
 * ConfirmationDisclosure call showModal and need no handler from the step.
 */
import { StyleSheet } from 'react-native';

import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { BorderRadiuses, Padding, Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx, txWithComponents } from '@/localization';
import { showModal } from '@/state/app-slices';
import { CheckInStep } from '../shared/CheckInStep';
import { DepositInfoModal } from '../shared/payment/DepositInfoModal';
import { DisclaimerMessage } from '../shared/payment/DisclaimerMessage';
import { EstimatedCharges } from '../shared/payment/EstimatedCharges';
import { PaymentInfoModal } from '../shared/payment/PaymentInfoModal';
import { PreferredCardCell } from '../shared/payment/PreferredCardCell';
import { NoPaymentMethodRequiredSection } from './NoPaymentMethodRequiredSection';
import { PaymentAgreementModal } from './PaymentAgreementModal';
import { useCheckInPaymentMethod } from './useCheckInPaymentMethod';

/**
 * Most of these go to shared components as their testID, while the id of the button is passed only
 * when it completes the check-in and not when it leads to the card page.
 */
export const CheckInPaymentMethodTestIds = {
  EstimatedTotalChargesTestID: 'EstimatedTotalChargesTestID',
  DepositInfoTestID: 'DepositInfoTestID',
  PolicyInfoLinkTestID: 'PolicyInfoLinkTestID',
  AddPaymentTitleTestID: 'AddPaymentTitleTestID',
  PreferredCardCellTestID: 'PreferredCardCellTestID',
  ConfirmationDisclosureTextTestID: 'ConfirmationDisclosureTextTestID',
  CompleteCheckInCtaTestID: 'CompleteCheckInCtaTestID',
} as const;

/** The step of a check-in that asks, where it has one, with which card the renter pays. */
export function CheckInPaymentMethod() {
  // The policyModal of the result feeds two modals: PaymentAgreementModal takes just its
  // description, and PaymentInfoModal takes all of it. The flag isPaymentLanguageOptimizations is
  // written after that spread, so it is on here whatever the spread contains. The function
  // goToCardPage also has two uses, as the button while a card is missing and as the action on the
  // cell of a card already chosen.
  const payment = useCheckInPaymentMethod();
  // Together the flags give three screens. When no method is needed, the section for that case is
  // shown under the title for the estimated total. When one is needed and shouldDisplayAddPayment
  // is set, the renter sees the charges and a notice that a credit card is required. When one is
  // needed and that flag is off, the chosen card appears with the disclosure. The button looks at
  // shouldDisplayAddPayment alone, so a renter who needs no method gets the completing button only
  // while that flag is off.
  const { needsPaymentMethod, shouldDisplayAddPayment } = payment;
  return (
    <CheckInStep
      title={tx(
        needsPaymentMethod ? 'check_in_add_payment_nav_title' : 'check_in_payment_estimated_total_nav_title',
      )}
      step="checkInPaymentMethod"
      closeModalId={ModalIds.checkInPaymentMethod}
      buttons={{
        borderRadius: BorderRadiuses.xLarge,
        ...(shouldDisplayAddPayment
          ? {
              label: tx('check_in_payment_add_pay_method_cta'),
              handleOnContinuePress: payment.goToCardPage,
            }
          : {
              label: tx('check_in_payment_confirm_complete_checkin_cta'),
              // The result is dropped with void, so the button does not wait for the check-in to
              // complete.
              handleOnContinuePress: () => void payment.handleOnCompleteCheckInPress(),
              testId: CheckInPaymentMethodTestIds.CompleteCheckInCtaTestID,
            }),
      }}
      hasFields={false}
      contentStyle={styles.content}
      modals={
        <>
          <DepositInfoModal />
          <PaymentAgreementModal description={payment.policyModal.description} />
          <PaymentInfoModal {...payment.policyModal} isPaymentLanguageOptimizations />
        </>
      }
      onErrorClosed={payment.onErrorClosed}
    >
      {needsPaymentMethod ? (
        <>
          <Text
            variant="headingXl"
            accessibilityRole="header"
            testID={CheckInPaymentMethodTestIds.AddPaymentTitleTestID}
          >
            {tx('check_in_add_payment_nav_title')}
          </Text>
          <EstimatedCharges
            title={tx('check_in_total_authorized_cell_title')}
            estimatedCharge={payment.estimatedTotal}
            arrangement={payment.arrangement}
            onPaymentInfoPress={payment.onPaymentInfoPress}
            testID={CheckInPaymentMethodTestIds.EstimatedTotalChargesTestID}
          />
          {shouldDisplayAddPayment ? (
            <DisclaimerMessage>
              <Text variant="bodySm">
                <Text variant="bodySmBold">{tx('check_in_credit_card_required_banner_title')}</Text>{' '}
                {tx('check_in_credit_card_required_banner_text')}
              </Text>
            </DisclaimerMessage>
          ) : (
            <>
              <PreferredCardCell
                card={payment.card}
                onCardXPress={payment.goToCardPage}
                testID={CheckInPaymentMethodTestIds.PreferredCardCellTestID}
              />
              <ConfirmationDisclosure />
            </>
          )}
        </>
      ) : (
        <NoPaymentMethodRequiredSection
          estimatedTotal={payment.estimatedTotal}
          onPaymentInfoPress={payment.onPaymentInfoPress}
        />
      )}
    </CheckInStep>
  );
}

/** What the press on the button agrees to. */
const ConfirmationDisclosure = () => (
  <Text testID={CheckInPaymentMethodTestIds.ConfirmationDisclosureTextTestID}>
    {txWithComponents('check_in_payment_confirmation_disclosure', null, {
      deposit_info: (
        <TextLink
          text={tx('check_in_payment_additional_deposits_link')}
          onClick={() => showModal(ModalIds.depositInfo)}
          testID={CheckInPaymentMethodTestIds.DepositInfoTestID}
        />
      ),
      policy: (
        <TextLink
          text={tx('check_in_payment_pay_agreement_cta')}
          onClick={() => showModal(ModalIds.paymentAgreementModal)}
          testID={CheckInPaymentMethodTestIds.PolicyInfoLinkTestID}
        />
      ),
    })}
  </Text>
);

/**
 * Passed to CheckInStep as contentStyle, so the gap separates the direct children in each variant;
 * that is why those are grouped in fragments and not in a View.
 */
const styles = StyleSheet.create({ content: { gap: Spacing.xxSmall, padding: Padding.xxSmall } });
