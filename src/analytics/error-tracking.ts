// Filled next.
import type { Middleware } from '@/client-library';
import type { ApiError } from '@/foundation/api-errors';
import type { AnalyticsContext } from './types';

/** What is told of an error. */
export type TrackedError = Pick<ApiError, 'code' | 'message' | 'httpStatusCode' | 'fetchingKey'>;

/** Reports an error, if the user allows it. */
export async function trackErrorForAdobe(_error: TrackedError, _context?: AnalyticsContext): Promise<void> {}

/** Reports each of the errors, without waiting. */
export function trackErrorListForAdobe(
  _errors: readonly TrackedError[] | null | undefined,
  _context?: AnalyticsContext,
): void {}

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
export const analytics: Middleware = () => next => action => next(action);
