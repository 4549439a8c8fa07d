/** @jest-environment node */
import { SAMPLE_PASSWORD } from '../../../sandbox/data/people';
import { serve } from '../../../sandbox/testing';
import { CONFIG } from '../config/config';
import { STATE } from '../constants';
import type { ServiceMessage, SessionAnswer, TaxesAnswer } from '../records';
import { get, post } from '../services/entry';
import { tovoReservationsServices } from '../services/reservations';
import { tovoSessionServices } from '../services/session';
import { solrServices } from '../services/solr';
import type { BatchAction } from '../store/actions';
import type { KeyPath } from '../store/key-path';
import { below } from '../store/key-path';
import { makeStore } from '../store/make-store';
import { readPlain } from '../store/state';
import type { Action, Middleware, Store } from '../store/types';
import { startSandbox } from '../testing';
import { isSuccess } from './is-success';
import { request } from './request';
import { Timeout } from './session-timer';
import type { RequestOpts } from './types';

/**
 * One server for all tests of the file, since starting it is asynchronous. Each test begins with
 * `sandbox.reset()`, so plans and log entries don't reach the next test.
 */
let sandbox: Awaited<ReturnType<typeof startSandbox>>;
let store: Store;
/** The types of all actions, those of a batch joined by "+". */
let seen: string[];

/**
 * Notes an action before passing it on, so `seen` keeps the order of dispatch. A batch counts as
 * one entry: a session and an answer sent together read "UPDATE_SESSION+REQUEST_SUCCESS", while
 * two separate dispatches would give two entries.
 */
const watch: Middleware = () => next => action => {
  const { type, actions } = action as Action & Partial<BatchAction>;
  seen.push(actions ? actions.map(({ type }) => type).join('+') : type);
  return next(action);
};

beforeAll(async () => {
  sandbox = await startSandbox();
});
beforeEach(() => {
  sandbox.reset();
  seen = [];
  store = makeStore({}, [], watch);
});
afterAll(() => sandbox.close());

const read = <T>(path: KeyPath<T>) => readPlain(store.getState(), path);

/**
 * `trimRespProp` affects only what goes to `statePath`: the tree gets the `session` part, the
 * caller still gets the whole answer.
 */
const login = post<SessionAnswer>('profile/login', { statePath: ['app', 'login'], trimRespProp: 'session' });
const signIn = (password: string) =>
  store.dispatch(request({ service: login, data: { payload: { username: 'alice@example.com', password } } }));

const taxes = get<TaxesAnswer>('content/taxes', { statePath: STATE.TOVO.CONTENT.TAXES });
const askTaxes = (opts?: RequestOpts) => store.dispatch(request({ service: taxes, opts }));

test('signs a member in, shows the call while it runs, and takes the session over', async () => {
  const answer = signIn(SAMPLE_PASSWORD);
  // Read before the `await` on purpose. `request` dispatches REQUEST_START synchronously, before
  // it sends anything, so the key must be in the tree as soon as `dispatch` returns.
  expect(read(STATE.FETCHING.TOVO_SERVICES)).toEqual(['profile/login']);
  expect(read(STATE.FETCHING.TOVO)).toBe(true);

  const result = await answer;
  expect(isSuccess(result) && result.session).toEqual(read(STATE.SESSION));
  expect(read(STATE.SESSION)?.tovo?.logged_in).toBe(true);
  expect(read(['app', 'login'])).toEqual(read(STATE.SESSION));
  expect(read(STATE.FETCHING.TOVO_SERVICES)).toEqual([]);
  expect(read(STATE.FETCHING.TOVO)).toBe(false);
  // Session and answer arrive in one batch, so no subscriber sees the one without the other.
  // REQUEST_COMPLETE comes after them, from the `finally` of `perform`.
  expect(seen).toEqual(['REQUEST_START', 'UPDATE_SESSION+REQUEST_SUCCESS', 'REQUEST_COMPLETE']);
  expect(Timeout.initialValue).toBe(1200);

  // This call answers with the session itself.
  const signedIn = read(STATE.SESSION);
  // Empties the session first. Otherwise the comparison below would hold even if the call stored
  // nothing.
  store.dispatch({ type: 'UPDATE_SESSION', session: {} });
  await store.dispatch(request({ service: tovoSessionServices.current }));
  expect(read(STATE.SESSION)).toEqual(signedIn);
});

