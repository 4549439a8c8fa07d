import { isRefusal } from '@/foundation/api-errors';
import { isApiError, isCancelFunctionError, isNetworkFailure, isSessionTimeoutError } from './errors';
import type { CallOptions } from './request';

export const FIRST_PAUSE_MS = 5000;
const LONGEST_PAUSE_MS = 30_000;

/** The pause after that one, for whatever the app asks again by itself: thousands of phones would keep a server down. */
export const longer = (pauseMs: number): number => Math.min(pauseMs * 1.5, LONGEST_PAUSE_MS);

/**
 * Asks the server until it says something, be it a refusal: without an answer nobody knows what is so. The user is told
 * only of the first failure. Completes without an answer once `signal` ends it.
 */
export async function untilAnswered<Answer>(
  ask: (options?: CallOptions) => Promise<Answer>,
  signal: AbortSignal,
): Promise<Answer | undefined> {
  let options: CallOptions = {};
  for (let pauseMs = FIRST_PAUSE_MS; !signal.aborted; pauseMs = longer(pauseMs)) {
    try {
      return await ask(options);
    } catch (error) {
      if (!isUnanswered(error)) throw error;
    }
    options = { skipShowNetworkErrorModal: true };
    await pause(pauseMs, signal);
  }
  return undefined;
}

const isUnanswered = (error: unknown): boolean =>
  isNetworkFailure(error) ||
  isCancelFunctionError(error) ||
  (isApiError(error) && !isRefusal(error) && !isSessionTimeoutError(error));

const pause = (pauseMs: number, signal: AbortSignal) =>
  new Promise<void>(resolve => {
    const timer = setTimeout(resolve, pauseMs);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });
