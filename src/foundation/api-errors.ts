import type { RequestOpts } from '@/client-library';
import type { ServiceMessage } from '@/client-library/records';
import { ErrorCode, ErrorPriority } from './constants/error-codes';
import { isRecord } from './json';

/** One thing that went wrong: a message of the server, or a record that the app made. */
export interface ApiError extends Partial<Omit<ServiceMessage, 'code' | 'message'>> {
  code: string;
  message: string;
  name?: string;
}

/** An answer that is a refusal, or what a call completes with when no usable answer came. */
export interface FailedResponse {
  messages: ServiceMessage[];
  fetchingKey?: string;
}

/** What a call that never got through fails with. */
export interface NetworkFailure {
  alternativeError: string;
}

export function isApiError(error: unknown): error is ApiError {
  return isRecord(error) && 'code' in error && 'message' in error;
}

/** Whether the server itself said no. The app makes messages of calls that failed, too: those have an `exception`. */
export function isRefusal(error: unknown): error is ApiError {
  return (
    isApiError(error) && !('exception' in error) && error.code !== ErrorCode.APP.RESERVATION_SESSION_EXPIRED
  );
}

/** Whether a call failed. Warnings alone are no failure when the call was told to allow them. */
export function hasRequestError(
  response: unknown,
  request?: { opts?: Pick<RequestOpts, 'allowWarnPriorityErrors'> },
): response is FailedResponse {
  if (!isRecord(response) || !Array.isArray(response.messages)) return false;
  const messages = response.messages as ServiceMessage[];
  const onlyWarnings = messages.every(({ priority }) => priority === ErrorPriority.WARNING);
  return messages.length > 0 && !(onlyWarnings && request?.opts?.allowWarnPriorityErrors === true);
}

/** The same failure, with the name of the call on each message. */
export function getRequestError<Failure extends Partial<FailedResponse>>(failure: Failure): Failure {
  const { fetchingKey, messages } = failure;
  if (!fetchingKey || !messages) return failure;
  return { ...failure, messages: messages.map(message => ({ ...message, fetchingKey })) };
}
