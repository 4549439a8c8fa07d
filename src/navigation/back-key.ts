import { onBackPress, type BackPressListener } from '@/platform/back-press';
import { LONGEST_WAIT_MS } from '@/services/in-time';
import { watchTurns } from '@/services/turns';

/** Who keeps the back key from the screens; the last one hears it. */
const holders = new Set<{ onPress?: () => void }>();

function pressHeldKey(): boolean {
  const holder = [...holders].at(-1);
  holder?.onPress?.();
  return holder !== undefined;
}

/**
 * Takes the back key from all screens, also from those that begin to listen later, until the returned function runs.
 * `onPress` hears it in their place.
 */
export function holdBackKey(onPress?: () => void): () => void {
  const holder = { onPress };
  holders.add(holder);
  const stopListening = onBackPress(pressHeldKey);
  return () => {
    holders.delete(holder);
    stopListening();
  };
}

/**
 * The same while people wait without a loader. Who has waited as long as under one can `leave` by it, and gives up what
 * they have waited for.
 */
export function holdWhileWaiting(leave: () => void): () => void {
  const startedAt = Date.now();
  const giveUp = watchTurns();
  const release = holdBackKey(() => {
    if (Date.now() < startedAt + LONGEST_WAIT_MS) return;
    release();
    leave();
    giveUp();
  });
  return release;
}

/** Lets a screen hear the back key while nobody holds it. */
export const onScreenBackPress = (listener: BackPressListener): (() => void) =>
  onBackPress(() => pressHeldKey() || listener());
