/** Surveys inside the app. No service is plugged in: none is ever due. */
import type { SurveyProject, SurveyResults, SurveyStart } from './types';

export type { SurveyProject, SurveyResults, SurveyStart } from './types';

export async function startSurveys(_project: SurveyProject): Promise<SurveyStart> {
  return { surveys: 0 };
}

/** Tells the service something by which it decides which survey is due. */
export function setSurveyParameter(_name: string, _value: string | number): void {}

export async function evaluateSurveys(): Promise<SurveyResults> {
  return {};
}

export function displaySurvey(_id: string): void {}
