/*
 * Builds a session record from the sandbox's own data, without a server. A fresh state gets a
 * signed-in member, and the sandbox turns it into a record for a request with empty parameters.
 */
import { startCheckIn } from '../sandbox/data/reservations';
import { createState } from '../sandbox/data/state';
import { sessionRecord } from '../sandbox/session';
import type { Session } from '../src/client-library/records';

const RESERVATION = '70001';

/** About the largest session that a customer meets: a member who checks in while a reservation is open. */
export function largeSession(): Session {
  // One fixed moment serves as start and as now, so the record doesn't depend on the day of the
  // run.
  const start = new Date('2025-06-10T09:00:00Z');
  const state = createState(start);
  const booked = state.reservations[RESERVATION];
  // Stops here, because a session without the reservation would be smaller and the figures would
  // mean something else.
  if (!booked) throw new Error(`The sandbox has no reservation ${RESERVATION}.`);
  // The open reservation and the check-in rest on the same booking.
  state.session = {
    memberNumber: 'K2',
    keepLoggedIn: false,
    reservation: { booking: booked.booking, modifying: false, upgradesShown: true },
    checkIn: { confirmationNumber: RESERVATION, progress: startCheckIn(booked) },
  };
  return sessionRecord({
    state,
    start,
    now: start,
    origin: 'http://localhost',
    country: 'GB',
    locale: 'en_GB',
    params: {},
    query: {},
    body: {},
    rememberMe: { value: undefined, set: () => undefined, clear: () => undefined },
    sendLink: () => undefined,
  });
}
