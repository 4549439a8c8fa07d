/*
 * Renders the payment components and compares the texts on screen with the expected ones. The
 * first table covers the policy modal: its buttons, its title, where they scroll, and what each
 * press does. The other two cover the notices of the payment section and the lines of a card.
 * Translation is replaced by shortened keys, so the expectations name keys and not wording.
 */
import { act, fireEvent, render, screen, within } from '@testing-library/react-native';
import { ScrollView } from 'react-native';
import { Provider } from 'react-redux';

import type { PaymentDetail } from '@/client-library/records';
import { makeStore } from '@/client-library/store/make-store';
import { modalsReducer, showModal } from '@/state/app-slices';
import { setGlobalStore } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { CheckInPaymentMethodSection } from './CheckInPaymentMethodSection';
import { getPaymentArrangement, type PaymentArrangement } from './payment-arrangement';
import type { PolicyReqType } from './payment-policy';
import { PaymentInfoModal } from './PaymentInfoModal';
import { PreferredCardCell } from './PreferredCardCell';

jest.mock('@/analytics', () => ({ trackActionForModal: () => {}, trackStateForModal: () => {} }));
// Cuts the common prefixes: "check_in_payment_pay_info_modal_add_pay_cta" becomes "add_pay_cta",
// and "check_in_debitcard_info_modal_title" loses only "check_in_".
jest.mock('@/localization', () => ({
  tx: (key: string) => key.replace(/^check_in_(payment_)?(pay_info_modal_)?/, ''),
  txWithComponents: (key: string) => key,
}));

/**
 * One store for all rows. It is also set as the global one, because `showModal` is called without
 * a store, while the modal gets it from the `Provider`.
 */
const store = makeStore({ modal: '' }, [modalsReducer]);
setGlobalStore(store);

const card: PaymentDetail = {
  payment_type: 'CREDIT_CARD',
  payment_reference_id: '1',
  payment_session_id: '1',
  card_type: 'VISA',
  masked_number: '1111',
  expiration_date: '2030-05',
};
const debit = { ...card, payment_type: 'DEBIT_CARD' } as const;
/**
 * Reads the direct children of each text as one string. A text with elements inside gives "[object
 * Object]" in place of their words.
 */
const texts = (root: Pick<typeof screen, 'queryAllByText'> = screen) =>
  root.queryAllByText(/./).map(text => String(text.props.children));

/**
 * The keys appear in the test names, so a failing row says which card it had.
 */
const cards = {
  'no card': {},
  'a card': { payment_detail: card },
  'a debit card': { payment_detail: debit },
  'a failed debit card': { payment_detail: debit, vri_failed: true },
};
const goOn = ['standard_continue_cta'];
const choice = ['continue_with_debit', 'continue_with_credit'];
const inPerson = ['provide_in_person_cta', 'add_pay_cta'];

