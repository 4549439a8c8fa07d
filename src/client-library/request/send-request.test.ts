/** @jest-environment node */
import { serve } from '../../../sandbox/testing';
import { CONFIG } from '../config/config';
import { startSandbox } from '../testing';
import { getFormattedMessages, ReqError } from './errors';
import { sendRequest } from './send-request';
import type { HttpFailure, ServiceDescriptor } from './types';

let sandbox: Awaited<ReturnType<typeof startSandbox>>;

beforeAll(async () => {
  sandbox = await startSandbox();
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

/**
 * The call is spread last, so a test can replace even the origin and the endpoint.
 */
const toApi = (call: Partial<ServiceDescriptor>) =>
  sendRequest({ origin: CONFIG.TOVO_ORIGIN_URL, endpoint: 'content/taxes', ...call });
/**
 * Turns the rejection into a value to compare. A call that succeeds by mistake gives a text, which
 * no expectation about a failure matches.
 */
const failureOf = (call: Partial<ServiceDescriptor>): Promise<unknown> =>
  toApi(call).then(
    () => 'no failure',
    (error: unknown) => error,
  );

test('tells the mobile API who asks, whatever the call says', async () => {
  // The same header is set in three places. `BRAND` from the configuration goes over the call's
  // headers, and `TOVO_HEADERS` goes over that, hence "OTHER". The call's `locale` loses to the
  // configuration in the same way, while `x-own` has no rival and stays. Node gives header names
  // in lower case.
  CONFIG.TOVO_HEADERS = { ...CONFIG.TOVO_HEADERS, BRAND: 'OTHER' };
  await toApi({ headers: { locale: 'fr_FR', 'x-own': '1' } });
  const [entry] = await sandbox.log();
  expect(entry?.headers).toMatchObject({
    locale: 'en_GB',
    domain_country_of_residence: 'GB',
    brand: 'OTHER',
    channel: 'MOBILE',
    app_version: '8.1.0',
    'cache-control': 'no-store',
    'x-own': '1',
  });
});

test('gives the location search its key, brand and language', async () => {
  // Starts with a value of its own to show that the configuration wins over it.
  const params = { dto: 'old' };
  CONFIG.SOLR_DTO = true;
  await sendRequest({ origin: CONFIG.SOLR_ORIGIN_URL, endpoint: 'country/GB', params });
  expect(await sandbox.log()).toMatchObject([
    {
      path: 'country/GB',
      query: { cor: 'GB', locale: 'en_GB', dto: 'true' },
      headers: { 'x-api-key': 'key' },
    },
  ]);
  // The caller's own object is changed, not a copy. This is why `request` works out its fetching
  // key before it sends the call.
  expect(params).toEqual({ cor: 'GB', locale: 'en_GB', dto: true });
});

// POST without data still sends an empty record, the method may be in lower case, and GET drops
// its data.
test.each([
  ['POST', undefined, '{}'],
  ['post', { a: 1 }, '{"a":1}'],
  ['PUT', { a: 1 }, '{"a":1}'],
  ['GET', { a: 1 }, ''],
])('%s with the data %j sends "%s"', async (method, data, expected) => {
  // Sends back the body it received as text, so the test compares what went over the line and not
  // what was handed to axios.
  const server = await serve(async (incoming, response) => {
    let body = '';
    for await (const chunk of incoming) body += String(chunk);
    response.setHeader('Content-Type', 'application/json').end(JSON.stringify({ body }));
  });
  const call = { method: method as 'GET', origin: `${server.origin}/`, endpoint: 'x', data };
  expect(await sendRequest(call)).toEqual({ body: expected });
  expect(await sendRequest({ ...call, fullResponse: true })).toMatchObject({
    status: 200,
    data: { body: expected },
  });
  server.close();
});

describe('repeats', () => {
  const beforeRetry = jest.fn();
  const onResponse = jest.fn(response => response);

  beforeEach(() => {
    jest.clearAllMocks();
    // The condition agrees to every repeat, so in the table below only the kind of call and the
    // count decide.
    Object.assign(CONFIG, {
      HTTP_ENABLE_RETRY: true,
      HTTP_RETRY_COUNT: 2,
      HTTP_RETRY_CALLBACK: { callback: beforeRetry },
      HTTP_RETRY_CONDITION_CALLBACK: { callback: () => true },
      HTTP_INTERCEPTORS: { response: onResponse },
    });
  });

  const countCalls = async () => (await sandbox.log()).length;

  // Three times is the first attempt plus two repeats. The other two are calls that `isSentOnce`
  // names, one by its method and one by its endpoint: they get no retry policy and fall back to
  // the client's zero repeats.
  test.each([
    ['GET', 'content/taxes', 3],
    ['POST', 'session/clear', 1],
    ['GET', 'reservations/prepay/flop', 1],
  ] as const)('%s %s: sent at most %i times', async (method, endpoint, times) => {
    // More failures than any row can use up, so no repeat meets a good answer.
    await sandbox.plan({ method, path: endpoint, status: 500, times: 9 });
    expect(await failureOf({ method, endpoint })).toMatchObject({ status: '500' });
    expect(await countCalls()).toBe(times);
    // The callback runs before each repeat, not before the first attempt: twice for three
    // attempts, not at all for one.
    expect(beforeRetry).toHaveBeenCalledTimes(times - 1);
  });

  test('until an answer comes, which the app sees once', async () => {
    await sandbox.plan({ method: 'GET', path: 'content/taxes', drop: true });
    onResponse.mockClear();
    await toApi({});
    // Two attempts, but one answer for the hook. This depends on the order in `http-client.ts`,
    // where the repeats are set up after the hooks.
    expect(onResponse).toHaveBeenCalledTimes(1);
    expect(await countCalls()).toBe(2);
  });

  test('no call that ran out of time, and none that the app would not repeat', async () => {
    const wants = jest.fn((_failure: HttpFailure) => false);
    CONFIG.HTTP_RETRY_CONDITION_CALLBACK = { callback: wants };
    CONFIG.SERVICE_REQUEST_TIMEOUT = 50;
    await sandbox.plan({ method: 'GET', path: 'content/taxes', delayMs: 5000 });
    expect(await failureOf({})).toMatchObject({ httpErrorCode: 'ECONNABORTED', cancelled: false });
    // `retryCondition` turns a timeout down before it asks the app, so even an app that wants
    // every repeat doesn't get this one.
    expect(wants).not.toHaveBeenCalled();

    await sandbox.plan({ method: 'GET', path: 'content/taxes', status: 500 });
    await failureOf({});
    const url = `${CONFIG.TOVO_ORIGIN_URL}content/taxes`;
    expect(wants.mock.calls).toMatchObject([[{ config: { method: 'get', url } }]]);
    // One entry for the call that ran out of time and one for the status 500; neither was
    // repeated.
    expect(await countCalls()).toBe(2);
  });
});

test('calls a dead line the same everywhere', async () => {
  const server = await serve(() => undefined);
  // Closed at once, so that its port refuses the connection. The drop below breaks a connection
  // that was already made. Node has different codes for the two, and `nameCause` makes both
  // ERR_NETWORK.
  server.close();
  const refused = await failureOf({ origin: `${server.origin}/` });
  await sandbox.plan({ method: 'GET', path: 'content/taxes', drop: true });
  for (const failure of [refused, await failureOf({})]) {
    expect(failure).toBeInstanceOf(ReqError);
    expect(failure).toMatchObject({
      httpErrorCode: 'ERR_NETWORK',
      message: CONFIG.ERROR_DEFAULT,
      cancelled: false,
    });
  }
});

test('fails with what the hook of the app finds out, at once or later', async () => {
  // One planned failure for each of the three calls below.
  await sandbox.plan({ method: 'GET', path: 'content/taxes', status: 500, times: 3 });
  const found = { status: 418, message: 'Found out', code: 'TEA' };
  const expected = {
    status: '418',
    exception: 'Found out',
    httpErrorCode: 'TEA',
    body: {},
    cancelled: false,
  };
  // `Promise.reject` doesn't unwrap a promise it is given, so `sendRequest` catches the hook's
  // promise itself. `toReqError` waits for it and takes what it holds, whether it is fulfilled or
  // rejected. The body of the server's answer is not carried over.
  const answers = [() => Promise.resolve(found), () => Promise.reject(found)];
  for (const responseError of answers) {
    CONFIG.HTTP_INTERCEPTORS = { responseError };
    expect(await failureOf({})).toMatchObject(expected);
  }
  // A hook that returns nothing leaves the original failure in place.
  CONFIG.HTTP_INTERCEPTORS = { responseError: () => undefined };
  expect(await failureOf({})).toMatchObject({ status: '500' });
});

test('shows the text for a code before that of the failure', () => {
  // The text is looked up by code. ERR_NETWORK has an entry and replaces "Failed", while
  // `exception` keeps the raw text; OTHER has none, so "Failed" stays.
  CONFIG.ERROR_MESSAGES = { ERR_NETWORK: 'No network' };
  expect(getFormattedMessages('Failed', 'raw', 'ERR_NETWORK', 'profile')).toEqual([
    {
      priority: 'ERROR',
      display_as: '',
      message: 'No network',
      exception: 'raw',
      code: 'ERR_NETWORK',
      fetchingKey: 'profile',
      httpStatusCode: '',
    },
  ]);
  expect(getFormattedMessages('Failed', 'raw', 'OTHER')[0].message).toBe('Failed');
});
