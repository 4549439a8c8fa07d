import { deleteNuviState, setNuviState } from '@/client-library/actions/nuvi-state';
import type { NuviSession, Profile, RentalTicket } from '@/client-library/records';
import type { SessionGate, Sign } from '@/client-library/request/types';
import { ports } from '@/foundation/ports';
import {
  getStorageBoolean,
  getStorageString,
  removeFromStorage,
  setStorageBoolean,
  setStorageString,
} from '@/foundation/storage';
import { globalDispatch, globalState } from './global-store';
import { key, toPlain, type Selector } from './selecting';

/**
 * The one place that decides what an answer may do to the session. Answers come late: what was asked before somebody
 * signed in or out knows nothing of it.
 */

const PENDING_KEY = 'signOutPending';
/** Whose tier, password and choices the phone keeps: they outlive a sign-out. */
const LAST_MEMBER_KEY = 'lastMember';
const LOGGED_IN = key('nuvi.session.tovo.logged_in');
const PROFILE = key('nuvi.session.prax.profile');
const MEMBER_ID = key('nuvi.session.prax.profile.profile.basic_profile.individual_id');
const LOOKED_UP = key('nuvi.session.rental.lookup_rentals');
const OPEN_RENTAL = key('nuvi.session.rental.ticket');

/** How often somebody has signed out or in since the app started. */
let signOuts = 0;
let signIns = 0;

/** Calls are numbered as they begin. */
let callsBegun = 0;
/** The newest one whose answer has brought the session. */
let newestAnswered = 0;
/** The first one whose answer can tell what became of a change of the booking that had none. */
let firstToTell = 0;

/** How often somebody had signed in when the app started. Undefined once the server has said who was there. */
let signInsAtStart: number | undefined;

/** Whether a member's pages and trips may still be in sight, although the server has signed them out by itself. */
let isMemberInSight = false;

/** The number of a check-in that a link has opened, although it is somebody else's. */
let refusedCheckIn: string | undefined;

export const countSignIns = (): number => signIns;
/** The server can also end a session by itself: that is no sign-out. */
export const countSignOuts = (): number => signOuts;

/** At a start the server may still know somebody who doesn't stay signed in, with all that they had open. */
export const openStart = (): void => void (signInsAtStart = signIns);
export const endStart = (): void => void (signInsAtStart = undefined);

/** Whether nobody knows yet who is there: the server hasn't said so, and nobody has signed in since. */
export const isStartOpen = (): boolean => signInsAtStart === signIns;

/** Whether the app shows somebody as signed in. */
export const isSignedIn = (): boolean => globalState().getIn(LOGGED_IN) === true;

/** Who is signed in, by the `individual_id`. Empty for a guest. */
export const selectMemberId: Selector<string> = state =>
  state.getIn(LOGGED_IN) === true ? String(state.getIn(MEMBER_ID) ?? '') : '';

export const hasMemberInSight = (): boolean => isMemberInSight;

/** Who was signed in last, by the `individual_id`. It stays while the session of a member is renewed. */
export const getLastMember = (): string => getStorageString(LAST_MEMBER_KEY);

/** Whether the server takes the member in sight for a guest. They may be signed in again. */
export const isMemberLapsed = (): boolean => isMemberInSight && !isSignedIn() && !isSignOutPending();

/**
 * For what people see: a member stays one while the app signs them in again. Once a sign-out has taken their profile along
 * they are none, or they would show as a member of the lowest tier until its call has ended.
 */
export const selectHasMember: Selector<boolean> = state =>
  state.getIn(LOGGED_IN) === true ||
  (isMemberInSight && !isSignOutPending() && state.getIn(PROFILE) !== undefined);

/** How long a call that was given up can still reach the server. */
const LONGEST_CALL_MS = 60_000;
let strayChangesUntil = 0;
let straySignInsUntil = 0;

/** For a change of the booking without an answer: the server may have made it, or not. */
export const noteUnreadChange = (): void => void (firstToTell = callsBegun + 1);

/** For one that was given up: the server may also make it later, after others. */
export function noteStrayChange(): void {
  noteUnreadChange();
  strayChangesUntil = Date.now() + LONGEST_CALL_MS;
}
export const areChangesStray = (): boolean => Date.now() < strayChangesUntil;

/** The same for a sign-in that somebody has left. */
export const noteStraySignIn = (): void => void (straySignInsUntil = Date.now() + LONGEST_CALL_MS);
export const areSignInsStray = (): boolean => Date.now() < straySignInsUntil;

/** Whether nobody has heard since then what the server has of the booking. */
export const isBookingUnread = (): boolean => newestAnswered < firstToTell;

export function forgetMemberInSight(): void {
  isMemberInSight = false;
  refusedCheckIn = undefined;
  // It was kept for them.
  if (!isSignedIn()) globalDispatch(deleteNuviState(PROFILE));
}

/** Whether the user has signed out here, but the server has not heard of it. Until then nobody shows as signed in. */
export const isSignOutPending = (): boolean => getStorageBoolean(PENDING_KEY) === true;

export function setSignOutPending(isPending: boolean): void {
  if (isPending) setStorageBoolean(PENDING_KEY, true);
  else removeFromStorage(PENDING_KEY);
}

