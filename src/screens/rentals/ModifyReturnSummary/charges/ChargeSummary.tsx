/*
 * Shows the price of the rental before and after the change, and below that what is due today and
 * on which card. The amounts come ready from the price summary: nothing is added up here, rows are
 * just chosen and their amounts formatted. The share of a company and a prepaid sum stand as
 * deductions between the total of the rental and the total of the renter.
 */
import { View } from 'react-native';

import type { RentalTicket, TicketPriceSummary } from '@/client-library/records';
import { isObjectEmpty } from '@/client-library/utils/records';
import { Separator, Text } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { toDeduction } from '@/state/formatters/charges';
import { ChargeItem } from '../../shared/ChargeItem';
import { getChargeWord, isLess } from './charge-word';
import { PaymentCardTile } from './PaymentCardTile';
import { styles } from './styles';

/**
 * Partial, since an empty object stands for no card; it hides the card tile further down.
 */
export type ChargedCard = Partial<RentalTicket['payments'][number]['card_details']>;

export interface ChargeSummaryProps {
  priceSummary: Partial<TicketPriceSummary>;
  cardDetails: ChargedCard;
  contractName: string;
  isEURental: boolean;
  /** Of the button beside the card. */
  onPressInfo: () => void;
}

/** What the rental costs before and after the change, and what is due today. */
export function ChargeSummary({
  priceSummary: prices,
  cardDetails,
  contractName,
  isEURental,
  onPressInfo,
}: ChargeSummaryProps) {
  // Just the first entry of the list gets a row, and its label is built from contractName, not
  // from the name inside the entry.
  const company = prices.bill_to_subtotals?.[0];
  // The total may be text, so it is compared as a number: "80.00" is billed, while "0.00" and a
  // missing total are not.
  const isBilled = Number(company?.total ?? 0) !== 0;
  // This or a billed company brings in the row with the rental total, as only then is something
  // taken off below it.
  const prepaid = prices.prepaid_summary?.prepaid_total_view;
  // Fills the gap in both texts about today. As the tests have it, a credit card outside the EU
  // gives "authorised"; a debit card, no card or an EU rental gives "charged".
  const authorized = getChargeWord({ paymentType: cardDetails.payment_type, isEURental });
  // The difference for the renter, whereas the change row above shows that for the whole rental,
  // so the two can differ when a company pays a part. A negative one, such as -30.00, removes the
  // row and its sentence; a missing one does not count as less, and the sentence stays.
  const today = prices.difference_in_renter_cost_from_retrieve_ticket;
  return (
    <ReservationSection title={tx('on_rent_charges_summary')}>
      <View style={styles.block}>
        <ChargeItem
          label={tx('on_rent_current_estimated_total')}
          value={formatPrice(prices.total_rental_cost_before_changes, false)}
          labelVariant="bodyBold"
          valueVariant="bodyBold"
        />
        <ChargeItem
          label={tx('on_rent_additional_cost')}
          value={formatPrice(prices.difference_in_rental_cost_from_retrieve_ticket_with_negative, false)}
        />
        {(isBilled || prepaid) && (
          <ChargeItem
            label={tx('on_rent_estimated_rental_total')}
            value={formatPrice(prices.rental_total_view, false)}
          />
        )}
        {isBilled && (
          <ChargeItem
            label={tx(
              'company_estimated_total',
              '#{companyname} Estimated Total',
              { companyname: contractName },
              true,
            )}
            value={toDeduction(company?.total_currency)}
          />
        )}
        {prepaid && <ChargeItem label={tx('check_in_payment_prepay_total')} value={toDeduction(prepaid)} />}
        <Separator style={styles.hairline} />
        <ChargeItem
          label={tx('on_rent_estimated_total')}
          value={formatPrice(prices.renter_subtotal_view, false)}
          labelVariant="bodyBold"
          valueVariant="headingLgBold"
          containerStyle={styles.total}
        />
      </View>
      <View style={[styles.block, styles.lined]}>
        {!isLess(today) && (
          <>
            <ChargeItem
              label={tx('on_rent_total_charge', 'Total to be #{authorized} Today', { authorized }, true)}
              value={formatPrice(today, false)}
              labelVariant="bodyBold"
              valueVariant="bodyBold"
            />
            <Text variant="bodyDisclaimer">
              {tx('total_authorized_today_description', null, { authorized }, true)}
            </Text>
          </>
        )}
        {!isObjectEmpty(cardDetails) && (
          <PaymentCardTile cardDetails={cardDetails} onPressInfo={onPressInfo} />
        )}
      </View>
    </ReservationSection>
  );
}
