/*
 * Runs the modal against the real store along one path: refused, ticked, closed, opened again and
 * confirmed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { ModalIds } from '@/foundation/constants';
import { showModal } from '@/state/app-slices';
import { store } from '@/state/store';
import {
  PrepayAcceptanceTermsModal,
  PrepayAcceptanceTermsModalIds as ids,
} from './PrepayAcceptanceTermsModal';

/**
 * Jest hoists the mock factory and lets it use this outer variable because of the "mock" prefix.
 */
const mockTracked = jest.fn();
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  // The arrow reads mockTracked at the call; the hoisted factory may run before it is set.
  trackActionForAdobe: (tracked: object) => mockTracked(tracked),
}));

const open = () => act(() => void showModal(ModalIds.prepayAcceptanceTerms));
const tick = () => fireEvent.press(screen.getByTestId(ids.checkbox));
const isTicked = () => screen.queryByRole('checkbox', { checked: true }) !== null;

it('goes on only with a tick, and forgets one that nobody has confirmed', () => {
  const goOn = jest.fn();
  render(
    <Provider store={store}>
      <PrepayAcceptanceTermsModal isTermsAccepted={false} onContinue={goOn} onPressTerms={() => undefined} />
    </Provider>,
  );
  open();
  fireEvent.press(screen.getByTestId(ids.continueCta));
  expect(goOn).not.toHaveBeenCalled();
  // Off to on, back to off, and on again: only the two presses that set the tick are tracked.
  tick();
  tick();
  tick();
  expect(isTicked()).toBe(true);
  expect(mockTracked).toHaveBeenCalledTimes(2);

  // Closing is no confirmation, so the box has to be empty when it opens again.
  fireEvent.press(screen.getByLabelText('{close icon}'));
  open();
  expect(isTicked()).toBe(false);
  tick();
  fireEvent.press(screen.getByTestId(ids.continueCta));
  expect(goOn).toHaveBeenCalledTimes(1);
  expect(screen.queryByTestId(ids.checkbox)).toBeNull();
});
