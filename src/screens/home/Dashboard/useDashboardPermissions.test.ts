/*
 * Runs the hook against the real store and preferences; only the phone's permission calls and the
 * tracking are mocked. The first table walks through the request and stops at a different
 * permission in each row, the second lets the phone take permissions back between visits. Store
 * and preferences outlive a row, so each test sets its own starting point.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { trackActionForAdobe } from '@/analytics';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import {
  getNotificationPermissionStatus,
  isArrivalAssistanceEnabled,
  setArrivalAssistanceEnabled,
  setNotificationPermissionStatus,
  setShouldShowNotificationPrompt,
  shouldShowNotificationPrompt,
} from '@/foundation/preferences';
import '@/state/store';
import { getPermission, requestPermission, type PermissionName } from '@/platform/permissions';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { useDashboardPermissions } from './useDashboardPermissions';

// Everything counts as granted until a test says otherwise, while requestPermission has no answer
// of its own and gets one in each row.
jest.mock('@/platform/permissions', () => ({
  getPermission: jest.fn(async () => ({ status: 'granted' })),
  requestPermission: jest.fn(),
}));
jest.mock('@/analytics', () => ({
  ...jest.requireActual<object>('@/analytics'),
  trackActionForAdobe: jest.fn(),
}));

const refused = 'locationBGPermissionUnavailable';
const on = 'homepage:notification updates:on';
const off = 'homepage:notification updates:off';

// The number asked shows where the chain stops: a refused foreground position makes 2 calls,
// notifications and then foreground, and the background is never reached.
test.each<[denied: PermissionName | 'nothing', asked: number, modal: string, tracked: string[]]>([
  ['notifications', 1, '', []],
  ['foregroundLocation', 2, refused, [off]],
  ['backgroundLocation', 3, refused, [off]],
  ['nothing', 3, '', [on]],
])('asks for one permission after the other, when %s is denied', async (denied, asked, modal, tracked) => {
  setArrivalAssistanceEnabled(false);
  hideModal();
  // Forgets the calls of the row before, so that the counts below start at zero, but keeps the
  // implementations.
  jest.clearAllMocks();
  jest.mocked(requestPermission).mockImplementation(async kind => ({
    status: kind === denied ? 'denied' : 'granted',
    canAskAgain: true,
  }));
  const { result } = renderHook(useDashboardPermissions);

  await act(() => result.current.requestNotificationAndLocationPermissions());
  expect([shouldShowNotificationPrompt(), getNotificationPermissionStatus()]).toEqual([
    false,
    denied === 'notifications' ? 'denied' : 'granted',
  ]);
  // Why the app wants the position at all times comes before the phone's own question.
  if (selectModalVisible(globalState()) === 'dashboardLocationPermission') {
    // The third call must come from the button of this modal, not from the first request.
    expect(requestPermission).toHaveBeenCalledTimes(2);
    await result.current.onRequestBackgroundPermission();
  }

  expect(requestPermission).toHaveBeenCalledTimes(asked);
  expect(selectModalVisible(globalState())).toBe(modal);
  expect(jest.mocked(trackActionForAdobe).mock.calls.map(([{ action }]) => action)).toEqual(tracked);
  expect(isArrivalAssistanceEnabled()).toBe(denied === 'nothing');
});

test.each<[lost: PermissionName[], asks: boolean, notices: string, assists: boolean]>([
  [[], false, 'granted', true],
  [['notifications', 'backgroundLocation'], true, 'unknown', false],
  [['backgroundLocation'], true, 'granted', false],
])('asks once more when the phone has taken back %j', async (lost, asks, notices, assists) => {
  setNotificationPermissionStatus('granted');
  setArrivalAssistanceEnabled(true);
  setShouldShowNotificationPrompt(false);
  jest.mocked(getPermission).mockImplementation(async name => ({
    status: lost.includes(name) ? 'denied' : 'granted',
    canAskAgain: true,
  }));
  // The second visit finds the lost features already switched off, so nothing counts as lost again
  // and the request stays away.
  for (const isAskedNow of [asks, false]) {
    const { result, unmount } = renderHook(useDashboardPermissions);
    // Lets the check on mount finish first. Without it, a row that expects no request would pass
    // before the check had a chance to ask.
    await act(async () => {});
    await waitFor(() => expect(result.current.showNotificationPrompt).toBe(isAskedNow));
    expect([getNotificationPermissionStatus(), isArrivalAssistanceEnabled()]).toEqual([notices, assists]);
    unmount();
    // People have pressed the request away.
    setShouldShowNotificationPrompt(false);
  }
});
