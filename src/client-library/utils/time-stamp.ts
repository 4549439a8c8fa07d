// Filled next.
import type { KeyPath } from '../store/key-path';
import type { State } from '../store/state';

/** Replaces the date or the time of a stored "YYYY-MM-DDTHH:mm". Either half may be empty. */
export function formatTimeStamp(stamp: {
  state: State;
  path: KeyPath<string>;
  part: 'date' | 'time';
  /** The new half; empty when absent. */
  ts?: string | null;
}): { ts: string; isNewTs: boolean };
export function formatTimeStamp() {
  return { ts: '', isNewTs: false };
}
