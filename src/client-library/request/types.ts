import type { AxiosError, AxiosResponse, InternalAxiosRequestConfig } from 'axios';
import type { AnswerBase, NuviSession, ServiceMessage } from '../records';
import type { KeyPath } from '../store/key-path';

/** The HTTP client's own records, as the hooks of the configuration see them. */
export type HttpRequest = InternalAxiosRequestConfig;
export type HttpResponse<Body = unknown> = AxiosResponse<Body>;
export type HttpFailure = AxiosError;

/** Receives the function that cancels the call. Its text becomes the message of the cancelled call. */
export type CancelFn = (cancel: (message?: string) => void) => void;

export type QueryParams = Record<string, unknown>;

/** What a service entry makes its call from. `Parts` are the parts of the path that the entry reads. */
export interface ServiceArgs<Parts extends object = PathParts> {
  endpoint?: Parts;
  params?: QueryParams;
  /** The body. */
  payload?: unknown;
  /** Switches of the entry itself. */
  opts?: { legacy?: boolean; modes?: { update?: boolean } | null };
  fullResponse?: boolean;
  cancelFn?: CancelFn;
}

export type PathParts = Record<string, string | number | boolean | null | undefined>;

/** For entries that can't be called without their path parts. */
export type ServiceArgsWith<Parts extends object> = ServiceArgs<Parts> & { endpoint: Parts };

declare const answered: unique symbol;

/** One call, described. `Answer` is what the server answers; it exists for the type checker alone. */
export interface ServiceDescriptor<Answer = unknown> {
  method?: 'GET' | 'POST' | 'PUT' | 'HEAD';
  /** The base address, with a slash at its end. It decides headers, cookies and where messages are kept. */
  origin: string;
  /** The path after the origin, without a slash in front. */
  endpoint: string;
  params?: QueryParams;
  /** The body, for POST and PUT. */
  data?: unknown;
  headers?: Record<string, string>;
  withCredentials?: boolean;
  /** Where the answer is kept. Absent when it is not. */
  statePath?: KeyPath;
  /** The member that is kept instead of the whole answer. */
  trimRespProp?: string;
  /** What the answer may be instead of a record. The location search may always answer with a list. */
  answers?: 'list' | 'text';
  cancelFn?: CancelFn;
  fullResponse?: boolean;
  timeoutConfig?: TimeoutConfig;
  /** Aborting it cancels the call. */
  signal?: AbortSignal;
  readonly [answered]?: Answer;
}

/** An entry of the service tables. */
export type Service<Args, Answer> = (args: Args) => ServiceDescriptor<Answer>;

/** Gets the session of an answer, and returns what the state tree takes over: nothing, to leave it as it is. */
export type SessionGate = (session: NuviSession, isRefused: boolean) => NuviSession | undefined;

export type Sign = 'in' | 'out';

export interface TimeoutConfig {
  /** What a call that ran out of time completes with. */
  onRequestTimeoutCallback?: () => RequestFailure;
}

export interface RequestOpts {
  /** Forget earlier messages of the service when the call starts. True when absent. */
  clearMessagesOnRequest?: boolean;
  /** Empty the place of the answer when the call starts. */
  clearStateOnRequest?: boolean;
  /** Take the session over from the answer. True when absent. */
  updateSessionOnResp?: boolean;
  /** Tell the call's key in its result. */
  addFetchingKeyInResponse?: boolean;
  /** Don't show the call as running. */
  cancelFetching?: boolean;
  /** Keep an answer that comes with warnings alone. */
  allowWarnPriorityErrors?: boolean;
  timeoutConfig?: TimeoutConfig;
  cancelFn?: CancelFn;
  /** Aborting it cancels the call. */
  signal?: AbortSignal;
  /** Whether the answer comes too late for who has asked. Then the call ends as cancelled, and the state keeps none of it. */
  isOver?: () => boolean;
  /** Whether the call signs somebody in when it succeeds, or out. The session's gate hears of it. */
  signs?: Sign;
  /** Replace the entry's own headers. */
  headers?: Record<string, string>;
  /** Complete with status, headers and body instead of the body. */
  fullResponse?: boolean;
}

/** What a call completes with when no usable answer came. */
export interface RequestFailure {
  cancelled: boolean;
  /** Always one. */
  messages: ServiceMessage[];
  /** "ERR_NETWORK", "ECONNABORTED" when time ran out, "ERR_CANCELED", or a code for an error status. */
  httpErrorCode?: string;
  fetchingKey?: string;
}

/** An answer as the caller gets it. It may still be a refusal: ask `isSuccess`. */
export type Answered<Answer> = Answer & AnswerBase & { fetchingKey?: string; cancelled?: undefined };

export type RequestResult<Answer> = Answered<Answer> | RequestFailure;
