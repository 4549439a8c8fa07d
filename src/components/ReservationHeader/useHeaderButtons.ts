import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';

interface HeaderButtons {
  /** Where the arrow and the phone's back key lead. When absent, they go back one page. */
  onBack?: () => unknown;
  /** Where the arrow alone leads, when the key goes back one page all the same. */
  onArrow?: () => unknown;
  /** When absent, a cross closes the page, and "Discard" asks whether to give the booking up. */
  onRight?: () => unknown;
}

let inFocus: HeaderButtons = {};

/** What the screen in focus wants of the header. */
export const buttonsInFocus = (): HeaderButtons => inFocus;

/** Tells the header of a booking, which stands above all its screens, what its buttons do on this one. */
export function useHeaderButtons({ onBack, onArrow = onBack, onRight }: HeaderButtons): void {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return undefined;
    const buttons = { onArrow, onRight };
    inFocus = buttons;
    return () => {
      // The next screen can have told it already.
      if (inFocus === buttons) inFocus = {};
    };
  }, [isFocused, onArrow, onRight]);

  useNativeBackHandler(onBack !== undefined, () => {
    onBack?.();
    return onBack !== undefined;
  });
}
