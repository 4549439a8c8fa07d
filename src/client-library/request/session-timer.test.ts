/*
 * Checks that the countdown to the end of a session reports once and at the right second, and that
 * a session length is found wherever an answer may hold it. Answers go in through a dispatched
 * `handleTimeoutResponse`, and a middleware catches the action that comes back. The countdown
 * lives in one `Timeout` record that the tests share, so each test must leave it stopped and
 * without a custom length.
 */
import { makeStore } from '../store/make-store';
import type { Action, Middleware } from '../store/types';
import { getTimeoutValue, handleTimeoutResponse, Timeout } from './session-timer';

// Apps get these functions without their record.
const { setCustomTimeout, setTickCallback, _stopTimer: stopTimer } = Timeout;

const reported = jest.fn();
const watch: Middleware = () => next => action => {
  reported(action);
  return next(action);
};

beforeEach(() => {
  jest.useFakeTimers();
  reported.mockClear();
});
afterEach(() => {
  stopTimer();
  setCustomTimeout(null);
});

const receive = (timeout: number | null) =>
  makeStore({}, [], watch).dispatch(handleTimeoutResponse({ tovo: { timeout } }));
const report = (payload: number): [Action] => [{ type: 'SESSION_TIMED_OUT', payload } as Action];

// The wait is the length minus 300 seconds, so 1200 gives 900. The app's 5000 is cut to 1200,
// which gives 900 again. With 250 there is nothing to wait for, and the report comes during the
// dispatch.
test.each([
  ['the server says', 1200, null, 900, 300],
  ['the app says', 1200, 600, 300, 300],
  ['the app may say at most', 400, 5000, 900, 300],
  ['is nearly over', 250, null, 0, 250],
  ['the server does not know', null, null, 0, 0],
  ['is wrong', -5, null, 0, 0],
])('reports once, five minutes before the end that %s', (_, timeout, custom, seconds, left) => {
  setCustomTimeout(custom);
  receive(timeout);
  if (seconds > 0) {
    jest.advanceTimersByTime((seconds - 1) * 1000);
    expect(reported).not.toHaveBeenCalled();
    jest.advanceTimersByTime(1000);
  }
  expect(reported.mock.calls).toEqual([report(left)]);
  jest.advanceTimersByTime(3_600_000);
  expect(reported).toHaveBeenCalledTimes(1);
});

test('starts afresh with each answer that has a session length', () => {
  receive(1200);
  jest.advanceTimersByTime(800_000);
  receive(1200);
  // Holds no session length, so the second answer's countdown runs on: 800 seconds and then 100
  // more make its 900.
  makeStore().dispatch(handleTimeoutResponse({ messages: [] }));
  jest.advanceTimersByTime(800_000);
  expect(reported).not.toHaveBeenCalled();
  jest.advanceTimersByTime(100_000);
  expect(reported).toHaveBeenCalledTimes(1);
});

test('goes by the clock when the phone slept', () => {
  const ticks: string[] = [];
  setTickCallback(label => ticks.push(label));
  receive(1200);
  // Moves the clock without firing ticks. The next tick finds 1001 seconds gone, and 1200 - 1001
  // leaves 199.
  jest.setSystemTime(Date.now() + 1_000_000);
  jest.advanceTimersByTime(1000);
  expect(reported.mock.calls).toEqual([report(199)]);
  expect(ticks).toEqual(['init()', '_timeOut()', '_tick()']);
});

// The first place whose value isn't undefined wins, and null counts as a value. A `data.session`
// rules out the outer `session_timeout` even when it is empty.
test.each([
  [{ tovo: { timeout: 1 }, session_timeout: 2 }, 1],
  [{ session: { tovo: { timeout: null }, session_timeout: 2 } }, null],
  [{ session: { session_timeout: 2 } }, 2],
  [{ data: { session: {} }, session_timeout: 3 }, undefined],
  [{ data: { session: { session_timeout: 2 } } }, 2],
  [{ session_timeout: 3 }, 3],
  [{ session: null, messages: [] }, undefined],
  ['text', undefined],
  [undefined, undefined],
])('%j holds the session length %s', (result, expected) => {
  expect(getTimeoutValue(result)).toBe(expected);
});
