// Filled next.
import type { NuviSession, ReplacementExtra, ReplacementExtras } from '../../records';
import type { RequestResult } from '../../request/types';
import type { StoredRecord } from '../../store/state';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Slice } from '../slice';

/** Equipment is counted up and down, protections are accepted or not. */
const state: Slice<
  ReplacementExtras,
  {
    extras: { extra: ReplacementExtra; action: 'add' | 'remove' };
    /** "ACCEPT", or another decision. */
    protections: { extra: ReplacementExtra; action: string };
  }
> = pendingSlice;

export function getExtrasState(session: StoredRecord<NuviSession>): ReplacementExtras;
export function getExtrasState() {
  return {};
}

function submitProtections(): Thunk<Promise<RequestResult<unknown>>> {
  return pendingThunk;
}

function submitExtras(): Thunk<Promise<RequestResult<unknown>>> {
  return pendingThunk;
}

export const extras = { state, getExtrasState, submitProtections, submitExtras };
