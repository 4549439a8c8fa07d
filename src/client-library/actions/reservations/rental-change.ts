import type { RentalChangeAnswer, RentalChangeTicket } from '../../records';
import { isSuccess } from '../../request/is-success';
import { request } from '../../request/request';
import type { QueryParams, RequestOpts, RequestResult, Service, ServiceArgs } from '../../request/types';
import type { KeyPath } from '../../store/key-path';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';
import { setNuviState } from '../nuvi-state';

export interface ChangeArgs<Payload> {
  params?: QueryParams;
  payload: Payload;
}

/** What was kept, or the answer when there was nothing to keep. */
export type Outcome<Kept, Answer = RentalChangeAnswer> = Thunk<Promise<Kept | RequestResult<Answer>>>;

type ChangeService<Payload, Answer> = Service<ServiceArgs & ChangeArgs<Payload>, Answer>;

/** Sends a step and keeps its ticket at the path. */
export function keepTicket<Payload>(
  service: ChangeService<Payload, RentalChangeAnswer>,
  { params, payload }: ChangeArgs<Payload>,
  path: KeyPath<RentalChangeTicket>,
  opts?: RequestOpts,
): Outcome<RentalChangeTicket> {
  return async dispatch => {
    const result = await dispatch(request({ service, data: { params, payload }, opts }));
    if (!isSuccess(result) || !result.ticket) return result;
    dispatch(setNuviState(path, result.ticket));
    return result.ticket;
  };
}

/** Adds to what is kept by key. Call it when the answer is there: others may have added meanwhile. */
export function keepByKey<Value>(
  path: KeyPath<Record<string, Value>>,
  key: string,
  value: Value,
): Thunk<Record<string, Value>> {
  return (dispatch, getState) => {
    const all = { ...readPlain(getState(), path), [key]: value };
    dispatch(setNuviState(path, all));
    return all;
  };
}
