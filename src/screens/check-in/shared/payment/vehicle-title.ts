/*
 * Words a payment line as quantity, unit and rate, falling back to its description when it has no
 * timed rate.
 */
import type { Money, PaymentLine } from '@/client-library/records';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { getTimeUnitKey } from '@/state/formatters/time-unit-key';

type RateLine = Partial<
  Pick<PaymentLine, 'rate_type' | 'rate_quantity' | 'description' | 'rate_amount_payment'>
>;

/** "3 Days @ £45.00/Day", with `withDescription` after the line's own words. Lines without such a rate have only those. */
export function getVehicleTitle(line: RateLine, withDescription = false): string {
  const { rate_type, rate_quantity, rate_amount_payment, description = '' } = line;
  // The singular serves the rate, as in "/Day", and also tells whether the line is timed.
  const unit = getTimeUnitKey(1, rate_type);
  const isTimed = unit !== '' && unit !== 'reservation_rate_rental_unit';
  // Compared with undefined because a quantity of 0 still gets a title.
  if (!isTimed || rate_quantity === undefined || !rate_amount_payment) return description;

  // Number() lets a quantity given as text count as 1 too; anything else, 0 included, takes the
  // plural.
  const units = getTimeUnitKey(Number(rate_quantity) === 1 ? 1 : 2, rate_type);
  const title = `${rate_quantity} ${tx(units || unit)} ${describeRate(rate_amount_payment, tx(unit))}`;
  return withDescription ? `${description} ${title}` : title;
}

/** "@ £45.00/Day" */
export const describeRate = (rate: Money | undefined, unit: string): string =>
  tx('check_in_line_item_rental_rate_detail', null, { price: formatPrice(rate, false), unit }, true);
