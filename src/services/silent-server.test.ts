/** @jest-environment node */
import { CONFIG } from '@/client-library/config/config';
import { httpClient } from '@/client-library/request/http-client';
import { usualHeaders } from '../../sandbox/testing';
import { services } from '@/client-library/services';
import { fillPorts } from '@/foundation/ports';
import { startClock } from '@/client-library/testing';
import { loadCountries } from '@/hooks/useCountries';
import { sampleTrip, startAppSandbox, type AppSandbox } from '@/services/testing';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { changePerson } from '@/state/person';
import { selectInitiateReservation } from '@/state/selectors/initiate';
import { selectUpgradeCarClassDetails } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { selectAllPaymentMethods } from '@/state/selectors/profile-session';
import {
  endStart,
  forgetMemberInSight,
  isBookingUnread,
  isSignedIn,
  isSignOutPending,
  isStartOpen,
  openStart,
} from '@/state/session-gate';
import { fetchBranchToBook } from './booking/branch-records';
import { chooseProtection } from './booking/check-in-changes';
import { commitCheckIn } from './booking/check-in-commit';
import { chooseClass } from './booking/choose-class';
import { commitBooking, makeCommitBody } from './booking/commit';
import { ofBooking } from './booking/own-records';
import {
  initiateReservation,
  modifyStart,
  setCarClass,
  setReservationInitiateLocation,
  updateReservation,
} from './booking/reservation';
import { clearCheckInSession } from './booking/unfinished-flows';
import * as booking from './calls/booking';
import { validateDeeplink } from './calls/content';
import { updateDriverInfo } from './calls/profile';
import { getCurrentSession, invalidateUserSession, loginService } from './calls/session';
import { changePaymentMethod } from './payment-methods';
import { autoLogin, recheckSession } from './session';
import { trackCheck } from './session-check';
import { cancelService, CancelServicesKey, performAppRequest, type CallOptions } from './request';
import { forgetTries, mayStillHappen } from './in-doubt';
import { sendOnce } from './lost-answer';
import { inTurn, watchTurns } from './turns';

// On a weak line the phone counts as connected, and the server keeps silent for a minute. People do something else.

let sandbox: AppSandbox;

const stopClock = startClock();
const { setTimeout: wait } = globalThis;
beforeAll(async () => {
  sandbox = await startAppSandbox();
  fillPorts({ tellLateNews: () => undefined });
});
let began: number;
beforeEach(() => {
  began = Date.now();
  sandbox.reset();
  changePerson();
  hideModal();
  // A second lasts 20 milliseconds for who waits.
  const quick = (delay = 0) => (delay >= 2000 && delay < HANGS_MS ? delay / 50 : delay);
  jest.spyOn(globalThis, 'setTimeout').mockImplementation((act, delay) => wait(act, quick(delay)));
});
afterEach(() => {
  jest.mocked(setTimeout).mockRestore();
  // Nobody has waited for what hangs.
  expect(Date.now() - began).toBeLessThan(HANGS_MS);
});
afterAll(async () => {
  sandbox.close();
  // What was left under way has ended with it.
  await new Promise(resolve => wait(resolve, 100));
  stopClock();
});

const FIRST_NAME = 'prax.profile.profile.basic_profile.first_name';

const HANGS_MS = 20_000;
/** The next answer takes longer than a test, unless it says how long. */
const hang = (method: 'GET' | 'POST', path: string, delayMs = HANGS_MS) =>
  sandbox.plan({ method, path, delayMs });
const signIn = (name: string) =>
  loginService({ username: `${name}@example.com`, password: 'Secret123', remember_credentials: false });
const lookUp = (number: string) =>
  booking.retrieveReservation({ confirmationNumber: number, firstName: 'Ann', lastName: 'Lee' });
const search = () => initiateReservation({ payload: sampleTrip });
/** Somebody presses, and leaves before the answer. */
async function leave(call: Promise<unknown>) {
  const end = call.then(
    () => 'done',
    () => 'failed',
  );
  await new Promise(resolve => wait(resolve, 50));
  return { end };
}
const LATE = 300;
/** The next request of this path comes late, unless it is broken off before. */
function delayOnTheWay(path: string, delayMs = LATE): void {
  const { request: requests } = httpClient.interceptors;
  const own = requests.use(request => {
    if (!request.url?.endsWith(path)) return request;
    requests.eject(own);
    return new Promise(resolve => wait(() => resolve(request), delayMs));
  });
}

