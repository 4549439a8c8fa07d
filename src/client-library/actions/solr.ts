import { STATE } from '../constants';
import type { BranchHours } from '../records';
import { isSuccess } from '../request/is-success';
import { request } from '../request/request';
import type { RequestOpts, RequestResult, ServiceArgs } from '../request/types';
import { solrServices } from '../services/solr';
import type { BatchAction, SetStateAction } from '../store/actions';
import { batchActions } from '../store/batch-actions';
import { below } from '../store/key-path';
import type { Thunk } from '../store/types';
import { setNuviState } from './nuvi-state';

/** Loads the opening hours of several branches in one call. */
export function getAllHours(
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<BranchHours[]> | BatchAction>> {
  return async dispatch => {
    const result = await dispatch(request({ service: solrServices.allHours, data, opts }));
    // Even an empty list of messages means that nothing is kept.
    if (!isSuccess(result) || result.messages || !Array.isArray(result)) return result;
    const { HOURS } = STATE.SOLR;
    return dispatch(
      batchActions(...result.map(hours => setNuviState(below(HOURS, hours.peopleSoftId), hours))),
    );
  };
}

/** The first day for which opening hours are asked from now on. */
export function setSolrHoursInitialDate(date: string): SetStateAction {
  return setNuviState(STATE.DATA.SOLR_HOURS_INITIAL_DATE, date);
}
