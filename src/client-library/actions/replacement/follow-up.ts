// Filled next.
import type { NuviSession } from '../../records';
import type { RequestResult } from '../../request/types';
import type { StoredRecord } from '../../store/state';
import type { Thunk } from '../../store/types';
import { pendingSlice, pendingThunk } from '../pending';
import type { Slice } from '../slice';

type FollowUpFields = Partial<Record<'follow_up_date' | 'follow_up_type', string | null>>;

/** When and why the renter is called again. `delete` removes a member, `unset` leaves null. */
const state: Slice<FollowUpFields, Required<FollowUpFields>> & {
  delete: (type?: keyof FollowUpFields | null) => Thunk;
} = { ...pendingSlice, delete: () => pendingThunk };

export function getFollowUpState(session: StoredRecord<NuviSession>): FollowUpFields | undefined;
export function getFollowUpState(): FollowUpFields | undefined {
  return undefined;
}

function submitFollowUpDateConfirm(): Thunk<Promise<RequestResult<unknown>>> {
  return pendingThunk;
}

export const followUp = { submitFollowUpDateConfirm, state, getFollowUpState };
