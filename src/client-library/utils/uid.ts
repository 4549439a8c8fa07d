/** The last number given out for each prefix. */
const counters = new Map<string, number>();

/** The next id of a prefix: "row-1", then "row-2". */
export function uid(prefix: string): string {
  counters.set(prefix, (counters.get(prefix) ?? 0) + 1);
  return getUidByPrefix(prefix);
}

/** The last id given out; empty when there was none. */
export function getUidByPrefix(prefix: string): string {
  const count = counters.get(prefix);
  return count ? `${prefix}-${count}` : '';
}

/** Goes back to the first id, and returns it. The next one is the second. */
export function resetUidByPrefix(prefix: string): string {
  counters.set(prefix, 1);
  return getUidByPrefix(prefix);
}
