/*
 * Lays out the payment part of a check-in screen in one of two forms. Where no card is collected,
 * it shows the deposit notice and a text with the estimated total. Otherwise it stacks up to three
 * blocks: which cards to bring, the card itself with a notice on accepted cards, and what the
 * button leads to. The parent decides all flags and handles both presses; the helpers below get
 * the same props whole and pick what they need.
 */
import { StyleSheet, View } from 'react-native';

import type { PaymentDetail } from '@/client-library/records';
import { Separator, Text } from '@/design-system';
import { Colors, Spacing, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';
import { useIsModify } from '../../steps';
import { AdditionalDepositDisclaimer } from './AdditionalDepositDisclaimer';
import { DisclaimerMessage } from './DisclaimerMessage';
import { ImportantPaymentInformation } from './ImportantPaymentInformation';
import { PreferredCardCell } from './PreferredCardCell';

export const CheckInPaymentMethodSectionTestIds = {
  disclaimersOnlySection: 'disclaimersOnly',
  fullPaymentInfoSection: 'fullPaymentInfoSection',
  importantPaymentInfoContainer: 'importantPaymentInfoContainer',
  creditCardDisclosure: 'creditCardDisclosure',
  debitCardDisclosure: 'debitCardDisclosure',
} as const;

/**
 * Kept apart from the ids of the section, since these mark the parts that `PaymentInfoDetails`
 * draws.
 */
export const PaymentInfoDetailsTestIds = {
  requiredTextContainer: 'requiredTextContainer',
  paymentCell: 'paymentCell',
} as const;

interface CheckInPaymentMethodSectionProps {
  /** False where a later step asks for the card. */
  isCollectingPaymentMethod: boolean;
  /**
   * Has an effect only while a payment method is collected.
   */
  shouldShowImportantPaymentInfo: boolean;
  /** Else the renter needs a credit card. */
  isDebitCardAllowed: boolean;
  /**
   * Takes away the card, its heading and the notice on cards, since the renter owes nothing. The
   * other two blocks follow their own flags and can still show.
   */
  isCorporateFullPay: boolean;
  /** The card that will be charged; absent while there is none. */
  savedCard: PaymentDetail | undefined;
  /** A card was entered for this rental. */
  hasSelectedCard: boolean;
  /** What follows the press on the button, in words. */
  showPayInfoDisclaimer: boolean;
  /** The rental is paid, but a card is needed all the same. */
  showEUPaymentRequired: boolean;
  /** "£115.00" */
  estimatedTotal: string;
  /**
   * Passed on to the link in `ImportantPaymentInformation`, so it can't fire while that block is
   * hidden.
   */
  onPaymentInfoPress: () => void;
  /** To the card page. */
  onAddPaymentMethodPress: () => void;
}

/** What the renter must know and do about payment. */
export function CheckInPaymentMethodSection(section: CheckInPaymentMethodSectionProps) {
  // Both disclaimers take the total under the key `amount`: with "£115.00" each gets `{ amount:
  // '£115.00' }`. The string is already formatted and goes in unchanged.
  const values = { amount: section.estimatedTotal };
  // This form returns early and reads nothing but the total, so the card flags and both callbacks
  // have no effect here.
  if (!section.isCollectingPaymentMethod) {
    return (
      <View style={styles.section} testID={CheckInPaymentMethodSectionTestIds.disclaimersOnlySection}>
        <AdditionalDepositDisclaimer />
        <Separator style={styles.divider} />
        <Text variant="bodySm">
          {tx('check_in_review_estimated_charges_pay_info_disclaimer_text', null, values, true)}
        </Text>
      </View>
    );
  }
  return (
    <View style={styles.section} testID={CheckInPaymentMethodSectionTestIds.fullPaymentInfoSection}>
      {section.shouldShowImportantPaymentInfo && (
        <ImportantPaymentInformation
          isDebitCardAllowed={section.isDebitCardAllowed}
          onPaymentInfoPress={section.onPaymentInfoPress}
          testID={CheckInPaymentMethodSectionTestIds.importantPaymentInfoContainer}
        />
      )}
      {!section.isCorporateFullPay && (
        <>
          <Separator style={styles.divider} />
          <PaymentInfoDetails {...section} />
          <CardNotice {...section} />
        </>
      )}
      {section.showPayInfoDisclaimer && (
        <Text variant="bodySm">{tx('check_in_payment_pay_info_disclaimer', null, values, true)}</Text>
      )}
    </View>
  );
}

/** That a card is needed, and the one on file. */
function PaymentInfoDetails({ savedCard, onAddPaymentMethodPress }: CheckInPaymentMethodSectionProps) {
  // When a check-in is modified the saved card is still shown, but without the button to replace
  // it, so `onAddPaymentMethodPress` can't be reached from here.
  const isModify = useIsModify();
  return (
    <>
      <View style={styles.required} testID={PaymentInfoDetailsTestIds.requiredTextContainer}>
        <Text variant="bodyBold" accessibilityRole="header">
          {tx('check_in_payment_pay_required_title')}
        </Text>
        <Text variant="bodyLgBold">
          {tx('check_in_payment_pay_required_text1')}{' '}
          <Text variant="bodyLg">{tx('check_in_payment_pay_required_text2')}</Text>
        </Text>
      </View>
      {savedCard && (
        <PreferredCardCell
          card={savedCard}
          isUpdatable={!isModify}
          onCardXPress={onAddPaymentMethodPress}
          testID={PaymentInfoDetailsTestIds.paymentCell}
        />
      )}
    </>
  );
}

/** Which cards count for this rental. */
function CardNotice({
  showEUPaymentRequired,
  hasSelectedCard,
  isDebitCardAllowed,
}: CheckInPaymentMethodSectionProps) {
  // Goes before the choice between debit and credit: with `isDebitCardAllowed` also true, the
  // prepaid rental still gets only its own notice.
  if (showEUPaymentRequired) {
    // Looks at the card entered for this rental and not at `savedCard`, so the notice stays when
    // there is just a card on file.
    return hasSelectedCard ? null : (
      <DisclaimerMessage>
        <Text variant="bodySmBold">{tx('check_in_payment_eu_prepay_need_payment')}</Text>
      </DisclaimerMessage>
    );
  }
  // Without the prepaid case exactly one of these two notices shows, whether or not a card has
  // been selected.
  return isDebitCardAllowed ? (
    <DisclaimerMessage testId={CheckInPaymentMethodSectionTestIds.debitCardDisclosure}>
      <Text variant="bodySmBold">{tx('check_in_payment_debit_card_disclosure1')}</Text>
      <Text variant="bodySm">{tx('check_in_payment_debit_card_disclosure2')}</Text>
    </DisclaimerMessage>
  ) : (
    <DisclaimerMessage testId={CheckInPaymentMethodSectionTestIds.creditCardDisclosure}>
      <Text variant="bodySm">
        <Text variant="bodySmBold">{tx('check_in_payment_credit_card_disclosure2')}</Text>{' '}
        {tx('check_in_payment_credit_card_disclosure1')}
      </Text>
    </DisclaimerMessage>
  );
}

/**
 * `gap` spaces the blocks, so one that isn't rendered leaves no empty room behind.
 */
const styles = StyleSheet.create({
  section: { gap: Spacing.xxSmall },
  required: { gap: Spacing.nano },
  divider: { height: Strokes.hairline, backgroundColor: Colors.secondary5 },
});
