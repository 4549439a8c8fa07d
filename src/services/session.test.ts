/** @jest-environment node */
import { sendOnce } from './lost-answer';
import { startAppSandbox, type AppSandbox } from '@/services/testing';
import { setCMFlowStart, setIsReturnModified, setPostOrCheckInFlowStart } from '@/state/slices/account';
import { setReservationFlowStart } from '@/state/slices/booking';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { fillPorts } from '@/foundation/ports';
import { key } from '@/state/selecting';
import { fetchTaxAndFees, prepayFlop } from './calls/booking';
import { getCurrentSession, invalidateUserSession, loginService, logout as signOut } from './calls/session';
import {
  autoLogin,
  catchUpWithSession,
  confirmRenter,
  recheckSession,
  forgetLastMember,
  handleSignOut,
  loseMember,
} from './session';
import { changePerson } from '@/state/person';
import { trackCheck } from './session-check';
import { isSignedIn, isSignOutPending, selectHasMember, setSignOutPending } from '@/state/session-gate';
import { getLoyaltyTier, setLoyaltyTier } from '@/foundation/preferences';
import {
  getStorageBoolean,
  getStorageString,
  getStoredCredentials,
  setStorageBoolean,
  setStorageString,
  setStoredCredentials,
} from '@/foundation/storage';
import { isReservationStarted, selectIsReturnModified } from '@/state/selectors/app-ui';
import { selectLoyaltyNumber } from '@/state/selectors/loyalty';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { store } from '@/state/store';
import { SAMPLE_PASSWORD } from '../../sandbox/data/people';

const setSignInType = jest.fn();
const leaveOnlyDashboard = jest.fn();
const takeBackOfMembers = jest.fn();
let sandbox: AppSandbox;

beforeAll(async () => {
  sandbox = await startAppSandbox();
  fillPorts({
    setSignInType,
    leaveOnlyDashboard,
    closeMemberPages: leaveOnlyDashboard,
    takeBackOfMembers,
    loseMember,
    forgetLastMember,
  });
});
beforeEach(() => {
  jest.clearAllMocks();
  hideModal();
  setSignOutPending(false);
  sandbox.reset();
});
afterAll(() => sandbox.close());

const shownModal = () => globalState().getIn(key('app.modal'));
const sentPaths = async () => (await sandbox.log()).map(({ path }) => path);
const refusal = {
  messages: [{ code: 'NO', message: 'No', priority: 'ERROR', display_as: 'alert' }],
} as const;
/** Fails also a silent call. */
const redirect = { goTo: { children: ['TIMEDOUT'] } };
const untilSent = async (path: string) => {
  while (!(await sentPaths()).includes(path)) await new Promise(setImmediate);
};
const signIn = () => loginService({ username: 'K1', password: 'secret', remember_credentials: false });
const planPost = (path: string, answer: object) => sandbox.plan({ method: 'POST', path, ...answer });
const answerSession = (tovo: object) =>
  sandbox.plan({ method: 'GET', path: 'session/current', body: { tovo, prax: {} } });

const current = 'session/current';
const rememberMe = 'profile/login/rememberme';
const login = 'profile/login';
const logout = 'profile/logout';
const invalidate = 'session/invalidate';
const taxes = 'content/taxes';
const kept = { logged_in: true, keep_me_logged_in_enabled: true };
const notKept = { logged_in: true, keep_me_logged_in_enabled: false };
const lost = { logged_in: false, remember_me_eligible: true };

