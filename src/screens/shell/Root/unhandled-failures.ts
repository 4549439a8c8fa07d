import { ModalIds } from '@/foundation/constants';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { isAccessDenied, isApiError, isCancelFunctionError, tellFailure } from '@/services/errors';

/** For all failures that nobody else took care of. Those of the server reach the user. */
export function tellUnhandledFailure(failure: unknown): void {
  // Who is not signed in any more is signed in again, or led home.
  if (isCancelFunctionError(failure) || isAccessDenied(failure)) return;
  if (isApiError(failure)) {
    tellFailure(failure, ModalIds.mainFallbackErrorModal);
    kmLogError(LogType.General, 'Unhandled API Error: ', failure);
  } else if (failure instanceof Error || typeof failure === 'string') {
    kmLogError(LogType.General, `Unhandled error: ${reasonOf(failure)}`);
  }
}
