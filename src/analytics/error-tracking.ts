import type { Middleware } from '@/client-library';
import type { RequestAction } from '@/client-library/store/actions';
import { getRequestError, type ApiError } from '@/foundation/api-errors';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { kmLog, LogType } from '@/foundation/log';
import { defaultCatcher } from '@/services/errors';
import { getNetworkState } from '@/services/request';
import { AnalyticsAction } from './actions';
import { BaseContext, ErrorContext, NetworkContext } from './context-keys';
import { composeErrorMessage, mergeContexts } from './helpers';
import { AnalyticsState } from './pages';
import { updateQualtricsParameter } from './surveys';
import { getAdobeCurrentState, trackActionForAdobe } from './tracker';
import type { AnalyticsContext } from './types';

/** What is told of an error. */
type TrackedError = Pick<ApiError, 'code' | 'message' | 'httpStatusCode' | 'fetchingKey'>;

/** Reports an error, if the user allows it. */
export async function trackErrorForAdobe(error: TrackedError, context: AnalyticsContext = {}): Promise<void> {
  const { code, message, httpStatusCode, fetchingKey } = error;
  kmLog(LogType.Analytics, 'Error: ', error);
  const { isConnected, isInternetReachable } = await getNetworkState();

  // The query of a call can hold names, booking numbers and the tokens of links.
  const [endpoint] = fetchingKey?.split('?') ?? [];
  const optionalContext = mergeContexts({
    sources: [
      {
        [ErrorContext.codeAndMessage]: composeErrorMessage({ code, message, httpStatusCode }),
        [ErrorContext.pageName]: getAdobeCurrentState(),
        [ErrorContext.developerLogging]: 'No exception message',
        [NetworkContext.isNetworkConnected]: isConnected,
        [NetworkContext.isInternetReachable]: isInternetReachable,
      },
      endpoint
        ? {
            [ErrorContext.serviceEndpoint]: composeErrorMessage({ code, message: endpoint, httpStatusCode }),
          }
        : undefined,
      getContextForError(code),
      context,
    ],
  });
  trackActionForAdobe({ action: AnalyticsAction.error, optionalContext });
  updateQualtricsParameter('error_code', code);
}

/** Reports each of the errors, without waiting. */
export function trackErrorListForAdobe(
  errors: readonly TrackedError[] | null | undefined,
  context?: AnalyticsContext,
): void {
  errors?.forEach(error => void trackErrorForAdobe(error, context));
}

/** Keeps a failure from being reported twice, by the middleware and by the road to the server. */
export class AnalyticsErrorTracker {
  private isTracked = false;
  private isAllowMultipleErrors = false;

  /** Whether the call that starts now reports all its messages, not only the first. */
  multipleErrorsAllowed(allowed: boolean): void {
    this.isAllowMultipleErrors = allowed;
  }

  errorTracked(): void {
    this.isTracked = true;
  }

  resetTracked(): void {
    this.isTracked = false;
  }

  get wasErrorTracked(): boolean {
    return this.isTracked;
  }

  get allowMultipleErrors(): boolean {
    return this.isAllowMultipleErrors;
  }
}

export const analyticsErrorTracker = new AnalyticsErrorTracker();

/** Reports failed calls on their way to the reducers. */
export const analytics: Middleware = () => next => action => {
  if (isRequestError(action)) trackRequestError(action);
  return next(action);
};

type RequestErrorAction = Extract<RequestAction, { type: 'REQUEST_ERROR' }>;

const isRequestError = (action: unknown): action is RequestErrorAction =>
  (action as { type?: unknown }).type === 'REQUEST_ERROR';

function trackRequestError(action: RequestErrorAction): void {
  analyticsErrorTracker.errorTracked();
  const { messages = [] } = getRequestError(action);
  if (analyticsErrorTracker.allowMultipleErrors) return trackErrorListForAdobe(messages);
  const [first] = messages;
  if (first) trackErrorForAdobe(first).catch(defaultCatcher('middleware_trackErrorForAdobe'));
}

/** A wrong PIN of a company account shows on the page where the booking starts. */
function getContextForError(code: string): AnalyticsContext | undefined {
  if (code !== TOVOErrorCode.TARQ_CONTRACT_PIN_INVALID) return undefined;
  return { [BaseContext.screenName]: AnalyticsState.ldtScreen };
}
