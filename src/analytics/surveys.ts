/*
 * Tells the survey service facts about the page, app and session, shows the surveys it finds due,
 * and builds the address of the feedback form. Each fact passes through
 * `updateQualtricsParameter`, which checks consent and also keeps an encoded copy for that
 * address. The start respects consent, while a change of consent and the delayed clearing force
 * their updates through.
 */
import { MonitoringAccounts } from '@/foundation/build-settings';
import { QualtricsFeedbackUrl } from '@/foundation/constants/app';
import { getAppVersion, getOperatingSystem } from '@/foundation/device';
import { getLanguageTag } from '@/foundation/locale';
import { kmLog, kmLogWarn, LogType } from '@/foundation/log';
import { urlWithUrlParams } from '@/foundation/web-pages';
import {
  displaySurvey,
  evaluateSurveys,
  setSurveyParameter,
  startSurveys,
  type SurveyStart,
} from '@/platform/surveys';
import { defaultCatcher } from '@/services/errors';
import { hasAllowedDataCollection } from './consent';
import { isObjectEmpty, isValid } from './helpers';

/** By these facts the survey service decides which survey is due. */
export const QualtricsKey = {
  screen_name: 'screen_name',
  link_name: 'link_name',
  locale: 'locale',
  code_version: 'code_version',
  operating_system: 'operating_system',
  loyalty_state_tier: 'loyalty_state_tier',
  error_code: 'error_code',
  random_number: 'random_number',
  __js_QMSESSIONINT: '__js_QMSESSIONINT',
  __js_QMUSERINT: '__js_QMUSERINT',
} as const;

/**
 * Derived from the table, so a key added there is accepted by the update method and is also
 * cleared on a refusal.
 */
type QualtricsKeyName = keyof typeof QualtricsKey;

const BRAND_ID = 'kvx';
const CLEAR_AFTER_SURVEY_MS = 1000;

/** What belongs to the page that shows, and not to the next. */
const dynamicKeys: readonly QualtricsKeyName[] = ['screen_name', 'link_name', 'error_code'];

const feedbackValues: Partial<Record<QualtricsKeyName, string>> = {};

/** What was told in this run, ready for an address. */
export const qualtricsFeedbackValues: Readonly<typeof feedbackValues> = feedbackValues;

/** Fails with what the service answered. */
export async function initSurveyManager(): Promise<SurveyStart> {
  log(`Initialization started: ${BRAND_ID}`);
  const result = await startSurveys({ brandId: BRAND_ID, zoneId: MonitoringAccounts.surveyZone });
  // An empty answer counts as a failure just like one with an `ERROR` key. The answer itself is
  // thrown, not an `Error`, so a catcher can't rely on a message or stack.
  if (isObjectEmpty(result) || 'ERROR' in result) {
    kmLogWarn(LogType.Qualtrics, 'Failed to initialize');
    throw result;
  }
  updateGlobalVariables(false);
  // Both start out empty; session replay fills them once it has a session.
  clear(['__js_QMSESSIONINT', '__js_QMUSERINT'], false);
  log(`Initialization completed: ${JSON.stringify(result)}`);
  return result;
}

/** Only while the user allows it, unless it is forced. */
export function updateQualtricsParameter(
  name: QualtricsKeyName,
  value: string | number | null | undefined,
  isForced = false,
): void {
  if (!isForced && !hasAllowedDataCollection()) return;
  // An empty text must pass this check, because clearing a key means setting it to ''.
  if (!isValid(value)) return log(`invalid value: ${value} for updating the key: ${name}`);
  setSurveyParameter(name, value);
  // The service gets the raw value, the address an encoded one: 'a b&c' is kept as 'a%20b%26c', so
  // its ampersand can't begin a new parameter.
  feedbackValues[name] = encodeURIComponent(value);
  // The value can open somebody's session.
  log(`key ${name} updated`);
}

/** Tells the page. */
export function evaluateStateUpdate(pageName: string): void {
  updateQualtricsParameter('screen_name', pageName);
  // Gives a whole number from 1 to 100: a random 0.5 becomes 50, then 51.
  updateQualtricsParameter('random_number', Math.floor(Math.random() * 100) + 1);
}

/** Shows the surveys that are due. */
export function evaluateAllSurveysStatus(): void {
  // The caller neither waits nor sees a failure; the catcher takes it.
  evaluateAndDisplay().catch(defaultCatcher('evaluateAllSurveysStatus'));
}

/** Forgets page, action and error after a while. */
export function clearDynamicParameters(delayMs = 0): void {
  // Even with a delay of 0 this runs only after the current code has finished. It is forced, so it
  // also works if consent is gone by then.
  setTimeout(() => clear(dynamicKeys, true), delayMs);
}

/** Tells the lasting facts, or forgets all of them. */
export function handleDataCollection(isAllowed: boolean): void {
  // Forced both ways: a refusal has to empty the keys just when the consent check would block the
  // update.
  if (isAllowed) updateGlobalVariables(true);
  else clear(Object.values(QualtricsKey), true);
}

export const getQualtricsFeedbackUrl = (): string =>
  hasAllowedDataCollection()
    ? urlWithUrlParams(QualtricsFeedbackUrl, qualtricsFeedbackValues)
    : QualtricsFeedbackUrl;

const log = (text: string): void => kmLog(LogType.Qualtrics, text);

async function evaluateAndDisplay(): Promise<void> {
  const results = await evaluateSurveys();
  const answer = JSON.stringify(results);
  log(answer);
  for (const [id, { passed }] of Object.entries(results)) {
    if (!passed) continue;
    displaySurvey(id);
    // Set for each survey shown; when none is due, page, link and error stay.
    clearDynamicParameters(CLEAR_AFTER_SURVEY_MS);
  }
  log(`Evaluation done: ${answer}`);
}

function updateGlobalVariables(isForced: boolean): void {
  updateQualtricsParameter('locale', getLanguageTag(), isForced);
  updateQualtricsParameter('code_version', getAppVersion(), isForced);
  updateQualtricsParameter('operating_system', getOperatingSystem(), isForced);
  clear(['error_code'], isForced);
}

/**
 * The keys remain in the feedback values with an empty text; they aren't deleted.
 */
function clear(names: readonly QualtricsKeyName[], isForced: boolean): void {
  for (const name of names) updateQualtricsParameter(name, '', isForced);
}
