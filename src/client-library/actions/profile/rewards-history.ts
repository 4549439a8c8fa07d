/*
 * Loads one page of a member's rewards history and files it under its date range, so pages of
 * different ranges stand side by side. What the query lacks is taken from the state. Only a
 * successful answer is written, and its dates then become the defaults of the next call.
 */
import { STATE } from '../../constants';
import type { RewardsHistoryAnswer } from '../../records';
import { isSuccess } from '../../request/is-success';
import { request } from '../../request/request';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import { tovoRewardsServices } from '../../services/rewards';
import { below } from '../../store/key-path';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { setNuviState } from '../nuvi-state';
import { write } from '../slice';

export const { HISTORY, HISTORY_PATH } = STATE.UI.REWARDS;

/**
 * Loads a page of what a member earned and spent. Members that the query lacks are the stored ones; `data` tells
 * afterwards what was asked for.
 */
export function history(
  query: { startDate?: string; endDate?: string; pageNumber?: number } = {},
  data: ServiceArgs = {},
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<RewardsHistoryAnswer>>> {
  return async (dispatch, getState) => {
    const state = getState();
    // An empty string counts as missing too, so it falls back to the stored date.
    const startDate = query.startDate || readPlain(state, HISTORY.START_DATE) || '';
    const endDate = query.endDate || readPlain(state, HISTORY.END_DATE) || '';
    const pageNumber = query.pageNumber || readPlain(state, HISTORY.PAGE_NUMBER) || 1;
    // Changes the caller's own object and replaces any params it had.
    data.params = { startDate, endDate, pageNumber };

    const result = await dispatch(request({ service: tovoRewardsServices.history, data, opts }));
    if (isSuccess(result)) {
      // Two dates give a key such as '2024-01-01-2024-03-31', no dates give '-'. Below it the page
      // number is the key, so loading page 2 keeps page 1.
      const range = below(HISTORY_PATH, `${startDate}-${endDate}`);
      dispatch(
        write(
          setNuviState(below(range, 'total_page_count'), result.total_page_count),
          setNuviState([...range, 'pages', pageNumber], result.account_histories),
          setNuviState(HISTORY.START_DATE, startDate),
          setNuviState(HISTORY.END_DATE, endDate),
        ),
      );
    }
    return result;
  };
}
