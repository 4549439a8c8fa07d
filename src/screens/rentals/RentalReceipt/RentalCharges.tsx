/*
 * Lists what was charged, group by group, then the total and who paid it. The lines and sums
 * arrive as finished texts from readReceipt; here it is decided which of them a row shows. Rates
 * and fees go through getDisplayValue, equipment shows its amount whatever its status, and
 * protections show their status in place of an amount. A row whose value is empty is dropped by
 * ChargeItem.
 */
import { View } from 'react-native';

import { Separator } from '@/design-system';
import { ReservationSection } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { ChargeItem } from '../shared/ChargeItem';
import { getDisplayValue, getRateText } from './charge-texts';
import type { ChargeLine } from './receipt-view';
import { ReceiptGroup } from './ReceiptGroup';
import { styles } from './styles';

/**
 * Apart from contractName, the names match the fields of readReceipt, since RentalReceipt spreads
 * that object into these props.
 */
interface RentalChargesProps {
  /** The account that paid a part. */
  contractName: string;
  /** What the account paid. */
  billTo: string;
  /** What the renter paid. */
  driverPayment: string;
  /** The final total. */
  formattedAmount: string;
  /** All discounts together. */
  miscTotal: string;
  /** The renter's card; blank when it was cash. */
  cardInfo: string;
  vehicleRateItems: ChargeLine[];
  /**
   * The label has the rate and its unit but no quantity, as in "Seat $40.00* / DAY".
   */
  equipmentItems: ChargeLine[];
  feeItems: ChargeLine[];
  /** The protections. */
  extraItems: ChargeLine[];
}

/**
 * The account gets a row only when the renter's part differs from the total, and the two are
 * compared as formatted texts, so both must be formatted alike. With $150.00 of $150.00 there is
 * one payer; with $90.00 of $150.00 a second row gives the account's $60.00. The card text is
 * trimmed before it is tested, because without a card readReceipt still leaves the space between
 * its two parts.
 */
export function RentalCharges({
  contractName,
  billTo,
  driverPayment,
  formattedAmount,
  miscTotal,
  cardInfo,
  vehicleRateItems,
  equipmentItems,
  feeItems,
  extraItems,
}: RentalChargesProps) {
  // A line has no id, and can stand there twice.
  return (
    <ReservationSection title={tx('rental_receipt_rental_charges')}>
      <View style={[styles.block, styles.groups, styles.heavyLineBelow]}>
        <ReceiptGroup title={tx('rental_receipt_vehicle_section_title')}>
          {vehicleRateItems.map((line, index) => (
            <ChargeItem
              key={index}
              label={line.description + getRateText(line)}
              value={getDisplayValue(line)}
            />
          ))}
        </ReceiptGroup>
        <Separator style={styles.separator} />
        <ReceiptGroup title={tx('rental_receipt_extras_section_title')}>
          {equipmentItems.map((line, index) => (
            <ChargeItem
              key={index}
              label={`${line.description} ${line.rateAmount} / ${line.quantityType}`}
              value={line.amount}
            />
          ))}
          {extraItems.map((line, index) => (
            <ChargeItem key={index} label={line.description} value={line.status} />
          ))}
        </ReceiptGroup>
        <Separator style={styles.separator} />
        <ReceiptGroup title={tx('rental_receipt_taxesfess_section_title')}>
          {feeItems.map((line, index) => (
            <ChargeItem key={index} label={line.description} value={getDisplayValue(line)} />
          ))}
        </ReceiptGroup>
        <Separator style={styles.separator} />
        <ReceiptGroup title={tx('rental_receipt_misc_section_title')}>
          <ChargeItem label={tx('class_line_item_discount')} value={miscTotal} />
        </ReceiptGroup>
        <Separator style={styles.separator} />
        <ChargeItem
          label={tx('trip_summary_final_total')}
          value={formattedAmount}
          labelVariant="bodyBold"
          valueVariant="bodyBold"
        />
        <ChargeItem
          label={cardInfo.trim() ? chargedTo(cardInfo) : tx('rental_receipt_cash_payment_type')}
          value={driverPayment}
        />
        {driverPayment !== formattedAmount && <ChargeItem label={chargedTo(contractName)} value={billTo} />}
      </View>
    </ReservationSection>
  );
}

/**
 * Serves for the card and for the account alike: "VISA 4242" and "Acme" are put into the same
 * sentence.
 */
const chargedTo = (ccPayment: string) => tx('rental_receipt_cc_payment_type', null, { ccPayment }, true);
