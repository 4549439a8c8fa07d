/*
 * Shows a card with the renter's total and, where somebody else pays or something is already paid,
 * how that total comes about. Price and payment arrangement both come from the store through
 * hooks. Under an EU prepayment or a corporate arrangement two rows and a line come first: the
 * full estimate, then the share taken off it. The renter's total follows in every case.
 */
import { View } from 'react-native';

import { InfoRow, Separator, Text } from '@/design-system';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { toDeduction } from '@/state/formatters/charges';
import { selectPriceSummary } from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { usePaymentArrangement } from '../shared/payment/payment-arrangement';
import { CheckInPaymentDetailsTestIds, cardStyles } from './styles';
import { TotalRow } from './TotalRow';

/** The whole price, less what somebody else pays or what is paid already. */
export function ChargesSummary({ testID }: { testID?: string }) {
  // May be undefined, hence the `?.` on each read; the card is still drawn then, and TotalRow gets
  // an undefined total.
  const price = useAppSelector(selectPriceSummary);
  // `isEUPrePay` wins over the corporate flags in the deduction row. Label and amount are chosen
  // by the same flag, so change both together, or a prepaid label could stand beside the company's
  // amount.
  const { isEUPrePay, isCorporateFullPay, isCorporatePartialPay, billTo, ...arrangement } =
    usePaymentArrangement();
  // Fills the account name into the deduction label, as in "Acme Estimated total".
  const account = { account: arrangement.contractName };
  return (
    <View style={cardStyles.card} testID={testID}>
      <Text variant="headingMdBold" accessibilityRole="header" flexStyle={cardStyles.titleBar}>
        {tx('check_in_payment_review_due_cell_title')}
      </Text>
      <View style={cardStyles.body}>
        <Text variant="headingMdBold" accessibilityRole="header">
          {tx('check_in_payment_summary_of_charges_title')}
        </Text>
        {(isEUPrePay || isCorporateFullPay || isCorporatePartialPay) && (
          <>
            <InfoRow
              leftText={tx('check_in_payment_estimated_rental_total')}
              rightText={formatPrice(price?.estimated_combined_subtotal, false)}
              rightTextVariant="bodyLgBold"
            />
            <InfoRow
              leftText={tx(
                isEUPrePay ? 'check_in_payment_prepay_total' : 'check_in_payment_corp_est_total',
                null,
                account,
                true,
              )}
              rightText={toDeduction(isEUPrePay ? arrangement.prepaidTotal : billTo?.total_currency)}
              rightTextVariant="bodyLgBold"
            />
            <Separator style={cardStyles.line} />
          </>
        )}
        <TotalRow
          label={tx('check_in_payment_summary_user_total_text')}
          total={price?.renter_subtotal_view}
          testID={CheckInPaymentDetailsTestIds.chargesSummaryEstimatedTotal}
        />
      </View>
    </View>
  );
}
