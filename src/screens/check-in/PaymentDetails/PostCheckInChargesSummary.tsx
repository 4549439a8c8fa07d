/*
 * Draws the card of charges for a changed check-in, as one to three sections of rows with a
 * closing total. The amounts come from the price summary in the store, and the way the payment is
 * split comes from usePaymentArrangement; this code just reads both. The sections lead from the
 * whole cost of the rental to the renter's own share, which TotalRow repeats at the end.
 * ChargeSummarySection ends each section with a line, so the closing total is set off whichever
 * sections are present.
 */
import { View } from 'react-native';

import { InfoRow, Separator, Text } from '@/design-system';
import type { InfoRowProps } from '@/design-system/components/info-row';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { toDeduction } from '@/state/formatters/charges';
import { selectPriceSummary } from '@/state/selectors/check-in-session';
import { useAppSelector } from '@/state/use-app-selector';
import { usePaymentArrangement } from '../shared/payment/payment-arrangement';
import { cardStyles, CheckInPaymentDetailsTestIds } from './styles';
import { TotalRow } from './TotalRow';

/** What a change of the check-in does to the price. */
export function PostCheckInChargesSummary() {
  // The summary can be absent, so each read of it below is optional and an undefined amount is
  // passed on to the formatters and to TotalRow.
  const price = useAppSelector(selectPriceSummary);
  const { isLOBCorporate, billTo, prepaidTotal } = usePaymentArrangement();
  const renterTotal = price?.renter_subtotal_view;
  // The comparison is with undefined, so whatever value prepaidTotal holds marks the cost as
  // shared.
  const isShared = isLOBCorporate || prepaidTotal !== undefined;
  // A combined subtotal is used only when the cost is shared and that subtotal is there; otherwise
  // the renter's subtotal takes its place. With 150 combined and 50 for the renter on a corporate
  // rental, the first section ends in 150 and the next one in 50. Without a shared cost both the
  // first section and the closing total show 50.
  const wholeTotal = (isShared && price?.estimated_combined_subtotal) || renterTotal;
  return (
    <View style={cardStyles.card}>
      <Text variant="headingMdBold" accessibilityRole="header" flexStyle={cardStyles.titleBar}>
        {tx('check_in_payment_summary_of_charges_title')}
      </Text>
      <View style={cardStyles.body}>
        <ChargeSummarySection
          title={tx('post_checkin_payment_modified_rental_title')}
          rows={[
            {
              leftText: tx('post_checkin_payment_estimated_total_before_modification'),
              rightText: formatPrice(price?.total_rental_cost_before_changes, false),
            },
            {
              leftText: tx('post_checkin_payment_rental_modification'),
              rightText: formatPrice(
                price?.difference_in_rental_cost_from_retrieve_ticket_with_negative,
                false,
              ),
            },
          ]}
          total={{
            leftText: tx('post_checkin_payment_estimated_total_after_modification'),
            rightText: formatPrice(wholeTotal, false),
          }}
        />
        {isLOBCorporate && (
          <ChargeSummarySection
            title={tx('post_check_in_adjustment_section_title')}
            rows={[
              {
                leftText: tx(
                  'post_check_in_adjustment_corp_est_total',
                  null,
                  { Account: billTo?.contract_name ?? '' },
                  true,
                ),
                rightText: toDeduction(billTo?.total_currency),
              },
            ]}
            total={{
              leftText: tx('post_checkin_corp_est_total_after_adjustment'),
              rightText: formatPrice(renterTotal, false),
            }}
          />
        )}
        {prepaidTotal && (
          <ChargeSummarySection
            title={tx('check_in_payment_prepay_charge_cell_title')}
            rows={[{ leftText: tx('check_in_payment_prepay_total'), rightText: toDeduction(prepaidTotal) }]}
          />
        )}
        <TotalRow
          label={tx('post_checkin_payment_estimated_total_selections')}
          total={renterTotal}
          testID={CheckInPaymentDetailsTestIds.chargesSummaryEstimatedTotal}
        />
      </View>
    </View>
  );
}

interface ChargeSummarySectionProps {
  title: string;
  /**
   * The leftText of a row is also its React key, so two rows of one section must not have the same
   * text.
   */
  rows: InfoRowProps[];
  /** What the rows come to. */
  total?: InfoRowProps;
}

/**
 * The bold variants come after the spread, so they win over variants that the total brings along.
 * The prepaid section passes no total and shows its single row alone.
 */
const ChargeSummarySection = ({ title, rows, total }: ChargeSummarySectionProps) => (
  <>
    <View>
      <Text variant="bodyBold" accessibilityRole="header">
        {title}
      </Text>
      {rows.map(row => (
        <InfoRow key={row.leftText} {...row} />
      ))}
      {total && <InfoRow {...total} leftTextVariant="bodySmBold" rightTextVariant="bodySmBold" />}
    </View>
    <Separator style={cardStyles.line} />
  </>
);
