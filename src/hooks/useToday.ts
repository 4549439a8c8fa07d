import { useSyncExternalStore } from 'react';

import { addToDate, getCurrentDateString, getPhoneClock } from '@/foundation/dates';
import { onReturnToApp } from './return-to-app';

/** The phone's day, "YYYY-MM-DD". The app stays in memory over night: whoever reads the day here draws the next one. */
export const useToday = (): string => useSyncExternalStore(watchDay, readDay);

const readDay = () => getCurrentDateString();

function watchDay(tell: () => void): () => void {
  let midnight: ReturnType<typeof setTimeout>;
  const look = () => {
    tell();
    const now = getPhoneClock();
    const tomorrow = addToDate(now, { amount: 1, unit: 'day' }).startOf('day');
    // A phone that sleeps stops the timer, so each return sets it anew.
    clearTimeout(midnight);
    midnight = setTimeout(look, tomorrow.diff(now));
  };
  look();
  const stopWatching = onReturnToApp(look);
  return () => {
    clearTimeout(midnight);
    stopWatching();
  };
}
