import { cleanNonSessionProfileState } from '@/client-library/actions/clean';
import { deleteNuviState } from '@/client-library/actions/nuvi-state';
import { isSuccess } from '@/client-library/request/is-success';
import type { ApiError, NetworkFailure } from '@/foundation/api-errors';
import { isRefusal } from '@/foundation/api-errors';
import { addService, CancelServicesKey, hasService, removeService } from '@/foundation/cancel-registry';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { ModalIds } from '@/foundation/constants/modal-ids';
import { ToastIds } from '@/foundation/constants/toast-ids';
import { ports } from '@/foundation/ports';
import {
  clearFirstTimeInRewardsAndBenefits,
  clearLoyaltyTier,
  clearRenterDetails,
  forgetBiometricSignIn,
} from '@/foundation/preferences';
import { removeFromStorage } from '@/foundation/storage';
import { hideModalIfShown, showToast } from '@/state/app-slices';
import { globalDispatch, globalState } from '@/state/global-store';
import {
  closeRental,
  countSignIns,
  endStart,
  forgetMemberInSight,
  hasMemberInSight,
  isMemberLapsed,
  isSignedIn,
  isSignOutPending,
  isStartOpen,
  openStart,
} from '@/state/session-gate';
import { changePerson } from '@/state/person';
import { key } from '@/state/selecting';
import { tovoAuthenticationServicesFetchingStatus } from '@/state/selectors/fetching-status';
import { forgetReturnChange, setPostOrCheckInFlowStart } from '@/state/slices/account';
import { clearCurrentTrips, clearUpcomingTrips } from './booking/reservation';
import { reservationClean } from './booking/resets';
import { keepOutcome } from './booking/trip-note';
import { getCurrentTripTicket, modifyReturnDiscard } from './calls/booking';
import {
  cancelNonLoginAuthRequests,
  getCurrentSession,
  invalidateUserSession,
  loginRememberMe,
  logout,
} from './calls/session';
import { defaultCatcher } from './errors';
import { forgetOpenTries, loseOpenTries } from './in-doubt';
import { inTime } from './in-time';
import { tellLostWork } from './lost-work';
import { quietly, type CallOptions } from './request';
import { runningCheck, trackCheck } from './session-check';
import { runningSignOuts, runSignOut } from './sign-out-pending';
import { inTurn } from './turns';
import { FIRST_PAUSE_MS, longer } from './until-answered';

let latestCheck: Promise<void> | undefined;
/** Ends the pause before the running check asks the silent server once more. */
let endPause = () => {};
/** The last check could not tell who is signed in. */
let isAnswerMissing = false;
let hasNetworkReturned = false;

/** After so long a server counts as silent. It may answer the next question. */
const LONGEST_QUESTION_MS = 9000;
const RECHECK_PAUSE_MS = 60_000;
/** While the server takes a member for a guest. */
const LOSS_PAUSE_MS = 10_000;
let lastRecheck = -Infinity;

/**
 * Brings the app in line with the session at the server. It never fails. Who asks for it while it runs waits for that one,
 * and while somebody signs in or out it does nothing.
 */
export async function autoLogin(isFromForeground: boolean): Promise<void> {
  if (latestCheck) endPause();
  else if (isSessionAsked()) return undefined;
  latestCheck ??= checkSession(isFromForeground);
  return trackCheck(latestCheck);
}

async function checkSession(isFromForeground: boolean): Promise<void> {
  if (!isFromForeground) openStart();
  try {
    do {
      hasNetworkReturned = false;
      await followSession(isFromForeground);
    } while (isAnswerMissing && hasNetworkReturned);
  } finally {
    latestCheck = undefined;
  }
}

/**
 * For when the server refuses what members may do, or takes them for guests. Pages load anew after each check, and may
 * hear the same again, so the next one has to wait. Gives what to wait for, if a check runs.
 */
export function recheckSession(): Promise<unknown> | undefined {
  const pause = isMemberLapsed() ? LOSS_PAUSE_MS : RECHECK_PAUSE_MS;
  if (!latestCheck && !isSessionAsked() && Date.now() >= lastRecheck + pause) {
    lastRecheck = Date.now();
    void autoLogin(true);
  }
  return latestCheck && inTime(latestCheck, undefined);
}

/** Makes up for a check that got no answer, now that the network is back. */
export function catchUpWithSession(): void {
  hasNetworkReturned = true;
  endPause();
  if (isAnswerMissing) void autoLogin(true);
}

/** Fails as a call without an answer while nobody could tell whether a member is signed in. */
export async function confirmGuest(): Promise<void> {
  if (isGuestUnsure()) throw { alternativeError: TOVOErrorCode.ERR_NETWORK } satisfies NetworkFailure;
}

