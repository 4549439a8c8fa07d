/*
 * Drives the toasts through the app's real store with fake timers, so that five-second waits pass
 * at once. The tests queue ids, move the clock, and look at what is drawn or at what the store
 * calls visible.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import type { ToastId } from '@/foundation/constants';
import { hideToast, showToast } from '@/state/app-slices';
import { selectToastVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { Toasts, ToastTestId } from '.';

const card = 'creditCardDeleted';
const receipt = 'receiptSaved';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // The store outlives each test, and hiding one toast brings up the next, so this goes on until
  // none is left.
  for (let id = visible(); id; id = visible()) hideToast(id);
  jest.useRealTimers();
});

const visible = () => selectToastVisible(store.getState());
const draw = (ids: ToastId[]) => (
  <Provider store={store}>
    <Toasts texts={Object.fromEntries(ids.map(id => [id, id]))} edge={0} />
  </Provider>
);
const show = (...ids: ToastId[]) => act(() => ids.forEach(id => showToast(id)));
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const bar = () => screen.queryByTestId(ToastTestId);

it('shows one after the other, each for five seconds, also one that waits twice', () => {
  render(draw([card, receipt]));
  show(card, receipt, receipt);
  // The clock stands at 0, 4999, 5000, 9999, 10000, 14999 and 15000 ms: card until 5000, then
  // receipt for two turns of five seconds.
  const seen = [0, 4999, 1, 4999, 1, 4999, 1].map(milliseconds => {
    pass(milliseconds);
    return bar() && [card, receipt].filter(text => screen.queryByText(text)).join();
  });
  expect(seen).toEqual([card, card, receipt, receipt, receipt, receipt, null]);
});

it('hides when it is pressed, and the next one then has all of its time', () => {
  render(draw([card, receipt]));
  show(card, receipt);
  pass(1000);
  fireEvent.press(screen.getByText(card));
  pass(4999);
  expect(screen.getByText(receipt)).toBeTruthy();
  pass(1);
  expect(bar()).toBeNull();
});

it('makes room for the next one when its screen is left', () => {
  const { rerender } = render(draw([card, receipt]));
  show(card, receipt);
  // Without its text the card's toast unmounts, and that hides its id in the store.
  rerender(draw([receipt]));
  expect(screen.getByText(receipt)).toBeTruthy();
});

it('passes over a toast that stands on no screen, unless one arrives in time', () => {
  const { rerender } = render(draw([receipt]));
  show(card, receipt);
  pass(4999);
  expect(visible()).toBe(card);
  pass(1);
  expect(screen.getByText(receipt)).toBeTruthy();
  pass(5000);

  show(card);
  pass(4000);
  // The screen comes 4000 ms into the wait, so the card is kept and gets five seconds of its own
  // from here.
  rerender(draw([card]));
  pass(4999);
  expect(screen.getByText(card)).toBeTruthy();
  pass(1);
  expect(visible()).toBe('');
});
