// Filled next.
import { STATE } from '../../constants';
import type { RewardsHistoryAnswer } from '../../records';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import type { Thunk } from '../../store/types';
import { pendingThunk } from '../pending';

export const { HISTORY, HISTORY_PATH } = STATE.UI.REWARDS;

/** Loads a page of what a member earned and spent. Members that the query lacks are the stored ones. */
export function history(
  query?: { startDate?: string; endDate?: string; pageNumber?: number },
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<RewardsHistoryAnswer>>>;
export function history() {
  return pendingThunk;
}
