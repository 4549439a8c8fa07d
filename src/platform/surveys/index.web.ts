/*
 * Stands in for a survey service in the browser: every call is reported to the sandbox's log, and
 * the answers come from the `surveys` part of the simulated phone's record.
 */
import { readPhone, reportCall } from '../simulated-phone';
import type { SurveyProject, SurveyResults, SurveyStart } from './types';

export type { SurveyProject, SurveyResults, SurveyStart } from './types';

export async function startSurveys(_project: SurveyProject): Promise<SurveyStart> {
  reportCall('surveys', 'start', {});
  const { startFails, passed } = readPhone('surveys');
  // An empty `passed` still counts as started, since the entry `surveys: 0` is there; only "ERROR"
  // or no entry means failure.
  return startFails ? { ERROR: 'The survey service does not start.' } : { surveys: passed.length };
}

export function setSurveyParameter(name: string, value: string | number): void {
  reportCall('surveys', 'parameter', { name, value });
}

export async function evaluateSurveys(): Promise<SurveyResults> {
  reportCall('surveys', 'evaluate', {});
  // Surveys that are not due are left out rather than given as false: `['a']` becomes `{ a: {
  // passed: true } }`.
  return Object.fromEntries(readPhone('surveys').passed.map(id => [id, { passed: true }]));
}

export function displaySurvey(id: string): void {
  reportCall('surveys', 'display', { id });
}
