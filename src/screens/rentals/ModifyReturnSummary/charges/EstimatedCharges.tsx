/*
 * Renders what one payer is charged: content from the caller on top, a section for each category
 * that has lines, the prepaid row, the sum and a disclaimer. EstimatedCharges skips the empty
 * categories and hands the others to ChargeItemsSection, which takes its heading from the first
 * line it gets. Totals arrive as finished text, while the amounts of single lines are formatted
 * here.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { PaymentLine } from '@/client-library/records';
import { Text } from '@/design-system';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { DetailCharges } from '@/state/constants/booking';
import { generateChargeItemLabel, getEstimatedChargesSectionTitle } from '@/state/formatters/charges';
import { ChargeItem } from '../../shared/ChargeItem';
import { styles } from './styles';

/**
 * The id for sections is repeated on each category, so a search for it can find several elements.
 */
export const EstimatedChargesTestIds = {
  sections: 'EstimatedChargesSections',
  totalPrice: 'EstimatedChargesTotalPrice',
} as const;
export const ChargeItemsSectionTestIds = {
  label: 'ChargeItemsSectionLabel',
  items: 'ChargeItemsSectionItems',
  unlimitedMileage: 'ChargeItemsSectionUnlimitedMileage',
} as const;

interface EstimatedChargesProps {
  /** One list for each category; some are empty. */
  charges: readonly PaymentLine[][];
  /** Who pays. */
  billType: PaymentLine['payer'];
  disclaimer: string;
  estimatedTotalLabel: string;
  /**
   * Formatted already and shown as it is. It is not summed from the lines, so the caller has to
   * keep the two in agreement.
   */
  estimatedTotalAmount: string;
  /**
   * Adds its row only below the lines of the vehicle rate; a payer without such lines does not get
   * to see it.
   */
  hasUnlimitedMileage: boolean;
  /** What was paid in advance, if anything, as it is taken off. */
  prepaidTotal?: string;
  /** Stands above the charges. */
  children?: ReactNode;
}

/** What one payer is charged, and the sum of it. */
export const EstimatedCharges = ({ charges, billType, children, ...props }: EstimatedChargesProps) => (
  <>
    {children}
    <View style={styles.charges} testID={billType}>
      {charges.map(
        (items, category) =>
          items.length > 0 && (
            <ChargeItemsSection
              key={category}
              items={items}
              hasUnlimitedMileage={props.hasUnlimitedMileage}
              testID={EstimatedChargesTestIds.sections}
            />
          ),
      )}
      {Boolean(props.prepaidTotal) && (
        <ChargeItem label={tx('check_in_payment_prepay_total')} value={props.prepaidTotal} />
      )}
      <ChargeItem
        label={props.estimatedTotalLabel}
        value={props.estimatedTotalAmount}
        valueVariant="headingLg"
        containerStyle={[styles.lined, styles.sum]}
        testID={EstimatedChargesTestIds.totalPrice}
      />
    </View>
    <Text variant="bodyDisclaimer" flexStyle={styles.disclaimer}>
      {props.disclaimer}
    </Text>
  </>
);

interface ChargeItemsSectionProps {
  /** Of one category. */
  items: readonly PaymentLine[];
  hasUnlimitedMileage: boolean;
  testID: string;
}

/**
 * The position is the key of a row, so two lines with the same label and amount can stand side by
 * side.
 */
function ChargeItemsSection({ items, hasUnlimitedMileage, testID }: ChargeItemsSectionProps) {
  // The first line speaks for the whole list, so a list must not mix categories.
  const category = items[0]?.category ?? '';
  // A key for tx and not the text itself. A category without a title gets no heading, but its
  // lines are still shown.
  const title = getEstimatedChargesSectionTitle(category);
  // The mileage row comes after the lines: two lines of the vehicle rate with unlimited mileage
  // make three rows.
  return (
    <View testID={testID}>
      {!!title && (
        <Text
          variant="bodyBold"
          accessibilityRole="header"
          flexStyle={styles.sectionTitle}
          testID={ChargeItemsSectionTestIds.label}
        >
          {tx(title)}
        </Text>
      )}
      {items.map((item, position) => (
        <ChargeItem
          key={position}
          label={generateChargeItemLabel(item)}
          value={formatPrice(item.total_amount_payment, false)}
          testID={ChargeItemsSectionTestIds.items}
        />
      ))}
      {hasUnlimitedMileage && category === DetailCharges.vehicleRate && (
        <ChargeItem
          label={tx('car_class_mileage_unlimited')}
          value={tx('payment_line_item_included')}
          testID={ChargeItemsSectionTestIds.unlimitedMileage}
        />
      )}
    </View>
  );
}
