import { getAppState, onAppStateChange } from '../app';
import type { NotificationPressHandlers } from './types';

/** A press takes the app from the front for a moment, even when it was there. Longer absences are real ones. */
const BLINK_MS = 1000;

/** Follows where the app is from now on. Returns what tells where it was when a press came that arrives at the moment. */
export function followPlace(): () => keyof NotificationPressHandlers {
  let isInFront = getAppState() === 'active';
  let leftAt = 0;
  let returnedAt = 0;
  const wasAwayLong = () => Date.now() - leftAt >= BLINK_MS;

  onAppStateChange(state => {
    const wasInFront = isInFront;
    isInFront = state === 'active';
    if (wasInFront && !isInFront) leftAt = Date.now();
    if (!wasInFront && isInFront && wasAwayLong()) returnedAt = Date.now();
  });

  return () => {
    const cameFromBackground = isInFront ? Date.now() - returnedAt < BLINK_MS : wasAwayLong();
    return cameFromBackground ? 'inBackground' : 'inForeground';
  };
}
