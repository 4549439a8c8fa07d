/*
 * Failures are sent through the store or straight to the report, and the mocked tracker shows what
 * would have been told. The report waits for the network state before it calls the tracker, so a
 * test either awaits it or lets the pending promises finish after a dispatch. The error tracker is
 * one shared object and keeps its flags between tests, which is why they are set back before each
 * one.
 */
import { REQUEST } from '@/client-library/constants';
import { globalDispatch } from '@/state/global-store';
import { fillPorts } from '@/foundation/ports';
import { getNetworkState } from '@/services/request';
import '@/state/store';
import { analytics, analyticsErrorTracker, trackErrorForAdobe } from './error-tracking';
import { updateQualtricsParameter } from './surveys';
import { trackActionForAdobe } from './tracker';

// Only the network state is replaced. The rest of the module stays real for the other code that
// imports it.
jest.mock('@/services/request', () => ({
  ...jest.requireActual('@/services/request'),
  getNetworkState: jest.fn(),
}));
jest.mock('./surveys');
jest.mock('./tracker', () => ({ trackActionForAdobe: jest.fn(), getAdobeCurrentState: () => 'homepage' }));

const log = jest.spyOn(console, 'log').mockImplementation();

// Clearing forgets the calls but keeps the implementations, so the console stays silent without
// being mocked again.
beforeEach(() => {
  jest.clearAllMocks();
  jest
    .mocked(getNetworkState)
    .mockResolvedValue({ isConnected: true, isInternetReachable: false, type: 'WIFI' });
  analyticsErrorTracker.resetTracked();
  analyticsErrorTracker.multipleErrorsAllowed(false);
  fillPorts({ requestErrorMiddleware: analytics });
});

/**
 * The middleware passes the action on without waiting for the report. Promise callbacks run before
 * setImmediate, so the tracker has been called once this resolves.
 */
const settle = () => new Promise(resolve => setImmediate(resolve));
const hits = () => jest.mocked(trackActionForAdobe).mock.calls.map(([hit]) => hit);

test('tells what failed and where, without the query of the call', async () => {
  // The endpoint is cut at the question mark, which leaves profile/login. The log at the end must
  // be free of the query too.
  const fetchingKey = 'profile/login?token=abc&name=Jones';
  await trackErrorForAdobe({ code: 'E1', message: 'Server error', httpStatusCode: '500', fetchingKey });
  expect(hits()).toEqual([
    {
      action: 'error.occurrence',
      optionalContext: {
        'error.codeerror.message': 'E1_500::Server error',
        'error.page_name': 'homepage',
        'error.service_endpoint': 'E1_500::profile/login',
        'developer.logging': 'No exception message',
        'network.isConnected': true,
        'network.isInternetReachable': false,
      },
    },
  ]);
  expect(updateQualtricsParameter).toHaveBeenCalledWith('error_code', 'E1');
  expect(JSON.stringify(log.mock.calls)).not.toMatch(/abc|Jones/);
});

test('a wrong PIN shows on another page, and the caller has the last word', async () => {
  const error = { code: 'TARQ_CONTRACT_PIN_INVALID', message: 'No' };
  await trackErrorForAdobe(error);
  // The caller's context is merged last, so "own" replaces the page that the code of the error
  // would set.
  await trackErrorForAdobe(error, { 'page.page_name': 'own' });
  const contexts = hits().map(({ optionalContext }) => optionalContext);
  expect(contexts.map(context => context?.['page.page_name'])).toEqual(['reservationpage/date_time', 'own']);
  expect(contexts[0]).not.toHaveProperty('error.service_endpoint');
});

describe('a failed call', () => {
  const messages = ['A', 'B'].map(code => ({ code, message: code }));
  const fetchingKey = 'deeplink/v3?token=abc';
  const failed = { type: REQUEST.REQUEST_ERROR, fetchingKey, messages, payload: { password: 'Secret123' } };
  const codes = () =>
    hits().map(({ optionalContext }) => optionalContext?.['error.service_endpoint']?.toString().split('::'));

  test.each([
    ['its first message', false, messages, [['A', 'deeplink/v3']]],
    [
      'all its messages',
      true,
      messages,
      [
        ['A', 'deeplink/v3'],
        ['B', 'deeplink/v3'],
      ],
    ],
    ['nothing when it has none', false, undefined, []],
  ])('is reported with %s', async (_what, isMultiple, messages, expected) => {
    // The flag must be set before the dispatch, because the middleware reads it while the action
    // passes.
    analyticsErrorTracker.multipleErrorsAllowed(isMultiple);
    globalDispatch({ ...failed, messages });
    await settle();
    expect(codes()).toEqual(expected);
    // The failure counts as tracked even without messages, since the flag is set before they are
    // read.
    expect(analyticsErrorTracker.wasErrorTracked).toBe(true);
    expect(JSON.stringify(log.mock.calls)).not.toMatch(/Secret123|abc/);
  });

  test('is left to its caller when it comes with a session', async () => {
    // The middleware looks at the type of the outer action only, so the failed call inside the
    // batch is neither reported nor marked as tracked.
    globalDispatch({ type: 'BATCH_ACTIONS', actions: [failed] });
    await settle();
    expect(hits()).toEqual([]);
    expect(analyticsErrorTracker.wasErrorTracked).toBe(false);
  });
});