// The flags in a row are laid over the arrangement of an empty ticket. The last row meets two
// rules at once: the debit card sets the labels, while the main button keeps its way to the terms.
it.each<[PolicyReqType, Partial<PaymentArrangement>, keyof typeof cards, asked: boolean, buttons: string[]]>([
  ['REQ3Policy', {}, 'no card', false, goOn],
  ['REQ3Policy', { isEU: true }, 'a card', false, goOn],
  ['REQ3Policy', { isEU: true }, 'a debit card', false, choice],
  ['REQ4Policy', {}, 'a failed debit card', false, goOn],
  ['REQ4Policy', { isResInNorthAmerica: true }, 'a failed debit card', false, choice],
  ['REQ4Policy', { isEU: true }, 'a failed debit card', true, goOn],
  ['REQ5Policy', { isCorpPayAltLoc: true }, 'no card', false, inPerson],
  ['REQ5Policy', { isCorpPayAltLoc: true, isEU: true }, 'a debit card', false, choice],
])('%s with %j and %s, asked for: %s, offers %j', (reqType, who, selected, asked, buttons) => {
  // Records the navigation in order of the presses; closing the modal leaves no entry.
  const ways: string[] = [];
  render(
    <Provider store={store}>
      <PaymentInfoModal
        description=""
        reqType={reqType}
        isReq4Alternative={asked}
        arrangement={{ ...getPaymentArrangement({}), ...who }}
        selectedCard={cards[selected]}
        navigateToPaymentScreen={() => ways.push('card page')}
        navigateToTermsScreen={() => ways.push('terms')}
      />
    </Provider>,
  );
  // The modal is opened after the render, through the store, as a screen would do it.
  act(() => showModal('paymentInfoModal'));
  // The buttons come last, so as many texts are taken from the end as buttons are expected.
  expect(texts().slice(-buttons.length)).toEqual(buttons);
  // Only one policy can be closed by the icon; the others leave just the buttons.
  expect(screen.queryByLabelText('{close icon}') !== null).toBe(reqType === 'REQ5Policy');
  // Who has to choose reads on to the choice.
  const scrolling = texts(within(screen.UNSAFE_getByType(ScrollView)));
  // A policy the renter asked for puts no choice, so it keeps the plain title and its buttons stay
  // outside the scrolling part.
  const isDebitCardPolicy = reqType === 'REQ4Policy' && !asked;
  expect(scrolling.includes(buttons[0] ?? '')).toBe(isDebitCardPolicy);
  expect(texts()[0]).toBe(isDebitCardPolicy ? 'debitcard_info_modal_title' : 'title');

  // The second button goes first, since the main one may close the modal and take the other away.
  for (const button of buttons.toReversed()) fireEvent.press(screen.getByText(button));
  const primary = who.isCorpPayAltLoc ? ['terms'] : [];
  expect(ways).toEqual(buttons.length > 1 ? ['card page', ...primary] : primary);
  // Neither way of navigation hides the modal here, so it stays open in the rows where the main
  // button leads to the terms.
  expect(selectModalVisible(store.getState())).toBe(who.isCorpPayAltLoc ? 'paymentInfoModal' : '');
});

/**
 * Collects a payment method with all other flags off, so each row changes only what it is about.
 */
const section = {
  isCollectingPaymentMethod: true,
  shouldShowImportantPaymentInfo: false,
  isDebitCardAllowed: false,
  isCorporateFullPay: false,
  savedCard: undefined,
  hasSelectedCard: false,
  showPayInfoDisclaimer: false,
  showEUPaymentRequired: false,
  estimatedTotal: '£1.00',
  onPaymentInfoPress: () => {},
  onAddPaymentMethodPress: () => {},
};

// In the third row debit cards are allowed as well, which shows that the prepaid notice replaces
// the one on debit cards.
it.each([
  [{}, ['credit_card_disclosure2']],
  [{ isDebitCardAllowed: true }, ['debit_card_disclosure1', 'debit_card_disclosure2']],
  [{ showEUPaymentRequired: true, isDebitCardAllowed: true }, ['eu_prepay_need_payment']],
  [{ showEUPaymentRequired: true, hasSelectedCard: true }, []],
  [{ isCorporateFullPay: true }, []],
])('with %j the notices are %j', (change, notices) => {
  render(<CheckInPaymentMethodSection {...section} {...change} />);
  // The pattern must match the whole text, which leaves out headings. The credit notice yields
  // only its bold part, because the text around it holds an element and doesn't read as a plain
  // key.
  expect(texts().filter(text => /^(\w+_disclosure\d|eu_\w+)$/.test(text))).toEqual(notices);
});

// The empty card keeps its expiry label with nothing after it, and has no line for brand and
// digits.
it.each([
  [card, ['user_payment_card_name_visa •••• 1111', 'standard_expiration_date: 05/30']],
  // The server knows more brands than the app.
  [{ ...card, card_type: 'JCB' as never }, ['JCB •••• 1111', 'standard_expiration_date: 05/30']],
  [{}, ['standard_expiration_date: ']],
])('a card reads %#', (shown, lines) => {
  render(<PreferredCardCell card={shown} isUpdatable={false} onCardXPress={() => {}} />);
  expect(texts()).toEqual(['saved_card_title', ...lines]);
  // The cell has no other button, so none may be found when the card can't be replaced.
  expect(screen.queryByRole('button')).toBeNull();
});
