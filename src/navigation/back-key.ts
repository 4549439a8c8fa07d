import { onBackPress, type BackPressListener } from '@/platform/back-press';

let holders = 0;

/** Takes the back key from all screens, also from those that begin to listen later, until the returned function runs. */
export function holdBackKey(): () => void {
  holders += 1;
  const stopListening = onBackPress(() => true);
  return () => {
    holders -= 1;
    stopListening();
  };
}

/** Lets a screen hear the back key while nobody holds it. */
export const onScreenBackPress = (listener: BackPressListener): (() => void) =>
  onBackPress(() => holders > 0 || listener());
