// Filled next.
import type { NuviSession } from '../../records';
import type { State, StoredRecord } from '../../store/state';
import type { Thunk } from '../../store/types';
import { pendingThunk } from '../pending';
import type { FlatCommitRecord } from './commit';

interface HydrationOptions {
  /** Take locations and times from the request that the server remembers, not from the booking. */
  initiateFromTovo?: boolean;
  /** Keep answers that were given already. */
  mergeCommitAdditionalInformation?: boolean;
  /** Instead of the stored session. */
  actionSession?: NuviSession | null;
}

/** Fills the booking from the session, so that it can be changed and sent again. */
export function hydrateUiReservationsState(options?: HydrationOptions): Thunk<Promise<unknown>>;
export function hydrateUiReservationsState() {
  return pendingThunk;
}

export function getCommitState(
  session: StoredRecord<NuviSession>,
  state: State,
  merge?: boolean,
): FlatCommitRecord | null;
export function getCommitState(): FlatCommitRecord | null {
  return null;
}
