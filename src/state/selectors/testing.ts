import type { State } from '@/client-library';
import { DEFAULT_STATE } from '@/client-library/constants/state-tree';
import type { NuviSession } from '@/client-library/records';
import { casteImmutable } from '@/client-library/store/caste-immutable';
import type { CallContext } from '../../../sandbox/core/call';
import type { Booking, CheckInProgress } from '../../../sandbox/data/reservations';
import { startCheckIn } from '../../../sandbox/data/reservations';
import type { OpenReservation, SessionState } from '../../../sandbox/data/state';
import { createState } from '../../../sandbox/data/state';
import { sessionRecord } from '../../../sandbox/session';
import { write } from '../create-slice';
import { key } from '../selecting';

const now = new Date('2025-06-10T09:00:00Z');
/** The sandbox's sample data. */
export const world = createState(now);

export const emptyState: State = casteImmutable(DEFAULT_STATE);

/** What the sandbox makes its records from, for a user in Britain. */
export const contextWith = (session: Partial<SessionState> = {}) =>
  ({
    state: { ...world, session: { keepLoggedIn: false, ...session } },
    start: now,
    now,
    origin: 'http://sandbox',
    country: 'GB',
    rememberMe: { value: undefined },
  }) as CallContext;

/** A record as it arrives: without the members that are undefined. */
export const asSent = <T>(record: T): T => JSON.parse(JSON.stringify(record)) as T;

/** The state after the sandbox has answered with this session. */
export function stateWith(session: Partial<SessionState>, before: State = emptyState): State {
  return write(before, key('nuvi.session'), asSent<NuviSession>(sessionRecord(contextWith(session))));
}

/** The state with the online check-in of one of the sample reservations, or with a change of it. */
export function stateWithCheckIn(
  number: string,
  change: Partial<CheckInProgress> = {},
  session: Partial<SessionState> = {},
): State {
  const reservation = world.reservations[number];
  if (!reservation) throw new Error(`The sandbox has no reservation ${number}.`);
  const progress = { ...startCheckIn(reservation), ...change };
  return stateWith({ ...session, checkIn: { confirmationNumber: number, progress } });
}

/** The state with one of the sandbox's sample reservations on the screen, or with a change of it. */
export function stateWithReservation(
  number: string,
  change: Partial<Booking> = {},
  more: Partial<OpenReservation> = {},
): State {
  const booking = world.reservations[number]?.booking;
  if (!booking) throw new Error(`The sandbox has no reservation ${number}.`);
  const reservation = { booking: { ...booking, ...change }, modifying: false, upgradesShown: false, ...more };
  return stateWith({ reservation });
}