/** Signs out on the phone, whatever becomes of the server. */
export function signOutHere(): void {
  setSignOutPending(true);
  refusedCheckIn = undefined;
  closeRental();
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

/** Whether nothing of the session is chosen by a call. Offers are found on the side, and changes don't wait for them. */
const isOnlyReading = (endpoint: string): boolean =>
  /^(session\/current|reservations\/upgrade\/rates)$/.test(endpoint);

/** For an open check-in that is not the member's. Nothing of it stays, nor comes back while the server still has it open. */
export function refuseCheckIn(number: string): void {
  refusedCheckIn = number;
  for (const path of [key('nuvi.session.check_in'), key('nuvi.session.tovo.check_in')]) {
    globalDispatch(deleteNuviState(path));
  }
}

/** Takes the open rental out of sight: home shows it to guests. Gives its number, if there is one. */
export function closeRental(): string | undefined {
  const ticket = toPlain<RentalTicket>(globalState().getIn(OPEN_RENTAL));
  if (ticket) globalDispatch(deleteNuviState(OPEN_RENTAL));
  return ticket?.ticket_number;
}

/** Called when a call starts. What it returns decides what the app takes of the session in the answer. */
export function watchSession(endpoint: string, signs?: Sign): SessionGate {
  const take = takeSession(endpoint, signs);
  callsBegun += 1;
  const own = callsBegun;
  return (answered, isRefused) => {
    // What only reads the session knows nothing of a change that went out later and was answered before.
    if (isOnlyReading(endpoint) && own < newestAnswered) return undefined;
    newestAnswered = Math.max(newestAnswered, own);
    // Who opens a check-in by name may see it, also after a link was refused.
    if (endpoint === 'ticket/retrieve' && !isRefused) refusedCheckIn = undefined;
    const session = take(answered, isRefused);
    return session && withoutRefused(session);
  };
}

function withoutRefused(session: NuviSession): NuviSession {
  if (!refusedCheckIn || session.check_in?.ticket.confirmation_number !== refusedCheckIn) return session;
  return {
    ...session,
    check_in: undefined,
    ...(session.tovo && { tovo: { ...session.tovo, check_in: undefined } }),
  };
}

function takeSession(endpoint: string, signs?: Sign): SessionGate {
  const before = { signOuts, signIns, isSignOutPending: isSignOutPending() };

  return (answered, isRefused) => {
    if (before.signOuts !== signOuts) return undefined;
    const hasMember = answered.tovo?.logged_in === true;
    // An older sign-in has reached the server late, or this is its answer.
    const isLate = signs !== 'in' || before.signIns !== signIns;
    if (hasMember && isSignedIn() && isSomebodyElse(answered) && isLate) {
      signOutHere();
      queueMicrotask(ports.loseMember);
      return undefined;
    }
    if (hasMember && !isRefused && signs === 'in') {
      const isBack = isMemberInSight && endpoint === 'profile/login/rememberme';
      signIns += 1;
      refusedCheckIn = undefined;
      meetMember(answered);
      return isBack ? withRentalsInSight(answered) : answered;
    }
    const session = withProfileInSight(withRentalsInSight(answered));
    const hasSignedOut = before.isSignOutPending || isSignOutPending();
    const isNews = hasMember && !hasSignedOut && !isSomebodyElse(answered);
    if (before.signIns !== signIns && !isNews) return undefined;
    if (hasMember && !hasSignedOut) meetMember(answered);
    // Who can be signed in again may still be there.
    const { logged_in, remember_me_eligible } = answered.tovo ?? {};
    const hasEnded = logged_in === false && !remember_me_eligible && signs !== 'out';
    // Once the app has taken the answer.
    if (hasEnded && isMemberInSight) queueMicrotask(ports.loseMember);
    // The server ends what was open only with the session. Nobody else sees it until then.
    if (hasSignedOut && signs === 'out') return { tovo: { logged_in: false } };
    return hasMember && hasSignedOut ? { ...session, tovo: { ...session.tovo, logged_in: false } } : session;
  };
}

const idOf = ({ prax }: NuviSession): string => prax?.profile?.profile.basic_profile.individual_id ?? '';

/** Whether this is another member than the last one on this phone. */
function isSomebodyElse(session: NuviSession): boolean {
  const last = getLastMember();
  return last !== '' && idOf(session) !== '' && idOf(session) !== last;
}

/** Somebody else finds nothing of the member before. */
function meetMember(session: NuviSession): void {
  if (isSomebodyElse(session)) ports.forgetLastMember();
  if (idOf(session)) setStorageString(LAST_MEMBER_KEY, idOf(session));
  isMemberInSight = true;
}

/** The profile of a member stays in sight while the app signs them in again. */
function withProfileInSight(session: NuviSession): NuviSession {
  const { logged_in, remember_me_eligible } = session.tovo ?? {};
  const isLapsed = isMemberInSight && !isSignOutPending() && !logged_in && remember_me_eligible;
  const profile = isLapsed ? toPlain<Profile>(globalState().getIn(PROFILE)) : undefined;
  return profile ? { ...session, prax: { ...session.prax, profile } } : session;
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
