/** -1 = not asked yet, 0 = refused, 1 = given. */
export type ConsentStatus = -1 | 0 | 1;

export interface ConsentSettings {
  /** Where the service keeps its rules. */
  domain: string;
  appId: string;
  languageCode: string;
  countryCode: string;
}

export interface ConsentStart {
  /** What the service decided for this phone, as JSON. */
  responseString?: string;
}

/** How the user made the choice that is saved. */
export type ConsentInteraction = 'preferenceCenterConfirm';
