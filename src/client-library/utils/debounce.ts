/**
 * Calls a function once for a burst of calls: `wait` milliseconds after the last one, or with `immediate` at the first.
 */
export function debounce<Args extends unknown[]>(
  run: (...args: Args) => unknown,
  wait: number,
  immediate = false,
): (...args: Args) => void {
  let pending: ReturnType<typeof setTimeout> | undefined;
  return (...args) => {
    const isFirst = pending === undefined;
    clearTimeout(pending);
    pending = setTimeout(() => {
      pending = undefined;
      if (!immediate) run(...args);
    }, wait);
    if (immediate && isFirst) run(...args);
  };
}
