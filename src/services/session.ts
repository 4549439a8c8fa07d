import { cleanNonSessionProfileState } from '@/client-library/actions/clean';
import { deleteNuviState } from '@/client-library/actions/nuvi-state';
import { isSuccess } from '@/client-library/request/is-success';
import type { ApiError } from '@/foundation/api-errors';
import { hasRequestError } from '@/foundation/api-errors';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { ModalIds } from '@/foundation/constants/modal-ids';
import { RouteConstants } from '@/foundation/constants/routes';
import { ports } from '@/foundation/ports';
import {
  clearFirstTimeInRewardsAndBenefits,
  clearLoyaltyTier,
  clearRenterDetails,
} from '@/foundation/preferences';
import { removeFromStorage } from '@/foundation/storage';
import { hideModalIfShown, showModal } from '@/state/app-slices';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { isCMStarted, isPostOrCheckInStarted, isReservationStarted } from '@/state/selectors/app-ui';
import { selectSessionCheckIn } from '@/state/selectors/check-in-session';
import { tovoAuthenticationServicesFetchingStatus } from '@/state/selectors/fetching-status';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { selectReservationData } from '@/state/selectors/reservation-session';
import { clearCurrentTrips, clearUpcomingTrips } from './booking/reservation';
import { getCurrentSession, invalidateUserSession, loginRememberMe, logout } from './calls/session';
import { defaultCatcher, isCancelFunctionError } from './errors';
import { isSignOutPending, runSignOut, setSignOutPending } from './sign-out-pending';

let isAutoLoginRunning = false;

/**
 * Brings the app in line with the session at the server. It never fails, and does nothing while it runs already or
 * somebody signs in or out.
 */
export async function autoLogin(isFromForeground: boolean): Promise<void> {
  if (isAutoLoginRunning || tovoAuthenticationServicesFetchingStatus(globalState())) return;
  isAutoLoginRunning = true;
  try {
    await followSession(isFromForeground);
  } finally {
    isAutoLoginRunning = false;
  }
}

/** Signs out, here and at the server, and leads to the dashboard. A press may call it. */
export async function handleSignOut(shouldHideModal: unknown = true): Promise<void> {
  if (shouldHideModal) hideModalIfShown(ModalIds.signOut);
  signOutCleanupServices();

  await runSignOut(async () => {
    await signOutAtServer('handleSignOut_logout');
    await invalidateUserSession().catch(defaultCatcher('handleSignOut_invalidateUserSession'));
  });

  clearNonSessionProfileState();
  clearSessionInfo();
  removeFromStorage('loyaltyWalletPass');
  ports.navigateReplace({ pathname: RouteConstants.dashboard });
}

/** What a sign-out forgets on the phone. */
export function signOutCleanupServices(): void {
  ports.cancelAllTriggerNotification();
  clearCurrentTrips();
  clearUpcomingTrips();
  clearRenterDetails();
  clearLoyaltyTier();
  clearFirstTimeInRewardsAndBenefits();
}

/** Begins a new session. It never fails. */
export async function refreshSession(): Promise<void> {
  await invalidateUserSession().catch(defaultCatcher('invalidateUserSession'));
  await autoLogin(false).catch(defaultCatcher('useSessionTimeoutModal_autoLogin'));
}

export const clearNonSessionProfileState = (): void => void globalDispatch(cleanNonSessionProfileState());
export const clearSessionInfo = (): void => void globalDispatch(deleteNuviState(key('nuvi.session')));
/** Forgets the rentals that were looked up, not the one saved on the phone. */
export const clearSavedRental = (): void =>
  void globalDispatch(deleteNuviState(key('nuvi.session.rental.lookup_rentals')));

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

async function followSession(isFromForeground: boolean): Promise<void> {
  const session = await getCurrentSession().catch(defaultCatcher('autoLogin_getCurrentSession'));
  const flags = session && isSuccess(session) ? session.tovo : undefined;
  if (isFromForeground) checkSessionTimeout();

  // Who has signed out stays so, also while the server still has to hear of it.
  const hasSignedOut = isSignOutPending();
  const isKept = isFromForeground || flags?.keep_me_logged_in_enabled === true;
  if (flags?.logged_in !== true) {
    if (flags?.remember_me_eligible === true && !hasSignedOut) await signInAgain();
  } else if (hasSignedOut || !isKept) {
    if (!(await signOutAtServer('autoLogin_logout'))) setSignOutPending(true);
  } else {
    ports.setSignInType('rememberMe');
  }
}

async function signInAgain(): Promise<void> {
  try {
    await loginRememberMe(false);
  } catch (error) {
    // Who signed in or out by hand meanwhile has decided.
    if (isCancelFunctionError(error)) return;
    await logout().catch(defaultCatcher('autoLogin_logout2'));
    return;
  }
  ports.setSignInType('rememberMe');
}

/** Whether the server knows of the sign-out now. */
export async function signOutAtServer(tag: string): Promise<boolean> {
  try {
    return !hasRequestError(await logout(true));
  } catch (error) {
    defaultCatcher(tag)(error);
    return false;
  }
}

/** Tells the user when the server has lost what they were working on. */
function checkSessionTimeout(): void {
  const state = globalState();
  const isLost =
    (isCMStarted(state) && !selectRentalTicket(state)) ||
    (isReservationStarted(state) && !selectReservationData(state)?.size) ||
    (isPostOrCheckInStarted(state) && !selectSessionCheckIn(state)?.size);
  if (isLost) showModal(ModalIds.sessionTimeout);
}
