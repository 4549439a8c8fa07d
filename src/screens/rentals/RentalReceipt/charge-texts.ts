import { tx } from '@/localization';
import type { ChargeLine } from './receipt-view';

/** The amount, or what the server lets the renter know in its place. */
export function getDisplayValue({ status, amount }: Pick<ChargeLine, 'status' | 'amount'>): string {
  if (status === 'INCLUDED') return status;
  return status === 'HIDDEN' ? tx('reservation_price_unavailable') : amount;
}

/** " 3 DAY @ $40.00/ DAY", which follows the name of the line; empty where there is no such rate. */
export const getRateText = ({ quantity, quantityType, rateAmount }: ChargeLine): string =>
  quantity && quantityType && rateAmount
    ? ` ${quantity} ${quantityType} @ ${rateAmount}/ ${quantityType}`
    : '';
