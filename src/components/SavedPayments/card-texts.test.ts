/*
 * Checks the texts for cards: expiry dates, masked numbers and whole labels.
 */
import { formatExpireDate, maskCreditCardLabel, maskCreditCardNumber } from '.';

it.each([
  ['2027-05', '05/27'],
  ['2027-05-31', '05/27'],
  ['2031-1', '1/31'],
  ['2031', ''],
  ['', ''],
])('writes the expiry %j as %j', (date, text) => expect(formatExpireDate(date)).toBe(text));

it('hides all digits but the last', () => {
  expect(maskCreditCardNumber('1005', 4)).toBe('••••1005');
  expect(maskCreditCardNumber('')).toHaveLength(16);
});

// A masked_number goes before last_four, so "22" shows and "3" does not. An empty card still gives
// the space and the four bullets.
it.each([
  [{ card_type: 'AMERICAN_EXPRESS', last_four: '1005' }, 'American Express ••••1005'],
  [{ payment_subtype: 'DEBIT', masked_number: '22', last_four: '3' }, 'Debit ••••22'],
  [{}, ' ••••'],
] as const)('calls the card %j "%s"', (card, label) => expect(maskCreditCardLabel(card)).toBe(label));
