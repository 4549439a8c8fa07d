import { useRef } from 'react';

/** Runs the first call at once, and drops those that follow within so many milliseconds of it. */
export function useThrottle() {
  const isHeld = useRef(false);
  return {
    throttleFunction: (action: () => void, milliseconds: number) => {
      if (isHeld.current) return;
      isHeld.current = true;
      setTimeout(() => {
        isHeld.current = false;
      }, milliseconds);
      action();
    },
  };
}
