/*
 * Shows who pays for a business rental as two blocks with a checkbox each, one for the company and
 * one for the driver. Both follow the single flag isBilled, so exactly one is ticked, and only
 * that one shows its details. The choice and its handlers come from usePaymentMethodSection;
 * presses, picks and typing go back to it, and the next render shows the result.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { ClearButton } from '@/components/ClearButton';
import { Checkbox, Text, TextInput } from '@/design-system';
import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';
import { tx } from '@/localization';
import { SavedChoice } from './SavedChoice';
import { usePaymentMethodSection } from './usePaymentMethodSection';

export const PaymentMethodSectionIds = {
  billing: 'paymentMethodBilling',
  payAtPickup: 'paymentMethodPayAtPickup',
} as const;
/**
 * Ids of the two pickers. A picker is there only while its side is chosen and has more than one
 * option, so a test has to choose the side first.
 */
export const PaymentInputTestIds = { billing: 'paymentInputBilling', card: 'paymentInputCard' } as const;

export interface PaymentMethodSectionProps {
  /** Takes the name of whom the rental is billed to, and null for paying at the pick-up. */
  handleChangeBilling: (billingName: string | null) => void;
}

/** Bills a business trip to the company, or lets the driver pay at the pick-up. */
export function PaymentMethodSection(props: PaymentMethodSectionProps) {
  // handleChangeBilling is not called in this component; it goes to the hook along with the other
  // props.
  const payment = usePaymentMethodSection(props);
  // The name is changed to account_name because the subtitle's text takes its value under that
  // key.
  const { contractName: account_name, contractBillingAccount, billingOptions, cardOptions } = payment;
  const billingTitle = tx('review_payment_options_billing_title');
  const pickupTitle = tx('review_payment_options_payment_title');
  // A contract with its own billing account shows that account in place of the picker. The text
  // field depends on isNumberTyped alone, so it can stand there without a picker. Clearing the
  // field goes through typeNumber, just as typing does.
  return (
    <View style={styles.section}>
      <Text variant="allCaps" accessibilityRole="header">
        {tx('reservation_confirmation_payment_method_section_title')}
      </Text>
      <Payer
        title={billingTitle}
        subtitle={tx('review_payment_options_billing_subtitle', null, { account_name }, true)}
        isChosen={payment.isBilled}
        onChoose={payment.toggleBillingCheckbox}
        testID={PaymentMethodSectionIds.billing}
      >
        {Boolean(contractBillingAccount) && <Text>{contractBillingAccount}</Text>}
        {!contractBillingAccount && billingOptions.length > 1 && (
          <SavedChoice
            title={billingTitle}
            options={billingOptions}
            selectedIndex={payment.billingIndex}
            onChange={payment.chooseBilling}
            testID={PaymentInputTestIds.billing}
          />
        )}
        {payment.isNumberTyped && (
          <TextInput
            label={tx('review_payment_options_billing_entry_hint')}
            value={payment.typedNumber}
            onChangeText={payment.typeNumber}
            rightIcon={
              payment.typedNumber ? <ClearButton onPress={() => payment.typeNumber('')} /> : undefined
            }
          />
        )}
      </Payer>
      <Payer
        title={pickupTitle}
        subtitle={tx('review_payment_options_payment_subtitle')}
        isChosen={!payment.isBilled}
        onChoose={payment.togglePayCheckbox}
        testID={PaymentMethodSectionIds.payAtPickup}
      >
        {cardOptions.length > 1 && (
          <SavedChoice
            title={pickupTitle}
            options={cardOptions}
            selectedIndex={payment.cardIndex}
            onChange={payment.chooseCard}
            testID={PaymentInputTestIds.card}
          />
        )}
      </Payer>
    </View>
  );
}

interface PayerProps {
  title: string;
  subtitle: string;
  isChosen: boolean;
  /**
   * Given to the checkbox whether or not it is ticked, and without the new state, so the handler
   * must cope with a press on the side that is already chosen.
   */
  onChoose: () => void;
  testID: string;
  /** How exactly, while this is chosen. */
  children: ReactNode;
}

/**
 * The details are unmounted while the other side is chosen, so a SavedChoice comes back with its
 * wheel closed. What was picked must therefore live outside of them, as billingIndex and cardIndex
 * do.
 */
const Payer = ({ title, subtitle, isChosen, onChoose, testID, children }: PayerProps) => (
  <View style={styles.payer}>
    <Checkbox title={title} status={isChosen ? 'checked' : 'unchecked'} onPress={onChoose} testID={testID} />
    <Text variant="bodySm">{subtitle}</Text>
    {isChosen && children}
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary4,
  },
  payer: { gap: Spacing.nano },
});
