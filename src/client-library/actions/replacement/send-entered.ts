/*
 * Builds a thunk that reads the form at the given path when it is dispatched, not when it is
 * created, so later edits are included in the request.
 */
import { request } from '../../request/request';
import type { RequestResult, Service } from '../../request/types';
import type { KeyPath } from '../../store/key-path';
import { readPlain } from '../../store/state';
import type { Thunk } from '../../store/types';

/** Sends what the renter entered in a step. */
export function sendEntered<Entered>(
  service: Service<Entered | undefined, unknown>,
  path: KeyPath<Entered>,
): Thunk<Promise<RequestResult<unknown>>> {
  return (dispatch, getState) => dispatch(request({ service, data: readPlain(getState(), path) }));
}
