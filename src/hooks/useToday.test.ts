import { act, renderHook } from '@testing-library/react-native';

import type { AppState } from '@/platform/app';
import { useToday } from './useToday';

let mockTell: (state: AppState) => void;
jest.mock('@/platform/app', () => ({
  ...jest.requireActual<object>('@/platform/app'),
  getAppState: () => 'active',
  onAppStateChange: (listener: typeof mockTell) => {
    mockTell = listener;
    return () => {};
  },
}));

test('the day changes at midnight, and on the return to a phone that has slept over it', () => {
  jest.useFakeTimers({ now: new Date(2026, 5, 30, 23, 59) });
  const { result, unmount } = renderHook(useToday);
  expect(result.current).toBe('2026-06-30');
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toBe('2026-07-01');

  // The timer stands still meanwhile.
  jest.setSystemTime(new Date(2026, 6, 3, 23, 0));
  act(() => ['background', 'active'].forEach(state => mockTell(state as AppState)));
  expect(result.current).toBe('2026-07-03');
  act(() => jest.advanceTimersByTime(60 * 60_000));
  expect(result.current).toBe('2026-07-04');

  unmount();
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