/** What was given up reaches the server only now. */
const sendLate = (path: string, body: object) =>
  httpClient.post(`${CONFIG.TOVO_ORIGIN_URL}${path}`, body, { headers: usualHeaders });

const sent = async () => (await sandbox.log()).map(({ path }) => path);
test('Only changes that can meet wait for each other', async () => {
  await signIn('ann');
  const [card] = selectAllPaymentMethods(globalState());
  await hang('POST', 'rentalTicket/session/clear');
  await leave(booking.modifyReturnDiscard());
  const others = [changePaymentMethod(card?.payment_reference_id ?? '', { alias: 'Mine' }), search()];
  // Not even for the ten seconds.
  jest.mocked(setTimeout).mockImplementation((act, delay) => wait(act, delay));
  await Promise.all(others);
});

test('What only opens something gives way to who comes after it, and is looked at then', async () => {
  await hang('GET', 'reservations/retrieve');
  const { end } = await leave(lookUp('70001'));
  await search();
  expect(await end).toBe('failed');
  expect(isBookingUnread()).toBe(false);
  const { prax } = (await getCurrentSession()) as { prax: { reservation?: object } };
  expect(prax.reservation).not.toHaveProperty('confirmation_number');
  // Nobody hears of what they have left.
  await new Promise(resolve => wait(resolve, 150));
  expect(selectModalVisible(globalState())).toBe('');
});

test.each([
  ['POST', 'reservations/modify/start', () => modifyStart()],
  ['GET', 'content/taxes', () => booking.fetchTaxAndFees()],
  // It would complete with its failure.
  ['GET', 'session/current', () => getCurrentSession(true)],
] as const)('Who waits no longer for %s %s gives it up, and hears nothing', async (method, path, ask) => {
  await lookUp('70001');
  await hang(method, path);
  const giveUp = watchTurns();
  const call = ask();
  await leave(call);
  giveUp();
  await expect(call).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  await new Promise(resolve => wait(resolve, 150));
  expect(selectModalVisible(globalState())).toBe('');
});

test('The countries, which later pages need, come although somebody leaves a wait meanwhile', async () => {
  await sandbox.plan({ method: 'GET', path: 'location/countries-sorted-by-name', delayMs: LATE });
  const giveUp = watchTurns();
  const countries = loadCountries();
  await leave(countries);
  giveUp();
  expect(await countries).toBe(true);
});

test('Who has saved something hears of it, though they no longer wait for what follows', async () => {
  await lookUp('70001');
  await sandbox.plan({ method: 'GET', path: 'content/taxes', delayMs: LATE });
  const giveUp = watchTurns();
  const change = booking
    .cancelReservation({ confirmation_number: '70001' })
    .then(() => booking.fetchTaxAndFees());
  await leave(change);
  expect(giveUp()).toBe(false);
  await change;
});

test('Whoever goes on with a booking after that has it opened again', async () => {
  await lookUp('70001');
  await hang('GET', 'reservations/retrieve');
  await leave(lookUp('70007'));
  await modifyStart({ of: ofBooking({ confirmationNumber: '70001', firstName: 'Ann', lastName: 'Lee' }) });
  const calls = await sent();
  expect(calls[calls.indexOf('reservations/modify/start') - 1]).toBe('reservations/retrieve');
  expect(calls.filter(path => path === 'reservations/retrieve')).toHaveLength(3);
});

test('A record that was opened late after all is not taken for the one in sight', async () => {
  await hang('GET', 'reservations/retrieve');
  await leave(lookUp('70007'));
  await lookUp('70001');
  // What was given up reaches the server only now.
  const late = { confirmationNumber: '70007', firstName: 'Ann', lastName: 'Lee' };
  await httpClient.get(`${CONFIG.TOVO_ORIGIN_URL}reservations/retrieve`, {
    params: late,
    headers: usualHeaders,
  });
  await modifyStart({ of: ofBooking({ ...late, confirmationNumber: '70001' }) });
  expect(selectReservationSession(globalState()).confirmationNumber).toBe('70001');
});

test('Nobody books the days of a search that was given up, and comes late, without a word', async () => {
  await hang('POST', 'reservations/initiate');
  await leave(search());
  const later = sampleTrip.return_time.replace('T10', 'T15');
  await initiateReservation({ payload: { ...sampleTrip, return_time: later } });
  await sendLate('reservations/initiate', sampleTrip);
  await expect(chooseClass({ code: 'ECAR' })).rejects.toMatchObject({ code: 'OFFER_CHANGED' });
  await chooseClass({ code: 'ECAR' });
});

