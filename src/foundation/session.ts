// Filled next.
import type { ApiError } from './api-errors';
import { TOVOErrorCode } from './constants/error-codes';
import { unfilled } from './unfilled';

export { safeJSONParse, safeStringify } from './json';
export { cancelNonLoginAuthRequests } from './services/account';

/** Brings the app in line with the session at the server. It never fails; a second call meanwhile does nothing. */
export const autoLogin: (isFromForeground: boolean) => Promise<void> = unfilled();

/** Signs out, here and at the server, and leads to the dashboard. A press may call it. */
export const handleSignOut: (shouldHideModal?: unknown) => Promise<void> = unfilled();

/** What a sign-out forgets on the phone. */
export const signOutCleanupServices: () => void = unfilled();

/** Begins a new session. It never fails. */
export const refreshSession: () => Promise<void> = unfilled();

export const clearNonSessionProfileState: () => void = unfilled();
export const clearSessionInfo: () => void = unfilled();
/** Forgets the rentals that were looked up, not the one saved on the phone. */
export const clearSavedRental: () => void = unfilled();

const wrongCredentials: readonly string[] = [
  TOVOErrorCode.INCORRECT_LOGIN_1,
  TOVOErrorCode.DVRPR_INCORRECT_LOGIN_1,
  TOVOErrorCode.INCORRECT_LOGIN_2,
];

// Why a sign-in failed:
export const isUserAccountLock = ({ code }: ApiError): boolean => code === TOVOErrorCode.ACCOUNT_LOCK;
export const isUserAccountTermsAndConditionsOutdated = ({ code }: ApiError): boolean =>
  code === TOVOErrorCode.TARQ_LOGIN_TERMS_AND_CONDITIONS_ACCEPT_VERSION_MISMATCH;
export const isSigninInvalid = ({ code }: ApiError): boolean => wrongCredentials.includes(code);
