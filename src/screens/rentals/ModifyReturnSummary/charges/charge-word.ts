import type { Money } from '@/client-library/records';
import { tx } from '@/localization';

/** What happens to the card today: "authorized" only where the bank holds the amount back. */
export const getChargeWord = ({
  paymentType,
  isEURental,
}: {
  paymentType?: string;
  isEURental: boolean;
}): string =>
  tx(paymentType === 'CREDIT_CARD' && !isEURental ? 'on_rent_cc_authorized' : 'on_rent_dc_charged');

/** A cheaper rental takes nothing from the card today. */
export const isLess = (difference: Money | undefined): boolean => Number(difference?.amount) < 0;
