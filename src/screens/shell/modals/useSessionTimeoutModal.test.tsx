/** @jest-environment node */
import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import { startSandbox } from '@/client-library/testing';
import { dismissToDashboard } from '@/navigation';
import { onBackPress } from '@/platform/back-press';
import { commitDriverEmail } from '@/services/booking/commit-state-setters';
import { showModal } from '@/state/app-slices';
import { isCMStarted, isReservationStarted, selectModalVisible } from '@/state/selectors/app-ui';
import { setCMFlowStart, setNewReturnDate } from '@/state/slices/account';
import { setReservationFlowStart } from '@/state/slices/booking';
import { store } from '@/state/store';
import { useSessionTimeoutModal } from './useSessionTimeoutModal';

jest.mock('@/navigation', () => ({ dismissToDashboard: jest.fn() }));
const mockRelease = jest.fn();
jest.mock('@/platform/back-press', () => ({ onBackPress: jest.fn(() => mockRelease) }));

let sandbox: Awaited<ReturnType<typeof startSandbox>>;
beforeAll(async () => {
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  sandbox = await startSandbox();
  sandbox.reset({ HTTP_ENABLE_RETRY: false, ERROR_HANDLING_AVOID_STATUS_CALL: true });
});
afterAll(() => sandbox.close());

const drawn = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;

test('the only way out forgets all that was begun, also when the server refuses', async () => {
  await sandbox.plan({ method: 'POST', path: 'reservations/modify/abort', status: 500 });
  commitDriverEmail('ann@example.com');
  setReservationFlowStart(true);
  setCMFlowStart(true);
  setNewReturnDate('2030-05-01');
  const { result } = renderHook(() => useSessionTimeoutModal('sessionTimeout'), { wrapper: drawn });
  expect(onBackPress).not.toHaveBeenCalled();
  act(() => showModal('sessionTimeout'));
  expect(jest.mocked(onBackPress).mock.calls[0]?.[0]()).toBe(true);

  let end: Promise<void> | undefined;
  act(() => void (end = result.current.onModalDismiss()));
  expect(result.current.isLoading).toBe(true);
  await act(() => end);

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
  expect(JSON.stringify(state)).not.toMatch(/ann@example|2030-05-01/);
  expect(dismissToDashboard).toHaveBeenCalledTimes(1);
  expect(mockRelease).toHaveBeenCalledTimes(1);
});
