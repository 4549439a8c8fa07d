import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

/**
 * Acts once for each new situation, and only while the screen has focus: what comes up meanwhile waits until the user is
 * back. For modals that open by themselves. While it is held, nothing happens either.
 */
export function useOnceInFocus(situation: string, act: () => void, isHeld = false): void {
  const mayAct = useIsFocused() && !isHeld;
  const handled = useRef<string>(undefined);
  const handle = useEffectEvent(act);

  useEffect(() => {
    if (!mayAct || handled.current === situation) return;
    handled.current = situation;
    handle();
  }, [mayAct, situation]);
}
