import { isRecord } from '../core/body';
import { HttpError } from '../core/call';
import type { WorldState } from './state';

/** Some members of some records. Null takes a record or a member away. */
export type StateChange = { [Part in keyof WorldState]?: Change<WorldState[Part]> };

type Change<T> = T extends readonly unknown[]
  ? T
  : T extends object
    ? { [Name in keyof T]?: Change<T[Name]> | null }
    : T;

/**
 * Changes records member by member, lists and single values as a whole. What is open in the conversation with the app is
 * left as the app has read it.
 */
export function changeState(state: WorldState, change: Record<string, unknown>): WorldState {
  for (const [part, records] of Object.entries(change)) {
    const present: unknown = state[part as keyof WorldState];
    if (!isRecord(present)) throw new HttpError(400, `The state has no records "${part}".`);
    for (const name of Object.keys(isRecord(records) ? records : {})) {
      if (!(name in present)) throw new HttpError(400, `There is no ${part}.${name}.`);
    }
  }
  return merge(state, change) as WorldState;
}

/** Makes new records: others may share the old ones. */
function merge(present: unknown, change: unknown): unknown {
  if (!isRecord(change)) return change;
  const merged = { ...(isRecord(present) ? present : {}) };
  for (const [name, value] of Object.entries(change)) {
    if (value === null) delete merged[name];
    else merged[name] = merge(merged[name], value);
  }
  return merged;
}
