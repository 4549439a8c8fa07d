/*
 * Turns a service entry and its data into a thunk that makes one call and reports it to the store.
 * The thunk settles everything about the call in a `Call` record, dispatches the start, and hands
 * over to `perform`, which sends it, always dispatches the completion, and then looks after the
 * session timer. Within it, `send` leads to one of two ends: `takeAnswer` for a body of the right
 * form, which may still be a refusal, or `takeFailure` for everything else. After a missing
 * answer, a probe may report the cause later, when the caller already has its result.
 */
import { AxiosError } from 'axios';
import { CONFIG } from '../config/config';
import type { ServiceType } from '../constants';
import { HTTP_TIMEOUT_ERROR_CODE, REQUEST } from '../constants';
import type { ServiceMessage } from '../records';
import type { RequestAction } from '../store/actions';
import { batchActions } from '../store/batch-actions';
import type { Dispatch, Thunk } from '../store/types';
import { getQsFromObj, isArrayNotEmpty } from '../utils/records';
import { types } from '../utils/types';
import type { AnswerRecord } from './answer';
import { hasSession, isUsable, readMessages, sessionOf } from './answer';
import { getFormattedMessages, ReqError } from './errors';
import { canProbe, probeNetwork } from './health-probe';
import { sendRequest } from './send-request';
import { handleTimeoutResponse } from './session-timer';
import type {
  HttpResponse,
  RequestOpts,
  RequestResult,
  Service,
  ServiceDescriptor,
  SessionGate,
} from './types';

export type RequestCall<Args, Answer> = {
  /** An entry of the service tables, or a function around one. */
  service: Service<Args, Answer>;
  /**
   * `NoInfer` below makes the service alone decide `Args`. Otherwise wrong `data` could widen the
   * type instead of being reported.
   */
  opts?: RequestOpts;
} & ArgsOf<NoInfer<Args>>;

/** What a service entry gets. It may be left out only where the entry can do without. */
export type ArgsOf<Args> = undefined extends Args ? { data?: Args } : { data: Args };

/**
 * The one road to a server. Shows the call as running, sends it, and puts session, answer or messages into the state
 * tree. It never rejects because of a server or the network: ask `isSuccess` of its result.
 */
export function request<Args, Answer>(
  call: RequestCall<Args, Answer> & { opts: { fullResponse: true } },
): Thunk<Promise<RequestResult<HttpResponse<Answer>>>>;
/**
 * Has to stay below the overload for `fullResponse: true`. TypeScript takes the first one that
 * fits, and this one fits those calls as well.
 */
export function request<Args, Answer>(call: RequestCall<Args, Answer>): Thunk<Promise<RequestResult<Answer>>>;
export function request({
  service,
  data,
  opts = {},
}: RequestCall<unknown, unknown>): Thunk<Promise<unknown>> {
  return dispatch => {
    // The service runs at dispatch, not when `request` is called, so a thunk that is dispatched
    // twice builds a new descriptor each time.
    const described = service(data);
    const { origin, endpoint, params, statePath } = described;
    const serviceType = serviceTypeOf(origin);
    const call: Call = {
      descriptor: withOptions(described, opts),
      serviceType,
      gate: serviceType === REQUEST.TOVO ? CONFIG.SESSION_GATE?.(endpoint, opts.signs) : undefined,
      // Before the HTTP call adds to the query.
      fetchingKey: endpoint + (params ? getQsFromObj(params) : ''),
      opts,
    };
    const { clearMessagesOnRequest = true, clearStateOnRequest = false, cancelFetching } = opts;
    // Goes out before anything is sent and in the same tick, so a screen can show the call at
    // once. `clearStateOnRequest` is only passed on with a `statePath`, as there is nothing to
    // clear without one.
    dispatch({
      type: REQUEST.REQUEST_START,
      ...nameOf(call),
      clearMessagesOnRequest,
      cancelFetching,
      ...(statePath && { statePath, clearStateOnRequest }),
    });
    return perform(call, dispatch);
  };
}

