import { useRef } from 'react';

/** A handler that does nothing while its last run goes on: a double press counts once. */
export function useOneAtATime<Args extends unknown[]>(
  action: (...args: Args) => Promise<unknown>,
): (...args: Args) => Promise<void> {
  const isRunning = useRef(false);
  return async (...args) => {
    if (isRunning.current) return;
    isRunning.current = true;
    await action(...args).finally(() => {
      isRunning.current = false;
    });
  };
}
