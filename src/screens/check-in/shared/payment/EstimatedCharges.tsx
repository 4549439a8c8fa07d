/*
 * Shows the amount the renter is expected to pay, under a title and, where someone or something
 * else covers a part, below a sentence that says so. The sentence is chosen from the flags of the
 * arrangement by `describePayer`; the amount is drawn as given and isn't worked out here. The
 * component keeps no state, and the info button only calls back to the parent.
 */
import { StyleSheet, View } from 'react-native';

import { Amount } from '@/components/Amount';
import type { Money } from '@/client-library/records';
import { IconButton, Separator, Text } from '@/design-system';
import { BorderRadiuses, Colors, IconSize, Padding, Spacing, Strokes } from '@/design-system/theme';
import { formatPrice } from '@/foundation/texts';
import { tx, txWithComponents } from '@/localization';
import type { PaymentArrangement } from './payment-arrangement';

interface EstimatedChargesProps {
  /**
   * Read out as a header. It can shrink, so a long title wraps and leaves room for the info
   * button.
   */
  title: string;
  /** What the renter is going to pay. */
  estimatedCharge: Money | undefined;
  /** Says who pays the rest. Without it only the amount shows. */
  arrangement?: PaymentArrangement;
  /** Shows the policy of payment. */
  onPaymentInfoPress: () => void;
  testID?: string;
}

/** The estimated total in large figures. */
export function EstimatedCharges({
  title,
  estimatedCharge,
  arrangement,
  onPaymentInfoPress,
  testID,
}: EstimatedChargesProps) {
  // Undefined without an arrangement and also when no case fits. The sentence and the line below
  // it then vanish together.
  const payer = arrangement && describePayer(arrangement);
  return (
    <View style={styles.cell} testID={testID}>
      {payer && (
        <>
          <Text variant="bodySm">{payer}</Text>
          <Separator style={styles.separator} />
        </>
      )}
      <View style={styles.title}>
        <Text variant="headingMdBold" accessibilityRole="header" flexStyle={styles.titleText}>
          {title}
        </Text>
        {!arrangement?.isCorporateFullPay && (
          <IconButton
            name="info"
            size={IconSize.medium}
            color={Colors.primary1}
            viewStyle={styles.info}
            buttonAccessibilityLabel={tx('check_in_payment_pay_info_modal_title')}
            onPress={onPaymentInfoPress}
          />
        )}
      </View>
      <Amount price={estimatedCharge} variant="headingDisplay" isSymbolSmall mark="*" />
    </View>
  );
}

/** One sentence on what the renter need not pay any more. */
function describePayer(arrangement: PaymentArrangement) {
  // Renamed to `account` and `amount` because the shorthand below uses these names as the keys for
  // the translated texts.
  const { contractName: account, redemptionDayCount: amount, prepaidTotal } = arrangement;
  const bold = (text: string) => <Text variant="bodySmBold">{text}</Text>;
  // The first case that fits wins, so a prepaid rental that also uses points is described as
  // prepaid only.
  if (arrangement.isEUPrePay) {
    const price = formatPrice(prepaidTotal, false);
    const prepay = bold(tx('check_in_payment_est_total_cell_eu_prepay_text2', null, { price }, true));
    return txWithComponents('check_in_payment_est_total_cell_eu_prepay_text1', null, { prepay });
  }
  // The day count is already a string here, empty when the ticket has none: 3 days arrive as "3".
  if (arrangement.isRedemptionCustomer) {
    const redemption = bold(tx('check_in_payment_est_total_cell_loyalty_text2', null, { amount }, true));
    return txWithComponents('check_in_payment_est_total_cell_loyalty_text1', null, { redemption });
  }
  // Full and partial pay share one sentence. What differs is the amount below it, which is zero
  // for full pay, and the info button, which full pay hides.
  if (arrangement.isCorporateFullPay || arrangement.isCorporatePartialPay) {
    const paid_by_account = bold(
      tx('check_in_payment_est_total_cell_corp_bill_text2', null, { account }, true),
    );
    return txWithComponents('check_in_payment_est_total_cell_corp_bill_text1', null, { paid_by_account });
  }
  // The renter pays for everything, so there is nobody to name.
  return undefined;
}

/**
 * The negative vertical margin of `info` takes back its padding, so the larger area for the finger
 * doesn't make the title row taller.
 */
const styles = StyleSheet.create({
  cell: {
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    borderWidth: Strokes.hairline,
    borderColor: Colors.secondary5,
    borderRadius: BorderRadiuses.medium,
  },
  separator: {
    height: Strokes.hairline,
    marginVertical: Spacing.quark,
    backgroundColor: Colors.secondary5,
  },
  title: { flexDirection: 'row', alignItems: 'center' },
  titleText: { flexShrink: 1 },
  // With the room around it, a target of 48.
  info: { padding: Padding.quark, marginVertical: -Padding.quark, marginLeft: Spacing.quark },
});
