import type { Answered, RequestFailure, RequestOpts, RequestResult, Service, Thunk } from '@/client-library';
import { CONFIG } from '@/client-library/config/config';
import type { ServiceMessage } from '@/client-library/records';
import { request as makeRequest, type ArgsOf } from '@/client-library/request/request';
import type { CancelFn, ServiceDescriptor } from '@/client-library/request/types';
import { services } from '@/client-library/services';
import type { ApiError, NetworkFailure } from '@/foundation/api-errors';
import { getRequestError, hasRequestError, isRefusal } from '@/foundation/api-errors';
import type { CancelServiceKey } from '@/foundation/cancel-registry';
import { addService, CancelServicesKey, removeService } from '@/foundation/cancel-registry';
import { goToRoutes } from '@/foundation/constants/app';
import { ErrorCode, TOVOErrorCode } from '@/foundation/constants/error-codes';
import { isRecord } from '@/foundation/json';
import { kmLog, kmLogError, kmLogWarn, LogType } from '@/foundation/log';
import { ports } from '@/foundation/ports';
import type { NetworkState } from '@/platform/network';
import { readNetworkState } from '@/platform/network';
import { globalDispatch } from '@/state/global-store';
import { forSomebodyElse, watchPerson } from '@/state/person';
import { doubtBooking, isSignIn, isSignOut } from '@/state/session-gate';
import { askFirst, type Matter } from './ask-first';
import type { ReCaptchaAction } from './bot-protection';
import { executeReCaptchaAction, getSiteKey } from './bot-protection';
import {
  defaultCatcher,
  isMultipleApiErrors,
  isNetworkFailure,
  isTovoNetworkError,
  isUpdateRequiredError,
  tellOfMissingNetwork,
} from './errors';
import { ForcedUpdateAlert } from './forced-update';
import { onOwnRecord, trackOpening, type OwnRecord, type RecordKind } from './own-record';
import { callInSession } from './session-check';
import { makeUpForSignOut, runningSignOuts, settleSignIn, settleSignOut } from './sign-out-pending';

export * from '@/foundation/cancel-registry';

/** An entry of the client library's service tables with what it gets, or a function around one. */
export type AppServiceRequest<Args, Answer> = { service: Service<Args, Answer> } & ArgsOf<NoInfer<Args>>;

/** A call that the client library's own actions make. */
type AppThunk<Answer> = Thunk<Promise<RequestResult<Answer>>>;

export interface AppRequestOptions<Silent extends boolean = boolean> {
  /** The name under which the call can be cancelled while it runs. */
  cancelServiceKey?: CancelServiceKey;
  /** Fail with the whole answer instead of its first message. */
  allowMultipleErrors?: boolean;
  /** Complete with the failure instead of throwing it. */
  silent?: Silent;
  skipShowNetworkErrorModal?: boolean;
  /** What the call changes. While an earlier change of that is in doubt, it may not go out. */
  changes?: Matter;
  /** That was settled already, or the call itself asks. */
  isSettled?: boolean;
  /** The record that the call is about. It is opened first when the server has another one open. */
  of?: OwnRecord;
  /** The call puts another record of this kind in the place of the open one, or ends it. */
  opens?: RecordKind;
  /** The rest of the opening. Calls about other records wait for it too. */
  opensThen?: () => Promise<unknown>;
  /** Add a proof that a person makes the call. */
  recaptchaProcess?: ReCaptchaAction;
  /** The call is a part of a sign-out, which gives up with this signal. It waits for no other one. */
  signOut?: AbortSignal;
  /** The call is itself what others wait for, to learn who is signed in. */
  isCheck?: boolean;
  opts?: RequestOpts;
}

/** What every call of `calls/` and `booking/` takes last. */
export type CallOptions = Pick<
  AppRequestOptions,
  'skipShowNetworkErrorModal' | 'isSettled' | 'of' | 'isCheck' | 'opts'
>;

/** For calls that people have not asked for: they hear nothing of a missing network. */
export const quietly: CallOptions = { skipShowNetworkErrorModal: true };

/** What a call completes with. Only a silent one can complete with a failure: ask `isSuccess`. */
export type AppAnswer<Answer, Silent extends boolean = false> =
  | Answered<Answer>
  | (Silent extends true ? RequestFailure : never);

/**
 * The app's one road to the server. It fails with a `RequestError`, after telling the user of a missing network or a
 * needed update. What comes after a call reaches only who has made it: when the phone is in other hands by then, it fails
 * as cancelled, also a silent one.
 */
export function performAppRequest<Args, Answer, Silent extends boolean = false>(
  request: AppServiceRequest<Args, Answer>,
  options?: AppRequestOptions<Silent>,
): Promise<AppAnswer<Answer, Silent>>;
export function performAppRequest<Answer, Silent extends boolean = false>(
  request: AppThunk<Answer>,
  options?: AppRequestOptions<Silent>,
): Promise<AppAnswer<Answer, Silent>>;
export async function performAppRequest(
  request: AnyRequest,
  options: AppRequestOptions = {},
): Promise<unknown> {
  if (decidesWhoIsThere(request, options)) return performInTurn(request, options);
  // Opening the record of a call is a part of that call.
  const isOver = options.opts?.isOver ?? watchPerson();
  try {
    return await performInTurn(request, { ...options, opts: { ...options.opts, isOver } });
  } finally {
    endIf(isOver);
  }
}

