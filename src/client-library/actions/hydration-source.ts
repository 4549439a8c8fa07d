import { STATE } from '../constants';
import type { NuviSession } from '../records';
import { casteImmutable } from '../store/caste-immutable';
import type { State, StoredRecord } from '../store/state';
import { readStored } from '../store/state';

export interface HydrationSource {
  /** Instead of the stored session. */
  actionSession?: NuviSession | null;
}

/** The session that a slice is filled from. */
export function sessionFor(state: State, { actionSession }: HydrationSource): StoredRecord<NuviSession> {
  if (actionSession) return casteImmutable(actionSession);
  return readStored(state, STATE.SESSION) ?? casteImmutable({});
}