describe('A start or return of the app', () => {
  test.each([
    ['start', 'keeps who wants to stay signed in', kept, [current], true],
    ['start', 'signs out who does not', notKept, [current, logout, invalidate], false],
    ['return', 'keeps both', notKept, [current], true],
    ['return', 'leaves a guest alone', { logged_in: false }, [current], false],
    // The sandbox knows no member here, so it refuses.
    [
      'start',
      'signs out whom the server does not remember after all',
      lost,
      [current, rememberMe, logout],
      false,
    ],
  ])('%s: %s', async (occasion, _, flags, calls, isSignedIn) => {
    await answerSession(flags);
    await autoLogin(occasion === 'return');
    expect(await sentPaths()).toEqual(calls);
    expect(setSignInType.mock.calls).toEqual(isSignedIn ? [['rememberMe']] : []);
  });

  test('a start closes nothing when it signs out who has not been seen yet', async () => {
    await handleSignOut();
    leaveOnlyDashboard.mockClear();
    await answerSession(notKept);
    await autoLogin(false);
    expect(leaveOnlyDashboard).not.toHaveBeenCalled();
  });

  test('signs a remembered member in again', async () => {
    await answerSession(lost);
    await planPost(rememberMe, { body: {} });
    await autoLogin(true);
    expect(await sentPaths()).toEqual([current, rememberMe]);
    expect(setSignInType).toHaveBeenCalledWith('rememberMe');
  });

  test.each([kept, lost])('never signs in who has signed out, whatever the server says', async flags => {
    setSignOutPending(true);
    await planPost(logout, { drop: true, times: 9 });
    await answerSession(flags);
    await autoLogin(true);
    expect(await sentPaths()).not.toContain(rememberMe);
    expect([setSignInType.mock.calls, isSignOutPending()]).toEqual([[], true]);
  });

  test.each([
    ['is lost', { drop: true }],
    ['is an error', { status: 500 }],
    ["can't be read", { body: [] }],
  ])('tries again when the answer to a remembered sign-in %s', async (_, trouble) => {
    await answerSession(lost);
    await planPost(rememberMe, trouble);
    await autoLogin(false);
    await answerSession(lost);
    await planPost(rememberMe, { body: {} });
    catchUpWithSession();
    while (!setSignInType.mock.calls.length) await new Promise(setImmediate);
    expect(await sentPaths()).toEqual([current, rememberMe, current, rememberMe]);
  });

  test('leaves a question alone that a screen has asked', async () => {
    await sandbox.plan({ method: 'GET', path: current, delayMs: 100, times: 2 });
    const questions = [getCurrentSession(), getCurrentSession()] as const;
    await questions[0];
    await autoLogin(true);
    expect(await questions[1]).toMatchObject({ tovo: { logged_in: false } });
  });

  test.each([
    ['tells whom the server does not remember', lost, 'networkErrorModal'],
    ['does not tell who wanted no lasting sign-in', notKept, ''],
  ])('%s that the network failed while signing out', async (_, flags, modal) => {
    await answerSession(flags);
    await planPost(logout, { drop: true });
    await autoLogin(false);
    await new Promise(resolve => setTimeout(resolve, 150));
    expect(shownModal()).toBe(modal);
  });

  test('runs once at a time, and again after a failure of each call', async () => {
    await Promise.all([autoLogin(true), autoLogin(true)]);
    await sandbox.plan({ method: 'GET', path: current, drop: true });
    await autoLogin(true);
    await answerSession(notKept);
    await planPost(logout, redirect);
    await autoLogin(false);
    expect(isSignOutPending()).toBe(true);
    await autoLogin(true);
    expect(await sentPaths()).toEqual([
      current,
      current,
      current,
      logout,
      invalidate,
      logout,
      invalidate,
      current,
    ]);
  });

  test.each([
    ['a remembered sign-in that is refused late', lost, [current, rememberMe, login]],
    ['the end of a sign-out', notKept, [current, logout, invalidate, login]],
  ])('lets who signs in by hand meanwhile stay, despite %s', async (_, flags, calls) => {
    const [, late = ''] = calls;
    await answerSession(flags);
    await planPost(late, { delayMs: 100 });
    await planPost(login, { body: {}, delayMs: 200 });
    const start = autoLogin(false);
    await untilSent(late);
    await signIn();
    await start;
    expect(await sentPaths()).toEqual(calls);
  });

  test.each([
    ['booked', setReservationFlowStart],
    ['returned a car', setCMFlowStart],
    ['checked in', setPostOrCheckInFlowStart],
  ])('tells who %s that the server has forgotten it', async (_, setStarted) => {
    setStarted(true);
    await autoLogin(false);
    expect(shownModal()).toBe('');
    await autoLogin(true);
    expect(shownModal()).toBe('sessionTimeout');
    setStarted(false);
  });
});

describe('Who signs in by hand stays signed in', () => {
  beforeEach(() => planPost(login, { body: { tovo: kept, prax: {} }, delayMs: 50, times: 2 }));
  afterEach(() => expect(globalState().getIn(key('nuvi.session.tovo.logged_in'))).toBe(true));

  test('while a sign-out still ends the old session', async () => {
    await planPost('session/invalidate', { delayMs: 150 });
    const signedOut = handleSignOut();
    await untilSent('session/invalidate');
    await Promise.all([signIn(), signedOut]);
  });

  test('while the app starts and the server refuses a sign-out that it missed', async () => {
    setSignOutPending(true);
    await answerSession(notKept);
    await planPost(logout, { body: refusal, delayMs: 50 });
    const start = autoLogin(false);
    await untilSent(logout);
    await Promise.all([signIn(), start]);
  });
});

