// Filled next.
import { STATE } from '../constants';
import type { BranchHours } from '../records';
import type { RequestOpts, RequestResult, ServiceArgs } from '../request/types';
import type { BatchAction, SetStateAction } from '../store/actions';
import type { Thunk } from '../store/types';
import { pendingThunk } from './pending';
import { setNuviState } from './nuvi-state';

/** Loads the opening hours of several branches in one call. */
export function getAllHours(
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<BranchHours[]> | BatchAction>>;
export function getAllHours() {
  return pendingThunk;
}

/** The first day for which opening hours are asked from now on. */
export function setSolrHoursInitialDate(date: string): SetStateAction {
  return setNuviState(STATE.DATA.SOLR_HOURS_INITIAL_DATE, date);
}
