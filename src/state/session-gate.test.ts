/** @jest-environment node */
import type { NuviSession } from '@/client-library/records';
import './store';
import { setNuviState } from '@/client-library/actions/nuvi-state';
import { globalDispatch } from './global-store';
import { key } from './selecting';
import { confirmSignOut, isBookingUnread, isSignedIn, noteUnreadChange, watchSession } from './session-gate';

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

test('Nobody sees the account of an older sign-in that is answered late', () => {
  const member = (individual_id: string): NuviSession =>
    ({
      tovo: { logged_in: true },
      prax: { profile: { profile: { basic_profile: { individual_id } } } },
    }) as never;
  const older = watchSession('profile/byCode', 'in');
  const take = (answer?: NuviSession) => globalDispatch(setNuviState(key('nuvi.session'), answer as never));
  take(watchSession('profile/login', 'in')(member('alice'), false));
  expect(older(member('pat'), false)).toBeUndefined();
  expect(isSignedIn()).toBe(false);
});

test('A sign-in that is answered after the sign-out brings nobody back', () => {
  const late = watchSession('profile/login/rememberme', 'in');
  confirmSignOut(true);
  expect(late({ ...session, tovo: { logged_in: true } }, false)).toBeUndefined();
});
