/** @jest-environment node */
import { waitFor } from '@testing-library/react-native';

import { usualHeaders } from '../../sandbox/testing';
import { CONFIG } from '@/client-library/config/config';
import { httpClient } from '@/client-library/request/http-client';
import type { LateNews } from '@/foundation/late-news';
import { fillPorts } from '@/foundation/ports';
import { globalState } from '@/state/global-store';
import { forgetMemberInSight } from '@/state/session-gate';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { setReservationFlowStart } from '@/state/slices/booking';
import { sampleTrip, startAppSandbox, type AppSandbox } from '@/services/testing';
import { forgetOpenTries, SESSION_MS, takeUp } from './in-doubt';
import { chooseClass } from './booking/choose-class';
import { commitBooking, makeCommitBody } from './booking/commit';
import * as reservation from './booking/reservation';
import { followUpTrip, followUpWaitingTrip } from './booking/trip-in-doubt';
import { noteTrip, readTrip } from './booking/trip-note';
import * as booking from './calls/booking';
import { validateDeeplink } from './calls/content';
import { getCurrentSession, invalidateUserSession, loginService, logout } from './calls/session';
import { autoLogin, recheckSession, handleSignOut, loseMember } from './session';
import { runningCheck } from './session-check';

let sandbox: AppSandbox;
const told: LateNews[] = [];

beforeAll(async () => {
  sandbox = await startAppSandbox();
  fillPorts({ tellLateNews: news => void told.push(news), loseMember });
});
beforeEach(() => {
  forgetOpenTries();
  sandbox.reset();
  told.length = 0;
  driver += 1;
});
afterAll(() => sandbox.close());

const lookUp = () =>
  booking.retrieveReservation({ confirmationNumber: '70001', firstName: 'Ann', lastName: 'Lee' });
/** Each test books for somebody else: the same booking would first ask about the one of the test before. */
let driver = 0;
const book = (last_name = `Hill${driver}`) =>
  commitBooking(() => ({
    ...makeCommitBody(),
    driver_info: {
      first_name: 'Robin',
      last_name,
      email_address: 'robin@example.com',
      phone: { phone_number: '1632960000' },
    },
  }));

const chooseCar = async () => {
  await reservation.initiateReservation({ payload: sampleTrip });
  await reservation.setCarClass({ code: 'ICAR' });
};

const ask = { method: 'GET', path: 'session/current' };
const commit = { method: 'POST', path: 'reservations/commit' };
/** The answer to the booking is lost, and the one to the question after it. */
async function bookInDoubt({ apply }: { apply: boolean }) {
  await chooseCar();
  await sandbox.plan({ ...commit, drop: true, apply });
  await sandbox.plan({ ...ask, drop: true });
  await expect(book()).rejects.toMatchObject({ outcome: 'unknown' });
}
/** Books, and loses the answer in a moment. By then the server has heard of it. */
async function beginToBook() {
  await chooseCar();
  await sandbox.plan({ ...commit, drop: true, apply: true, delayMs: 300 });
  const booking = book();
  while (!(await sandbox.log()).some(({ path }) => path === commit.path)) await new Promise(setImmediate);
  return { booking };
}
const sentSince = async (mark: number) =>
  (await sandbox.log()).slice(mark).flatMap(({ path }) => (path === ask.path ? [] : [path]));
const mark = async () => (await sandbox.log()).length;
const held = async () => (await getCurrentSession()) as { prax: { reservation?: Record<string, unknown> } };

const otherChanges: [what: string, change: () => Promise<unknown>, path: string][] = [
  [
    'a new search',
    () => reservation.initiateReservation({ payload: { ...sampleTrip, renter_age: 25 } }),
    'reservations/initiate',
  ],
  ['another class', () => chooseClass({ code: 'ECAR' }), 'reservations/selectCarClass'],
  ['another driver', () => book('Valley'), commit.path],
  ['another way to pay', () => booking.prepayFlop(), 'reservations/prepay/flop'],
  ['a booking that is looked up', lookUp, 'reservations/retrieve'],
  ['a link', () => validateDeeplink({ path: 'checkin', token: 'T-70001' }), 'deeplink/v3'],
  ['a new session', () => invalidateUserSession(false), 'session/invalidate'],
];