describe('An answer that was on its way', () => {
  const session = () => globalState().getIn(key('nuvi.session')) as { toJS: () => object } | undefined;
  /** Asks for something, and gets the answer only after what happens meanwhile. */
  const during = async (happens: () => Promise<unknown>, tovo: object) => {
    const body = { session: { tovo, prax: { reservation: { id: 'new' } } } };
    await sandbox.plan({ method: 'GET', path: 'content/taxes', body, delayMs: 200 });
    const answer = fetchTaxAndFees();
    await untilSent('content/taxes');
    const outcome = answer.then(
      () => 'told',
      ({ code }: { code: string }) => code,
    );
    await happens();
    return outcome;
  };
  const signInAs = async (tovo: object) => {
    await planPost(login, { body: { tovo, prax: {} } });
    await signIn();
  };

  test('tells nothing of who has signed out since', async () => {
    await signInAs(kept);
    await during(() => handleSignOut(), kept);
    expect(session()).toBeUndefined();
  });

  test('never signs out who has signed in since', async () => {
    await during(() => signInAs(kept), { logged_in: false });
    expect(session()?.toJS()).toEqual({ tovo: kept, prax: {} });
  });

  test('shows nobody as signed in until the server has heard of the sign-out', async () => {
    setSignOutPending(true);
    await planPost(logout, { drop: true, times: 9 });
    await during(async () => undefined, kept);
    expect(session()?.toJS()).toEqual({
      tovo: { ...kept, logged_in: false },
      prax: { reservation: { id: 'new' } },
    });
  });
});

describe('Nobody sees what a member has left open, while the server hears late of their sign-out', () => {
  const rental = { ticket: { ticket_number: 'RA4' } };

  test('when it has missed that before', async () => {
    setSignOutPending(true);
    await planPost(logout, { body: { session: { tovo: { logged_in: false }, prax: {}, rental } } });
    await planPost(invalidate, { delayMs: 200 });
    const call = fetchTaxAndFees();
    await untilSent(invalidate);
    expect(selectRentalTicket(globalState())).toBeUndefined();
    await call;
  });

  test('when the app starts, and they wanted no lasting sign-in', async () => {
    await sandbox.plan({ method: 'GET', path: current, body: { tovo: notKept, prax: {}, rental } });
    await planPost(logout, { delayMs: 200 });
    const start = autoLogin(false);
    await untilSent(logout);
    expect(selectRentalTicket(globalState())).toBeUndefined();
    await start;
  });
});

const ann = { profile: { basic_profile: { loyalty_data: { loyalty_number: 'K2' } } } };
const asAnn = { body: { session: { tovo: kept, prax: { profile: ann } } } };

test('Nobody counts as a member without a profile, not even while they sign out to confirm who they are', async () => {
  await planPost(login, asAnn);
  await signIn();
  const seen: unknown[] = [];
  const stop = store.subscribe(() =>
    seen.push(selectHasMember(globalState()) && selectLoyaltyNumber(globalState())),
  );
  await signOut();
  stop();
  expect(new Set(seen)).toEqual(new Set(['K2', false]));
});

test.each([
  ['nobody can be signed in again', { logged_in: false }, undefined, 1],
  ['the server refuses to sign them in again', lost, { body: refusal }, 1],
  ['nobody knows whether it would', lost, { status: 500 }, 0],
  ['they are signed in again', lost, asAnn, 0],
])('When a session has ended and %s, a member is in sight as before or not at all', async (...row) => {
  const [, flags, answer, closed] = row;
  await planPost(login, asAnn);
  await signIn();
  if (answer) await planPost(rememberMe, answer);
  await planPost(logout, { status: 500 });
  await answerSession(flags);
  await autoLogin(true);
  expect(leaveOnlyDashboard).toHaveBeenCalledTimes(closed);
  expect(selectLoyaltyNumber(globalState())).toBe(closed ? '' : 'K2');

  // Guests come and go without a word.
  await answerSession({ logged_in: false });
  await autoLogin(true);
  await autoLogin(true);
  expect(leaveOnlyDashboard).toHaveBeenCalledTimes(1);
});