test('a refusal brings messages, for the screen and for the state tree', async () => {
  const result = await signIn('wrong');
  expect(isSuccess(result)).toBe(false);
  expect(result.messages).toMatchObject([{ code: 'RNTR01401', priority: 'ERROR' }]);
  expect(read(STATE.MESSAGES.TOVO)).toEqual(result.messages);
  expect(read(STATE.MESSAGES.TOVO_SERVICES)).toEqual({ 'profile/login': result.messages });
  // A refusal can carry a session too. `takeAnswer` puts it before the error in the same batch, so
  // being refused does not stop the session from being updated.
  expect(seen).toEqual(['REQUEST_START', 'UPDATE_SESSION+REQUEST_ERROR', 'REQUEST_COMPLETE']);

  // The next call removes the old messages, because `clearMessagesOnRequest` is true unless the
  // caller says otherwise.
  await signIn(SAMPLE_PASSWORD);
  expect(read(STATE.MESSAGES.TOVO)).toEqual([]);
  expect(read(STATE.MESSAGES.TOVO_SERVICES)).toEqual({});
});

/**
 * Samples for the table below. The silent one is an ERROR on purpose: it has to be dropped before
 * the priorities are compared, or it would spoil an answer whose other messages are allowed
 * warnings.
 */
const silent = { code: 'S', message: 'Hidden', priority: 'ERROR', display_as: 'silent' } as const;
const warning = { code: 'W', message: 'Few points', priority: 'WARN' } as const;
const error = { code: 'E', message: 'No', priority: 'ERROR' } as const;
const coded = { code: 'C', message: 'Raw', priority: 'ERROR', display_as: 'STATUS_I18N_CODE' } as const;
const allow = { allowWarnPriorityErrors: true };

// `isKept` tells whether the answer reaches its state path, `texts` what the caller finds in
// `messages`. In the third row the silent message goes first, which leaves one WARN, and with
// `allow` the answer is accepted. In the fourth row the ERROR beside the warning makes the whole
// answer a refusal, and both texts are shown.
test.each<[string, ServiceMessage[], RequestOpts, isKept: boolean, texts: string[]]>([
  ['silent ones alone', [silent], {}, true, []],
  ['a warning', [warning], {}, false, ['Few points']],
  ['a warning that is allowed', [silent, warning], allow, true, ['Few points']],
  ['a warning beside an error', [warning, error], allow, false, ['Few points', 'No']],
  ['texts that are left to the app', [coded, { ...error, message: '' }], {}, false, ['Known', 'Default']],
])('messages: %s', async (_, messages, opts, isKept, texts) => {
  // Gives the last row its texts: code C finds "Known" in `ERROR_STATUS`, and the empty message
  // falls back to "Default".
  Object.assign(CONFIG, { STATUS_I18N_CODE: true, ERROR_STATUS: { C: 'Known' }, ERROR_DEFAULT: 'Default' });
  await sandbox.plan({ method: 'GET', path: 'content/taxes', body: { taxes: 'All', messages } });
  const result = await askTaxes(opts);
  expect(result.messages?.map(({ message }) => message)).toEqual(texts);
  // A kept answer is stored with the messages that are left, even if that is an empty list. A
  // refused one leaves the path as it was. Accepted warnings stay with the answer and don't enter
  // the general messages.
  expect(read(STATE.TOVO.CONTENT.TAXES)).toEqual(isKept ? { taxes: 'All', messages: result.messages } : {});
  expect(read(STATE.MESSAGES.TOVO)).toEqual(isKept ? [] : result.messages);
});

// Each body comes with status 200, so HTTP sees no failure. It is `isUsable` that turns them down,
// and `send` then treats them like a failed call, with the default text.
test.each([
  '[]',
  '"Sorry"',
  'null',
  '',
  '<html>Sign in to the hotel</html>',
  '{"session":{"tovo"',
  '{"messages":["No"]}',
])('an answer of the wrong form is a failure: %s', async body => {
  const server = await serve((_request, response) => response.end(body));
  // `serviceTypeOf` compares the origin of a call with this setting. The call to the new server
  // therefore still counts as one to the mobile API.
  CONFIG.TOVO_ORIGIN_URL = `${server.origin}/`;
  // Taken before the call, to show that a bad body overwrites neither the session nor the stored
  // content.
  const before = [read(STATE.SESSION), read(STATE.TOVO.CONTENT.TAXES)];
  const result = await askTaxes({ addFetchingKeyInResponse: true });
  server.close();

  const { ERROR_DEFAULT: message } = CONFIG;
  expect(result).toMatchObject({ cancelled: false, messages: [{ message }], fetchingKey: 'content/taxes' });
  expect([read(STATE.SESSION), read(STATE.TOVO.CONTENT.TAXES)]).toEqual(before);
  expect(read(STATE.MESSAGES.TOVO)).toEqual(result.messages);
  expect(read(STATE.FETCHING.TOVO)).toBe(false);
});