const isGuestUnsure = (): boolean => isAnswerMissing || isStartOpen();

/**
 * Before a step that must not be a guest's by mistake: signs a member in again whose session has ended. Undefined when
 * nobody has to wait for that.
 */
export function renewSession(): Promise<void> | undefined {
  const check = runningCheck();
  return check || isRenterUnknown() ? followUp(check) : undefined;
}

async function followUp(check?: Promise<unknown>): Promise<void> {
  await check;
  if (isRenterUnknown()) await inTime(autoLogin(true), undefined);
}

const isRenterUnknown = (): boolean => isMemberLapsed() || (isGuestUnsure() && !isSignedIn());

/** The same before a booking goes out. Fails as a call without an answer while nobody can tell who books. */
export function confirmRenter(): Promise<void> | undefined {
  const renewal = renewSession();
  return renewal && confirmAfter(renewal);
}

async function confirmAfter(renewal: Promise<void>): Promise<void> {
  const hadMember = hasMemberInSight();
  await renewal;
  if (hadMember && !hasMemberInSight()) throw signedOut;
  if (isRenterUnknown()) throw { alternativeError: TOVOErrorCode.ERR_NETWORK } satisfies NetworkFailure;
}

/** The app has said so already. */
const signedOut: ApiError = { code: TOVOErrorCode.ERR_CANCELED, message: 'The member is signed out.' };

/**
 * The one way to sign out by hand. Leads to the dashboard at once, and completes when the server has heard of it, or
 * can't. A press may call it.
 */
export function handleSignOut(shouldHideModal: unknown = true): Promise<void> {
  changePerson();
  if (shouldHideModal) hideModalIfShown(ModalIds.signOut);
  const end = runSignOut(endSession);

  signOutCleanupServices();
  closeMember();
  clearSessionInfo();
  removeFromStorage('loyaltyWalletPass');
  return end;
}

/** For answers without the member who is in sight: the server has ended the session, unless the app signs out itself. */
export function loseMember(): void {
  if (runningSignOuts.size === 0) letGoOfMember();
}

/** Nobody can sign them in again but they themselves. They hear why their pages are gone. */
function letGoOfMember(): void {
  if (!hasMemberInSight() || isSignedIn()) return;
  closeMember(ports.closeMemberPages);
  // Their rental can still be open in the session, and a guest would see it.
  if (closeRental()) void modifyReturnDiscard().catch(defaultCatcher('letGoOfMember'));
  loseOpenTries({ hasSignedOut: false });
  showToast(ToastIds.signedOut);
}

/** For when somebody else signs in. They may do so in a guest's booking, which stays. */
export function forgetLastMember(): void {
  if (hasMemberInSight()) {
    cancelNonLoginAuthRequests();
    forgetOpenTries();
    forgetOpenedByMember();
  }
  // They stay while only the session is over: its member is still reminded.
  ports.takeBackOfMembers();
  clearLoyaltyTier();
  clearFirstTimeInRewardsAndBenefits();
  forgetBiometricSignIn();
}

/** Takes the pages and trips of a member out of sight. What the phone keeps for guests stays. */
function closeMember(closePages = ports.leaveOnlyDashboard): void {
  forgetOpenedByMember();
  closePages();
  forgetMemberInSight();
}

function forgetOpenedByMember(): void {
  clearNonSessionProfileState();
  clearSavedRental();
  reservationClean();
  forgetReturnChange();
  setPostOrCheckInFlowStart(false);
}

/** What a sign-out forgets on the phone. */
export function signOutCleanupServices(): void {
  loseOpenTries({ hasSignedOut: true });
  ports.cancelAllTriggerNotification();
  clearCurrentTrips();
  clearUpcomingTrips();
  clearRenterDetails();
  clearLoyaltyTier();
  clearFirstTimeInRewardsAndBenefits();
}

