import type { StoredRecord } from '@/client-library';
import type { LineCategory, Money, PaymentLine, PaymentLines } from '@/client-library/records';
import { formatPrice } from '@/foundation/texts';
import type { TextKey } from '@/localization';
import { tx } from '@/localization';
import { DetailCharges, Payers } from '../constants/booking';
import { getTimeUnitKey } from './time-unit-key';

/** The lines of a price by who pays them. Each is a list with one list for each of seven categories, or empty. */
export interface BillSplit {
  billTo: PaymentLine[][];
  renter: PaymentLine[][];
}

/** What the label of a line needs. */
type ChargeLine = Partial<Omit<PaymentLine, 'rate_type' | 'rate_quantity'>> & {
  description: string;
  /** Any unit of the server. */
  rate_type?: string;
  rate_quantity?: number | string;
};

/** The order of the lists in a split price. */
export const splitCategories = [
  DetailCharges.vehicleRate,
  DetailCharges.coverage,
  DetailCharges.equipment,
  DetailCharges.savings,
  DetailCharges.kplusRedemptionSavings,
  DetailCharges.tax,
  DetailCharges.fee,
] as const;

const ratesWithUnits: readonly unknown[] = ['WEEKLY', 'DAILY', 'REFUELING'];

const sectionTitles: Readonly<Record<string, TextKey>> = {
  [DetailCharges.vehicleRate]: 'on_rent_vehicle_subtitle',
  [DetailCharges.coverage]: 'on_rent_protection_products_subtitle',
  [DetailCharges.equipment]: 'on_rent_extras_subtitle',
  [DetailCharges.savings]: 'on_rent_adjustments_subtitle',
  [DetailCharges.tax]: 'payment_taxes_fees_subtitle',
};

/** "Compact car 3 Days @ £20.00/ Day"; only the description where there is no such rate. */
export function generateChargeItemLabel(line: ChargeLine): string {
  const { description, category, rate_type, rate_quantity, rate_amount_view, total_amount_payment } = line;
  const isTaxOrFee = category === DetailCharges.tax || category === DetailCharges.fee;
  if (isTaxOrFee || !rate_type || !rate_quantity || !ratesWithUnits.includes(rate_type)) return description;

  const quantity = Number(rate_quantity);
  const units = tx(getTimeUnitKey(quantity, rate_type));
  const unit = tx(getTimeUnitKey(1, rate_type));
  const price = formatPrice(rate_amount_view, false) || formatPrice(total_amount_payment, false);
  return `${description} ${quantity} ${units} @ ${price}/ ${unit}`;
}

/** The title of a section of charges; empty when it has none. */
export const getEstimatedChargesSectionTitle = (category: string): TextKey | '' =>
  sectionTitles[category] ?? '';

/** Parts the lines of a price between the renter and the company that pays the rest. */
export function immutableSplitCorporateBill(
  lines: StoredRecord<Partial<PaymentLines>> | null | undefined,
): BillSplit {
  if (!lines) return { billTo: [], renter: [] };
  const plain = lines.toJS();
  const paidBy = (payer: PaymentLine['payer']) =>
    splitCategories.map(category => (plain[category] ?? []).filter(line => line.payer === payer));
  return { billTo: paidBy(Payers.billTo), renter: paidBy(Payers.renter) };
}

type Lines = Partial<PaymentLines>;

/**
 * What was paid in advance and costs another amount now. The price lists it again in full, so what was paid has to be
 * taken off.
 */
export const findRepriced = (paid: Lines, lines: Lines): PaymentLine[] =>
  eachLine(paid).filter(old => {
    const now = lines[old.category]?.find(isFor(old));
    return now && !isSamePrice(now, old);
  });

/** The lines of a price without what was paid in advance and still costs the same. */
export const withoutPaid = (lines: PaymentLine[] = [], paid: PaymentLine[] = []): PaymentLine[] =>
  lines.filter(line => !paid.some(old => old.code === line.code && isSamePrice(old, line)));

/** The lines of the whole rental. A price lacks those that were paid in advance and still cost the same. */
export const withPaid = (lines: PaymentLine[] = [], paid: PaymentLine[] = []): PaymentLine[] => [
  ...lines,
  ...paid.filter(old => Number(old.total_amount_view.amount) !== 0 && !lines.some(isFor(old))),
];

/** The same for all categories. */
export const withAllPaid = (lines: Lines, paid: Lines): Lines =>
  Object.fromEntries(
    (Object.keys({ ...lines, ...paid }) as LineCategory[]).map(category => [
      category,
      withPaid(lines[category], paid[category]),
    ]),
  );

const isFor =
  ({ code }: PaymentLine) =>
  (line: PaymentLine): boolean =>
    line.code === code;
const eachLine = (lines: Lines): PaymentLine[] => Object.values(lines).flat();
const isSamePrice = (one: PaymentLine, other: PaymentLine): boolean =>
  one.total_amount_view.amount === other.total_amount_view.amount;

/** "-£100.00", or "£9.50" for a saving that is taken back. Empty without a price. */
export function toDeduction(money: Money | undefined): string {
  const price = formatPrice(money, false);
  return price.startsWith('-') ? price.slice(1) : price && `-${price}`;
}

/** "-£9.50"; empty without a price, or when its amount is no text. */
export function immutableFormatPrice(money: StoredRecord<Money> | null | undefined): string {
  const price = money?.toJS();
  // Without an amount its symbol stands alone.
  return price ? formatPrice({ ...price, amount: price.amount ?? '' }, false) : '';
}

/** Both ends of a rental, or the one place where it begins and ends. */
export function getRentalLocationName(
  { locationName, returnLocationName }: { locationName: string; returnLocationName: string },
  separator: string,
): string {
  return locationName === returnLocationName
    ? locationName
    : `${locationName} ${separator} ${returnLocationName}`;
}
