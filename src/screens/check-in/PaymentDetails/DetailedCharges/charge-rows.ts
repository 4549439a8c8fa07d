/*
 * Turns price lines, protections and mileage into pairs of a left text and a right text. Charges
 * by time go through `toTimedRow`, which passes one-off charges on to `toPlainRow`; fuel and
 * protections handle their special cases first and then fall back on it.
 */
import type { Extra, MileageInfo, PaymentLine } from '@/client-library/records';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { RateType, VehicleExtrasCode, VehicleExtrasUnitType } from '@/state/constants/booking';
import { ExtraStatus } from '@/state/constants/extras';
import { getTimeUnitKey } from '@/state/formatters/time-unit-key';
import type { PriceRow } from '../../shared/Footer/PriceLines';
import { describeRate, getVehicleTitle } from '../../shared/payment/vehicle-title';

/**
 * Loose enough for a protection as well, once its name is passed as `description`.
 */
type Charge = Pick<PaymentLine, 'description' | 'rate_type' | 'rate_amount_view' | 'total_amount_view'> &
  Partial<Pick<PaymentLine, 'code' | 'rate_quantity'>>;

/** "Child seat 3 Days @ £5.00/Day" */
export function toTimedRow(charge: Charge): PriceRow {
  if (charge.rate_type === RateType.RENTAL) return toPlainRow(charge);
  // The view amount replaces any `rate_amount_payment` the charge had, so it must be spread after
  // the charge.
  const { rate_quantity = 1, rate_amount_view: rate_amount_payment } = charge;
  return {
    left: getVehicleTitle({ ...charge, rate_quantity, rate_amount_payment }, true),
    right: formatPrice(charge.total_amount_view, false),
  };
}

/** "Time and distance 3 Days @ £45.00/Day" */
export const toVehicleRow = (line: PaymentLine): PriceRow => ({
  left: getVehicleTitle(line, true),
  right: formatPrice(line.total_amount_view, false),
});

/** "VAT", "Airport fee £5.00/Rental" */
export function toPlainRow({
  description,
  rate_type,
  rate_amount_view,
  total_amount_view,
}: Charge): PriceRow {
  // Only a one-off charge names its rate: "Airport £5.00/Rental", but plain "Airport" when the
  // rate is daily.
  const isOnce = rate_type === RateType.RENTAL && rate_amount_view;
  const rate = isOnce ? ` ${formatPrice(rate_amount_view, false)}/${tx('reservation_rate_rental_unit')}` : '';
  return { left: description + rate, right: formatPrice(total_amount_view, false) };
}

/** Fuel is sold by the gallon, which only the extra itself tells. */
export function toExtraRow(line: PaymentLine, fuel: Extra | undefined): PriceRow {
  if (!fuel || line.code !== VehicleExtrasCode.FUEL) return toTimedRow(line);
  // Any unit but gallons falls back on the time unit for a quantity of one.
  const unitKey =
    fuel.unit_type === VehicleExtrasUnitType.gal
      ? 'reservation_rate_gallon_unit'
      : getTimeUnitKey(1, fuel.rate_type);
  const rate = describeRate(fuel.rate_amount_view, tx(unitKey));
  return {
    left: `${fuel.name || line.description} ${fuel.selected_quantity} ${rate}`,
    right: formatPrice(line.total_amount_view, false),
  };
}

/** Nothing for a protection that the renter could have but hasn't. `priced` is its line in the price, if any. */
export function toProtectionRows(protection: Extra, priced: PaymentLine | undefined): PriceRow[] {
  const { name, status, selected_quantity } = protection;
  // Must come before the check for included ones: an included protection with quantity 0 is left
  // out, while a mandatory one stays.
  if (status !== ExtraStatus.MANDATORY && selected_quantity === 0) return [];
  if (status === ExtraStatus.INCLUDED) return [{ left: name, right: tx('payment_line_item_included') }];
  // Only the duration comes from the price line. With 2 days there and 1 selected, the row says 2
  // Days, yet its amount is still the protection's own total.
  const rate_quantity = priced?.rate_quantity ?? selected_quantity;
  return [toTimedRow({ ...protection, description: name, rate_quantity })];
}

/** How far the renter may drive, and what more costs. */
export function toMileageRow(mileage: MileageInfo | undefined, namesFreeMiles: boolean): PriceRow {
  const isUnlimited = Boolean(mileage?.unlimited_mileage);
  // 600 free miles at £0.25 give "600 miles @ £0.25/mile".
  if (!isUnlimited && namesFreeMiles && mileage) {
    const { total_free_miles = '', distance_unit, distance_unit_measurement = '' } = mileage;
    const rate = describeRate(mileage.excess_mileage_rate_view, distance_unit_measurement);
    return { left: `${total_free_miles} ${distance_unit} ${rate}`, right: tx('standard_included_text') };
  }
  // Limited mileage also ends here when the caller doesn't want the free miles named, and so does
  // missing mileage; both read "Unlimited Mileage", declined.
  return {
    left: tx('car_class_mileage_unlimited'),
    right: tx(isUnlimited ? 'standard_included_text' : 'standard_declined_text'),
  };
}
