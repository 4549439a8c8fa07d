// Filled next.
import type { NuviSession } from '../../records';
import type { Thunk } from '../../store/types';
import { pendingThunk } from '../pending';

/** Fills the whole flow from the session, or from the given one. */
export function hydrateUiReplacementState(options?: { actionSession?: NuviSession | null }): Thunk;
export function hydrateUiReplacementState() {
  return pendingThunk;
}
