/*
 * Plays the replay service for the browser build: calls go to the sandbox's log, and sessions come
 * from the simulated phone. A session reaches the one current listener after a reset or when the
 * phone reports it.
 */
import { onPhoneEvent, readPhone, reportCall } from '../simulated-phone';
import type { ReplaySession, ReplaySubscription } from './types';

export type { ReplaySession, ReplaySubscription } from './types';

/**
 * Does nothing until `onReplaySession` sets one; a session that comes earlier is lost.
 */
let listener: (session: ReplaySession) => void = () => {};

export async function startReplay(_subscription: ReplaySubscription): Promise<void> {
  reportCall('replay', 'start', {});
  if (readPhone('replay').startFails) throw new Error('The replay service does not start.');
}

export function resetReplaySession(): void {
  reportCall('replay', 'reset', {});
  // The session comes later, also for a listener that is set right after this.
  setTimeout(() => {
    const { session } = readPhone('replay');
    if (session !== null) listener(session);
  }, 0);
}

export function onReplaySession(newListener: (session: ReplaySession) => void): void {
  listener = newListener;
}

export async function pauseReplay(): Promise<void> {
  reportCall('replay', 'pause', {});
}

export async function resumeReplay(): Promise<void> {
  reportCall('replay', 'resume', {});
}

export function sendReplayPage(name: string): void {
  reportCall('replay', 'page', { name });
}

export function sendReplayEvent(id: number, value: string): void {
  reportCall('replay', 'event', { id, value });
}

// The arrow looks up `listener` at each event; passing the variable itself would tie the event to
// the empty first one.
onPhoneEvent('replay', 'session', session => listener(session));
