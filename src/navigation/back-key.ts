import { onBackPress, type BackPressListener } from '@/platform/back-press';

/** Who keeps the back key from the screens; the last one hears it. */
const holders: { onPress?: () => void }[] = [];

function pressHeldKey(): boolean {
  const holder = holders.at(-1);
  holder?.onPress?.();
  return holder !== undefined;
}

/**
 * Takes the back key from all screens, also from those that begin to listen later, until the returned function runs.
 * `onPress` hears it in their place.
 */
export function holdBackKey(onPress?: () => void): () => void {
  const holder = { onPress };
  holders.push(holder);
  const stopListening = onBackPress(pressHeldKey);
  return () => {
    holders.splice(holders.indexOf(holder), 1);
    stopListening();
  };
}

/** Lets a screen hear the back key while nobody holds it. */
export const onScreenBackPress = (listener: BackPressListener): (() => void) =>
  onBackPress(() => pressHeldKey() || listener());