test('Nobody checks in with a protection that was given up, and comes late, without a word', async () => {
  await booking.fetchCheckin({ confirmation_number: '70001', first_name: 'Ann', last_name: 'Lee' });
  await hang('POST', 'ticket/extras/protections');
  await leave(chooseProtection({ code: 'CDW', quantity: 1 }));
  await chooseProtection({ code: 'CDW', quantity: 0 });
  await sendLate('ticket/extras/protections', { extras: [{ code: 'CDW', quantity: 1 }] });
  await expect(commitCheckIn()).rejects.toMatchObject({ code: 'OFFER_CHANGED' });
  expect(await sent()).not.toContain('ticket/commit');
});

test('Nobody completes the check-in of a link that was given up, and comes late', async () => {
  await hang('GET', 'deeplink/v3');
  await leave(validateDeeplink({ path: 'checkin', token: 'T-70001' }));
  await booking.fetchCheckin({ confirmation_number: '70007', first_name: 'Ann', last_name: 'Lee' });
  await httpClient.get(`${CONFIG.TOVO_ORIGIN_URL}deeplink/v3?path=checkin&token=T-70001`, {
    headers: usualHeaders,
  });
  await expect(commitCheckIn()).rejects.toMatchObject({ code: 'RESERVATION_SESSION_EXPIRED' });
  expect(await sent()).not.toContain('ticket/commit');
});

test('Who presses again after a long wait gets on', async () => {
  await search();
  await hang('POST', 'reservations/selectCarClass');
  const { end } = await leave(chooseClass({ code: 'ECAR' }));
  await chooseClass({ code: 'ECAR' });
  expect(await end).toBe('failed');
});

test('Nothing is booked any more once somebody has begun something else', async () => {
  await search();
  await setCarClass({ code: 'ICAR' });
  await sandbox.plan({ method: 'POST', path: 'reservations/extras/update', drop: true });
  await updateReservation().catch(() => undefined);
  await hang('GET', 'session/current');
  const { end } = await leave(commitBooking(makeCommitBody));
  await search();
  expect(await end).toBe('failed');
  expect(await sent()).not.toContain('reservations/commit');
});

test('Nothing is booked for who has left the wait before it is known that they are still there', async () => {
  await signIn('ann');
  await search();
  await setCarClass({ code: 'ICAR' });
  let answer = () => {};
  void trackCheck(new Promise(resolve => (answer = resolve)));
  const giveUp = watchTurns();
  const { end } = await leave(commitBooking(makeCommitBody));
  giveUp();
  answer();
  expect(await end).toBe('failed');
  expect(await sent()).not.toContain('reservations/commit');
});

test.each<[string, (part: CallOptions) => Promise<CallOptions>]>([
  [
    'comes late',
    async part => {
      await new Promise(resolve => wait(resolve, LATE));
      return part;
    },
  ],
  [
    'has to open its booking first',
    async part => {
      await hang('GET', 'reservations/retrieve');
      return { ...part, of: ofBooking({ confirmationNumber: '70007', firstName: 'Ann', lastName: 'Lee' }) };
    },
  ],
])('What has lost its turn, and %s, saves nothing any more', async (_, prepare) => {
  await lookUp('70001');
  const onEnd = jest.fn();
  const change = {
    name: 'cancel 70001',
    matter: 'booking' as const,
    holds: { news: { kind: 'booked' as const }, onEnd },
    send: async (part: CallOptions) =>
      booking.cancelReservation({ confirmation_number: '70001' }, await prepare(part)),
    ask: (part: CallOptions) => getCurrentSession(true, part),
    isDone: () => false,
  };
  const { end } = await leave(sendOnce(change));
  await search();
  expect(await end).toBe('failed');
  expect(await sent()).not.toContain('reservations/cancel');
  // Else the next start of the app would ask about it.
  expect(onEnd).toHaveBeenCalled();
});

test('A press that outlasts an earlier one is still asked about', async () => {
  const change = {
    name: 'twice',
    matter: 'booking' as const,
    send: () => Promise.reject({ alternativeError: 'ERR_NETWORK' }),
    ask: () => Promise.reject({ alternativeError: 'ERR_NETWORK' }),
    isDone: () => false,
  };
  // It ends after the first press has given up, and before the second one does.
  void inTurn('booking', async ({ turn }) => {
    if (turn) turn.isForGood = true;
    await new Promise(resolve => wait(resolve, 250));
  });
  const { end: first } = await leave(sendOnce(change));
  await new Promise(resolve => wait(resolve, 50));
  const { end: second } = await leave(sendOnce(change));
  expect([await first, mayStillHappen('twice'), await second, mayStillHappen('twice')]).toEqual([
    'failed',
    false,
    'failed',
    true,
  ]);
  forgetTries('twice');
});