test.each([
  ['Ann herself', 'K2', false, true],
  ['Ann after a sign-out', 'K2', true, true],
  ['Carl in her place', 'K3', false, false],
  ['Carl after her sign-out', 'K3', true, false],
])('What the phone keeps of Ann when %s signs in', async (_, username, signsOut, isKept) => {
  const signInAs = (name: string) =>
    loginService({ username: name, password: SAMPLE_PASSWORD, remember_credentials: false });
  await signInAs('K2');
  setStoredCredentials({ username: 'K2', password: SAMPLE_PASSWORD });
  setStorageBoolean('hasOptedInBiometricSignIn', true);
  setStorageBoolean('firstTimeSignIn', false);
  setLoyaltyTier('Silver');
  setIsReturnModified(true);
  setReservationFlowStart(true);
  takeBackOfMembers.mockClear();
  if (signsOut) await handleSignOut();
  await signInAs(username);

  expect([getStorageBoolean('hasOptedInBiometricSignIn'), getStorageBoolean('firstTimeSignIn')]).toEqual(
    isKept ? [true, false] : [null, null],
  );
  expect(getStoredCredentials() !== null).toBe(isKept);
  // Her reminders go also when her session was over before.
  expect(takeBackOfMembers).toHaveBeenCalledTimes(isKept ? 0 : 1);
  // News of a tier or a changed return is for who is still there, and so is an open booking.
  const isThere = isKept && !signsOut;
  const state = globalState();
  expect([getLoyaltyTier(), selectIsReturnModified(state), isReservationStarted(state)]).toEqual([
    isThere ? 'Silver' : '',
    isThere,
    isThere,
  ]);
  setReservationFlowStart(false);
});

describe('What comes after a call is for who has made it', () => {
  const signInAs = (username: string) =>
    loginService({ username, password: SAMPLE_PASSWORD, remember_credentials: false });
  const codeOf = (call: Promise<unknown>) =>
    call.then(
      () => 'told',
      ({ code }: { code: string }) => code,
    );

  test.each([
    ['a member who signs out', 'K2', () => handleSignOut(), 'ERR_CANCELED'],
    ['a member in whose place another one signs in', 'K2', () => signInAs('K3'), 'ERR_CANCELED'],
    ['a member who signs in again', 'K2', () => signInAs('K2'), 'told'],
    ['a guest who signs in on the way', '', () => signInAs('K3'), 'told'],
  ])('%s', async (asker, member, happens, expected) => {
    await handleSignOut();
    if (member) await signInAs(member);
    await sandbox.plan({ method: 'GET', path: taxes, body: { asker }, delayMs: 300 });
    const outcome = codeOf(fetchTaxAndFees());
    await untilSent(taxes);
    await happens();
    expect(await outcome).toBe(expected);
    const stored = globalState().getIn([...key('nuvi.tovo.content.taxes'), 'asker']);
    expect(stored === asker).toBe(expected === 'told');
  });

  test('also when it still waits for what tells who is there', async () => {
    await signInAs('K2');
    let end = () => {};
    void trackCheck(new Promise(resolve => (end = resolve)));
    const outcome = codeOf(fetchTaxAndFees());
    const isOut = handleSignOut();
    end();
    expect(await outcome).toBe('ERR_CANCELED');
    await isOut;
    expect((await sandbox.log()).map(({ path }) => path)).not.toContain(taxes);
  });

  test('also when it waits for its turn to begin a new session', async () => {
    await sandbox.plan({ method: 'GET', path: 'reservations/prepay/flop', delayMs: 300 });
    const change = prepayFlop().catch(() => undefined);
    const outcome = codeOf(invalidateUserSession());
    changePerson();
    expect(await outcome).toBe('ERR_CANCELED');
    await change;
    expect((await sandbox.log()).map(({ path }) => path)).not.toContain('session/invalidate');
  });

  test('also when its answer was lost and the server is still asked about it', async () => {
    await signInAs('K2');
    await sandbox.plan({ method: 'GET', path: taxes, delayMs: 200, status: 500 });
    const change = sendOnce({
      matter: 'booking',
      name: 'a change',
      send: async (): Promise<Record<string, never>> => {
        throw { alternativeError: 'ERR_NETWORK' };
      },
      ask: fetchTaxAndFees,
      isDone: () => true,
    });
    const outcome = codeOf(change);
    await untilSent(taxes);
    await handleSignOut();
    expect(await outcome).toBe('ERR_CANCELED');
  });
});

test('A member who is refused something again after the session was checked causes no second check', async () => {
  fillPorts({ recheckSession });
  await planPost(login, { body: { session: { tovo: kept } } });
  await signIn();
  const messages = [{ ...refusal.messages[0], code: '401' }];
  await sandbox.plan({ method: 'GET', path: 'content/taxes', messages, times: 2 });
  await answerSession(kept);
  await expect(fetchTaxAndFees()).rejects.toMatchObject({ code: '401' });
  await expect(fetchTaxAndFees()).rejects.toMatchObject({ code: '401' });
  expect(await sentPaths()).toEqual([login, taxes, current, taxes]);
  fillPorts({ recheckSession: () => {} });
  await handleSignOut();
});

