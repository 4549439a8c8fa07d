/** @jest-environment node */
import { getNetworkStateAsync } from 'expo-network';
import { SAMPLE_PASSWORD } from '../../sandbox/data/people';
import { services } from '@/client-library/services';
import { startSandbox } from '@/client-library/testing';
import * as botProtection from '@/platform/bot-protection';
import { showDialog } from '@/platform/dialogs';
import { openLink } from '@/platform/links';
import { hideModal } from '@/state/app-slices';
import { cancelService, CancelServicesKey, getServiceKeys } from '@/foundation/cancel-registry';
import { globalState } from '@/state/global-store';
import { fillPorts } from '@/foundation/ports';
import type { Effect } from './effect';
import { defaultErrorHandler } from './errors';
import type { AppRequestOptions } from './request';
import { getNetworkState, performAppRequest } from './request';
import { key } from '@/state/selecting';
import { isSignOutPending, setSignOutPending } from '@/state/session-gate';
import '@/state/store';

jest.mock('@/platform/dialogs');
jest.mock('@/platform/links', () => ({ canOpenLink: async () => true, openLink: jest.fn() }));

const { content, profile, rentalTicket, session } = services.tovo;
const taxes = { service: content.taxes };
const trackErrorForAdobe = jest.fn(async () => {});

const errorLog = jest.spyOn(console, 'error').mockImplementation();
let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox();
  fillPorts({ trackErrorForAdobe });
  jest.spyOn(console, 'warn').mockImplementation();
});
beforeEach(() => {
  jest.clearAllMocks();
  hideModal();
  sandbox.reset({ HTTP_ENABLE_RETRY: false, ERROR_HANDLING_AVOID_STATUS_CALL: true });
});
afterEach(() => jest.useRealTimers());
afterAll(() => sandbox.close());

/** What a call completes or fails with. */
const outcome = (call: Promise<unknown>) =>
  call.then(
    answer => ({ answer }),
    (error: unknown) => ({ error }),
  );
const sentPaths = async () => (await sandbox.log()).map(({ path }) => path);
const planned = (answer: object) => sandbox.plan({ method: 'GET', path: 'content/taxes', ...answer });

/** Only the app's own clock stands still: the network goes on. */
const stopClock = () =>
  jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate', 'performance'] });

const refusal = { code: 'A', message: 'No', priority: 'ERROR', display_as: 'alert' } as const;
const warning = { ...refusal, priority: 'WARN' } as const;
const outdated = { ...refusal, code: '410' };
const named = { ...refusal, fetchingKey: 'content/taxes' };
const noNetwork = { alternativeError: 'ERR_NETWORK' };
const expired = {
  code: 'RESERVATION_SESSION_EXPIRED',
  message: 'Reservation session expired',
  name: 'RESERVATION_SESSION_EXPIRED',
};

test.each<[string, object, AppRequestOptions, object, string]>([
  ['the first message', { messages: [refusal, warning] }, {}, { error: named }, ''],
  [
    'all messages on demand',
    { messages: [refusal, warning] },
    { allowMultipleErrors: true },
    { error: { messages: [refusal, warning] } },
    '',
  ],
  [
    'nothing thrown, silently',
    { messages: [refusal] },
    { silent: true },
    { answer: { messages: [refusal] } },
    '',
  ],
  [
    'an answer with allowed warnings',
    { messages: [warning] },
    { opts: { allowWarnPriorityErrors: true } },
    { answer: { messages: [warning] } },
    '',
  ],
  [
    'an ended session',
    { body: { go_to: { children: ['TIMEDOUT'] } } },
    { silent: true },
    { error: expired },
    '',
  ],
  ['no network', { drop: true }, {}, { error: noNetwork }, 'networkErrorModal'],
  ['no network, not shown', { drop: true }, { skipShowNetworkErrorModal: true }, { error: noNetwork }, ''],
  [
    'no network among all messages',
    { drop: true },
    { allowMultipleErrors: true },
    { error: { messages: [{ code: 'ERR_NETWORK' }] } },
    '',
  ],
  [
    'no network, silently',
    { drop: true },
    { silent: true },
    { answer: { messages: [{ code: 'ERR_NETWORK' }] } },
    '',
  ],
  [
    'a needed update among all messages',
    { messages: [outdated] },
    { allowMultipleErrors: true },
    { error: { messages: [outdated] } },
    '',
  ],
])('A call ends with %s', async (_, answer, options, expected, modal) => {
  await planned(answer);
  stopClock();
  expect(await outcome(performAppRequest('reads', taxes, options))).toMatchObject(expected);
  jest.advanceTimersByTime(99);
  expect(globalState().getIn(key('app.modal'))).toBe('');
  jest.advanceTimersByTime(3000);
  expect(globalState().getIn(key('app.modal'))).toBe(modal);
  expect(showDialog).not.toHaveBeenCalled();
});

