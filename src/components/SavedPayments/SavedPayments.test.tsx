/*
 * Checks the texts written about saved cards: expiry dates, masked numbers, card labels and the
 * banner about the largest number of cards. The component tests first install their own
 * translations, so that the expected texts don't depend on the app's.
 */
import { render, screen } from '@testing-library/react-native';

import { i18n } from '@/localization/i18n';
import {
  ExpirePaymentTag,
  formatExpireDate,
  maskCreditCardLabel,
  MaximumCreditCardsBanner,
  maskCreditCardNumber,
} from '.';

// A day is dropped, and the month stays as it was written, so "2031-1" gives "1/31" without a
// zero. A year alone gives no text.
it.each([
  ['2027-05', '05/27'],
  ['2027-05-31', '05/27'],
  ['2031-1', '1/31'],
  ['2031', ''],
  ['', ''],
])('writes the expiry %j as %j', (date, text) => expect(formatExpireDate(date)).toBe(text));

it('hides all digits but the last', () => {
  // The second argument is the number of dots in front of the digits.
  expect(maskCreditCardNumber('1005', 4)).toBe('••••1005');
  expect(maskCreditCardNumber('')).toHaveLength(16);
});

// The second card shows that masked_number goes before last_four: 22 and not 3. A card with no
// data still gets the space and the dots.
it.each([
  [{ card_type: 'AMERICAN_EXPRESS', last_four: '1005' }, 'American Express ••••1005'],
  [{ payment_subtype: 'DEBIT', masked_number: '22', last_four: '3' }, 'Debit ••••22'],
  [{}, ' ••••'],
] as const)('calls the card %j "%s"', (card, label) => expect(maskCreditCardLabel(card)).toBe(label));

it('puts the date on a line of its own, wherever the language has it', () => {
  i18n.install('de_DE', {
    profile_payment_options_expires_text: 'Läuft am #{date} ab',
    profile_payment_options_expired_text: 'Abgelaufen: #{date}',
  });
  const lines = () => screen.queryAllByTestId('Text').map(line => line.props.children as string);
  const { rerender } = render(<ExpirePaymentTag isExpired={false} date="2020-05" />);
  // The words on both sides of the placeholder join on the first line, and the date follows on the
  // second. The label for screen readers keeps the order of the sentence.
  expect(lines()).toEqual(['Läuft am ab', '05/20']);
  expect(screen.getByLabelText('Läuft am 05/20 ab')).toBeTruthy();
  // One card after the other: the text of the first must not stay.
  rerender(<ExpirePaymentTag isExpired date="2021-06" />);
  expect(lines()).toEqual(['Abgelaufen:', '06/21']);
  rerender(<ExpirePaymentTag isExpired date="" />);
  // Without a date not even the word for "expired" remains.
  expect(lines()).toEqual([]);
});

it('says how many cards there can be', () => {
  i18n.install('en_GB', {
    profile_payment_options_max_credit_card_title: 'Full:',
    profile_payment_options_max_credit_card_text: 'Up to #{count} cards.',
  });
  render(<MaximumCreditCardsBanner maxCards={4} />);
  expect(screen.getByText('Full: Up to 4 cards.')).toBeTruthy();
});
