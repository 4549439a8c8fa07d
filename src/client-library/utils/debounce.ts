// Filled next.

/**
 * Calls a function once for a burst of calls: `wait` milliseconds after the last one, or with `immediate` at the first.
 */
export function debounce<Args extends unknown[]>(
  run: (...args: Args) => unknown,
  wait: number,
  immediate?: boolean,
): (...args: Args) => void;
export function debounce(): () => void {
  return () => undefined;
}
