/** @jest-environment node */
import type { NuviSession } from '@/client-library/records';
import './store';
import { confirmSignOut, noteUnreadChange, isBookingUnread, watchSession } from './session-gate';

const session: NuviSession = { prax: {} };
const current = 'session/current';

test('What only read the session does not undo a change that was answered before', () => {
  const look = watchSession(current);
  const change = watchSession('reservations/extras/update');
  expect(change(session, false)).toEqual(session);
  expect(look(session, false)).toBeUndefined();
  expect(watchSession(current)(session, false)).toEqual(session);
});

test('A change of a booking stays unread until a call is answered that began after the lost one', () => {
  const before = watchSession(current);
  noteUnreadChange();
  before(session, false);
  expect(isBookingUnread()).toBe(true);
  watchSession(current)(session, false);
  expect(isBookingUnread()).toBe(false);
});

test('A sign-in that is answered after the sign-out brings nobody back', () => {
  const late = watchSession('profile/login/rememberme');
  confirmSignOut(true);
  expect(late({ ...session, tovo: { logged_in: true } }, false)).toBeUndefined();
});
