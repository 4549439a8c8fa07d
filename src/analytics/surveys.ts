// Filled next.
import { QualtricsFeedbackUrl } from '@/foundation/constants/app';
import type { SurveyStart } from '@/platform/surveys';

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

export type QualtricsKeyName = keyof typeof QualtricsKey;

/** What was told in this run, ready for an address. */
export const qualtricsFeedbackValues: Readonly<Partial<Record<QualtricsKeyName, string>>> = {};

/** Fails with what the service answered. */
export async function initSurveyManager(): Promise<SurveyStart> {
  return {};
}

/** Only while the user allows it, unless it is forced. */
export function updateQualtricsParameter(
  _name: QualtricsKeyName,
  _value: string | number | null | undefined,
  _isForced = false,
): void {}

/** Tells the page. */
export function evaluateStateUpdate(_pageName: string): void {}

/** Shows the surveys that are due. */
export function evaluateAllSurveysStatus(): void {}

/** Forgets page, action and error after a while. */
export function clearDynamicParameters(_delayMs = 0): void {}

/** Tells the lasting facts, or forgets all of them. */
export function handleDataCollection(_isAllowed: boolean): void {}

export function getQualtricsFeedbackUrl(): string {
  return QualtricsFeedbackUrl;
}
