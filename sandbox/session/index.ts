/*
 * Puts the session together from the current state on each call, keeping no copy of its own. The
 * builders for profile, reservation, check-in and rental all receive the same context, so their
 * parts agree with each other.
 */
import type { Session } from '../../src/client-library/records';
import type { CallContext } from '../core/call';
import { SESSION_TIMEOUT_SECONDS } from '../core/call';
import { dayOf } from '../data/time';
import { checkInRecord, tovoCheckIn } from './check-in';
import { profileRecord } from './profile';
import { rentalRecord } from './rental';
import { reservationRecord, tovoReservation } from './reservation';

/** The whole session as the app gets it, made from the world's state at this moment. */
export function sessionRecord(context: CallContext): Session {
  const { state, now, rememberMe } = context;
  const { memberNumber, keepLoggedIn, reservation, checkIn, rental } = state.session;
  const member = state.members[memberNumber ?? ''];
  // The remembered member counts only while nobody is logged in. Profile, reservation, check-in
  // and rental stay undefined unless the state has something open for them.
  return {
    tovo: {
      logged_in: member !== undefined,
      remember_me_eligible: !member && state.members[rememberMe.value ?? ''] !== undefined,
      keep_me_logged_in_enabled: keepLoggedIn,
      timeout: SESSION_TIMEOUT_SECONDS,
      modify: reservation?.modifying ?? false,
      check_in: tovoCheckIn(context),
      reservation: tovoReservation(context),
    },
    prax: {
      profile: member && profileRecord(member, dayOf(now)),
      reservation: reservation && reservationRecord(reservation, context),
    },
    check_in: checkIn && checkInRecord(checkIn, context),
    rental: rental && rentalRecord(rental, context),
  };
}
