// Filled next.
import { pendingThunk } from '../actions/pending';
import type { RequestCall } from '../request/request';
import type { RequestOpts, RequestResult } from '../request/types';
import type { Thunk } from '../store/types';

/** A request with the proof that a person sends it. `actionName` says what for. */
export function recaptchaRequest<Args, Answer>(
  call: RequestCall<Args, Answer> & { opts: RequestOpts & { actionName: string } },
): Thunk<Promise<RequestResult<Answer>>>;
export function recaptchaRequest() {
  return pendingThunk;
}
