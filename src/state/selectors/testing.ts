import type { CallContext } from '../../../sandbox/core/call';
import type { Booking } from '../../../sandbox/data/reservations';
import type { OpenReservation, SessionState } from '../../../sandbox/data/state';
import { createState } from '../../../sandbox/data/state';
import { sessionRecord } from '../../../sandbox/session';
import type { State } from '@/client-library';
import type { NuviSession } from '@/client-library/records';
import { DEFAULT_STATE } from '@/client-library/constants/state-tree';
import { casteImmutable } from '@/client-library/store/caste-immutable';
import { write } from '@/foundation/create-slice';
import { key } from '@/foundation/selecting';

const now = new Date('2025-06-10T09:00:00Z');
const world = createState(now);

export const emptyState: State = casteImmutable(DEFAULT_STATE);

/** The state after the sandbox has answered with this session, for a user in Britain. */
export function stateWith(session: Partial<SessionState>, before: State = emptyState): State {
  const context = {
    state: { ...world, session: { keepLoggedIn: false, ...session } },
    start: now,
    now,
    origin: 'http://sandbox',
    country: 'GB',
    rememberMe: { value: undefined },
  };
  const record: NuviSession = sessionRecord(context as CallContext);
  return write(before, key('nuvi.session'), record);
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