test('What only waits for its turn breaks nothing off', async () => {
  await hang('GET', 'reservations/retrieve', 1500);
  const { end } = await leave(lookUp('70001'));
  const waiting = inTurn('booking', async () => {}, {}, { changesNothing: true });
  await expect(waiting).rejects.toMatchObject({ alternativeError: 'ERR_NETWORK' });
  expect(await end).toBe('done');
});

test('What saves something comes to its end, and who comes after it hears so', async () => {
  await lookUp('70001');
  await hang('POST', 'reservations/cancel', 1500);
  const { end } = await leave(booking.cancelReservation({ confirmation_number: '70001' }));
  await expect(search()).rejects.toMatchObject({ alternativeError: 'ERR_NETWORK' });
  expect(await sent()).not.toContain('reservations/initiate');
  expect(await end).toBe('done');
});

test('The next member waits for nothing that the last one has left', async () => {
  await signIn('alice');
  await booking.retrieveReservation({ confirmationNumber: '70031', firstName: 'Alice', lastName: 'Jones' });
  await hang('POST', 'profile/modify');
  await leave(updateDriverInfo({ isSpecialOffers: true }));
  await signIn('carl');
  expect(await getCurrentSession()).toHaveProperty(FIRST_NAME, 'Carl');
  expect(await getCurrentSession()).not.toHaveProperty('prax.reservation.confirmation_number');
});

describe('After a start without an answer', () => {
  beforeEach(openStart);
  afterEach(() => {
    endStart();
    // The app never breaks it off.
    cancelService(CancelServicesKey.loginRememberMe);
  });

  test('nothing begins before it is known who is there', async () => {
    await expect(lookUp('70001')).rejects.toMatchObject({ alternativeError: 'ERR_NETWORK' });
    expect(await sent()).toEqual([]);
    fillPorts({ autoLogin: async () => endStart() });
    await lookUp('70001');
  });

  test('the next member finds nothing of the last one, whom the app has not seen', async () => {
    endStart();
    await signIn('alice');
    await booking.retrieveReservation({ confirmationNumber: '70031', firstName: 'Alice', lastName: 'Jones' });
    forgetMemberInSight();
    openStart();
    // The server doesn't say.
    fillPorts({ autoLogin: async () => undefined });
    await signIn('carl');
    expect(await getCurrentSession()).not.toHaveProperty('prax.reservation.confirmation_number');
  });

  test.each([
    ['GET', 'session/current'],
    ['POST', 'profile/login/rememberme'],
  ] as const)('another question may be answered than that of %s %s', async (method, path) => {
    endStart();
    const ann = { username: 'ann@example.com', password: 'Secret123', remember_credentials: true };
    await loginService(ann);
    await invalidateUserSession();
    await hang(method, path);
    await leave(autoLogin(false));
    const ask = () => autoLogin(true).then(isSignedIn);
    const questions = [ask(), leave(Promise.resolve()).then(ask)];
    expect([...(await Promise.all(questions)), isStartOpen()]).toEqual([true, true, false]);
    // Its cookie may work only once.
    expect((await sent()).filter(call => call === 'profile/login/rememberme')).toHaveLength(1);
  });

  test('the server is asked anew, though nobody waits for that', async () => {
    await hang('GET', 'session/current');
    await autoLogin(false);
    expect(isStartOpen()).toBe(false);
  });

  test.each([
    ['each answer takes longer than they wait', { delayMs: 500, times: 99 }],
    ['the first questions are never answered', { delayMs: HANGS_MS, times: 2 }],
  ])('people get on with their third press, though %s', async (_, line) => {
    fillPorts({ autoLogin });
    await sandbox.plan({ method: 'GET', path: 'session/current', ...line });
    const pressed: string[] = [];
    for (let press = 0; press < 3; press += 1) pressed.push(await (await leave(search())).end);
    expect(pressed).toEqual(['failed', 'failed', 'done']);
  });
});

