/*
 * Checks that `loadManager` brings the app up although services fail or keep silent. Most services
 * are replaced by tasks that resolve at once, and each test makes a few of them reject or hang for
 * a single call. The outcome is read from what reaches `console.error`, from the calls of the
 * feature flag session, which is the last thing waited for, and from a text. The tests call
 * `loadManager` itself, since `startApp` would hand the second test the promise of the first.
 */
import { initSessionReplayManager, initSurveyManager } from '@/analytics';
import { initializeFeatureFlagClientSession } from '@/foundation/feature-flags';
import { i18n, tx } from '@/localization';
import { initializeLocalizedText } from '@/services/load-texts';
import { autoLogin } from '@/services/session';
import { loadManager } from './start-up';

/**
 * Jest lifts `jest.mock` above the imports, and its factories may use outer names that begin with
 * `mock`.
 */
async function mockTask(): Promise<void> {}
jest.mock('@/analytics', () => ({
  startOneTrustManager: mockTask,
  initSurveyManager: jest.fn(mockTask),
  initSessionReplayManager: jest.fn(mockTask),
  initializeAdobeAnalytics: mockTask,
  initializeFirebaseAnalytics: mockTask,
  followConsent: () => undefined,
}));
jest.mock('@/services/session', () => ({ autoLogin: jest.fn(mockTask) }));
jest.mock('@/services/bot-protection', () => ({ initReCaptcha: mockTask }));
jest.mock('@/services/support-numbers', () => ({
  loadSupportContacts: mockTask,
  takeKeptSupportContacts: () => undefined,
}));
jest.mock('@/services/calls/content', () => ({ fetchCountries: mockTask }));
// Never settles, so the first test would hang if `loadManager` awaited the deals.
jest.mock('@/services/calls/deals', () => ({ loadDeals: () => new Promise(() => undefined) }));
jest.mock('@/foundation/feature-flags', () => ({ initializeFeatureFlagClientSession: jest.fn(mockTask) }));
jest.mock('@/services/promotion-modal', () => ({ evaluatePromotionModalStatus: () => undefined }));
// The rest stays real, as the second test needs `installOwnTexts` to bring actual texts.
jest.mock('@/services/load-texts', () => ({
  ...jest.requireActual<object>('@/services/load-texts'),
  initializeLocalizedText: jest.fn(mockTask),
}));
jest.mock('@/notifications', () => ({
  bootstrap: mockTask,
  getGeofenceLocationManager: () => ({ initialize: () => undefined }),
}));

const errors = jest.spyOn(console, 'error').mockImplementation();
const told = () => errors.mock.calls.map(([, , ...line]) => line.filter(Boolean).join(' '));

beforeEach(() => {
  jest.useFakeTimers();
  errors.mockClear();
});
afterEach(() => jest.useRealTimers());

const never = () => new Promise<never>(() => undefined);

test('a service that fails is told, all others start, and nobody waits for the deals', async () => {
  jest.mocked(initSurveyManager).mockRejectedValueOnce(new Error('No surveys'));
  jest.mocked(initSessionReplayManager).mockRejectedValueOnce(new Error('No replay'));
  await loadManager();
  expect(told()).toEqual([
    'Error Initializing: initSurveyManager "Error: No surveys"',
    'Error Initializing: initSessionReplayManager "Error: No replay"',
  ]);
  expect(initializeFeatureFlagClientSession).toHaveBeenCalled();
});

test('all waits together end after 10 seconds, and then there are texts', async () => {
  i18n.install(undefined as never, {});
  // Takes 9000 ms of the shared limit, which leaves 1000 ms for texts that never come. A fresh
  // limit for each wait would end at 19000 ms.
  jest.mocked(autoLogin).mockImplementationOnce(() => new Promise(resolve => setTimeout(resolve, 9000)));
  jest.mocked(initializeLocalizedText).mockImplementationOnce(never);
  jest.mocked(initializeFeatureFlagClientSession).mockClear().mockImplementationOnce(never);
  let isReady = false;
  void loadManager().then(() => (isReady = true));
  expect(initializeLocalizedText).toHaveBeenCalled();

  await jest.advanceTimersByTimeAsync(9999);
  expect([isReady, jest.mocked(initializeFeatureFlagClientSession).mock.calls.length]).toEqual([false, 0]);
  // The limit ends the wait for the texts. The flag session then starts and hangs too, but
  // `waitFor` no longer holds anything up.
  await jest.advanceTimersByTimeAsync(1);
  expect(told()).toEqual(['Error Initializing "timeout"']);
  expect([isReady, jest.mocked(initializeFeatureFlagClientSession).mock.calls.length]).toEqual([true, 1]);
  expect(tx('standard_button_cancel')).toBe('Cancel');
});
