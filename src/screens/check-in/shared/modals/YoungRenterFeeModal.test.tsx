/*
 * Renders the modal with the real hook and the real store, and replaces only the call that
 * acknowledges the fee. Each test opens the modal through the store, then presses a way out or
 * reads the text; what happened shows in the mock and in the store's selectors.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Children, isValidElement, type ReactNode } from 'react';
import { Provider } from 'react-redux';

import { checkIn } from '@/localization/dictionaries/en_GB/check-in';
import { i18n } from '@/localization/i18n';
import { fakeRouter } from '@/navigation/testing';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import {
  selectModalText,
  selectModalVisible,
  selectShouldOpenEstimatedTotal,
} from '@/state/selectors/app-ui';
import { setShouldOpenEstimatedTotal } from '@/state/slices/account';
import { store } from '@/state/store';
import { useYoungRenterFee } from './useYoungRenterFee';
import { YoungRenterFeeModal } from './YoungRenterFeeModal';

/**
 * Jest lifts `jest.mock` above this line and lets its factory use outer variables whose names
 * begin with "mock". The arrow function below reads this one only when called, after it has been
 * set.
 */
const mockAcknowledge = jest.fn(async () => {});
jest.mock('@/services/calls/check-in', () => ({ ackYoungFee: () => mockAcknowledge() }));

const Host = () => <YoungRenterFeeModal {...useYoungRenterFee().feeModal} fee="£15.00" />;

function open() {
  render(
    <Provider store={store}>
      <Host />
    </Provider>,
  );
  act(() => showModal('checkInYoungRenterFee'));
}

// The store outlives a test, so the modal and the flag of the estimated total are set back by
// hand.
beforeEach(() => {
  i18n.install('en_GB', { ...checkIn, standard_close_button: 'Close' });
  jest.clearAllMocks();
  setShouldOpenEstimatedTotal(false);
  act(hideModal);
});

// The link alone also opens the estimated total, yet it acknowledges once like the others, since
// it ends in the same `handleCloseModal`.
it.each([
  ['the icon', () => screen.getByTestId('IconButton'), false],
  ['the button', () => screen.getByText('Close'), false],
  ['the link', () => screen.getByRole('link'), true],
])('is acknowledged once when closed by %s', async (_, find, opensTotal) => {
  open();
  // The async `act` lets the acknowledgement settle before the store is read.
  await act(async () => fireEvent.press(find()));
  expect(mockAcknowledge).toHaveBeenCalledTimes(1);
  expect(selectModalVisible(globalState())).toBe('');
  expect(selectShouldOpenEstimatedTotal(globalState())).toBe(opensTotal);
});

it.each([
  [true, ['defaultError', 'No such fee']],
  [false, ['', '']],
])('tells what the server says against it only on its screen (still there: %s)', async (isHere, told) => {
  mockAcknowledge.mockRejectedValueOnce({ code: 'X', message: 'No such fee' });
  open();
  // Set after opening, so the screen is left before the call fails; the error then stays untold.
  fakeRouter.isFocused = isHere;
  await act(async () => fireEvent.press(screen.getByText('Close')));
  expect([selectModalVisible(globalState()), selectModalText(globalState())]).toEqual(told);
});

// In the first text "/n" becomes a blank line and the link takes the placeholder's place. The
// second has no placeholder, so the link follows the whole text.
it.each([
  ['A fee of #{fee_total}./nSee your #{estimated_total}.', 'A fee of £15.00.\n\nSee your Estimated total.'],
  ['A fee of #{fee_total}. ', 'A fee of £15.00. Estimated total'],
])('puts the link into %j', (text, shown) => {
  i18n.install('en_GB', { ...checkIn, young_renter_fee_modal_text: text });
  open();
  expect(textOf(screen.getByText(/A fee of/).props.children)).toBe(shown);
});

/**
 * The link is an element among strings, so its words are read from its `text` property.
 */
const textOf = (children: ReactNode): string =>
  Children.toArray(children)
    .map(child => (isValidElement<{ text: string }>(child) ? child.props.text : String(child)))
    .join('');