test('what the server sends as null is missing, but a session without a length has no end', async () => {
  // Nulls at several depths: a member of a record, a list, an item of a list, and a member inside
  // an item. Of these only `timeout` survives.
  const tovo = {
    timeout: null,
    reservation: { coupons: null, extras: [null, { code: 'GPS', notes: null }] },
  };
  await sandbox.plan({ method: 'GET', path: 'content/taxes', body: { session: { tovo, prax: null } } });
  const session = { tovo: { timeout: null, reservation: { extras: [{ code: 'GPS' }] } } };
  // `toStrictEqual` matters here: `toEqual` would let a member pass that is still there with the
  // value undefined.
  expect(await askTaxes()).toStrictEqual({ session });
  expect(read(STATE.SESSION)).toStrictEqual(session);
});

test('a list and a text are good answers to the calls that ask for them', async () => {
  // Answers by address: plain text for the calendar file, a JSON list for the rest. "BEGIN" is no
  // JSON, so axios hands it over as a string.
  const server = await serve(({ url }, response) =>
    response.end(url?.includes('ics') ? 'BEGIN' : '[{"id":"a"}]'),
  );
  CONFIG.TOVO_ORIGIN_URL = `${server.origin}/`;
  // Needs an address of its own. `serviceTypeOf` asks for the mobile API first, so with equal
  // origins the branch search would count as a call to that API.
  CONFIG.SOLR_ORIGIN_URL = `${server.origin}/search/`;
  const { fetchAnotherReservationFields, getReservationICSFile } = tovoReservationsServices;
  const { FIELDS } = STATE.TOVO.RESERVATION.START_ANOTHER_RESERVATION;

  expect(await store.dispatch(request({ service: fetchAnotherReservationFields }))).toEqual([{ id: 'a' }]);
  expect(read(FIELDS)).toEqual([{ id: 'a' }]);
  expect(await store.dispatch(request({ service: getReservationICSFile }))).toBe('BEGIN');
  const branches = { service: solrServices.country, data: { endpoint: { country: 'GB' } } };
  expect(await store.dispatch(request(branches))).toEqual([{ id: 'a' }]);
  server.close();
});

test('a session of the wrong form leaves the old one', async () => {
  const body = { session: 'expired' };
  await sandbox.plan({ method: 'GET', path: 'content/taxes', body });
  const before = read(STATE.SESSION);
  // A bad session doesn't make the call fail: the body comes back unchanged, and only the update
  // of the session is left out.
  expect(await askTaxes(allow)).toEqual(body);
  expect(read(STATE.SESSION)).toEqual(before);
});

test('an error status gets its own text', async () => {
  // Looked up by HTTP status here, while the table of messages above uses the same setting by
  // message code.
  CONFIG.ERROR_STATUS = { 503: 'Back soon' };
  await sandbox.plan({ method: 'GET', path: 'content/taxes', status: 503 });
  const result = await askTaxes();
  expect(result.messages).toMatchObject([{ message: 'Back soon', httpStatusCode: '503' }]);
  expect(read(STATE.MESSAGES.TOVO)).toEqual(result.messages);
});

test('a cancelled call fails with the text of its end, and the state tree hears nothing', async () => {
  await sandbox.plan({ method: 'GET', path: 'content/taxes', delayMs: 5000 });
  const result = await askTaxes({
    // Cancels long before the planned 5000 ms are over, while the call is still waiting. The text
    // given to `cancel` becomes the message of the result.
    cancelFn: cancel => setTimeout(() => cancel('Screen left'), 50),
    addFetchingKeyInResponse: true,
  });
  expect(result).toMatchObject({
    cancelled: true,
    httpErrorCode: 'ERR_CANCELED',
    messages: [{ message: 'Screen left', code: 'ERR_CANCELED' }],
    fetchingKey: 'content/taxes',
  });
  // No REQUEST_ERROR between the two: `takeFailure` dispatches nothing for a cancelled call, and
  // its code doesn't start a probe either.
  expect(seen).toEqual(['REQUEST_START', 'REQUEST_COMPLETE']);
  expect(await sandbox.log()).toMatchObject([{ path: 'content/taxes', answer: 'cancelled' }]);
});

test('a call that runs out of time can end in its own way', async () => {
  CONFIG.SERVICE_REQUEST_TIMEOUT = 50;
  // Planned twice, because two calls run out of time below: one with the usual ending, one with
  // its own.
  await sandbox.plan({ method: 'GET', path: 'content/taxes', delayMs: 5000, times: 2 });
  expect(await askTaxes()).toMatchObject({ cancelled: false, httpErrorCode: 'ECONNABORTED' });
  expect(read(STATE.MESSAGES.TOVO)).toHaveLength(1);

  const own = { cancelled: false, messages: [] };
  seen = [];
  // `toBe` asks for the very object of the callback. `takeFailure` returns it before it builds
  // messages or dispatches, so the tree only hears start and completion.
  expect(await askTaxes({ timeoutConfig: { onRequestTimeoutCallback: () => own } })).toBe(own);
  expect(seen).toEqual(['REQUEST_START', 'REQUEST_COMPLETE']);
});