test('What was refused to a guest is not asked again for the member who signs in', async () => {
  await handleSignOut();
  await sandbox.plan({ method: 'GET', path: taxes, messages: [...refusal.messages], delayMs: 300 });
  const answer = fetchTaxAndFees();
  await untilSent(taxes);
  await loginService({ username: 'K3', password: SAMPLE_PASSWORD, remember_credentials: false });
  await expect(answer).rejects.toMatchObject({ code: 'NO' });
  expect((await sentPaths()).filter(path => path === taxes)).toHaveLength(1);
  await handleSignOut();
});

describe('When the session of a member ends while the app is used', () => {
  const endedWith = (messages: object[]) => ({ body: { session: { tovo: lost, prax: {} }, messages } });
  const no = refusal.messages[0];
  beforeEach(async () => {
    fillPorts({ recheckSession });
    jest.spyOn(Date, 'now').mockReturnValue((later += 3_600_000));
    await planPost(login, { body: { session: { tovo: kept } } });
    await signIn();
    await answerSession(lost);
    await planPost(rememberMe, { body: { session: { tovo: kept, prax: {} } }, delayMs: 50 });
  });
  afterEach(async () => {
    jest.mocked(Date.now).mockRestore();
    fillPorts({ recheckSession: () => {} });
    await handleSignOut();
  });
  let later = Date.now();

  test.each([
    ['that worked is never repeated', [], 1],
    ['that worked with a warning neither', [{ ...no, priority: 'WARN' }], 1],
    ['that was refused goes out once more', [no], 2],
    ['that came too late for its session does too', [{ ...no, code: '409' }], 2],
  ])('they are signed in again, and a call %s', async (_, messages, times) => {
    await sandbox.plan({ method: 'GET', path: taxes, ...endedWith(messages), times });
    await fetchTaxAndFees().catch(() => undefined);
    while (setSignInType.mock.calls.length === 0) await new Promise(setImmediate);
    const paths = await sentPaths();
    expect(paths.filter(path => path === taxes)).toHaveLength(times);
    expect(paths.filter(path => path === rememberMe)).toHaveLength(1);
  });

  test('a session that the app itself ends is no news', async () => {
    await invalidateUserSession();
    await new Promise(setImmediate);
    expect(await sentPaths()).toEqual([login, invalidate]);
    expect(leaveOnlyDashboard).not.toHaveBeenCalled();
  });

  test('nothing is booked until it is clear who books', async () => {
    await autoLogin(true);
    await sandbox.plan({ method: 'GET', path: taxes, ...endedWith([]) });
    await planPost(rememberMe, { status: 500, times: 2 });
    await answerSession(lost);
    await fetchTaxAndFees();
    await answerSession(lost);
    await expect(confirmRenter()).rejects.toEqual({ alternativeError: 'ERR_NETWORK' });
    await answerSession(lost);
    await planPost(rememberMe, { body: { session: { tovo: kept, prax: {} } } });
    await confirmRenter();
    expect(isSignedIn()).toBe(true);
    expect(confirmRenter()).toBeUndefined();
  });

  test('what they press while they are signed in again waits for that', async () => {
    const check = autoLogin(true);
    await Promise.all([fetchTaxAndFees(), check]);
    expect(await sentPaths()).toEqual([login, current, rememberMe, taxes]);
  });
});

test.each([
  ['works', undefined, false],
  ['is refused', refusal, true],
  ['throws', redirect, true],
])('Signing out leaves nothing behind when the call %s', async (_, answer, isPending) => {
  showModal('signOut');
  setStorageString('loyaltyWalletPass', 'pass');
  await autoLogin(true);
  if (answer) await Promise.all([logout, 'session/invalidate'].map(path => planPost(path, answer)));
  const signedOut = handleSignOut();
  // The app can be killed while it waits.
  expect(isSignOutPending()).toBe(true);
  await signedOut;
  expect(await sentPaths()).toEqual([current, logout, 'session/invalidate']);
  expect(globalState().getIn(key('nuvi.session'))).toBeUndefined();
  expect([shownModal(), getStorageString('loyaltyWalletPass'), isSignOutPending()]).toEqual([
    '',
    '',
    isPending,
  ]);
  expect(leaveOnlyDashboard).toHaveBeenCalledTimes(1);
});