const unreadable = { code: 'ERR_BAD_RESPONSE' };
test.each([
  ['saves cards', false, { error: unreadable }],
  ['saves cards', true, { answer: { messages: [unreadable] } }],
  ['saves membership', false, { answer: {} }],
] as const)('An empty answer counts only for what a member changes: %s, silent: %s', async (...row) => {
  const [effect, silent, expected] = row;
  await planned({ body: {} });
  expect(await outcome(performAppRequest(effect, taxes, { silent }))).toMatchObject(expected);
});

test('Whoever has closed the message of a missing network does not get it again', async () => {
  await planned({ drop: true });
  stopClock();
  const failure = await performAppRequest('reads', taxes).catch((reason: unknown) => reason);
  defaultErrorHandler(failure);
  expect(globalState().getIn(key('app.modal'))).toBe('networkErrorModal');
  hideModal();
  jest.advanceTimersByTime(3000);
  expect(globalState().getIn(key('app.modal'))).toBe('');
});

test('A network failure is reported, unless the store has done so already', async () => {
  const tracker = { multipleErrorsAllowed: jest.fn(), wasErrorTracked: false, resetTracked: jest.fn() };
  fillPorts({ analyticsErrorTracker: tracker });
  for (const wasErrorTracked of [false, true]) {
    tracker.wasErrorTracked = wasErrorTracked;
    await planned({ drop: true });
    await performAppRequest('reads', taxes, { silent: true });
  }
  expect(trackErrorForAdobe).toHaveBeenCalledTimes(1);
  expect(tracker.resetTracked).toHaveBeenCalledTimes(2);
});

test('Who needs an update is told again and again, even by a silent call', async () => {
  await planned({ messages: [outdated] });
  stopClock();
  expect(await outcome(performAppRequest('reads', taxes, { silent: true }))).toEqual({ error: null });
  jest.advanceTimersByTime(1999);
  expect(showDialog).not.toHaveBeenCalled();
  jest.advanceTimersByTime(1);
  const [[dialog]] = jest.mocked(showDialog).mock.calls as [Parameters<typeof showDialog>];
  expect(dialog).toMatchObject({ dismissable: false, buttons: [{ text: 'Update' }] });

  dialog.buttons?.[0]?.onPress?.();
  jest.advanceTimersByTime(100);
  expect(showDialog).toHaveBeenCalledTimes(2);
  jest.useRealTimers();
  await new Promise(setImmediate);
  expect(openLink).toHaveBeenCalledWith(
    expect.stringMatching(/\/store\/apps\/details\?id=com.kvx.kovara.android$/),
  );
});

test('A call can be cancelled by its key, also when an older one of the key ends meanwhile', async () => {
  const options = { cancelServiceKey: CancelServicesKey.session };
  await planned({ delayMs: 100 });
  const older = performAppRequest('reads', taxes, options);
  await planned({ delayMs: 5000 });
  const newer = outcome(performAppRequest('reads', taxes, options));
  await older;
  cancelService(CancelServicesKey.session);
  expect(await newer).toMatchObject({ error: { code: 'ERR_CANCELED' } });
  expect(getServiceKeys()).toEqual([]);
});

test('Signing out cancels what was asked for the member', async () => {
  await planned({ delayMs: 5000 });
  const trips = outcome(
    performAppRequest('reads', taxes, { cancelServiceKey: CancelServicesKey.upcomingTrip }),
  );
  await new Promise(setImmediate);
  const signOut = { cancelServiceKey: CancelServicesKey.logout };
  expect(await performAppRequest('signs out', { service: profile.logout }, signOut)).not.toHaveProperty(
    'messages',
  );
  expect(await trips).toMatchObject({ error: { code: 'ERR_CANCELED' } });
});

