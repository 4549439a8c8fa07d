import { cleanNonSessionProfileState } from '@/client-library/actions/clean';
import { deleteNuviState } from '@/client-library/actions/nuvi-state';
import { isSuccess } from '@/client-library/request/is-success';
import type { ApiError, NetworkFailure } from '@/foundation/api-errors';
import { hasRequestError, isRefusal } from '@/foundation/api-errors';
import { CancelServicesKey, hasService } from '@/foundation/cancel-registry';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { ModalIds } from '@/foundation/constants/modal-ids';
import { ports } from '@/foundation/ports';
import {
  clearFirstTimeInRewardsAndBenefits,
  clearLoyaltyTier,
  clearRenterDetails,
} from '@/foundation/preferences';
import { removeFromStorage } from '@/foundation/storage';
import { hideModalIfShown, showModal } from '@/state/app-slices';
import { globalDispatch, globalState } from '@/state/global-store';
import {
  countSignIns,
  forgetMemberInSight,
  hasMemberInSight,
  isSignedIn,
  isSignOutPending,
} from '@/state/session-gate';
import { key } from '@/state/selecting';
import { isCMStarted, isPostOrCheckInStarted, isReservationStarted } from '@/state/selectors/app-ui';
import { selectSessionCheckIn } from '@/state/selectors/check-in-session';
import { tovoAuthenticationServicesFetchingStatus } from '@/state/selectors/fetching-status';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { selectReservationData } from '@/state/selectors/reservation-session';
import { forgetOpenTries, loseOpenTries } from './ask-first';
import { clearCurrentTrips, clearUpcomingTrips } from './booking/reservation';
import { getCurrentSession, invalidateUserSession, loginRememberMe, logout } from './calls/session';
import { defaultCatcher } from './errors';
import type { CallOptions } from './request';
import { runSignOut } from './sign-out-pending';

let isAutoLoginRunning = false;
/** The last check could not tell who is signed in. */
let isAnswerMissing = false;
let hasNetworkReturned = false;
/** How often somebody had signed in when the app started. Undefined once nobody has to go for it any more. */
let signInsAtStart: number | undefined;

const DOUBT_PAUSE_MS = 60_000;
let lastDoubt = -Infinity;

/**
 * Brings the app in line with the session at the server. It never fails, and does nothing while it runs already or
 * somebody signs in or out.
 */
export async function autoLogin(isFromForeground: boolean): Promise<void> {
  if (isAutoLoginRunning || isSessionAsked()) return;
  isAutoLoginRunning = true;
  if (!isFromForeground) signInsAtStart = countSignIns();
  try {
    do {
      hasNetworkReturned = false;
      await followSession(isFromForeground);
    } while (isAnswerMissing && hasNetworkReturned);
  } finally {
    isAutoLoginRunning = false;
    // Who has signed in by hand stays, also when this check got no answer.
    if (countSignIns() > 0) signInsAtStart = undefined;
  }
}

/**
 * For when the server refuses what members may do. Pages load anew after each check, and may be refused again, so the
 * next one has to wait.
 */
export function doubtSession(): void {
  if (isAutoLoginRunning || isSessionAsked() || Date.now() < lastDoubt + DOUBT_PAUSE_MS) return;
  lastDoubt = Date.now();
  void autoLogin(true);
}

/** Makes up for a check that got no answer, now that the network is back. */
export function catchUpWithSession(): void {
  hasNetworkReturned = true;
  if (isAnswerMissing) void autoLogin(true);
}

/** Fails as a call without an answer while nobody could tell whether a member is signed in. */
export async function confirmGuest(): Promise<void> {
  if (isAnswerMissing) throw { alternativeError: TOVOErrorCode.ERR_NETWORK } satisfies NetworkFailure;
}

/** Signs out here and leads to the dashboard. Completes when the server has heard of it, or can't. A press may call it. */
export function handleSignOut(shouldHideModal: unknown = true): Promise<void> {
  if (shouldHideModal) hideModalIfShown(ModalIds.signOut);
  const end = runSignOut(async signOut => {
    await signOutAtServer('handleSignOut_logout', signOut);
    await invalidateUserSession(true, { signOut }).catch(
      defaultCatcher('handleSignOut_invalidateUserSession'),
    );
    // Late answers and refusals can have brought something back.
    clearNonSessionProfileState();
    clearSessionInfo();
  });

  leaveNothingOfMember();
  clearSessionInfo();
  removeFromStorage('loyaltyWalletPass');
  return end;
}

/** For after each sign-out by hand: nobody comes back to what the member had open or on the phone. */
export function leaveNothingOfMember(): void {
  signOutCleanupServices();
  closeMember();
}

/** Takes the pages and trips of a member out of sight. What the phone keeps for guests stays. */
function closeMember(): void {
  clearNonSessionProfileState();
  clearSavedRental();
  ports.leaveOnlyDashboard();
  forgetMemberInSight();
}

/** What a sign-out forgets on the phone. */
export function signOutCleanupServices(): void {
  forgetOpenTries();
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

/** The registry knows a question also when an older one of the same kind has just ended. */
const isSessionAsked = (): boolean =>
  tovoAuthenticationServicesFetchingStatus(globalState()) || hasService(CancelServicesKey.session);

async function followSession(isFromForeground: boolean): Promise<void> {
  const hadMember = hasMemberInSight();
  const session = await getCurrentSession().catch(defaultCatcher('autoLogin_getCurrentSession'));
  const flags = session && isSuccess(session) ? session.tovo : undefined;
  if (isFromForeground) checkSessionTimeout();

  isAnswerMissing = !flags;
  if (!flags) return;

  // Only who chose it stays signed in over a start, or has signed in since.
  const isKept = flags.keep_me_logged_in_enabled || signInsAtStart !== countSignIns();
  signInsAtStart = undefined;
  if (!flags.logged_in) {
    if (flags.remember_me_eligible) await signInAgain();
  } else if (isSignOutPending() || !isKept) {
    await runSignOut(signOut => signOutAtServer('autoLogin_logout', signOut));
  } else {
    ports.setSignInType('rememberMe');
  }
  // Who could not be asked for may still be there. A moment later they are signed in again.
  if (hadMember && !isAnswerMissing && !isSignedIn()) {
    closeMember();
    loseOpenTries();
  }
}

/** For a member whom the server remembers. Never fails: `isSignedIn` and `confirmGuest` tell what came of it. */
export async function signInAgain(options?: CallOptions): Promise<void> {
  // Who has signed out stays so, also while the server still has to hear of it.
  if (isSignOutPending()) return;
  try {
    await loginRememberMe(false, options);
  } catch (error) {
    // Signing out makes the server forget the phone. Without its answer, the next occasion tries again.
    isAnswerMissing = !isRefusal(error);
    if (isAnswerMissing) return;
    await logout().catch(defaultCatcher('autoLogin_logout2'));
    return;
  }
  isAnswerMissing = false;
  ports.setSignInType('rememberMe');
}

/** Whether the server knows of the sign-out now. */
export async function signOutAtServer(tag: string, signOut?: AbortSignal): Promise<boolean> {
  try {
    return !hasRequestError(await logout(true, { signOut }));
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
