// Filled next.
import type { HttpResponse, ServiceDescriptor } from './types';

/** Makes one HTTP call. Completes with the answer's body, or fails with a `ReqError`. */
export function sendRequest<Answer>(
  descriptor: ServiceDescriptor<Answer> & { fullResponse: true },
): Promise<HttpResponse<Answer>>;
export function sendRequest<Answer>(descriptor: ServiceDescriptor<Answer>): Promise<Answer>;
export function sendRequest(): Promise<unknown> {
  return Promise.resolve({});
}
