// Filled next.
import type { Thunk } from '../store/types';
import type { HttpResponse, RequestOpts, RequestResult, Service } from './types';

export interface RequestCall<Args, Answer> {
  /** An entry of the service tables, or a function around one. */
  service: Service<Args, Answer>;
  /** What the entry gets. */
  data?: NoInfer<Args>;
  opts?: RequestOpts;
}

/**
 * The one road to a server. Shows the call as running, sends it, and puts session, answer or messages into the state
 * tree. It never rejects because of a server or the network: ask `isSuccess` of its result.
 */
export function request<Args, Answer>(
  call: RequestCall<Args, Answer> & { opts: { fullResponse: true } },
): Thunk<Promise<RequestResult<HttpResponse<Answer>>>>;
export function request<Args, Answer>(call: RequestCall<Args, Answer>): Thunk<Promise<RequestResult<Answer>>>;
export function request(): Thunk<Promise<unknown>> {
  return () => Promise.resolve({});
}
