// Filled next.
import type { Answered, RequestFailure, RequestOpts, RequestResult, Service, Thunk } from '@/client-library';
import type { NetworkState } from '@/platform/network';
import type { ReCaptchaAction } from './bot-protection';
import type { CancelServiceKey } from './cancel-registry';
import { unfilled } from './unfilled';

export * from './cancel-registry';

/** An entry of the client library's service tables with what it gets, or a function around one. */
export interface AppServiceRequest<Args, Answer> {
  service: Service<Args, Answer>;
  data?: NoInfer<Args>;
}

/** A call that the client library's own actions make. */
export type AppThunk<Answer> = Thunk<Promise<RequestResult<Answer>>>;

export interface AppRequestOptions<Silent extends boolean = boolean> {
  /** The name under which the call can be cancelled while it runs. */
  cancelServiceKey?: CancelServiceKey;
  /** Fail with the whole answer instead of its first message. */
  allowMultipleErrors?: boolean;
  /** Complete with the failure instead of throwing it. */
  silent?: Silent;
  skipShowNetworkErrorModal?: boolean;
  /** Add a proof that a person makes the call. */
  recaptchaProcess?: ReCaptchaAction;
  opts?: RequestOpts;
}

/** What a call completes with. Only a silent one can complete with a failure: ask `isSuccess`. */
export type AppAnswer<Answer, Silent extends boolean = false> =
  | Answered<Answer>
  | (Silent extends true ? RequestFailure : never);

/**
 * The app's one road to the server. It fails with a `RequestError`, after telling the user of a missing network or a
 * needed update.
 */
export function performAppRequest<Args, Answer, Silent extends boolean = false>(
  request: AppServiceRequest<Args, Answer>,
  options?: AppRequestOptions<Silent>,
): Promise<AppAnswer<Answer, Silent>>;
export function performAppRequest<Answer, Silent extends boolean = false>(
  request: AppThunk<Answer>,
  options?: AppRequestOptions<Silent>,
): Promise<AppAnswer<Answer, Silent>>;
export function performAppRequest(): Promise<never> {
  return unfilled<() => Promise<never>>()();
}

/** Whether the server says without a message that the booking's session has ended. */
export const isSessionTimeoutRedirect: (response: unknown) => boolean = unfilled();

/** Tells the user to update the app, again and again. */
export const ForcedUpdateAlert: () => void = unfilled();

/** Not connected when the phone does not answer. */
export const getNetworkState: () => Promise<NetworkState> = unfilled();

export const isFunction = (value: unknown): value is (...args: never[]) => unknown =>
  typeof value === 'function';
/** Null is one too. */
export const isObject = (value: unknown): value is object | null => typeof value === 'object';
