import type { ClockText } from '../records';
import type { KeyPath } from '../store/key-path';
import type { State } from '../store/state';
import { readPlain } from '../store/state';

/** Replaces the date or the time of a stored "YYYY-MM-DDTHH:mm". Either half may be empty. */
export function formatTimeStamp({
  state,
  path,
  part,
  ts,
}: {
  state: State;
  path: KeyPath<ClockText>;
  part: 'date' | 'time';
  /** The new half; empty when absent. */
  ts?: string | null;
}): { ts: string; isNewTs: boolean } {
  const current = readPlain(state, path) || '';
  const halves = current ? current.split('T') : ['', ''];
  if (halves.length === 2) halves[part === 'date' ? 0 : 1] = ts ?? '';
  const next = halves.join('T');
  return { ts: next, isNewTs: next !== current };
}
