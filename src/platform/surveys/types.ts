export interface SurveyProject {
  brandId: string;
  zoneId: string;
}

/** How the service started. Without any entry, or with one named "ERROR", it did not. */
export type SurveyStart = Record<string, unknown>;

/** By survey id: whether it is due. */
export type SurveyResults = Record<string, { passed: boolean }>;
