// Filled next.

/** The next id of a prefix: "row-1", then "row-2". */
export function uid(prefix: string): string;
export function uid() {
  return '';
}

/** The last id given out; empty when there was none. */
export function getUidByPrefix(prefix: string): string;
export function getUidByPrefix() {
  return '';
}

/** Goes back to the first id, and returns it. */
export function resetUidByPrefix(prefix: string): string;
export function resetUidByPrefix() {
  return '';
}
