import { getAppState, onAppStateChange } from '../app';
import type { NotificationPressHandlers } from './types';

/** A press takes the app from the front for a moment, even when it was there. Longer absences are real ones. */
const BLINK_MS = 1000;

let isInFront = getAppState() === 'active';
let leftAt = 0;
let returnedAt = 0;

onAppStateChange(state => {
  const wasInFront = isInFront;
  isInFront = state === 'active';
  if (wasInFront && !isInFront) leftAt = Date.now();
  if (!wasInFront && isInFront && wasAwayLong()) returnedAt = Date.now();
});

/** Where the app was when a press came that arrives now. */
export function placeOfPress(): keyof NotificationPressHandlers {
  const cameFromBackground = isInFront ? Date.now() - returnedAt < BLINK_MS : wasAwayLong();
  return cameFromBackground ? 'inBackground' : 'inForeground';
}

function wasAwayLong(): boolean {
  return Date.now() - leftAt >= BLINK_MS;
}
