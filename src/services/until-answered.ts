import { isRefusal } from '@/foundation/api-errors';
import { isApiError, isCancelFunctionError, isNetworkFailure, isSessionTimeoutError } from './errors';
import type { CallOptions } from './request';

const PAUSE_MS = 5000;

/**
 * Asks the server until it says something, be it a refusal: without an answer nobody knows what is so. The user is told
 * only of the first failure. Completes without an answer once `signal` ends it.
 */
export async function untilAnswered<Answer>(
  ask: (options?: CallOptions) => Promise<Answer>,
  signal: AbortSignal,
): Promise<Answer | undefined> {
  for (let options: CallOptions = {}; !signal.aborted; options = { skipShowNetworkErrorModal: true }) {
    try {
      return await ask(options);
    } catch (error) {
      if (!isUnanswered(error)) throw error;
    }
    await pause(signal);
  }
  return undefined;
}

const isUnanswered = (error: unknown): boolean =>
  isNetworkFailure(error) ||
  isCancelFunctionError(error) ||
  (isApiError(error) && !isRefusal(error) && !isSessionTimeoutError(error));

const pause = (signal: AbortSignal) =>
  new Promise<void>(resolve => {
    const timer = setTimeout(resolve, PAUSE_MS);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      resolve();
    });
  });