describe.each(otherChanges)('After a booking in doubt, %s', (_, change, path) => {
  test('waits for an answer, and gives way to the booking that stands', async () => {
    await bookInDoubt({ apply: true });
    const start = await mark();
    await sandbox.plan({ ...ask, drop: true });
    await expect(change()).rejects.toMatchObject({ alternativeError: 'ERR_NETWORK' });
    expect(told).toEqual([]);

    await expect(change()).rejects.toMatchObject({ code: 'ERR_CANCELED' });
    expect(told).toEqual([{ kind: 'booked' }]);
    expect(await sentSince(start)).toEqual([]);
    expect((await held()).prax.reservation).toMatchObject({
      confirmation_number: expect.any(String),
      renter_age: 30,
    });
  });

  test('goes out when nothing is booked', async () => {
    await bookInDoubt({ apply: false });
    const start = await mark();
    await change();
    expect((await sentSince(start))[0]).toContain(path);
    expect(told).toEqual([]);
  });
});

test('Presses that come together wait for one question, and hear of the booking once', async () => {
  await bookInDoubt({ apply: true });
  const start = await mark();
  const presses = [lookUp(), reservation.setCarClass({ code: 'ECAR' })];
  expect((await Promise.allSettled(presses)).map(({ status }) => status)).toEqual(['rejected', 'rejected']);
  expect(told).toHaveLength(1);
  expect(await mark()).toBe(start + 1);
});

test('Who has given up waiting has nothing asked any more', async () => {
  const asked: string[] = [];
  for (const name of ['one', 'another']) {
    const ask = async () => {
      asked.push(name);
      await new Promise(resolve => setTimeout(resolve, 200));
      return 'not done' as const;
    };
    takeUp({ matter: 'booking', name, ask, holds: { news: { kind: 'booked' } } });
  }
  const { setTimeout: wait } = globalThis;
  const clock = jest.spyOn(globalThis, 'setTimeout');
  clock.mockImplementation((action, delay) => wait(action, delay === 10_000 ? 100 : delay));
  await expect(lookUp()).rejects.toMatchObject({ alternativeError: 'ERR_NETWORK' });
  clock.mockRestore();
  await new Promise(resolve => setTimeout(resolve, 200));
  expect(asked).toEqual(['one']);
});

test('What waits while a booking is made gives way to it', async () => {
  await chooseCar();
  await sandbox.plan({ ...commit, delayMs: 300 });
  const booking = book();
  // By then it is on its way.
  await Promise.resolve();
  await expect(lookUp()).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  await booking;
  // Its own page shows it.
  expect(told).toEqual([]);
});

test('A booking is told at once when the question after it is answered late', async () => {
  await chooseCar();
  await sandbox.plan({ ...commit, drop: true, apply: true });
  await sandbox.plan({ ...ask, delayMs: 1000 });
  const { setTimeout: wait } = globalThis;
  const clock = jest.spyOn(globalThis, 'setTimeout');
  clock.mockImplementation((action, delay) => wait(action, delay === 10_000 ? 200 : delay));
  await expect(book()).rejects.toMatchObject({ outcome: 'unknown' });
  clock.mockRestore();
  expect(told).toEqual([]);
  await waitFor(() => expect(told).toEqual([{ kind: 'booked' }]), { timeout: 5000 });
});

test('Whoever comes back to the app after a booking in doubt hears of it', async () => {
  await bookInDoubt({ apply: true });
  await autoLogin(true);
  await waitFor(() => expect(told).toEqual([{ kind: 'booked' }]));
});

test('When the session has ended too, that is told once, and nothing is held back any longer', async () => {
  await bookInDoubt({ apply: true });
  await sandbox.plan({ ...ask, drop: true, times: 2 });
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + SESSION_MS + 1000);
  await expect(lookUp()).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  clock.mockRestore();
  expect(told).toEqual([{ kind: 'booked', isLost: true }]);
  await lookUp();
});

