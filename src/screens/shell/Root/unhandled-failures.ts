import { ModalIds } from '@/foundation/constants';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { defaultErrorHandler, isAccessDenied, isApiError, isCancelFunctionError } from '@/services/errors';
import type { ErrorMessages } from '../modals/error-messages';

/** Makes the handler of all failures that nobody else took care of. Those of the server reach the user. */
export const createFailureHandler =
  (messages: ErrorMessages) =>
  (failure: unknown): void => {
    // Who is not signed in any more is signed in again, or led home.
    if (isCancelFunctionError(failure) || isAccessDenied(failure)) return;
    if (isApiError(failure)) {
      messages.subscriber(failure.message);
      defaultErrorHandler(failure, null, ModalIds.mainFallbackErrorModal);
      kmLogError(LogType.General, 'Unhandled API Error: ', failure);
    } else if (failure instanceof Error || typeof failure === 'string') {
      kmLogError(LogType.General, `Unhandled error: ${reasonOf(failure)}`);
    }
  };
