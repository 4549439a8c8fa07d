import type { ServiceMessage } from '@/client-library/records';
import { request as makeRequest } from '@/client-library/request/request';
import type { CancelFn } from '@/client-library/request/types';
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
import { ForcedUpdateAlert } from './forced-update';
import type { AppRequestOptions, Call } from './request';

/** The last step: the HTTP call, its cancelling, and what became of it. */
export async function send({ request, options }: Call): Promise<unknown> {
  const { cancelServiceKey: key, recaptchaProcess, allowMultipleErrors = false, signOut: signal } = options;
  let cancel: (() => void) | undefined;
  let action = request;
  if (typeof action !== 'function') {
    const { service, data = {} } = action;
    const cancelFn: CancelFn = own => {
      cancel = own;
      if (key) addService(key)(own);
    };
    action = makeRequest({
      service,
      data: recaptchaProcess ? await withVerification(data, recaptchaProcess) : data,
      opts: {
        addFetchingKeyInResponse: true,
        ...options.opts,
        ...(key && { cancelFn }),
        ...(signal && { signal }),
      },
    });
  }

  try {
    ports.analyticsErrorTracker.multipleErrorsAllowed(allowMultipleErrors);
    return takeResult(await globalDispatch(action), options);
  } catch (error) {
    throw takeFailure(error, options);
  } finally {
    if (key) {
      // A thunk may have registered itself. Any other call forgets only what is its own.
      if (cancel || typeof request === 'function') removeService(key, cancel);
      kmLog(LogType.Service, `[${key}] : finished `);
    }
  }
}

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
