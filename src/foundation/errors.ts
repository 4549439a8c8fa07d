// Filled next.
import type { ApiError, FailedResponse, NetworkFailure } from './api-errors';
import type { ModalId } from './constants';
import { ErrorCode, TOVOErrorCode } from './constants/error-codes';
import { isRecord } from './json';
import { kmLogError, LogType } from './log';
import { unfilled } from './unfilled';

export { getRequestError, hasRequestError, isApiError } from './api-errors';
export type { ApiError, FailedResponse, NetworkFailure } from './api-errors';

/** What a call can fail with. Null after a forced update. */
export type RequestError = ApiError | FailedResponse | NetworkFailure | null;

export const isMultipleApiErrors = (error: unknown): error is FailedResponse =>
  isRecord(error) && Array.isArray(error.messages);

const networkCodes: readonly unknown[] = [
  TOVOErrorCode.ERR_NETWORK,
  TOVOErrorCode.SPOTTY_CONNECTION_ERR_NETWORK,
  TOVOErrorCode.TOVO_UNREACHABLE_ERR_NETWORK,
];

export const isTovoNetworkError = (code: unknown): boolean => networkCodes.includes(code);
export const isUpdateRequiredError = (code: unknown): boolean => code === TOVOErrorCode.UPDATE_REQUIRED;
export const isCancelFunctionError = (error: unknown): boolean =>
  isRecord(error) && error.code === TOVOErrorCode.ERR_CANCELED;
export const isSessionTimeoutError = (error: unknown): boolean =>
  isRecord(error) &&
  (error.code === TOVOErrorCode.RESERVATION_SESSION_EXPIRED ||
    error.code === ErrorCode.APP.RESERVATION_SESSION_EXPIRED);

/** What the server says when the e-mail address has a profile already. */
export const getDuplicateEmailErrorMessage: (failure: FailedResponse) => string | undefined = unfilled();
/** The field that a message for developers names. */
export const extractFieldFromTechMessage: (techMessage: string) => string | undefined = unfilled();
/** Fails a look-up that must succeed. */
export const error = (message: string): never => {
  throw new Error(message);
};

/** For calls that may fail quietly: `.catch(defaultCatcher('fetch countries'))` only logs. */
export const defaultCatcher =
  (tag: string, prefix = 'Error running') =>
  (error: unknown): void =>
    kmLogError(LogType.General, `${prefix}: ${tag}`, String(error));

/** Tells the user of a failure that a screen does not handle itself. */
export const defaultErrorHandler: (
  error: unknown,
  setMessage?: ((message: string) => void) | null,
  modalId?: ModalId,
) => void = unfilled();

export const RetryRequestResult = { failed: 'failed', succeeded: 'succeeded' } as const;

/** Opens the error screen, whose button tries the action again. */
export const showErrorWithRetry: <Argument>(
  action: (argument: Argument) => unknown,
  argument: Argument,
) => void = unfilled();
export const retryLastFailedAction: () => Promise<keyof typeof RetryRequestResult> = unfilled();
