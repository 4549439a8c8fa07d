import type { RequestFailure } from '@/client-library';
import { CONFIG } from '@/client-library/config/config';
import type { ServiceMessage } from '@/client-library/records';
import { getFormattedMessages } from '@/client-library/request/errors';
import { request as makeRequest } from '@/client-library/request/request';
import type { ApiError, NetworkFailure } from '@/foundation/api-errors';
import { getRequestError, hasRequestError } from '@/foundation/api-errors';
import { addService, removeService } from '@/foundation/cancel-registry';
import { goToRoutes } from '@/foundation/constants/app';
import { ErrorCode, TOVOErrorCode } from '@/foundation/constants/error-codes';
import { isRecord } from '@/foundation/json';
import { kmLog, kmLogError, kmLogWarn, LogType } from '@/foundation/log';
import { ports } from '@/foundation/ports';
import { globalDispatch } from '@/state/global-store';
import type { ReCaptchaAction } from './bot-protection';
import { executeReCaptchaAction, getSiteKey } from './bot-protection';
import {
  defaultCatcher,
  isMultipleApiErrors,
  isTovoNetworkError,
  isUpdateRequiredError,
  tellOfMissingNetwork,
} from './errors';
import { isForGood, signs } from './effect';
import { ForcedUpdateAlert } from './forced-update';
import { heldBack } from './in-doubt';
import type { AppRequestOptions, Call } from './request';

/** The last step: the HTTP call, its cancelling, and what became of it. */
export async function send({ effect, request, options }: Call): Promise<unknown> {
  const { cancelServiceKey: key, recaptchaProcess, allowMultipleErrors = false, turn, limitMs } = options;
  let action = request;
  if (typeof action !== 'function') {
    const { service, data = {} } = action;
    const sent = recaptchaProcess ? await withVerification(data, recaptchaProcess) : data;
    action = opts => makeRequest({ service, data: sent, opts });
  }
  if (turn?.signal.aborted) throw heldBack();
  if (turn && isForGood(effect)) turn.isForGood = true;

  const call = new AbortController();
  const cancel = () => call.abort();
  let isGivenUp = false;
  const giveUp = () => {
    isGivenUp = true;
    cancel();
  };
  const timer = limitMs === undefined ? undefined : setTimeout(giveUp, limitMs);
  turn?.signal.addEventListener('abort', giveUp);
  const end = options.signOut ?? options.opts?.signal;
  end?.addEventListener('abort', cancel);
  if (end?.aborted) cancel();
  if (key) addService(key)(cancel);

  const opts = { addFetchingKeyInResponse: true, ...options.opts, signs: signs[effect], signal: call.signal };
  try {
    ports.analyticsErrorTracker.multipleErrorsAllowed(allowMultipleErrors);
    const answer = await globalDispatch(action(opts));
    // Whoever books, pays or joins hears what has become of it. An answer without that is none.
    const isUnreadable = isForGood(effect) && effect !== 'saves membership' && isEmpty(answer);
    const result = isUnreadable ? asAnswer({ alternativeError: TOVOErrorCode.ERR_BAD_RESPONSE }) : answer;
    if (!isGivenUp || !hasRequestError(result)) return takeResult(result, options);
  } catch (error) {
    throw takeFailure(error, options);
  } finally {
    clearTimeout(timer);
    turn?.signal.removeEventListener('abort', giveUp);
    end?.removeEventListener('abort', cancel);
    if (key) {
      removeService(key, cancel);
      kmLog(LogType.Service, `[${key}] : finished `);
    }
  }
  // Whoever still waits for it hears so on their page. It would be news to all others.
  const failure: NetworkFailure = { alternativeError: TOVOErrorCode.ERR_NETWORK };
  if (options.silent) return asAnswer(failure);
  throw failure;
}

/** Whether it tells nothing. */
export const isEmpty = (answer: unknown): boolean =>
  isRecord(answer) && Object.keys(answer).every(name => name === 'fetchingKey');

/** What a silent call completes with. */
export const asAnswer = ({ alternativeError: code }: NetworkFailure): RequestFailure => ({
  cancelled: false,
  httpErrorCode: code,
  messages: getFormattedMessages(CONFIG.ERROR_DEFAULT, 'No answer', code),
});

/** Adds the proof to the body, or to what the service makes the body of. */
async function withVerification(data: unknown, process: ReCaptchaAction): Promise<object> {
  const verification = { token: await executeReCaptchaAction(process), key: getSiteKey(), process };
  const { payload, ...others } = data as { payload?: object };
  return payload
    ? { ...others, payload: { ...payload, verification } }
    : { ...(data as object), verification };
}

/** The answer, if it is one. Throws what is wrong with it. */
function takeResult(result: unknown, { allowMultipleErrors, silent, opts }: AppRequestOptions): unknown {
  if (!hasRequestError(result, { opts })) {
    if (isSessionTimeoutRedirect(result)) throw sessionExpired;
    return result;
  }
  if (allowMultipleErrors) throw result;

  const [message] = getRequestError(result).messages as [ServiceMessage];
  const { analyticsErrorTracker: tracker, trackErrorForAdobe } = ports;
  if (message.code === TOVOErrorCode.ERR_NETWORK && !tracker.wasErrorTracked) {
    trackErrorForAdobe(message).catch(defaultCatcher('services_trackErrorForAdobe'));
  }
  tracker.resetTracked();

  if (isUpdateRequiredError(message.code)) {
    setTimeout(ForcedUpdateAlert, 2000);
    throw null;
  }
  if (!silent) throw message;
  kmLogWarn(LogType.Service, 'app Request Errors silently: ', message);
  return result;
}

export const sessionExpired: ApiError = {
  code: ErrorCode.APP.RESERVATION_SESSION_EXPIRED,
  message: 'Reservation session expired',
  name: ErrorCode.APP.RESERVATION_SESSION_EXPIRED,
};

/** What callers get for a failure. */
function takeFailure(error: unknown, options: AppRequestOptions): unknown {
  const { cancelServiceKey = 'no key', skipShowNetworkErrorModal } = options;
  // A refused answer can come with the whole session, and so with the member's details.
  const forLog = isMultipleApiErrors(error) ? { messages: error.messages } : error;
  kmLogError(LogType.Service, 'app Request Errors:', forLog);
  kmLog(LogType.Service, `[${cancelServiceKey}] : crashed `);

  if (!isRecord(error) || !isTovoNetworkError(error.code)) return error;
  const failure: NetworkFailure = { alternativeError: TOVOErrorCode.ERR_NETWORK };
  if (!skipShowNetworkErrorModal) tellLater(failure);
  return failure;
}

/** The loader of the caller goes first. */
export const tellLater = (failure: NetworkFailure) =>
  void setTimeout(() => tellOfMissingNetwork(failure), 100);

/** Whether the server says without a message that the booking's session has ended. */
function isSessionTimeoutRedirect(response: unknown): boolean {
  const goTo = isRecord(response) ? response.go_to : undefined;
  const children = isRecord(goTo) ? goTo.children : undefined;
  return Array.isArray(children) && children[0] === goToRoutes.TIMED_OUT;
}