function endIf(isOver?: () => boolean): void {
  if (isOver?.()) throw forSomebodyElse;
}

async function performInTurn(request: AnyRequest, options: AppRequestOptions): Promise<unknown> {
  const { changes, isSettled, of, opens, opensThen, skipShowNetworkErrorModal } = options;
  const question = changes && !isSettled ? askFirst(changes) : undefined;
  if (question) {
    await question.catch((failure: unknown) => {
      if (isNetworkFailure(failure) && !options.silent && !skipShowNetworkErrorModal) {
        tellLater(failure);
      }
      throw failure;
    });
  }

  const perform = async () => {
    const answer = await performNow(request, options).catch((failure: unknown) => {
      // Whatever settles a doubt asks by itself, and the next person has none.
      const isDoubtful = changes === 'booking' && !isSettled && !isRefusal(failure);
      if (isDoubtful && !options.opts?.isOver?.()) doubtBooking();
      throw failure;
    });
    await opensThen?.();
    return answer;
  };
  const call = opens ? () => trackOpening(opens, perform) : perform;
  // What the call changes was settled here. One that only reads leaves it to the opening.
  if (of) {
    const opts = { isOver: options.opts?.isOver };
    return onOwnRecord(of, call, { skipShowNetworkErrorModal, isSettled: isSettled || !!changes, opts });
  }
  return dependsOnSession(request, options) ? callInSession(call) : call();
}

/** What decides who is signed in waits for no check of that, and goes on when it has changed that. */
function decidesWhoIsThere(request: AnyRequest, { signOut, isCheck }: AppRequestOptions): boolean {
  const { endpoint } = describe(request);
  return Boolean(signOut) || isCheck === true || isSignIn(endpoint) || isSignOut(endpoint);
}

/** Only the mobile API knows who calls. */
const dependsOnSession = (request: AnyRequest, options: AppRequestOptions): boolean =>
  describe(request).origin === CONFIG.TOVO_ORIGIN_URL && !decidesWhoIsThere(request, options);

async function performNow(request: AnyRequest, options: AppRequestOptions): Promise<unknown> {
  const { endpoint, origin } = describe(request);
  const perform = async () => {
    // It may have waited for a long time.
    endIf(options.opts?.isOver);
    return send(request, options);
  };
  if (endpoint === CancelServicesKey.logout) return settleSignOut(perform);
  // Only the mobile API knows who calls.
  if (origin === CONFIG.TOVO_ORIGIN_URL && !options.signOut) {
    makeUpForSignOut(signOutSilently);
    // Nothing is awaited in vain: callers see at once that their call runs.
    if (runningSignOuts.size > 0) await Promise.allSettled(runningSignOuts);
  }
  return isSignIn(endpoint) ? settleSignIn(perform) : perform();
}

/** Whether the server says without a message that the booking's session has ended. */
export function isSessionTimeoutRedirect(response: unknown): boolean {
  const goTo = isRecord(response) ? response.go_to : undefined;
  const children = isRecord(goTo) ? goTo.children : undefined;
  return Array.isArray(children) && children[0] === goToRoutes.TIMED_OUT;
}

/** Not connected when the phone does not answer. */
export async function getNetworkState(): Promise<NetworkState> {
  try {
    return await readNetworkState();
  } catch {
    return { isConnected: false, isInternetReachable: false, type: 'UNKNOWN' };
  }
}

export const isFunction = (value: unknown): value is (...args: never[]) => unknown =>
  typeof value === 'function';
/** Null is one too. */
export const isObject = (value: unknown): value is object | null => typeof value === 'object';

type AnyRequest = AppServiceRequest<unknown, unknown> | AppThunk<unknown>;

/** What the library's own actions call is not known before. They all go to the mobile API. */
const describe = (request: AnyRequest): Pick<ServiceDescriptor, 'endpoint' | 'origin'> =>
  isFunction(request)
    ? { endpoint: '', origin: CONFIG.TOVO_ORIGIN_URL }
    : request.service(request.data ?? {});

const signOutSilently = async (signOut: AbortSignal) => {
  const options = { silent: true, signOut } as const;
  const { profile, session } = services.tovo;
  await performAppRequest(
    { service: profile.logout },
    { ...options, cancelServiceKey: CancelServicesKey.logout },
  );
  return performAppRequest({ service: session.invalidate }, options);
};

async function send(request: AnyRequest, options: AppRequestOptions): Promise<unknown> {
  const { cancelServiceKey: key, recaptchaProcess, allowMultipleErrors = false, signOut: signal } = options;
  let cancel: (() => void) | undefined;
  let action = request;
  if (!isFunction(action)) {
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
      if (cancel || isFunction(request)) removeService(key, cancel);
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
const tellLater = (failure: NetworkFailure) => void setTimeout(() => tellOfMissingNetwork(failure), 100);
