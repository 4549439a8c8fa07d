// Filled next.
import type { SessionAnswer } from '../../records';
import type { RequestOpts, RequestResult, ServiceArgs } from '../../request/types';
import type { Thunk } from '../../store/types';
import { pendingThunk } from '../pending';

/** Opens a change of the booking in the session, and fills everything from it. */
export function modifyStart(
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<SessionAnswer>>>;
export function modifyStart() {
  return pendingThunk;
}

/** Gives the change up, and forgets what was filled in. */
export function modifyAbort(
  data?: ServiceArgs,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<SessionAnswer>>>;
export function modifyAbort() {
  return pendingThunk;
}

/** Opens a change at one step of the booking. */
export function oneClickModify(
  stepToModify: string,
  opts?: RequestOpts,
): Thunk<Promise<RequestResult<SessionAnswer>>>;
export function oneClickModify() {
  return pendingThunk;
}
