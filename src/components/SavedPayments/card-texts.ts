import type { CardPaymentMethod } from '@/client-library/records';
import { capitalize } from '@/foundation/texts';

/** "••••1005": the digits that the server shows, behind bullets. */
export const maskCreditCardNumber = (digits: string, bullets = 16): string => '•'.repeat(bullets) + digits;

/** "05/27" of "2027-05" or "2027-05-31"; empty without a month. */
export function formatExpireDate(date: string): string {
  const [year = '', month] = date.split('-');
  return month ? `${month}/${year.slice(-2)}` : '';
}

/** "American Express ••••1005" */
export function maskCreditCardLabel(card: Partial<CardPaymentMethod>): string {
  const type = card.card_type || card.payment_subtype || card.description || '';
  const digits = card.masked_number || card.last_four || '';
  return `${type.split('_').map(capitalize).join(' ')} ${maskCreditCardNumber(digits, 4)}`;
}