interface Call {
  descriptor: ServiceDescriptor;
  serviceType?: ServiceType;
  gate?: SessionGate;
  /** Names the call in the state tree. */
  fetchingKey: string;
  opts: RequestOpts;
}

/**
 * Lays the options over the descriptor. Those not given are left out rather than set to undefined,
 * which would wipe out the service's own values. `headers` replaces the whole record: a service
 * with header `a` and an option with header `b` send only `b`.
 */
function withOptions(descriptor: ServiceDescriptor, opts: RequestOpts): ServiceDescriptor {
  const { cancelFn, signal, headers, fullResponse, timeoutConfig } = opts;
  return {
    ...descriptor,
    ...(cancelFn && { cancelFn }),
    ...(signal && { signal }),
    ...(headers && { headers }),
    ...(fullResponse && { fullResponse }),
    ...(timeoutConfig && { timeoutConfig }),
  };
}

/**
 * Compares whole origins, and the first match wins. An origin that matches none gives undefined;
 * such a call has no session gate and doesn't touch the session timer.
 */
function serviceTypeOf(origin: string): ServiceType | undefined {
  if (origin === CONFIG.TOVO_ORIGIN_URL || origin === CONFIG.DYNAMIC_CONTENT_ORIGIN_URL) return REQUEST.TOVO;
  if (origin === CONFIG.CDA_ORIGIN_URL) return REQUEST.CDA;
  return origin === CONFIG.SOLR_ORIGIN_URL ? REQUEST.SOLR : undefined;
}

const nameOf = ({ serviceType, fetchingKey }: Call) => ({ serviceType, fetchingKey });

/**
 * The completion is in `finally` because `send` can still throw, for example from the app's
 * timeout callback. Without it the call would be shown as running for good.
 */
async function perform(call: Call, dispatch: Dispatch): Promise<unknown> {
  let result: unknown;
  try {
    result = await send(call, dispatch);
  } finally {
    dispatch({ type: REQUEST.REQUEST_COMPLETE, ...nameOf(call) });
  }
  if (call.serviceType === REQUEST.TOVO) dispatch(handleTimeoutResponse(result));
  const { fetchingKey, opts } = call;
  // The key is written into the result itself, so a result that is plain text gets none.
  const isNamed = opts.addFetchingKeyInResponse && types(result).isObject;
  if (isNamed) Object.assign(result as object, { fetchingKey });
  return result;
}

async function send(call: Call, dispatch: Dispatch): Promise<unknown> {
  const { descriptor, serviceType, opts } = call;
  let result: unknown;
  let answer: unknown;
  try {
    // Throwing inside `finally` replaces the outcome, good or bad. A call that is over by the time
    // it ends is thus treated as cancelled, and its answer never reaches the tree.
    result = await sendRequest(descriptor).finally(() => {
      if (opts.isOver?.()) throw tooLate(descriptor);
    });
    answer = opts.fullResponse ? (result as HttpResponse).data : result;
    if (!isUsable(answer, descriptor, serviceType)) throw unusable(answer, descriptor);
  } catch (error) {
    return takeFailure(error as ReqError, call, dispatch);
  }
  // Outside the `try` on purpose: an error thrown while storing the answer is not a failed call
  // and must not be turned into messages.
  takeAnswer(answer, call, dispatch);
  return result;
}

/**
 * With `cancelled` set and this code, `takeFailure` neither dispatches an error nor starts a
 * probe.
 */
const tooLate = ({ origin, endpoint }: ServiceDescriptor): ReqError =>
  new ReqError('0', {}, origin + endpoint, 'canceled', true, AxiosError.ERR_CANCELED);

function unusable(answer: unknown, { origin, endpoint }: ServiceDescriptor): ReqError {
  const exception = 'The answer does not have the form of this call';
  return new ReqError(undefined, answer, origin + endpoint, exception, false, AxiosError.ERR_BAD_RESPONSE);
}

/**
 * Collects the actions first and dispatches them together, session before answer or error.
 */