/** The server forgets who was there and what was under way. The phone keeps its notes. */
const endSession = () => invalidateUserSession(true, { signOut: new AbortController().signal });

test('A booking that was refused is not in doubt, though the session of its member has ended for good', async () => {
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
  await chooseCar();
  await httpClient.post(`${CONFIG.TOVO_ORIGIN_URL}session/invalidate`, {}, { headers: usualHeaders });
  await expect(book()).rejects.toMatchObject({ code: '409' });
  expect(told).toEqual([]);
});

test('A member whose booking stands hears nothing of a session that was lost with the answer', async () => {
  fillPorts({ recheckSession });
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: true });
  setReservationFlowStart(true);
  const { booking } = await beginToBook();
  await httpClient.post(`${CONFIG.TOVO_ORIGIN_URL}session/invalidate`, {}, { headers: usualHeaders });
  await booking;
  await runningCheck();
  expect(selectModalVisible(globalState())).not.toBe('sessionTimeout');
  setReservationFlowStart(false);
  fillPorts({ recheckSession: () => {} });
});

test.each([
  ['after a booking in doubt', () => bookInDoubt({ apply: true })],
  ['while they book', async () => void (await beginToBook()).booking.catch(() => undefined)],
])('Who signs out %s hears at once that nobody can tell', async (_, leaveInDoubt) => {
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
  await leaveInDoubt();
  const end = handleSignOut();
  expect(told).toEqual([{ kind: 'booked', isLost: true }]);
  await end;
});

test('A member whose session ends for good hears that nobody can tell', async () => {
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
  await bookInDoubt({ apply: true });
  await endSession();
  await autoLogin(true);
  expect(told).toEqual([{ kind: 'booked', isLost: true }]);
  await lookUp();
});

describe('When the session ends before it is known whether a booking was changed', () => {
  const seat = async () => {
    reservation.updateExtras({ code: 'CST', quantity: 1 });
    await reservation.updateReservation();
  };
  const address = async () => reservation.setDriverEmail('new@example.com');
  const lost = { kind: 'changed', number: '70031', isLost: true } as const;

  test.each<[what: string, change: () => Promise<void>, apply: boolean, outcome: unknown, news: LateNews[]]>([
    ['it was changed', seat, true, 'done', []],
    ['it stands as before, and is not booked anew', seat, false, 'RESERVATION_SESSION_EXPIRED', []],
    ['nobody can tell what does not show', address, true, 'ERR_CANCELED', [lost]],
  ])('%s', async (_, change, apply, outcome, news) => {
    await loginService({ username: 'alice@example.com', password: 'Secret123', remember_credentials: true });
    await booking.retrieveReservation({ confirmationNumber: '70031', firstName: 'Alice', lastName: 'Jones' });
    await reservation.modifyStart();
    await change();
    const send = () => commitBooking(makeCommitBody).then(() => 'done', codeOf);
    await sandbox.plan({ ...commit, drop: true, apply });
    await sandbox.plan({ ...ask, drop: true });
    await send();
    // Behind the back of the app.
    await httpClient.post(`${CONFIG.TOVO_ORIGIN_URL}session/invalidate`, {}, { headers: usualHeaders });

    expect(await send()).toBe(outcome);
    expect(told).toEqual(news);
    expect((await sandbox.log()).filter(({ path }) => path === commit.path)).toHaveLength(1);
  });
});
const codeOf = ({ code }: { code?: string }) => code;

/** What it holds in memory goes. The note on the phone stays. */
function closeApp() {
  const note = readTrip();
  forgetOpenTries();
  if (note) noteTrip(note);
}