describe('A call that needs proof of a person', () => {
  const verification = { token: 'token', key: expect.stringMatching(/^.{40}$/), process: 'SearchTrips' };
  const options = { recaptchaProcess: 'SearchTrips' } as const;

  test('is sent with it in the body', async () => {
    jest.spyOn(botProtection, 'getBotProtectionToken').mockResolvedValue('token');
    await sandbox.plan({ method: 'POST', path: '*', body: {}, times: 2 });
    const data = { confirmation_number: '1', last_name: 'A' } as never;
    await performAppRequest('reads', { service: rentalTicket.searchByConfNumber, data }, options);
    const payload = { username: 'a' };
    await performAppRequest('signs in', { service: profile.createProfile, data: { payload } }, options);
    expect(await sandbox.log()).toMatchObject([
      { path: 'rentalTicket/searchTrips', body: { last_name: 'A', verification } },
      { path: 'profile/createProfile', body: { username: 'a', verification } },
    ]);
  });

  test('is not sent without', async () => {
    jest.spyOn(botProtection, 'getBotProtectionToken').mockRejectedValue(new Error('No'));
    const error = {
      code: 'RECAPTCHA_ERROR',
      message: 'Unable to generate Recpatcha token',
      name: 'RECAPTCHA_ERROR',
    };
    expect(await outcome(performAppRequest('reads', taxes, { ...options, silent: true }))).toEqual({ error });
    expect(await sentPaths()).toEqual([]);
  });
});

describe('A sign-out that the server missed', () => {
  beforeEach(() => setSignOutPending(true));
  afterEach(() => setSignOutPending(false));

  const signIn = (effect: Effect = 'signs in') => {
    const payload = { username: 'K1', password: SAMPLE_PASSWORD, remember_credentials: false };
    return performAppRequest(effect, { service: profile.login, data: { payload } });
  };

  test('is made up for once, before the next calls', async () => {
    await Promise.all([
      performAppRequest('reads', taxes),
      performAppRequest('reads', { service: session.current }),
    ]);
    expect(isSignOutPending()).toBe(false);
    await performAppRequest('reads', taxes);
    const paths = await sentPaths();
    // A rental that was open would stay in the session.
    expect(paths.slice(0, 2)).toEqual(['profile/logout', 'session/invalidate']);
    expect(paths.slice(2).toSorted()).toEqual(['content/taxes', 'content/taxes', 'session/current']);
  });

  test.each(['profile/logout', 'session/invalidate'])('holds no call up, and is tried again', async path => {
    await sandbox.plan({ method: 'POST', path, drop: true });
    await performAppRequest('reads', taxes);
    expect(isSignOutPending()).toBe(true);
    await performAppRequest('reads', taxes);
    expect(isSignOutPending()).toBe(false);
  });

  test('holds calls up for ten seconds at most', async () => {
    await sandbox.plan({ method: 'POST', path: 'profile/logout', delayMs: 2000 });
    stopClock();
    const answer = performAppRequest('reads', taxes);
    while (!(await sentPaths()).includes('profile/logout')) await new Promise(setImmediate);
    jest.advanceTimersByTime(10_000);
    await answer;
    expect([await sentPaths(), isSignOutPending()]).toEqual([['profile/logout', 'content/taxes'], true]);
  });

  test.each(['signs in', 'joins'] as const)('never hits somebody who %s', async effect => {
    await sandbox.plan({ method: 'POST', path: 'profile/logout', drop: true });
    await sandbox.plan({ method: 'POST', path: 'profile/login', delayMs: 100 });
    const signedIn = signIn(effect);
    while (!(await sentPaths()).includes('profile/logout')) await new Promise(setImmediate);
    await new Promise(resolve => setTimeout(resolve, 50));
    await performAppRequest('reads', taxes);
    await signedIn;
    expect(isSignOutPending()).toBe(false);
    expect(await sentPaths()).toEqual([
      'profile/logout',
      'session/invalidate',
      'profile/login',
      'content/taxes',
    ]);
  });
});

test('The log tells what failed, and nothing of the member', async () => {
  await planned({ body: { messages: [refusal], session: { tovo: { name: 'Ada' } } } });
  await outcome(performAppRequest('reads', taxes, { allowMultipleErrors: true }));
  const lines = JSON.stringify(errorLog.mock.calls);
  expect(lines).toContain('app Request Errors:');
  expect(lines).not.toContain('Ada');
});

test('A phone that does not know its network counts as not connected', async () => {
  expect(await getNetworkState()).toMatchObject({ isConnected: true });
  jest.mocked(getNetworkStateAsync).mockRejectedValueOnce(new Error('No'));
  expect(await getNetworkState()).toEqual({
    isConnected: false,
    isInternetReachable: false,
    type: 'UNKNOWN',
  });
});
