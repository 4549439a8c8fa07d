import { renderHook } from '@testing-library/react-native';

import { clearBackgroundedTimeStamp, getBackgroundedTimeStamp } from '@/foundation/preferences';
import { isProfileLocked } from '@/hooks/profile-lock';
import { getAppState, type AppState } from '@/platform/app';
import { globalState } from '@/state/global-store';
import { selectRenderConfirmPassword } from '@/state/selectors/app-ui';
import { setRenderConfirmPassword } from '@/state/slices/account';
import '@/state/store';
import { useBackgroundLock } from './useBackgroundLock';

let mockTell: (state: AppState) => void;
jest.mock('@/platform/app', () => ({
  ...jest.requireActual('@/platform/app'),
  getAppState: jest.fn(() => 'active'),
  onAppStateChange: (listener: typeof mockTell) => {
    mockTell = listener;
    return () => {};
  },
}));

const NOON = Date.parse('2025-06-10T12:00:00');

beforeEach(() => {
  jest.useFakeTimers();
  clearBackgroundedTimeStamp();
  setRenderConfirmPassword(false);
});

/** Each change of the app's state, with the seconds since noon. */
function live(...changes: [AppState, seconds: number][]) {
  renderHook(useBackgroundLock);
  for (const [state, seconds] of changes) {
    jest.setSystemTime(NOON + seconds * 1000);
    mockTell(state);
  }
  return {
    isFlagSet: selectRenderConfirmPassword(globalState()),
    isTimeKept: getBackgroundedTimeStamp() !== '',
  };
}

it.each<[string, [AppState, number][], boolean, boolean]>([
  [
    'a short absence',
    [
      ['background', 0],
      ['active', 299],
    ],
    false,
    false,
  ],
  [
    'five minutes',
    [
      ['background', 0],
      ['active', 300],
    ],
    true,
    true,
  ],
  [
    'each absence by itself',
    [
      ['background', 0],
      ['active', 200],
      ['background', 210],
      ['active', 400],
    ],
    false,
    false,
  ],
])('measures %s', (_, changes, isFlagSet, isTimeKept) => {
  expect(live(...changes)).toEqual({ isFlagSet, isTimeKept });
});

it('keeps a lock that the next restart finds, however briefly the app is left again', () => {
  live(['background', 0], ['active', 300], ['background', 310], ['active', 311], ['background', 312]);
  setRenderConfirmPassword(false);
  expect(isProfileLocked()).toBe(true);
});

it('counts on from the first absence when the app began in the background', () => {
  jest.mocked(getAppState).mockReturnValueOnce('background');
  expect(live(['background', 0], ['active', 200])).toEqual({ isFlagSet: false, isTimeKept: true });
  jest.setSystemTime(NOON + 300_000);
  expect(isProfileLocked()).toBe(true);
});
