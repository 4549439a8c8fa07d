import type { ApiError, FailedResponse, NetworkFailure } from '@/foundation/api-errors';
import { hasRequestError, isApiError } from '@/foundation/api-errors';
import type { ModalId } from '@/foundation/constants';
import { ErrorCode, TOVOErrorCode } from '@/foundation/constants/error-codes';
import { ModalIds } from '@/foundation/constants/modal-ids';
import { RouteConstants } from '@/foundation/constants/routes';
import { duplicateEmailErrors } from '@/foundation/error-fields';
import { isRecord } from '@/foundation/json';
import { kmLogError, LogType, reasonOf } from '@/foundation/log';
import { ports } from '@/foundation/ports';
import { tx } from '@/localization';
import { showModal } from '@/state/app-slices';
import { inTurn } from './turns';

export { hasRequestError, isApiError };
export { getRequestError } from '@/foundation/api-errors';
export type { ApiError } from '@/foundation/api-errors';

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
/** Whether a call failed for want of a network, or its answer was lost. */
export const isNetworkFailure = (error: unknown): error is NetworkFailure =>
  isRecord(error) && isTovoNetworkError(error.alternativeError);
export const isUpdateRequiredError = (code: unknown): boolean => code === TOVOErrorCode.UPDATE_REQUIRED;
/** The server lets only members do this, and takes the user for a guest. */
export const isAccessDenied = (error: unknown): boolean =>
  isRecord(error) && String(error.code) === TOVOErrorCode.ACCESS_DENIED;
export const isCancelFunctionError = (error: unknown): boolean =>
  isRecord(error) && error.code === TOVOErrorCode.ERR_CANCELED;
export const isSessionTimeoutError = (error: unknown): boolean =>
  isRecord(error) &&
  (error.code === TOVOErrorCode.RESERVATION_SESSION_EXPIRED ||
    error.code === ErrorCode.APP.RESERVATION_SESSION_EXPIRED);

/** What the server says when the e-mail address has a profile already. */
export const getDuplicateEmailErrorMessage = ({ messages }: FailedResponse): string | undefined =>
  messages.find(({ code }) => duplicateEmailErrors.has(code))?.message;

/** The field that a message for developers names. */
export const extractFieldFromTechMessage = (techMessage: string): string | undefined =>
  /FIELD:([^,]*)/.exec(techMessage)?.[1]?.trim();

/** Fails a look-up that must succeed. */
export const error = (message: string): never => {
  throw new Error(message);
};

/** For calls that may fail quietly: `.catch(defaultCatcher('fetch countries'))` only logs. */
export const defaultCatcher =
  (tag: string, prefix = 'Error running') =>
  (error: unknown): void =>
    kmLogError(
      LogType.General,
      `${prefix}: ${tag}`,
      error instanceof Error ? String(error) : reasonOf(error),
    );

const told = new WeakSet<NetworkFailure>();

/**
 * Both the call and its screen tell of the same failure. The user hears of it once, and may have closed the message.
 */
export function tellOfMissingNetwork(failure: NetworkFailure): void {
  if (told.has(failure)) return;
  told.add(failure);
  showModal(ModalIds.networkErrorModal);
}

/**
 * Tells the user of a failure that a screen does not handle itself, in the modal with the given id. An ended session, a
 * missing network and a booking that has changed have modals of their own.
 */
export function defaultErrorHandler(error: unknown, modalId: ModalId = ModalIds.defaultError): void {
  if (isSessionTimeoutError(error)) return tellEndOfSession();
  if (isNetworkFailure(error)) return tellOfMissingNetwork(error);
  if (isApiError(error) && error.code === ErrorCode.APP.OFFER_CHANGED) {
    return showModal(ModalIds.offerChanged, error.message);
  }
  showModal(modalId, isApiError(error) ? error.message : tx('error_generic_title'));
}

/** Of these people hear nothing: a call was cancelled, or null, after which the app asks for an update by itself. */
export const isSilentFailure = (failure: unknown): boolean =>
  failure === null || isCancelFunctionError(failure);

/** Tells the user what a call has failed with, in the modal with the given id. */
export function tellFailure(failure: unknown, modalId?: ModalId): void {
  if (!isSilentFailure(failure)) defaultErrorHandler(failure, modalId);
}

/** The server says the same of a booking that stands already, while the app has not heard of it yet. */
function tellEndOfSession(): void {
  const tell = async () => showModal(ModalIds.sessionTimeout);
  inTurn('booking', tell, {}, { changesNothing: true }).catch((failure: unknown) => tellFailure(failure));
}

export const RetryRequestResult = { failed: 'failed', succeeded: 'succeeded' } as const;

/** What the error screen can try again, oldest first. */
const failedActions = new Map<unknown, () => unknown>();

/** Opens the error screen, whose button tries the action again. */
export function showErrorWithRetry<Argument>(
  action: (argument: Argument) => unknown,
  argument: Argument,
): void {
  failedActions.set(action, () => action(argument));
  ports.navigateTo({ pathname: RouteConstants.error });
}

export async function retryLastFailedAction(): Promise<keyof typeof RetryRequestResult> {
  const [retry] = failedActions.values();
  failedActions.clear();
  if (!retry || hasRequestError(await retry())) return RetryRequestResult.failed;
  return RetryRequestResult.succeeded;
}