describe('Who closes the app after a booking in doubt', () => {
  const signIn = () =>
    loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: true });

  const comeBackSignedOut = async () => {
    await signIn();
    await bookInDoubt({ apply: true });
    closeApp();
    await invalidateUserSession();
    await logout();
    await followUpTrip();
  };

  test.each([
    ['pressed once', false],
    ['pressed again with another name', true],
  ])('hears that the car is booked: %s', async (_, isPressedAgain) => {
    await bookInDoubt({ apply: true });
    if (isPressedAgain) {
      await sandbox.plan({ ...ask, drop: true });
      await expect(book('Dale')).rejects.toMatchObject({ alternativeError: 'ERR_NETWORK' });
    }
    closeApp();
    await followUpTrip();
    expect(told).toEqual([{ kind: 'booked' }]);
  });

  test('sees the booking again as a member', async () => {
    await signIn();
    await bookInDoubt({ apply: true });
    await endSession();
    await signIn();
    await followUpTrip();
    expect(told).toEqual([{ kind: 'booked' }]);
    expect((await held()).prax.reservation).toMatchObject({ pickup_time: sampleTrip.pickup_time });

    await followUpTrip();
    expect(told).toHaveLength(1);
  });

  test('hears nothing as a guest, but once signed in again', async () => {
    await comeBackSignedOut();
    await lookUp();
    expect(told).toEqual([]);
    await signIn();
    await followUpTrip();
    expect(told).toEqual([{ kind: 'booked' }]);
  });

  describe('and finds themselves signed out', () => {
    beforeEach(comeBackSignedOut);

    test.each([
      ['nothing begun', async () => undefined],
      ['the same trip half made once more', chooseCar],
    ])('hears of it after signing in, with %s', async (_, begin) => {
      await begin();
      await signIn();
      await followUpWaitingTrip();
      expect(told).toEqual([{ kind: 'booked' }]);
    });

    test('leaves in peace who books now, also when their session is renewed', async () => {
      await loginService({
        username: 'alice@example.com',
        password: 'Secret123',
        remember_credentials: true,
      });
      const { booking } = await beginToBook();
      await followUpWaitingTrip();
      await booking;
      expect(told).toEqual([]);
    });
  });

  test('is signed in again for it, if need be at the next try', async () => {
    await signIn();
    await bookInDoubt({ apply: true });
    await endSession();
    await sandbox.plan({ method: 'POST', path: 'profile/login/rememberme', drop: true });
    await followUpTrip();
    expect(told).toEqual([]);
    await expect(lookUp()).rejects.toMatchObject({ code: 'ERR_CANCELED' });
    expect(told).toEqual([{ kind: 'booked' }]);
  });

  test.each<[what: string, apply: boolean, news: LateNews[]]>([
    ['hears of the booking', true, [{ kind: 'booked', isSignedOut: true }]],
    ['hears nothing when there is none', false, []],
  ])('%s, though that start signs them out', async (_, apply, news) => {
    await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: false });
    await bookInDoubt({ apply });
    closeApp();
    forgetMemberInSight();
    await autoLogin(false);
    await followUpTrip();
    expect(told).toEqual(news);
  });

  test('hears that nobody can tell when somebody else is there by now', async () => {
    await bookInDoubt({ apply: true });
    await endSession();
    await sandbox.plan({ ...ask, drop: true });
    await followUpTrip();
    await signIn();
    await expect(reservation.initiateReservation({ payload: sampleTrip })).rejects.toMatchObject({
      code: 'ERR_CANCELED',
    });
    expect(told).toEqual([{ kind: 'booked', isLost: true }]);
  });

  test('waits for an answer no longer than a session lasts, from the start on', async () => {
    await signIn();
    await bookInDoubt({ apply: true });
    await endSession();
    await signIn();
    await sandbox.plan({ method: 'GET', path: 'trips/*', status: 500, times: 9 });
    await followUpTrip();
    await expect(lookUp()).rejects.toMatchObject({ alternativeError: 'ERR_NETWORK' });
    const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + SESSION_MS + 1000);
    await expect(lookUp()).rejects.toMatchObject({ code: 'ERR_CANCELED' });
    clock.mockRestore();
    expect(told).toEqual([{ kind: 'booked', isLost: true }]);
  });

  test('hears as a guest that nobody can tell, once', async () => {
    await bookInDoubt({ apply: true });
    await endSession();
    await followUpTrip();
    await followUpTrip();
    expect(told).toEqual([{ kind: 'booked', isLost: true }]);
  });
});
