/*
 * Runs the survey module against a mocked platform service and judges it by the name and value
 * pairs passed to `setSurveyParameter`. The module is loaded once, so its feedback values outlive
 * a test, while the recorded calls don't.
 */
import * as service from '@/platform/surveys';
import { hasAllowedDataCollection } from './consent';
import * as surveys from './surveys';

jest.mock('@/platform/surveys');
jest.mock('./consent');

/**
 * A function, because clearing the mocks replaces the list of calls; a stored list would go stale.
 */
const told = () => jest.mocked(service.setSurveyParameter).mock.calls;

beforeEach(() => {
  jest.useFakeTimers();
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  jest.mocked(hasAllowedDataCollection).mockReturnValue(true);
});
afterEach(() => jest.useRealTimers());

test.each([{}, { ERROR: 'No' }])('a start that gives %j has failed and tells nothing', async answer => {
  jest.mocked(service.startSurveys).mockResolvedValue(answer);
  await expect(surveys.initSurveyManager()).rejects.toBe(answer);
  expect(told()).toEqual([]);
});

test('a start tells the lasting facts', async () => {
  jest.mocked(service.startSurveys).mockResolvedValue({ surveys: 1 });
  await surveys.initSurveyManager();
  expect(Object.fromEntries(told())).toEqual({
    locale: 'en_GB',
    code_version: '8.1.0',
    operating_system: 'android 14',
    error_code: '',
    __js_QMSESSIONINT: '',
    __js_QMUSERINT: '',
  });
});

test('a page comes with a new random number, and all goes into the address of the feedback form', () => {
  surveys.evaluateStateUpdate('a b&c');
  // Null is refused, so the page told before stays in the address and no third pair appears.
  surveys.updateQualtricsParameter('screen_name', null);
  expect(told()).toEqual([
    ['screen_name', 'a b&c'],
    ['random_number', expect.any(Number)],
  ]);
  expect(surveys.getQualtricsFeedbackUrl()).toContain('screen_name=a%20b%26c');
});

test('shows each survey that is due, and then forgets the page', async () => {
  jest.mocked(service.evaluateSurveys).mockResolvedValue({
    a: { passed: true },
    b: { passed: false },
    c: { passed: true },
  });
  surveys.evaluateAllSurveysStatus();
  // One millisecond short of the delay: the surveys are already shown, but nothing is cleared yet.
  await jest.advanceTimersByTimeAsync(999);
  expect(jest.mocked(service.displaySurvey).mock.calls).toEqual([['a'], ['c']]);
  expect(told()).toEqual([]);
  // Consent is withdrawn while the timers run, which shows that clearing doesn't depend on it.
  jest.mocked(hasAllowedDataCollection).mockReturnValue(false);
  await jest.advanceTimersByTimeAsync(1);
  const cleared = [
    ['screen_name', ''],
    ['link_name', ''],
    ['error_code', ''],
  ];
  // Two surveys passed and each set its own timer, so the three keys are cleared twice.
  expect(told()).toEqual([...cleared, ...cleared]);
});
