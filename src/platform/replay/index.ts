/** Session replay. No service is plugged in: nothing is recorded. */
import type { ReplaySession, ReplaySubscription } from './types';

export type { ReplaySession, ReplaySubscription } from './types';

export async function startReplay(_subscription: ReplaySubscription): Promise<void> {}

/** Begins a new session. The listener of `onReplaySession` hears of it. */
export function resetReplaySession(): void {}

/** Hears of the present session and of each later one. There is one listener: a new one takes the place of the last. */
export function onReplaySession(listener: (session: ReplaySession) => void): void {
  // An answer at once, because the start of the app waits for it.
  listener({ cookie: '', user: '', url: '' });
}

export async function pauseReplay(): Promise<void> {}

export async function resumeReplay(): Promise<void> {}

export function sendReplayPage(_name: string): void {}

export function sendReplayEvent(_id: number, _value: string): void {}
