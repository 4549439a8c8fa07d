import * as client from '@/platform/feature-flags';
import { isRecord } from './json';
import { getLanguageTag, getRegionCode } from './locale';
import { kmLog, LogType, reasonOf } from './log';
import { getStorageString } from './storage';
import { isArray } from './values';

/** The service that keeps the flags. */
export { client };

export const FeatureFlags = {
  unauthRentalLookupFlag: 'kma-enable-new-unauth-rental-lookup',
  promotionalModal: 'kma-promotional-modal',
  termsOfUseFlag: 'kma-terms-of-use-acknowledgement',
  truckLocationMapFilter: 'kma-enable-truck-locations-map-filter',
} as const;

export interface TermsOfUseFlagContent {
  terms_enabled?: boolean;
  /** Region codes. */
  terms_allowed_countries?: string[];
  terms_acknowledgement_updated_on?: string;
  /** Added by the app: the user has to see these terms. */
  show_terms: boolean;
}

type ByLanguage = Partial<Record<string, string>>;

/** A promotion. Texts and addresses stand under language tags such as "en_US". */
export interface PromotionalModalContent {
  id: string;
  body: { text: ByLanguage; color: string };
  background_image: ByLanguage;
  logo_image?: ByLanguage;
  positive_cta: {
    url: ByLanguage;
    text: ByLanguage;
    color: string;
    background_color: string;
    external_icon: boolean;
  };
  negative_cta: { text: ByLanguage; color: string };
  /** Days until the promotion is shown again after an answer; without it, it is not. */
  snooze_period_days?: number;
}

/** All phones ask as one user; only their language and region differ. */
const context = {
  kind: 'multi',
  user: { key: 'KMA_RN' },
  device: { key: 'KMA_RN', locale: getLanguageTag() },
};

// A new country counts from the next start on.
const region = getRegionCode();

/** Waits for the first values. Completes also when there are none. */
export async function initializeFeatureFlagClientSession(): Promise<void> {
  try {
    await client.identifyForFlags(context);
  } catch (error) {
    kmLog(LogType.General, `error on DFF: ${reasonOf(error)}`);
  }
}

export const terminateFeatureFlagClientSession = (): Promise<void> => client.closeFlags();

export const getBooleanFlag = (key: string, fallback = false): boolean => {
  const value = client.readFlag(key);
  return typeof value === 'boolean' ? value : fallback;
};
export const getNumberFlag = (key: string, fallback = 0): number => {
  const value = client.readFlag(key);
  return typeof value === 'number' ? value : fallback;
};
export const getStringFlag = (key: string, fallback = ''): string => {
  const value = client.readFlag(key);
  return typeof value === 'string' ? value : fallback;
};
export const getAllFlags = (): Record<string, unknown> => client.readAllFlags();

/** A record, or a list when the fallback is one. Anything else gives the fallback. */
export function getJSONFlag(key: typeof FeatureFlags.termsOfUseFlag): TermsOfUseFlagContent;
/** Empty without a promotion. */
export function getJSONFlag(key: typeof FeatureFlags.promotionalModal): Partial<PromotionalModalContent>;
export function getJSONFlag<Value extends object>(key: string, fallback: Value): Value;
export function getJSONFlag(key: string, fallback: object = {}): object {
  const stored = client.readFlag(key);
  const isExpected = isArray(fallback) ? isArray : isRecord;
  const value = isExpected(stored) ? stored : fallback;
  return key === FeatureFlags.termsOfUseFlag ? { ...value, show_terms: mustShowTerms(value) } : value;
}

function mustShowTerms(terms: Partial<Record<keyof TermsOfUseFlagContent, unknown>>): boolean {
  const { terms_enabled, terms_allowed_countries: countries, terms_acknowledgement_updated_on: date } = terms;
  return (
    terms_enabled === true &&
    isArray(countries) &&
    countries.includes(region) &&
    typeof date === 'string' &&
    date !== '' &&
    date !== getStorageString('termsOfUseDate')
  );
}

/** "change", or for one flag "change:" and its key. */
export type FlagEvent = 'change' | `change:${string}`;

type Listener = () => void;

const listeners = new Map<FlagEvent, Map<Listener, () => void>>();

/** Once for each listener and event, however often it is added. */
export function addFeatureFlagEventListener(listener: Listener, event: FlagEvent = 'change'): void {
  removeFeatureFlagEventListener(listener, event);
  const stop = client.onFlagChange(changedKeys => {
    if (event === 'change' || changedKeys.some(key => event === `change:${key}`)) listener();
  });
  listeners.set(event, (listeners.get(event) ?? new Map<Listener, () => void>()).set(listener, stop));
}

export function removeFeatureFlagEventListener(listener: Listener, event: FlagEvent = 'change'): void {
  listeners.get(event)?.get(listener)?.();
  listeners.get(event)?.delete(listener);
}
