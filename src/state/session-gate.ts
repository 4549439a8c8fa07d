import { setNuviState } from '@/client-library/actions/nuvi-state';
import type { NuviSession } from '@/client-library/records';
import type { SessionGate } from '@/client-library/request/types';
import { getStorageBoolean, removeFromStorage, setStorageBoolean } from '@/foundation/storage';
import { globalDispatch, globalState } from './global-store';
import { key, toPlain } from './selecting';

/**
 * The one place that decides what an answer may do to the session. Answers come late: what was asked before somebody
 * signed in or out knows nothing of it.
 */

const PENDING_KEY = 'signOutPending';
const LOGGED_IN = key('nuvi.session.tovo.logged_in');
const LOOKED_UP = key('nuvi.session.rental.lookup_rentals');

/** How often somebody has signed out or in since the app started. */
let signOuts = 0;
let signIns = 0;

/** Whether a member's pages and trips may still be in sight, although the server has signed them out by itself. */
let isMemberInSight = false;

export const countSignIns = (): number => signIns;

/** Whether the app shows somebody as signed in. */
export const isSignedIn = (): boolean => globalState().getIn(LOGGED_IN) === true;

export const hasMemberInSight = (): boolean => isMemberInSight;
export const forgetMemberInSight = (): void => void (isMemberInSight = false);

/** Whether the user has signed out here, but the server has not heard of it. Until then nobody shows as signed in. */
export const isSignOutPending = (): boolean => getStorageBoolean(PENDING_KEY) === true;

export function setSignOutPending(isPending: boolean): void {
  if (isPending) setStorageBoolean(PENDING_KEY, true);
  else removeFromStorage(PENDING_KEY);
}

/** Signs out on the phone, whatever becomes of the server. */
export function signOutHere(): void {
  setSignOutPending(true);
  if (!isSignedIn()) return;
  signOuts += 1;
  globalDispatch(setNuviState(LOGGED_IN, false));
}

/** The server has signed out whoever it knew. Who asked for it takes their pages out of sight. */
export function confirmSignOut(wasSignedInHere: boolean): void {
  setSignOutPending(false);
  forgetMemberInSight();
  if (wasSignedInHere) signOuts += 1;
}

/** Whether a call of the mobile API signs somebody in when it succeeds. */
export const isSignIn = (endpoint: string): boolean =>
  /^profile\/(login|createProfile|clone|resetPassword)(\/|$)/.test(endpoint);

/** Called when a call starts. What it returns decides what the app takes of the session in the answer. */
export function watchSession(endpoint: string): SessionGate {
  const before = { signOuts, signIns, isSignOutPending: isSignOutPending() };

  return (answered, isRefused) => {
    if (before.signOuts !== signOuts) return undefined;
    const hasMember = answered.tovo?.logged_in === true;
    if (hasMember && !isRefused && isSignIn(endpoint)) {
      const isBack = isMemberInSight && endpoint === 'profile/login/rememberme';
      signIns += 1;
      isMemberInSight = true;
      return isBack ? withRentalsInSight(answered) : answered;
    }
    const session = withRentalsInSight(answered);
    const hasSignedOut = before.isSignOutPending || isSignOutPending();
    if (hasMember && !hasSignedOut) isMemberInSight = true;
    if (before.signIns !== signIns && (!hasMember || hasSignedOut)) return undefined;
    return hasMember && hasSignedOut ? { ...session, tovo: { ...session.tovo, logged_in: false } } : session;
  };
}

/**
 * A session that ends takes along the rentals that were looked up. They stay in sight until the server has others or
 * knows them no more, but whoever changes them has to show anew who they are.
 */
function withRentalsInSight(session: NuviSession): NuviSession {
  const lookedUp = session.rental ? undefined : globalState().getIn(LOOKED_UP);
  if (!lookedUp) return session;
  return { ...session, rental: { is_verified_rental: false, lookup_rentals: toPlain(lookedUp) ?? [] } };
}
