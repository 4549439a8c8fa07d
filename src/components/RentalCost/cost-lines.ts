import type { Extra, PaymentLine } from '@/client-library/records';
import { adjustmentTypes } from '@/foundation/constants/app';
import { formatPrice, numberWithCommas } from '@/foundation/texts';
import { tx } from '@/localization';
import { PaymentLineItemStatus } from '@/state/constants/extras';
import { getFormattedExtraLineItems } from '@/state/formatters/reservation';
import { getTimeUnitKey } from '@/state/formatters/time-unit-key';

/** A line of the price as people read it. */
export interface CostLine {
  title: string;
  /** In small type under the title. */
  belowTitle?: string;
  /** What one unit costs. */
  subText?: string;
  value: string;
  /** Marks the value with "*", which sends to the note on taxes and fees. On when absent. */
  hasDisclaimer?: boolean;
}

export function rentalLine(line: PaymentLine): CostLine {
  const quantity = Number(line.rate_quantity);
  const unit = tx(getTimeUnitKey(quantity, line.rate_type));
  return {
    title: tx(
      'reservation_line_item_rental_duration_title',
      null,
      { duration: String(line.rate_quantity), unit },
      true,
    ),
    subText: `${formatPrice(line.rate_amount_view, false)} / ${tx(getTimeUnitKey(1, line.rate_type))}`,
    value: formatPrice(line.total_amount_view, false),
  };
}

/** A saving, or days that are paid with points. */
export function adjustmentLine(
  { description, total_amount_view }: PaymentLine,
  redeemed: { days: number; pointsPerDay?: number },
): CostLine {
  const value = formatPrice(total_amount_view, false);
  if (description !== adjustmentTypes.KOVARA_PLUS_FREE_DAY) return { title: description, value };
  const { days, pointsPerDay } = redeemed;
  const points = pointsPerDay ? numberWithCommas(pointsPerDay) : '';
  return {
    title: tx('redemption_line_item_title'),
    belowTitle: `${days} ${tx(getTimeUnitKey(days, 'DAILY'))}: ${tx('redemption_picker_cell_subtitle', null, { points }, true)}`,
    value: `${value}†`,
    hasDisclaimer: false,
  };
}

/** With the extra itself, when it can be explained. */
export function extraLine(line: PaymentLine, extras: readonly Extra[]): CostLine & { extra?: Extra } {
  const { displayTitle: title, disclaimer, displayValue } = getFormattedExtraLineItems(line, extras);
  const extra = extras.find(({ code }) => code === line.code);
  if (line.status === PaymentLineItemStatus.WAIVED) {
    return { title, value: tx('payment_line_item_fee_waived'), hasDisclaimer: false, extra };
  }
  const hasDisclaimer = line.status !== PaymentLineItemStatus.INCLUDED;
  return { title, subText: disclaimer.trim(), value: displayValue, hasDisclaimer, extra };
}

export function feeLine({ description: title, status, total_amount_view }: PaymentLine): CostLine {
  return status === PaymentLineItemStatus.INCLUDED
    ? { title, value: tx('payment_line_item_included'), hasDisclaimer: false }
    : { title, value: formatPrice(total_amount_view, false) };
}