test('Who comes back after their session has ended gets on, although they are signed in again late', async () => {
  fillPorts({ recheckSession });
  await loginService({ username: 'ann@example.com', password: 'Secret123', remember_credentials: true });
  await invalidateUserSession();
  // After fourteen seconds.
  delayOnTheWay('profile/login/rememberme', 280);
  void autoLogin(true);
  await updateDriverInfo({ isSpecialOffers: true });
  expect((await sent()).filter(call => call === 'profile/login/rememberme')).toHaveLength(1);
});

test.each(['session/invalidate', 'ticket/session/clear'])(
  'Who signs in while a guest has %s under way stays signed in',
  async path => {
    await booking.fetchCheckin({ confirmation_number: '70001', first_name: 'Ann', last_name: 'Lee' });
    delayOnTheWay(path);
    const { end } = await leave(clearCheckInSession());
    await signIn('alice');
    await end;
    await new Promise(resolve => wait(resolve, LATE));
    expect(await getCurrentSession()).toHaveProperty('tovo.logged_in', true);
  },
);

test('Nor does a session end that is to end while they sign in', async () => {
  await booking.fetchCheckin({ confirmation_number: '70001', first_name: 'Ann', last_name: 'Lee' });
  await sandbox.plan({ method: 'POST', path: 'ticket/session/clear', delayMs: 150 });
  delayOnTheWay('profile/login');
  delayOnTheWay('session/invalidate');
  const { end } = await leave(clearCheckInSession());
  await signIn('alice');
  await end;
  await new Promise(resolve => wait(resolve, LATE));
  expect(await getCurrentSession()).toHaveProperty('tovo.logged_in', true);
});

test('A sign-in that somebody has left never takes the place of the next one', async () => {
  delayOnTheWay('profile/login');
  const { end } = await leave(signIn('carl'));
  await signIn('alice');
  expect(await end).toBe('failed');
  await new Promise(resolve => wait(resolve, LATE));
  expect(await getCurrentSession()).toHaveProperty(FIRST_NAME, 'Alice');
});

test('Nothing is saved for somebody whose sign-in was left, and comes late', async () => {
  fillPorts({ autoLogin });
  delayOnTheWay('profile/login');
  const { end } = await leave(signIn('carl'));
  await signIn('alice');
  await end;
  // It was on its way already.
  const carl = { username: 'carl@example.com', password: 'Secret123', remember_credentials: true };
  await httpClient.post(`${CONFIG.TOVO_ORIGIN_URL}profile/login`, carl, { headers: usualHeaders });
  await expect(updateDriverInfo({ isSpecialOffers: true })).rejects.toMatchObject({ code: 'ERR_CANCELED' });
  expect(await sent()).not.toContain('profile/modify');
});

test('Who joins late takes the place of nobody', async () => {
  const payload = { username: 'carl@example.com', password: 'Secret123', remember_credentials: true };
  delayOnTheWay('profile/login');
  const { end } = await leave(
    performAppRequest('joins', { service: services.tovo.profile.login, data: { payload } }),
  );
  await signIn('alice');
  await end;
  expect(isSignedIn()).toBe(false);
  expect(await getCurrentSession()).toHaveProperty('tovo.logged_in', false);
});

test('Nobody sees the account of somebody else, whose sign-in has come late all the same', async () => {
  await signIn('alice');
  const carl = { username: 'carl@example.com', password: 'Secret123', remember_credentials: true };
  await httpClient.post(`${CONFIG.TOVO_ORIGIN_URL}profile/login`, carl, { headers: usualHeaders });
  await getCurrentSession();
  expect([isSignedIn(), isSignOutPending()]).toEqual([false, true]);
});

test.each([1, 2])('Nobody is signed in to a session that the last member has left open: %d', async times => {
  await signIn('alice');
  await booking.retrieveReservation({ confirmationNumber: '70031', firstName: 'Alice', lastName: 'Jones' });
  await sandbox.plan({ method: 'POST', path: 'session/invalidate', drop: true, times });
  await expect(signIn('carl')).rejects.toMatchObject({ alternativeError: 'ERR_NETWORK' });
  await signIn('carl');
  expect(await getCurrentSession()).not.toHaveProperty('prax.reservation.confirmation_number');
});

test('Nor is who leaves the wait for their sign-in while that session ends', async () => {
  await signIn('alice');
  await booking.retrieveReservation({ confirmationNumber: '70031', firstName: 'Alice', lastName: 'Jones' });
  await sandbox.plan({ method: 'POST', path: 'session/invalidate', delayMs: 150 });
  const giveUp = watchTurns();
  const { end } = await leave(signIn('carl'));
  giveUp();
  expect(await end).toBe('done');
  expect(await getCurrentSession()).not.toHaveProperty('prax.reservation.confirmation_number');
});

