/*
 * Runs the analytics modules together against mocked outside services and checks which of them are
 * called before consent, with it and after a refusal. The services are started once, and choices
 * carry over from test to test, so the first test relies on data collection not having been
 * allowed yet. `takeCalls` both reports and forgets the calls, which splits a test into stretches
 * that are checked one by one.
 */
import '@/state/store';
import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import * as appAnalytics from '@/platform/app-analytics';
import * as consentService from '@/platform/consent';
import * as crashReports from '@/platform/crash-reports';
import * as replay from '@/platform/replay';
import * as surveys from '@/platform/surveys';
import * as webAnalytics from '@/platform/web-analytics';
import * as analytics from '.';

jest.mock('@/platform/app-analytics');
jest.mock('@/platform/crash-reports');
jest.mock('@/platform/replay');
jest.mock('@/platform/surveys');
jest.mock('@/platform/web-analytics');

/**
 * The consent service is left out, so saving a choice doesn't count as a call.
 */
const services = [appAnalytics, crashReports, replay, surveys, webAnalytics];

/** What the outside services were asked since the last look. */
function takeCalls(): string[] {
  // A function shows up once however often it was called, and sorting makes the order of calls
  // irrelevant.
  const calls = services.flatMap(service =>
    Object.entries(service).filter(([, call]) => jest.isMockFunction(call) && call.mock.calls.length > 0),
  );
  jest.clearAllMocks();
  return calls.map(([name]) => name).toSorted();
}

const setAllowed = (isAllowed: boolean) => analytics.setAllowDataCollection(isAllowed, () => {});

/** All that the app can tell of its use. */
async function useTheApp() {
  await analytics.initializeAdobeAnalytics();
  analytics.updateCampaignTracking('mail', '1');
  analytics.trackStateForAdobe({ state: analytics.AnalyticsState.vehicleClass });
  analytics.trackScreenForAdobe(RouteConstants.dashboard);
  analytics.trackActionForAdobe({ action: analytics.AnalyticsAction.rnrFlightDetails });
  analytics.trackActionForModal(ModalIds.dnrError);
  analytics.trackStateForModal(ModalIds.promotionModal);
  analytics.trackStateForToast(ToastIds.reservationCancelled);
  await analytics.trackErrorForAdobe({ code: 'E1', message: 'No' });
  analytics.trackAddToCartEvent();
  await analytics.updateFirebaseUserInfo({ loyalty_info: 'kovara plus:gold' });
  analytics.sendNewPageName('dashboard');
  analytics.sendEnvironmentEvent();
  // Some calls are made without being awaited. This gives them time to happen, so that they count
  // in this stretch and not in the next.
  await new Promise(resolve => setImmediate(resolve));
}

beforeAll(async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  jest
    .mocked(replay.onReplaySession)
    .mockImplementation(listener => listener({ cookie: 'c', user: 'u', url: 'https://replay' }));
  await analytics.startOneTrustManager();
  await analytics.initializeFirebaseAnalytics();
  // App analytics needs both consents. With advertising allowed beforehand, data collection alone
  // decides in the tests below.
  await analytics.setAllowAdvertising(true);
  takeCalls();
});

test('nothing leaves the app before the user allows it, nor after a refusal', async () => {
  await useTheApp();
  expect(takeCalls()).toEqual([]);

  await setAllowed(true);
  await useTheApp();
  // setCrashCollection is missing because it is reached through followConsent, which isn't called
  // here.
  expect(takeCalls()).toEqual([
    'getVisitorId',
    'logBreadcrumb',
    'logEvent',
    'onReplaySession',
    'resetReplaySession',
    'sendReplayEvent',
    'sendReplayPage',
    'setCrashAttributes',
    'setCrashUserId',
    'setSurveyParameter',
    'setUserProperties',
    'startReplay',
    'trackAction',
    'trackState',
  ]);
  expect(analytics.getQualtricsFeedbackUrl()).toContain('error_code=E1');
  expect(analytics.getReplayURL()).toBe('https://replay');

  await setAllowed(false);
  expect(Object.values(analytics.qualtricsFeedbackValues).join('')).toBe('');
  // The refusal itself makes these two calls: replay is paused, and the surveys lose their values.
  expect(takeCalls()).toEqual(['pauseReplay', 'setSurveyParameter']);
  await useTheApp();
  expect(takeCalls()).toEqual([]);
  expect(analytics.getQualtricsFeedbackUrl()).not.toContain('?');
  expect(analytics.getReplayURL()).toBe('');

  // Replay has run before, so it is resumed.
  await setAllowed(true);
  expect(takeCalls()).toContain('resumeReplay');
});

test('a last hit goes out before the refusal is saved, only when asked for', async () => {
  // Returns the state of the gate at the moment of the call, which shows below that the last hit
  // could still be sent.
  const onDenied = jest.fn(() => analytics.hasAllowedDataCollection());
  // None of these three may call onDenied: two are allowances, with and without the flag, and the
  // refusal comes without it.
  await analytics.setAllowDataCollection(true, onDenied, true);
  await analytics.setAllowDataCollection(false, onDenied);
  await analytics.setAllowDataCollection(true, onDenied);
  expect(onDenied).not.toHaveBeenCalled();
  await analytics.setAllowDataCollection(false, onDenied, true);
  expect(onDenied).toHaveReturnedWith(true);
});

test('a choice that is not saved fails and changes nothing, but never holds up the consent notice', async () => {
  await setAllowed(true);
  takeCalls();
  const save = jest.spyOn(consentService, 'saveConsent').mockRejectedValue(new Error('No network'));
  await expect(setAllowed(false)).rejects.toThrow('No network');
  // The status is read again after the failure and is still given, so neither replay nor the
  // surveys are told anything.
  expect(takeCalls()).toEqual([]);
  expect(analytics.hasAllowedDataCollection()).toBe(true);
  // This saves the present choice and meets the same failing service, but the failure is only
  // logged.
  await expect(analytics.setUserInteractedWithOneTrustBanner()).resolves.toBeUndefined();
  save.mockRestore();
});
