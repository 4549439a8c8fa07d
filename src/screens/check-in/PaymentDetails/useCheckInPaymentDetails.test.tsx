/*
 * Checks where the main button of the payment details step leads, how a refused card is handled
 * and when the payment policy opens by itself. The tests run the real hook against the real global
 * store, with navigation and the check-in calls mocked. A situation is written to the store by
 * begin, the hook is rendered by open, and the mocks record payments and page changes in the
 * shared steps array. The order in that array is part of what is tested, so begin has to come
 * before open.
 */
import { act, renderHook } from '@testing-library/react-native';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { setPreferredLocale } from '@/foundation/preferred-locale';
import { navigateTo } from '@/navigation';
import { paymentConfirm } from '@/services/calls/check-in';
import { hideModal, showModal } from '@/state/app-slices';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectModalText, selectModalVisible } from '@/state/selectors/app-ui';
import { setCheckInErrorMessage } from '@/state/slices/account';
import { inStack } from '../testing';
import { useCheckInPaymentDetails } from './useCheckInPaymentDetails';

// Everything in the module but the tracking call stays real, as the hook also reads its constants.
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  trackActionForAdobe: jest.fn(),
}));
jest.mock('@/navigation', () => ({ navigateTo: jest.fn() }));
jest.mock('@/services/calls/check-in');

const steps: string[] = [];
beforeEach(() => {
  // Emptied in place, because the mocks and the tests all hold this same array.
  steps.length = 0;
  // The store outlives a single test, so a modal left open would show up in the next one.
  hideModal();
  jest.mocked(navigateTo).mockImplementation(({ pathname }) => void steps.push(pathname));
  jest.mocked(paymentConfirm).mockImplementation(async id => {
    steps.push(`pay with ${id}`);
    // The hook ignores the answer of the call, so an empty object is enough.
    return {} as never;
  });
});

/**
 * One id fills both the reference and the session, which lets an expectation such as "pay with A"
 * name the card.
 */
const card = (payment_reference_id: string, payment_type = 'CREDIT_CARD') => ({
  payment_detail: { payment_reference_id, payment_session_id: payment_reference_id, payment_type },
});

interface Situation {
  region?: string;
  onFile?: object;
  entered?: object;
  ticket?: object;
  renter?: string;
  billed?: string;
}

/**
 * The defaults describe a renter in the US who owes 50.00, with no card and no company involved. A
 * test names just what differs from that.
 */
function begin({ region = 'US', onFile, entered = {}, ticket = {}, renter = '50.00', billed }: Situation) {
  setPreferredLocale({ regionCode: region });
  // A billed amount adds one subtotal for the company. With renter 0.00 and billed 150.00 the
  // company pays all; with the default 50.00 and billed 100.00 it pays a part.
  const price_summary = {
    renter_subtotal_view: { amount: renter },
    bill_to_subtotals: billed ? [{ total: billed }] : [],
  };
  const car_class_details = { vehicle_rates: [{ price_summary }] };
  const check_in = { available_payment_method: onFile, ticket: { car_class_details, ...ticket } };
  globalDispatch(setNuviState(key('nuvi.session.check_in'), check_in as never));
  globalDispatch(setNuviState(key('nuvi.tovo.ticket.payment.card_details'), entered as never));
}

const open = (isModify = false) =>
  renderHook(() => useCheckInPaymentDetails(), { wrapper: inStack(isModify) }).result;

const atGB = { line_of_business: 'CORPORATE', pickup_location: { address: { country_code: 'GB' } } };
const atNA = { pickup_location: { address: { country_region: 'NA' } } };
/**
 * The two cards differ only in whether they come from the profile, which is what decides the cases
 * in Germany.
 */
const ofProfile = { ...card('A'), payment_method_from_profile: true };
const ofRental = { ...card('A'), payment_method_from_profile: false };

// Each expected list holds the payments and pages in order, followed by the modal that is open at
// the end, if there is one. So "pay with A" before a page also proves that the payment came first.
test.each<[string, Situation, isModify: boolean, expected: string[]]>([
  ['the card of the profile', { onFile: ofProfile }, false, ['pay with A', 'checkInTermsAndConditions']],
  ['that card in Germany', { region: 'DE', onFile: ofProfile }, false, ['checkInAddPayment']],
  [
    'a new card in Germany',
    { region: 'DE', onFile: ofRental, entered: card('A') },
    false,
    ['pay with A', 'checkInTermsAndConditions'],
  ],
  [
    'the card of the check-in, changed in Germany',
    { region: 'DE', onFile: ofRental },
    true,
    ['pay with A', 'postCheckInTermsAndConditions'],
  ],
  ['the profile there', { region: 'DE', onFile: ofProfile }, true, ['postCheckInAddPayment']],
  ['no card', {}, false, ['checkInAddPayment']],
  [
    'a company that pays all',
    { ticket: atGB, renter: '0.00', billed: '150.00' },
    false,
    ['checkInTermsAndConditions'],
  ],
  [
    'a company that pays a part, in Britain',
    { ticket: atGB, onFile: ofProfile, billed: '100.00' },
    false,
    ['pay with A', 'paymentInfoModal'],
  ],
  ['a later step for the card', { ticket: atNA, onFile: ofProfile }, false, ['checkInTermsAndConditions']],
])('with %s the button leads on', async (_, situation, isModify, expected) => {
  begin(situation);
  const step = open(isModify);
  // Awaited inside act, so that the payment and the step after it are done before the store is
  // read.
  await act(async () => step.current.handleOnPress());
  const modal = selectModalVisible(globalState());
  expect([...steps, ...(modal ? [modal] : [])]).toEqual(expected);
});

it('takes the card on file once the renter has read why another one was refused', async () => {
  begin({ onFile: ofProfile });
  // Set before the hook is rendered, since the modal is expected right after the first render.
  setCheckInErrorMessage('Refused');
  const step = open();
  expect(selectModalText(globalState())).toBe('Refused');
  const close = () =>
    act(() => {
      hideModal();
      step.current.onErrorClosed();
    });
  // Another error now covers the refusal. Closing that one does not count as having read the
  // refusal, so the next press shows an error again and pays nothing.
  act(() => showModal('defaultError', 'No better car today'));
  close();
  await act(async () => step.current.handleOnPress());
  expect([selectModalVisible(globalState()), ...steps]).toEqual(['defaultError']);

  // This time the refusal itself is closed, and the next press pays with the card on file.
  close();
  await act(async () => step.current.handleOnPress());
  expect(steps).toEqual(['pay with A', 'checkInTermsAndConditions']);
});

it('shows the policy by itself once for each debit card', () => {
  const enter = (id: string) => begin({ onFile: ofProfile, entered: card(id, 'DEBIT_CARD') });
  enter('A');
  open();
  // Each round reads the modal first and enters a card afterwards. The first read belongs to the A
  // entered before open, the next two follow the same A again and find nothing, and the B entered
  // last is seen by the read after the loop.
  const shown = ['A', 'A', 'B'].map(id => {
    const modal = selectModalVisible(globalState());
    act(() => {
      hideModal();
      enter(id);
    });
    return modal;
  });
  expect([...shown, selectModalVisible(globalState())]).toEqual([
    'paymentInfoModal',
    '',
    '',
    'paymentInfoModal',
  ]);
});
