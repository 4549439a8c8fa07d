import { useEffect, useRef } from 'react';

/**
 * Runs the action once, after the delay. A new action takes the place of the old one without touching the timer, a
 * new delay starts it afresh, and without a delay nothing runs. Nothing runs after the component is gone.
 */
export function useTimeout(action: () => void, delay: number | null | undefined): void {
  const latestAction = useRef(action);
  useEffect(() => {
    latestAction.current = action;
  }, [action]);

  useEffect(() => {
    if (typeof delay !== 'number') return undefined;
    const timer = setTimeout(() => latestAction.current(), delay);
    return () => clearTimeout(timer);
  }, [delay]);
}