/** Begins a new session. It never fails. */
export async function refreshSession(options?: CallOptions): Promise<void> {
  const signIns = countSignIns();
  await invalidateUserSession(true, options).catch(defaultCatcher('invalidateUserSession'));
  if (countSignIns() !== signIns) return;
  const check = autoLogin(false).catch(defaultCatcher('useSessionTimeoutModal_autoLogin'));
  // Whoever has their turn next asks by themselves.
  if (!options?.turn) await inTime(check, undefined);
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

/**
 * Asks who is there. While the server keeps silent it is asked anew, ever later, and at once when somebody waits for that.
 * On a line that is only slow the earlier questions still count: they go on until one is answered.
 */
async function askWhoIsThere(): Promise<SessionAnswer> {
  const questions = new AbortController();
  const end = () => questions.abort();
  const opts = { signal: questions.signal, cancelFn: () => addService(CancelServicesKey.session)(end) };
  const ask = () => getCurrentSession(true, { isCheck: true, opts });
  try {
    let answer = ask();
    for (let pauseMs = FIRST_PAUSE_MS; ; pauseMs = longer(pauseMs)) {
      const pause = new Promise<undefined>(resolve => (endPause = () => resolve(undefined)));
      const told =
        (await inTime(answer, undefined, LONGEST_QUESTION_MS)) ??
        (await inTime(Promise.race([answer, pause]), undefined, pauseMs));
      if (told) return told;
      answer = eitherOf(answer, ask());
    }
  } finally {
    removeService(CancelServicesKey.session, end);
    end();
  }
}

type SessionAnswer = Awaited<ReturnType<typeof getCurrentSession>>;

/** The first that the server answers, or a failure once there is nothing else. */
const eitherOf = (one: Promise<SessionAnswer>, other: Promise<SessionAnswer>) =>
  Promise.race([
    one.then(answer => (isSuccess(answer) ? answer : other)),
    other.then(answer => (isSuccess(answer) ? answer : one)),
  ]);

async function followSession(isFromForeground: boolean): Promise<void> {
  const hadMember = hasMemberInSight();
  const session = await askWhoIsThere().catch(defaultCatcher('autoLogin_getCurrentSession'));
  const answer = session && isSuccess(session) ? session : undefined;
  if (isFromForeground) tellLostWork();

  isAnswerMissing = !answer;
  if (!answer) return;
  const flags = answer.tovo;

  // Only who chose it stays signed in over a start, or has signed in since.
  const isStart = isStartOpen();
  const isKept = flags.keep_me_logged_in_enabled || !isStart;
  endStart();
  if (!flags.logged_in) {
    if (isStart) void reopenRental().catch(defaultCatcher('reopenRental'));
    if (flags.remember_me_eligible) await signInAgain();
  } else if (isSignOutPending() || !isKept) {
    keepOutcome(answer);
    const end = runSignOut(endSession);
    // At the start nobody has seen anything of them yet.
    if (hadMember) letGoOfMember();
    await end;
  } else {
    ports.setSignInType('rememberMe');
  }
}

/**
 * The rental that is open since before the start can be somebody else's, or hold a new return that was only priced. So a
 * guest sees what the server opens anew for them.
 */
async function reopenRental(): Promise<void> {
  const number = closeRental();
  // With the sign-out that the server has yet to hear of, that ends too.
  if (!number || isSignOutPending()) return;
  const open = (part: CallOptions) =>
    getCurrentTripTicket(number, false, false, part).catch((failure: unknown) => {
      if (!isRefusal(failure)) throw failure;
      // The refusal has brought it back.
      closeRental();
      return modifyReturnDiscard(true, part);
    });
  await inTurn('rental', open, quietly);
}

/**
 * For a member whom the server remembers. Never fails. The sign-in goes out once and comes to its end: its cookie may work
 * only once, and the answer brings the next one.
 */
async function signInAgain(): Promise<void> {
  // Who has signed out stays so, also while the server still has to hear of it.
  if (isSignOutPending()) return;
  isAnswerMissing = true;
  try {
    const signIn = loginRememberMe(false);
    // The answer can be lost, although the server has signed them in.
    const isLate = (await inTime(signIn, 'late', LONGEST_QUESTION_MS)) === 'late';
    const look = { isCheck: true, limitMs: LONGEST_QUESTION_MS };
    if (isLate) await Promise.race([signIn, getCurrentSession(true, look)]);
    if (!isSignedIn()) await signIn;
  } catch (error) {
    // Signing out makes the server forget the phone. Without its answer, the next occasion tries again.
    isAnswerMissing = !isRefusal(error);
    if (isAnswerMissing) return;
    letGoOfMember();
    await logout().catch(defaultCatcher('autoLogin_logout2'));
    return;
  }
  isAnswerMissing = false;
  ports.setSignInType('rememberMe');
}

/** Tells the server of a sign-out. What was open, as a rental under way, stays in the session until that ends too. */
async function endSession(signOut: AbortSignal): Promise<unknown> {
  try {
    await logout(true, { signOut }).catch(defaultCatcher('endSession_logout'));
    return await invalidateUserSession(true, { signOut });
  } finally {
    // Late answers and refusals can have brought something back.
    clearNonSessionProfileState();
    clearSessionInfo();
  }
}