describe('after a call without an answer', () => {
  const statusPath = below(STATE.MESSAGES.TOVO_SERVICES, 'content/taxes');
  const check = '/bin/ecom/deals.US.json';
  const drop = (path: string) => sandbox.plan({ method: 'GET', path, drop: true });
  const codeOf = (path: KeyPath<ServiceMessage[]>) => read(path)?.[0]?.code;
  // Polls, because the probe runs on after the call has completed and gives the caller nothing to
  // wait for. It has no limit of its own; if the condition never comes true, the time limit of the
  // test ends it.
  const until = async (isDone: () => unknown) => {
    while (!(await isDone())) await new Promise(resolve => setTimeout(resolve, 5));
  };
  const paths = async () => (await sandbox.log()).map(({ path }) => path);

  // Runs after the outer `beforeEach`, so the reset there comes first. Naming a health check is
  // what lets `canProbe` say yes.
  beforeEach(() => {
    CONFIG.HEALTH_CHECK_REQ = { method: 'GET', origin: sandbox.origin, endpoint: check };
  });

  // First row: only the call is dropped, `status` answers, so the API is there and the line is
  // poor. Second row: `status` is dropped too, but the health check answers, so the network works
  // and the API is away.
  test.each([
    ['the connection is poor', ['content/taxes'], 'SPOTTY_CONNECTION_ERR_NETWORK'],
    ['the server is away', ['content/taxes', 'status'], 'TOVO_UNREACHABLE_ERR_NETWORK'],
  ])('finds out that %s', async (_, dropped, code) => {
    for (const path of dropped) await drop(path);
    const result = await askTaxes();
    expect(result).toMatchObject({ httpErrorCode: 'ERR_NETWORK', messages: [{ code: 'ERR_NETWORK' }] });
    // The caller has its result with the general code before the probe is done. The more exact
    // code follows in a later REQUEST_ERROR.
    expect(seen).toEqual(['REQUEST_START', 'REQUEST_COMPLETE']);
    await until(() => read(statusPath));
    expect(codeOf(statusPath)).toBe(code);
  });

  test('says nothing more when the phone is offline', async () => {
    await sandbox.cutLine();
    expect(await askTaxes()).toMatchObject({ httpErrorCode: 'ERR_NETWORK' });
    await until(async () => (await paths()).includes(check));
    // Time for a wrong message to turn up. The log shows the health check when it is asked, which
    // is before the probe has dealt with its failure.
    await new Promise(resolve => setTimeout(resolve, 50));
    expect(await paths()).toEqual(['content/taxes', 'status', check]);
    expect(read(STATE.MESSAGES.TOVO)).toEqual([]);
  });

  test('asks once for two calls, and answers for the newer one', async () => {
    // Holds the first probe open, so that the second one finds it running. The plan covers one
    // request; the second question about `status` is answered at once.
    await sandbox.plan({ method: 'GET', path: 'status', delayMs: 60_000 });
    await drop('content/taxes');
    await drop('session/current');
    await askTaxes();
    // The first probe must have reached the server before the next call fails, or the log would
    // have no cancelled entry.
    await until(async () => (await paths()).includes('status'));
    await store.dispatch(request({ service: tovoSessionServices.current }));
    const newer = below(STATE.MESSAGES.TOVO_SERVICES, 'session/current');
    await until(() => read(newer));
    expect(codeOf(newer)).toBe('SPOTTY_CONNECTION_ERR_NETWORK');
    // The older call gets no explanation: its probe was aborted and completes with nothing.
    expect(codeOf(statusPath)).toBeUndefined();
    expect((await sandbox.log()).filter(({ path }) => path === 'status')).toMatchObject([
      { answer: 'cancelled' },
      { answer: 'ok' },
    ]);
  });

  test('asks nobody when the app has named nobody, or wants it so', async () => {
    for (const config of [{ HEALTH_CHECK_REQ: {} }, { ERROR_HANDLING_AVOID_STATUS_CALL: true }]) {
      Object.assign(CONFIG, config);
      await drop('content/taxes');
      await askTaxes();
      // Without a probe the error is dispatched before the call completes, so there is no need to
      // poll, and it keeps the general code.
      expect(codeOf(statusPath)).toBe('ERR_NETWORK');
    }
    expect(await paths()).toEqual(['content/taxes', 'content/taxes']);
  });
});