function takeAnswer(answer: AnswerRecord, call: Call, dispatch: Dispatch): void {
  const { descriptor, serviceType, gate, opts } = call;
  const { updateSessionOnResp = true, allowWarnPriorityErrors = false } = opts;
  const isForUser = hasSession(serviceType);
  const actions: RequestAction[] = [];

  // Written back into the answer, so that the caller, `isSuccess` and the state tree all see the
  // same messages. Other servers' messages are left as they came.
  if (isForUser && isArrayNotEmpty(answer.messages)) answer.messages = readMessages(answer.messages);
  const messages = isArrayNotEmpty(answer.messages) ? answer.messages : [];
  // `every` is also true for an empty list; that does no harm, since a refusal needs at least one
  // message. One WARN with the option set is accepted, a WARN beside an ERROR is refused.
  const isAccepted =
    isForUser && allowWarnPriorityErrors && messages.every(({ priority }) => priority === 'WARN');
  const isRefused = messages.length > 0 && !isAccepted;

  const sent = isForUser && updateSessionOnResp ? sessionOf(answer) : undefined;
  // The gate has the last word on the session and is told whether the answer was a refusal. If it
  // returns nothing, no session is stored.
  const session = sent && gate ? gate(sent, isRefused) : sent;
  if (session) actions.push({ type: REQUEST.UPDATE_SESSION, session, serviceType });

  if (isRefused) actions.push(refused(messages, call));
  else if (descriptor.statePath) actions.push(succeeded(answer, call));

  // Without a session, a refusal or a state path there is nothing to dispatch. A single action
  // goes out plain, two go out as a batch.
  const [first, ...others] = actions;
  if (first) dispatch(others.length > 0 ? batchActions(...actions) : first);
}

function refused(messages: ServiceMessage[], call: Call): RequestAction {
  const { origin, data } = call.descriptor;
  const reqUrl = origin + call.fetchingKey;
  return { type: REQUEST.REQUEST_ERROR, reqUrl, payload: data, ...nameOf(call), messages };
}

function succeeded(answer: AnswerRecord, { descriptor, serviceType }: Call): RequestAction {
  const { statePath, trimRespProp } = descriptor;
  // Falls back to the whole answer when the named member is missing or falsy, so the state path
  // may get either form.
  const resp = (trimRespProp && answer[trimRespProp]) || answer;
  return { type: REQUEST.REQUEST_SUCCESS, serviceType, resp, statePath };
}

function takeFailure(error: ReqError, call: Call, dispatch: Dispatch): unknown {
  const { message, exception, cancelled, httpErrorCode, status } = error;
  const isTimeout = httpErrorCode === HTTP_TIMEOUT_ERROR_CODE;
  const onTimeout = call.descriptor.timeoutConfig?.onRequestTimeoutCallback;
  // What the app's callback returns becomes the result of the call as it is; no messages are built
  // and the tree isn't told.
  if (isTimeout && onTimeout) return onTimeout();

  const messages = getFormattedMessages(message, exception, httpErrorCode, call.fetchingKey, status);
  if (canProbe() && (isTimeout || httpErrorCode === AxiosError.ERR_NETWORK)) {
    // Not awaited: the caller gets its result now, and the tree gets the cause once the probe
    // knows it. Until then the tree has no message about this failure.
    void explainLater(error, call, dispatch);
  } else if (!cancelled) {
    dispatch({ type: REQUEST.REQUEST_ERROR, ...nameOf(call), messages });
  }
  return { cancelled, messages, httpErrorCode };
}

/** Tells the state tree why there was no answer. Offline it says nothing: the caller knows already. */
async function explainLater(error: ReqError, call: Call, dispatch: Dispatch): Promise<void> {
  // Nothing comes back when the health check failed too, or when a newer probe took over. The code
  // found here replaces the general one, and so also decides which text is looked up.
  const code = await probeNetwork();
  if (!code) return;
  const messages = getFormattedMessages(error.message, error.exception, code, undefined, error.status);
  dispatch({ type: REQUEST.REQUEST_ERROR, ...nameOf(call), messages });
}