test('Who signs in to a new session is not signed out by what was asked before it began', async () => {
  await signIn('alice');
  await sandbox.plan({ method: 'POST', path: 'session/invalidate', delayMs: 50 });
  const tovo = { logged_in: false, remember_me_eligible: true };
  await sandbox.plan({ method: 'GET', path: 'session/current', body: { tovo, prax: {} }, delayMs: 100 });
  const ends = async () => (await sent()).filter(call => call === 'session/invalidate').length;
  const before = await ends();
  const signingIn = signIn('carl');
  while ((await ends()) === before);
  await Promise.all([signingIn, autoLogin(true)]);
  expect(isSignedIn()).toBe(true);
});

test.each<[string, 'GET', string, () => Promise<unknown>]>([
  ['the opening hours', 'GET', 'hours/1001', () => fetchBranchToBook('1001')],
  ['the classes of a country', 'GET', 'vehicles/categories', () => fetchBranchToBook('1001', 'DE')],
  [
    'the offer of a better car',
    'GET',
    'reservations/upgrade/rates',
    async () => {
      await search();
      await booking.selectVehicleAndUpdateRes({ code: 'ECAR' });
    },
  ],
])('For %s nobody waits long', async (_, method, path, open) => {
  await hang(method, path);
  await open();
  expect((await sent()).some(call => call.startsWith(path))).toBe(true);
});

test('A better car is offered once that is known, and no other one is chosen by it', async () => {
  const upgrades = 'reservations/upgrade/rates';
  /** After a late answer the session is read once more. */
  const countReads = async () => (await sent()).filter(path => path === 'session/current').length;
  const comeLate = async (times: number) => {
    while ((await countReads()) < times) await new Promise(resolve => wait(resolve, 50));
    await new Promise(resolve => wait(resolve, 100));
  };
  await search();
  delayOnTheWay(upgrades);
  await booking.selectVehicleAndUpdateRes({ code: 'ECAR' });
  await comeLate(1);
  expect(selectUpgradeCarClassDetails(globalState())).toMatchObject([{ code: 'ICAR' }]);

  const { session } = await setCarClass({ code: 'ECAR' });
  await sandbox.plan({ method: 'GET', path: upgrades, delayMs: LATE, body: { session } });
  await sandbox.plan({ method: 'GET', path: 'session/current', drop: true });
  await booking.selectVehicleAndUpdateRes({ code: 'ECAR' });
  await setCarClass({ code: 'FCAR' });
  await comeLate(2);
  expect(selectReservationSession(globalState()).carClassDetails?.code).toBe('FCAR');
});

test('A better car is also offered when the session is read before it is found', async () => {
  await search();
  delayOnTheWay('reservations/upgrade/rates', 30);
  const change = booking.selectVehicleAndUpdateRes({ code: 'ECAR' }, false);
  while (!selectReservationSession(globalState()).carClassDetails)
    await new Promise(resolve => wait(resolve, 1));
  await getCurrentSession(true);
  await change;
  expect(selectUpgradeCarClassDetails(globalState())).toMatchObject([{ code: 'ICAR' }]);
});

test('A branch is taken although nothing answers with its opening hours', async () => {
  await sandbox.plan({ method: 'GET', path: 'hours/*', delayMs: 20_000, times: 99 });
  const { location } = await fetchBranchToBook('1005');
  await setReservationInitiateLocation(location, 'pickup');
  await setReservationInitiateLocation({ id: '1007' }, 'return');
  const asked = (await sandbox.log()).filter(({ path }) => path.startsWith('hours'));
  expect(asked.map(({ path, answer }) => [path, answer])).toEqual([
    ['hours/1005', undefined],
    ['hours/1007', undefined],
  ]);
  expect(selectInitiateReservation(globalState())).toMatchObject({
    pickup_location_id: '1005',
    return_location_id: '1007',
  });
});

test('A guest has left a check-in wholly before the next search begins', async () => {
  await booking.fetchCheckin({ confirmation_number: '70001', first_name: 'Ann', last_name: 'Lee' });
  await sandbox.plan({ method: 'POST', path: 'ticket/session/clear', delayMs: 100 });
  const { end } = await leave(clearCheckInSession());
  await search();
  await end;
  const calls = await sent();
  expect(calls.indexOf('session/invalidate')).toBeLessThan(calls.indexOf('reservations/initiate'));
});
