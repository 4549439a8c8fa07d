/*
 * Signs members in and out by writing their number into the session of the sandbox's state, and
 * lets them reset a password. A name is looked up first among the members and then in a table of
 * special names, each of which plays out one way for signing in to fail. Handlers throw a refusal
 * to stop, and they do so before they change the session or a password. Remembering a member is
 * separate from the session: it keeps the member's number, with which a later call can sign in
 * again.
 */
import { flag, optional, read, text } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { Refusal, refusal } from '../core/call';
import type { Member } from '../data/people';
import { SAMPLE_PASSWORD } from '../data/people';
import type { WorldState } from '../data/state';
import { isNamed, same } from './look-up';
import { passwordFault } from './password';

/** Signing in and out, and passwords that were forgotten. */
export const signInCalls: CallTable = {
  'POST profile/login': {
    session: 'member',
    answer: context => {
      const { username, password, remember_credentials, accept_decline_version } = read(context.body, {
        username: text,
        password: text,
        remember_credentials: optional(flag),
        accept_decline_version: optional(text),
      });
      const user = findUser(username, context.state);
      // An unknown name and a wrong password get the same answer.
      if (!user || user.password !== password) {
        throw refusal('RNTR01401', 'We do not know this user name with this password.');
      }
      // Runs once the password is right and before the session changes: a condition that throws
      // leaves nobody signed in, one that returns lets the user in.
      user.condition?.({ state: context.state, acceptedTerms: accept_decline_version });
      signIn(user.member, context, remember_credentials);
      // What is stored is the member's number, and the call below uses it as the key into members,
      // so the two must stay the same.
      if (remember_credentials) context.rememberMe.set(user.member.number);
      return {};
    },
  },

  'POST profile/login/rememberme': {
    session: 'member',
    answer: context => {
      const member = context.state.members[context.rememberMe.value ?? ''];
      // Covers both nothing remembered and a number that no member has.
      if (!member) throw accessDenied();
      signIn(member, context, true);
      return {};
    },
  },

  'POST profile/logout': {
    session: 'member',
    answer: ({ state, rememberMe }) => {
      // Logging out ends the session and also forgets the member, so the remembered sign-in is
      // refused afterwards.
      state.session.memberNumber = undefined;
      rememberMe.clear();
      return {};
    },
  },

  'POST session/invalidate': {
    session: 'member',
    answer: ({ state }) => {
      // The new session keeps just the choice to stay logged in. The remembered number is
      // untouched, so the app can sign in again without a password.
      state.session = { keepLoggedIn: state.session.keepLoggedIn };
      return {};
    },
  },

  'POST profile/resetPasswordStart': {
    answer: ({ body, state, sendLink }) => {
      const { first_name, last_name, email, user_id } = read(body, {
        first_name: text,
        last_name: text,
        email: optional(text),
        user_id: optional(text),
      });
      // The e-mail address wins when both are sent; findMember accepts either kind.
      const member = findMember(email ?? user_id ?? '', state);
      if (!member || !isNamed(member, { first: first_name, last: last_name })) {
        throw refusal('SANDBOX_REFUSED', 'No member has this name with this e-mail address or number.');
      }
      // Comes after the name check, so a wrong name gets the general refusal even for such a
      // member.
      if (member.doNotRent) throw callUs();
      // For member K2 the token is T-K2.
      sendLink(
        member.email,
        `/en/universal-deeplink.html?path=ResetPassword&token=T-${encodeURIComponent(member.number)}`,
      );
      return { status: 'SUCCESS' };
    },
  },

  'POST profile/resetPassword': {
    session: 'member',
    answer: context => {
      const { username, new_password, accept_decline_version } = read(context.body, {
        username: text,
        new_password: text,
        accept_decline_version: optional(text),
      });
      // This handler reads the permission but does not grant it, so it must have been set in the
      // state beforehand.
      if (!context.state.passwordResetAllowed) {
        throw refusal('409', 'Open the link in your e-mail first.');
      }
      const user = findUser(username, context.state);
      if (!user) throw refusal('RNTR01401', 'We do not know this user name.');
      // Of the special names, just the one for new terms has its condition applied here. The
      // comparison is by identity, so the table has to hold this very function.
      if (user.condition === needsNewTerms) {
        needsNewTerms({ state: context.state, acceptedTerms: accept_decline_version });
      }
      // passwordFault returns its refusal instead of throwing it. The check stands before the
      // assignment, so a rejected password leaves the old one in place.
      const fault = passwordFault(new_password, user.member);
      if (fault) throw fault;
      user.member.password = new_password;
      // keepLoggedIn is not passed and so becomes false.
      signIn(user.member, context);
      return {};
    },
  },
};

/**
 * Sets both members of the session each time, so an earlier choice to stay logged in does not
 * carry over to the next member.
 */
export function signIn(member: Member, { state }: CallContext, keepLoggedIn = false): void {
  state.session.memberNumber = member.number;
  state.session.keepLoggedIn = keepLoggedIn;
}

function findMember(name: string, { members }: WorldState): Member | undefined {
  return Object.values(members).find(({ email, number }) => same(email, name) || same(number, name));
}

interface User {
  member: Member;
  password: string;
  /** What keeps the user out although the password is right. */
  condition?: Condition;
}

/**
 * Returning means that the user may enter; throwing keeps them out. A condition may also change
 * the state, to behave differently next time.
 */
type Condition = (attempt: { state: WorldState; acceptedTerms?: string }) => void;

/**
 * Members come first, so a member with one of the special addresses would hide its condition. The
 * special names stand for Alice but have the sample password, whatever her own is at the time.
 */
function findUser(name: string, state: WorldState): User | undefined {
  const member = findMember(name, state);
  if (member) return { member, password: member.password };

  const condition = conditions[name.trim().toLowerCase()];
  const { K1: alice } = state.members;
  return condition && alice && { member: alice, password: SAMPLE_PASSWORD, condition };
}

const needsNewTerms: Condition = ({ acceptedTerms }) => {
  // This must equal the version that the loyalty terms in start-up.ts announce, or accepting them
  // would never be enough.
  if (acceptedTerms === '2') return;
  throw refusal(
    'TARQ_LOGIN_TERMS_AND_CONDITIONS_ACCEPT_VERSION_MISMATCH',
    'Our terms have changed. Please accept them.',
  );
};

/** User names for every way in which signing in can end. Who gets in is Alice. */
const conditions: Record<string, Condition> = {
  'locked@example.com': () => {
    throw refusal('RNTR00719', 'Your account is locked.');
  },
  'denied@example.com': ({ state }) => {
    // Every second attempt succeeds: the first is denied and noted, the next finds the note,
    // clears it and gets in, and the one after is denied again.
    if (!state.deniedLastTime) {
      // The note is made by the function handed to the refusal, on the state which that function
      // receives, not by an assignment here before throwing.
      throw new Refusal(accessDenied().messages, remembered => {
        remembered.deniedLastTime = true;
      });
    }
    state.deniedLastTime = false;
  },
  'callus@example.com': () => {
    throw callUs();
  },
  'update@example.com': () => {
    throw refusal('410', 'This version of the app is no longer served. Please update it.');
  },
  'terms@example.com': needsNewTerms,
};

function accessDenied(): Refusal {
  return refusal('401', 'Access denied.');
}

function callUs(): Refusal {
  return refusal('RNTR00720', 'Please call us.', { display_as: 'callus' });
}
