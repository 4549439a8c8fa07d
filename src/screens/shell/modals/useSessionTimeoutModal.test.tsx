/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';

import { leaveOnlyDashboard } from '@/navigation';
import { onBackPress } from '@/platform/back-press';
import { takeUp } from '@/services/in-doubt';
import { commitDriverEmail } from '@/services/booking/commit-state-setters';
import { startAppSandbox, wrapper, type AppSandbox } from '@/services/testing';
import { showModal } from '@/state/app-slices';
import { isCMStarted, isReservationStarted, selectModalVisible } from '@/state/selectors/app-ui';
import { setCMFlowStart, setNewReturnDate } from '@/state/slices/account';
import { setReservationFlowStart } from '@/state/slices/booking';
import { store } from '@/state/store';
import { useSessionTimeoutModal } from './useSessionTimeoutModal';

jest.mock('@/navigation', () => ({ leaveOnlyDashboard: jest.fn() }));
/**
 * The factory below is hoisted above the imports, and Jest lets it refer to outer variables only
 * if their names begin with "mock". It is read when onBackPress is called, by which time it has
 * its value.
 */
const mockRelease = jest.fn();
jest.mock('@/platform/back-press', () => ({ onBackPress: jest.fn(() => mockRelease) }));

let sandbox: AppSandbox;
beforeAll(async () => void (sandbox = await startAppSandbox()));
afterAll(() => sandbox.close());

test('the only way out forgets all that was begun, also when the server refuses', async () => {
  // The refused abort drives the hook into its catch branch, where reservationClean has to clear
  // what the server call could not.
  await sandbox.plan({ method: 'POST', path: 'reservations/modify/abort', status: 500 });
  commitDriverEmail('ann@example.com');
  setReservationFlowStart(true);
  setCMFlowStart(true);
  setNewReturnDate('2030-05-01');
  const { result } = renderHook(() => useSessionTimeoutModal('sessionTimeout'), { wrapper });
  // The back press is held only while this modal is the visible one, so nothing is registered
  // before showModal.
  expect(onBackPress).not.toHaveBeenCalled();
  act(() => showModal('sessionTimeout'));
  // Returning true marks the press as handled, so it does not lead back to the screen below.
  expect(jest.mocked(onBackPress).mock.calls[0]?.[0]()).toBe(true);

  let end: Promise<void> | undefined;
  // The promise is kept instead of awaited, so that the loading state can be seen before the calls
  // are through.
  act(() => void (end = result.current.onModalDismiss()));
  expect(result.current.isLoading).toBe(true);
  await act(() => end);

  // The order matters: the flows are given up first, and only then is the session renewed. The
  // failed abort stops none of the later calls.
  expect((await sandbox.log()).map(({ path }) => path)).toEqual([
    'reservations/modify/abort',
    'rentalTicket/session/clear',
    'session/invalidate',
    'session/current',
  ]);
  const state = store.getState();
  expect([isReservationStarted(state), isCMStarted(state), selectModalVisible(state)]).toEqual([
    false,
    false,
    '',
  ]);
  // Searching the whole state as text finds a leftover in whatever slice it may sit.
  expect(JSON.stringify(state)).not.toMatch(/ann@example|2030-05-01/);
  expect(leaveOnlyDashboard).toHaveBeenCalledTimes(1);
  // Hiding the modal makes isVisible false, and the cleanup of the effect gives the back press
  // free again.
  expect(mockRelease).toHaveBeenCalledTimes(1);
});

test('a booking in doubt that stands is neither dropped nor covered by the dashboard', async () => {
  // The log of requests and the count of calls would otherwise carry over from the test above.
  sandbox.reset();
  jest.mocked(leaveOnlyDashboard).mockClear();
  takeUp({
    matter: 'booking',
    name: 'trip',
    holds: { news: { kind: 'booked' } },
    // With this answer the discard ends in a failure that isDoneAlready recognises. The hook then
    // skips both refreshSession and leaveOnlyDashboard, yet still clears the ticket session.
    ask: async () => 'done',
  });
  const { result } = renderHook(() => useSessionTimeoutModal('sessionTimeout'), { wrapper });
  await act(() => result.current.onModalDismiss());
  expect((await sandbox.log()).map(({ path }) => path)).toEqual(['rentalTicket/session/clear']);
  expect(leaveOnlyDashboard).not.toHaveBeenCalled();
});
