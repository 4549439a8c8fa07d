// Filled next.
import type { Thunk } from '../store/types';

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
  setCustomTimeout: () => undefined,
  init: () => undefined,
  _stopTimer: () => undefined,
  _tick: () => undefined,
  setTickCallback: () => undefined,
  tickCallback: () => undefined,
  _timeOut: () => undefined,
  _getRemainingSessionSeconds: () => 0,
};

/** The session length in a call's result: seconds, null when the server has none, or nothing. */
export function getTimeoutValue(result: unknown): number | null | undefined;
export function getTimeoutValue() {
  return undefined;
}

/** Restarts the timer from a call's result. */
export function handleTimeoutResponse(result: unknown): Thunk;
export function handleTimeoutResponse(): Thunk {
  return () => undefined;
}
