import { CONFIG } from '../config/config';
import type { RequestCall } from '../request/request';
import { request } from '../request/request';
import type { RequestOpts, RequestResult } from '../request/types';
import type { Thunk } from '../store/types';

/** The page loads the client itself. */
interface RecaptchaPage {
  grecaptcha?: {
    enterprise?: { execute: (siteKey: string, options: { action: string }) => Promise<string> };
  };
}

/**
 * A request with the proof that a person sends it. `actionName` says what for. The proof goes into the payload, or
 * beside the other data when there is none. Rejects when the page can't get it.
 */
export function recaptchaRequest<Args, Answer>(
  call: RequestCall<Args, Answer> & { opts: RequestOpts & { actionName: string } },
): Thunk<Promise<RequestResult<Answer>>> {
  return async dispatch => {
    const { actionName } = call.opts;
    const { grecaptcha }: typeof globalThis & RecaptchaPage = globalThis;
    const key = CONFIG.RECAPTCHA_SITE_KEY;
    const token = await grecaptcha?.enterprise?.execute(key, { action: actionName });
    const data = withVerification(call.data, { token, key, process: actionName });
    return dispatch(request({ ...call, data }));
  };
}

function withVerification<Args>(data: Args | undefined, verification: object): Args {
  const given: { payload?: object } = data ?? {};
  if (!given.payload) return { ...given, verification } as Args;
  given.payload = { ...given.payload, verification };
  return given as Args;
}
