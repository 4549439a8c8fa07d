// Filled next.
import { unfilled } from './unfilled';

/** The service that keeps the flags. */
export * as client from '@/platform/feature-flags';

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

/** Waits for the first values. Completes also when there are none. */
export const initializeFeatureFlagClientSession: () => Promise<void> = unfilled();
export const terminateFeatureFlagClientSession: () => Promise<void> = unfilled();

export const getBooleanFlag: (key: string, fallback?: boolean) => boolean = unfilled();
export const getNumberFlag: (key: string, fallback?: number) => number = unfilled();
export const getStringFlag: (key: string, fallback?: string) => string = unfilled();
export const getAllFlags: () => Record<string, unknown> = unfilled();

interface GetJSONFlag {
  (key: typeof FeatureFlags.termsOfUseFlag): TermsOfUseFlagContent;
  /** Empty without a promotion. */
  (key: typeof FeatureFlags.promotionalModal): Partial<PromotionalModalContent>;
  /** The value has the type of the fallback, else the fallback is given. */
  <Value extends object>(key: string, fallback: Value): Value;
}

export const getJSONFlag: GetJSONFlag = unfilled();

/** "change", or for one flag "change:" and its key. */
export type FlagEvent = 'change' | `change:${string}`;

export const addFeatureFlagEventListener: (listener: () => void, event?: FlagEvent) => void = unfilled();
export const removeFeatureFlagEventListener: (listener: () => void, event?: FlagEvent) => void = unfilled();
