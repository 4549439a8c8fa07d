/*
 * Walks one mounted `useToday` through three ways in which the day can change: its own timer at
 * midnight, a return to the app after the clock has jumped, and a change of the phone's time zone.
 * Jest's fake clock drives the timer, and the listener kept in `mockTell` stands for the phone's
 * reports that the app went away and came back. The steps build on each other, since each starts
 * from the timer that the last one set.
 */
import { act, renderHook } from '@testing-library/react-native';
import { getCalendars } from 'expo-localization';

import type { AppState } from '@/platform/app';
import { useToday } from './useToday';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names begin with "mock".
 */
let mockTell: (state: AppState) => void;
jest.mock('@/platform/app', () => ({
  ...jest.requireActual<object>('@/platform/app'),
  getAppState: () => 'active',
  onAppStateChange: (listener: typeof mockTell) => {
    mockTell = listener;
    // Unsubscribing does nothing here, so the count of timers at the end speaks for the midnight
    // timer alone.
    return () => {};
  },
}));

test('the day changes at midnight, and on the return to a phone that has slept over it or flown', () => {
  // Months count from zero, so 5 is June. One minute is left, and the first timer is set for
  // 60,000 milliseconds.
  jest.useFakeTimers({ now: new Date(2026, 5, 30, 23, 59) });
  const { result, unmount } = renderHook(useToday);
  expect(result.current).toBe('2026-06-30');
  act(() => jest.advanceTimersByTime(60_000));
  expect(result.current).toBe('2026-07-01');

  // The timer stands still meanwhile.
  jest.setSystemTime(new Date(2026, 6, 3, 23, 0));
  // Setting the clock runs no timer, so only this return makes the hook read the day again. It
  // also sets the timer anew from 23:00, which is why one hour more leads to the 4th.
  act(() => ['background', 'active'].forEach(state => mockTell(state as AppState)));
  expect(result.current).toBe('2026-07-03');
  act(() => jest.advanceTimersByTime(60 * 60_000));
  expect(result.current).toBe('2026-07-04');

  // In London, where the app was started, it is past two in the night.
  jest.setSystemTime(new Date('2026-07-10T01:10:00Z'));
  jest.mocked(getCalendars).mockReturnValue([{ timeZone: 'America/Los_Angeles' }] as never);
  act(() => ['background', 'active'].forEach(state => mockTell(state as AppState)));
  expect(result.current).toBe('2026-07-09');
  // 01:10 UTC is 18:10 on the 9th in Los Angeles, so midnight is 5 hours and 50 minutes away and
  // six hours pass it. A timer set by London's midnight would still have 15 hours and 50 minutes
  // to go.
  act(() => jest.advanceTimersByTime(6 * 60 * 60_000));
  expect(result.current).toBe('2026-07-10');

  unmount();
  // The timer sets itself again each time it runs, so one left behind would go on without a
  // reader.
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});
