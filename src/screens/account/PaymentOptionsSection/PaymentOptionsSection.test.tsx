/*
 * Checks which actions and notices the payment section offers by region and by stored methods, and
 * the order of the cards. Each case goes through show, which fills the real store and renders the
 * section, so selectors, sorting and child components run together.
 */
import { render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { PaymentMethod } from '@/client-library/records';
import { setPreferredLocale } from '@/foundation/preferred-locale';
import { setUpdatedPaymentMethods } from '@/services/payment-methods';
import { store } from '@/state/store';
import { PaymentOptionsSection } from './PaymentOptionsSection';

// Only tx is replaced, by one that returns its key, so the tests can search for keys and need no
// installed language.
jest.mock('@/localization', () => ({
  ...jest.requireActual('@/localization'),
  tx: (key: string) => key,
}));

const card = (last_four: string, more: object = {}) =>
  ({
    payment_type: 'CREDIT_CARD',
    payment_reference_id: last_four,
    masked_number: last_four,
    ...more,
  }) as PaymentMethod;
const billingNumber = {
  payment_type: 'BUSINESS_ACCOUNT_APPLICANT',
  payment_reference_id: 'B',
  mask_billing_number: '•••77',
} as PaymentMethod;
/**
 * Gives each card its own number, "0000", "0001" and so on, because the number also serves as the
 * payment reference and so as the React key.
 */
const cards = (count: number) => Array.from({ length: count }, (_, index) => card(`000${index}`));

const edit = 'profile_edit_action_title';
const add = 'profile_add_credit_card_button';
/**
 * Unlike its neighbours this is no text key, which is why the search below also tries test IDs.
 */
const full = 'MaximumCreditCardsBanner';
const noMethods = 'profile_payment_options_no_payment_text';
const noCards = 'profile_payment_options_no_credit_card_text';
const cardsTitle = 'profile_payment_credit_cards_header';

/**
 * Region and methods are set before rendering, so the first draw already has them.
 */
function show(regionCode: string, methods: PaymentMethod[]) {
  setPreferredLocale({ regionCode });
  setUpdatedPaymentMethods(methods);
  render(
    <Provider store={store}>
      <PaymentOptionsSection handleLayout={() => undefined} />
    </Provider>,
  );
}

it.each<[string, string, PaymentMethod[], string[]]>([
  ['MX', 'two cards', cards(2), [cardsTitle]],
  ['MX', 'four cards', cards(4), [full, cardsTitle]],
  ['MX', 'nothing', [], [noMethods]],
  ['US', 'nothing', [], [add, noMethods]],
  ['GB', 'a billing number', [billingNumber], [edit, add, noCards, cardsTitle]],
  ['DE', 'three cards', cards(3), [edit, add, cardsTitle]],
  ['DE', 'four cards', cards(4), [edit, full, cardsTitle]],
])('offers in %s, with %s, what the member can do there', (region, _, methods, expected) => {
  show(region, methods);
  // The result follows the order of this array, not the order on the screen. Expected lists must
  // keep it too, with the edit action first and the cards title last.
  const seen = [edit, add, full, noMethods, noCards, cardsTitle].filter(
    text => screen.queryByText(text) ?? screen.queryByTestId(text),
  );
  expect(seen).toEqual(expected);
});

it('begins with the preferred card, then those without a name', () => {
  show('GB', [
    card('1', { alias: 'zeta' }),
    card('2', { alias: 'Alpha' }),
    card('3', { alias: 'Mid', preferred: true }),
    card('4'),
  ]);
  const hidden = '•'.repeat(16);
  // A masked number of "3" with the alias "Mid" reads as sixteen dots, then "3 Mid". A card
  // without an alias ends after its digit, with no blank.
  expect(screen.getAllByText(/^•{16}/).map(row => row.props.children)).toEqual([
    `${hidden}3 Mid`,
    `${hidden}4`,
    `${hidden}2 Alpha`,
    `${hidden}1 zeta`,
  ]);
});
