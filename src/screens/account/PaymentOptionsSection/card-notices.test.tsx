/*
 * Checks the wording of the expiry tag and of the card limit banner with small sets of installed
 * texts, so the placeholders are filled by the real localization code.
 */
import { render, screen } from '@testing-library/react-native';

import { i18n } from '@/localization/i18n';
import { MaximumCreditCardsBanner } from '../payment-methods/MaximumCreditCardsBanner';
import { ExpirePaymentTag } from './ExpirePaymentTag';

it('puts the date on a line of its own, wherever the language has it', () => {
  // German has a word after the date. Taking the date out leaves two blanks in "Läuft am  ab",
  // which the tag has to join into one.
  i18n.install('de_DE', {
    profile_payment_options_expires_text: 'Läuft am #{date} ab',
    profile_payment_options_expired_text: 'Abgelaufen: #{date}',
  });
  const lines = () => screen.queryAllByTestId('Text').map(line => line.props.children as string);
  const { rerender } = render(<ExpirePaymentTag isExpired={false} date="2020-05" />);
  expect(lines()).toEqual(['Läuft am ab', '05/20']);
  // The spoken label keeps the whole sentence, with the date in its place.
  expect(screen.getByLabelText('Läuft am 05/20 ab')).toBeTruthy();
  // One card after the other: the text of the first must not stay.
  rerender(<ExpirePaymentTag isExpired date="2021-06" />);
  expect(lines()).toEqual(['Abgelaufen:', '06/21']);
  // An empty date removes the tag, even for an expired card.
  rerender(<ExpirePaymentTag isExpired date="" />);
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
