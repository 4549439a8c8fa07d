import { REQUEST, SESSION_TIMEOUT } from '../constants';
import type { Thunk } from '../store/types';
import { get } from '../utils/records';

type TickObserver = (label: string, details: object) => void;

interface SessionTimer {
  /** Seconds of the session from which the running countdown started. */
  initialValue: number;
  /** Set by the app in place of the server's length. */
  customTimeout: number | null;
  /** How long the countdown runs before it reports. */
  sessionSecs: number | null;
  sessionTimer: ReturnType<typeof setInterval> | null;
  sessionElapsedSecs: number;
  sessionStart: number | null;
  callbackFn: ((remainingSeconds: number) => void) | null;
  _tickCallback?: TickObserver;
  setCustomTimeout: (seconds: number | null) => void;
  init: (sessionTimeoutFromResponse: number, callback: (remainingSeconds: number) => void) => void;
  _stopTimer: () => void;
  _tick: () => void;
  setTickCallback: (observer: TickObserver) => void;
  tickCallback: (label: string, details: object) => void;
  _timeOut: (remainingTime?: number) => void;
  _getRemainingSessionSeconds: () => number;
}

/** Reports once, five minutes before the server ends the session. Every answer with a session length restarts it. */
export const Timeout: SessionTimer = {
  initialValue: 0,
  customTimeout: null,
  sessionSecs: null,
  sessionTimer: null,
  sessionElapsedSecs: 0,
  sessionStart: null,
  callbackFn: null,
  setCustomTimeout,
  init,
  _stopTimer: stopTimer,
  _tick: tick,
  setTickCallback,
  tickCallback,
  _timeOut: report,
  _getRemainingSessionSeconds: remainingSeconds,
};

// Apps get some of these functions without the record, so none of them uses `this`.

function setCustomTimeout(seconds: number | null): void {
  Timeout.customTimeout = seconds && Math.min(seconds, SESSION_TIMEOUT.TOVO_TIMEOUT);
}

function init(sessionTimeoutFromResponse: number, callback: (remainingSeconds: number) => void): void {
  Timeout.callbackFn = callback;
  Timeout.initialValue = Timeout.customTimeout || sessionTimeoutFromResponse;
  stopTimer();
  const seconds = Timeout.initialValue - SESSION_TIMEOUT.TIMER;
  tickCallback('init()', { sessionTimeoutFromResponse });
  if (seconds <= 0) {
    report(Timeout.initialValue);
    return;
  }
  Timeout.sessionSecs = seconds;
  Timeout.sessionStart = Date.now();
  Timeout.sessionElapsedSecs = 0;
  Timeout.sessionTimer = setInterval(tick, SESSION_TIMEOUT.UPDATE_DELAY);
}

function stopTimer(): void {
  if (Timeout.sessionTimer !== null) clearInterval(Timeout.sessionTimer);
  Timeout.sessionTimer = null;
}

/** Goes by the clock, because a sleeping phone skips ticks. */
function tick(): void {
  const { sessionSecs, initialValue, sessionStart } = Timeout;
  const elapsedSecs = Math.round((Date.now() - (sessionStart ?? Date.now())) / 1000);
  Timeout.sessionElapsedSecs = elapsedSecs;
  if (elapsedSecs >= (sessionSecs ?? 0)) report();
  tickCallback('_tick()', { elapsedSecsTarget: sessionSecs, initialValue, elapsedSecs });
}

function report(remainingTime = remainingSeconds()): void {
  tickCallback('_timeOut()', { remainingTime });
  stopTimer();
  Timeout.callbackFn?.(remainingTime);
}

function remainingSeconds(): number {
  return Timeout.initialValue - Timeout.sessionElapsedSecs;
}

function setTickCallback(observer: TickObserver): void {
  Object.assign(Timeout, { _tickCallback: observer });
}

function tickCallback(label: string, details: object): void {
  const { _tickCallback: observer } = Timeout;
  return observer?.(label, details);
}

/** The session length in a call's result: seconds, null when the server has none, or nothing. */
export function getTimeoutValue(result: unknown): number | null | undefined {
  const places = ['tovo.timeout', 'session.tovo.timeout', 'session.session_timeout'];
  const last = get(result, 'data.session') === undefined ? 'session_timeout' : 'data.session.session_timeout';
  const values = [...places, last].map(place => get(result, place));
  return values.find(value => value !== undefined) as number | null | undefined;
}

/** Restarts the timer from a call's result. Without a session length in it the timer runs on. */
export function handleTimeoutResponse(result: unknown): Thunk {
  return dispatch => {
    const seconds = getTimeoutValue(result);
    if (seconds === undefined) return;
    Timeout.init(seconds !== null && seconds > 0 ? seconds : 0, payload => {
      dispatch({ type: REQUEST.SESSION_TIMED_OUT, payload });
    });
  };
}
