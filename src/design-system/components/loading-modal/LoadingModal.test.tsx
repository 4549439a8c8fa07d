/*
 * Checks with fake timers when the loading modal shows its message for long waits.
 */
import { act, render, screen } from '@testing-library/react-native';

import { tx } from '@/localization';
import { wrapper } from '@/services/testing';
import { hideModal, showModal } from '@/state/app-slices';
import { LoadingModal } from './LoadingModal';

it('says after half a minute that it takes longer, each time anew', () => {
  jest.useFakeTimers();
  render(<LoadingModal />, { wrapper });
  const text = () => screen.queryByText(tx('loader_long_wait'));
  // The limit is 30 seconds: at 29 nothing may show, at 31 the text must. The second round proves
  // that the count starts from zero after a hide.
  for (let wait = 0; wait < 2; wait += 1) {
    act(() => showModal('loadingModal'));
    act(() => jest.advanceTimersByTime(29_000));
    expect(text()).toBeNull();
    act(() => jest.advanceTimersByTime(2000));
    expect(text()).not.toBeNull();
    act(() => hideModal());
  }
});
