import { isSuccess } from '@/client-library/request/is-success';
import { services } from '@/client-library/services';
import { cancelService, CancelServicesKey, hasService } from '@/foundation/cancel-registry';
import { watchMember, watchPerson } from '@/state/person';
import {
  isSignedIn,
  isSignOutPending,
  isStartOpen,
  noteStraySignIn,
  signOutHere,
} from '@/state/session-gate';
import type { AppRequestOptions, CallOptions } from '../request';
import { performAppRequest } from '../request';
import { heldBack } from '../in-doubt';
import { LONGEST_WAIT_MS } from '../in-time';
import { learnWhoIsThere, runningCheck } from '../session-check';
import { runningSignOuts, trackSignOut } from '../sign-out-pending';

const { tovo } = services;

/** Stops what was asked before a sign-in or sign-out, so that no old answer comes after it. */
export function cancelNonLoginAuthRequests(): void {
  cancelService(CancelServicesKey.session);
  // It would end the session of whoever signs in.
  cancelService(CancelServicesKey.endOfSession);
  cancelService(CancelServicesKey.currentTrip);
  cancelService(CancelServicesKey.upcomingTrip);
  cancelService(CancelServicesKey.pastTrip);
}

export interface SignIn {
  username: string;
  password: string;
  remember_credentials: boolean;
  /** The version of new terms that the user has just accepted. */
  accept_decline_version?: string;
}

export async function loginService<Silent extends boolean = false>(
  payload: SignIn,
  silent?: Silent,
  options?: CallOptions,
) {
  // Else what somebody else had open at the start would be theirs.
  if (isStartOpen()) await learnWhoIsThere().catch(() => undefined);
  if (runningSignOuts.size > 0) await Promise.allSettled(runningSignOuts);
  // Only now: calls that waited for the same sign-out are on their way too.
  cancelNonLoginAuthRequests();
  cancelService(CancelServicesKey.loginRememberMe);
  if (hasService(CancelServicesKey.login)) noteStraySignIn();
  cancelService(CancelServicesKey.login);
  return signInApart(() =>
    performAppRequest(
      'signs in',
      { service: tovo.profile.login, data: { payload } },
      { ...options, silent, cancelServiceKey: CancelServicesKey.login },
    ),
  );
}

/** Signs in, and once more to a new session when somebody else has used the old one. */
export async function signInApart<Answer>(
  signIn: () => Promise<Answer>,
  signInAgain = signIn,
): Promise<Answer> {
  // The server may never hear of a sign-out, and still have all that was open then.
  const isLeftOpen = isSignOutPending();
  const isSomebodyElse = isStartOpen() ? watchMember() : watchPerson();
  const answer = await signIn();
  if (!(isLeftOpen || isSomebodyElse()) || !isSignedIn()) return answer;
  // What the member before has opened would stay in the session.
  const end = await invalidateUserSession(true, { limitMs: LONGEST_WAIT_MS });
  // The answer to what was asked in between would sign them out.
  cancelNonLoginAuthRequests();
  if (isSuccess(end)) return signInAgain();
  // The next call makes up for it, before anybody is signed in.
  signOutHere();
  throw heldBack();
}

export async function loginRememberMe(silent = true, options?: CallOptions) {
  cancelNonLoginAuthRequests();
  return performAppRequest(
    'signs in',
    { service: tovo.profile.loginRememberMe },
    { ...options, silent, cancelServiceKey: CancelServicesKey.loginRememberMe },
  );
}

/** What the calls of a sign-out take: it can give up. */
type SignOutOptions = Pick<AppRequestOptions, 'skipShowNetworkErrorModal' | 'turn' | 'signOut' | 'limitMs'>;

export async function logout<Silent extends boolean = false>(silent?: Silent, options?: SignOutOptions) {
  cancelNonLoginAuthRequests();
  return trackSignOut(
    performAppRequest(
      'signs out',
      { service: tovo.profile.logout },
      { ...options, silent, cancelServiceKey: CancelServicesKey.logout },
    ),
  );
}

/** The answer is the session itself. Only the newest call runs, but a check asks several times, and cancels them itself. */
export async function getCurrentSession(silent = true, options?: CallOptions) {
  // The question of a check is not to be cancelled: it may sign the member in again.
  const check = options?.isCheck ? undefined : runningCheck();
  if (check) await check;
  // What was broken off asks nothing any more, and leaves the question of who has come after it alone.
  if (!options?.isCheck && !options?.turn?.signal.aborted) cancelService(CancelServicesKey.session);
  return performAppRequest(
    'reads session',
    { service: tovo.session.current },
    { ...options, silent, cancelServiceKey: options?.isCheck ? undefined : CancelServicesKey.session },
  );
}

export const invalidateUserSession = (silent = true, options?: SignOutOptions) =>
  performAppRequest(
    'ends session',
    { service: tovo.session.invalidate },
    { ...options, silent, cancelServiceKey: CancelServicesKey.endOfSession },
  );
