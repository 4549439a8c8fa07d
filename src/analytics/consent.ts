// Filled next.
import type { ConsentSettings, ConsentStatus as ConsentStatusCode } from '@/platform/consent';

/** What a user can allow, each for itself. */
export const ConsentCategory = {
  strictlyNecessary: 'C0001',
  analytics: 'C0002',
  functional: 'C0003',
  advertising: 'C0004',
  socialMedia: 'C0005',
} as const;

export type ConsentCategoryId = (typeof ConsentCategory)[keyof typeof ConsentCategory];

export const ConsentStatus = { notYetGathered: -1, denied: 0, given: 1 } as const;

export const DataCollectionConsent = { allowed: 'allowed', denied: 'denied' } as const;

export interface ConsentSessionInfo {
  appliedRule: string;
  isFirstLaunch: boolean;
  lastLaunch: string;
}

/** Never fails. */
export async function startOneTrustManager(): Promise<void> {}

export function statusForCategory(_category: string): ConsentStatusCode {
  return ConsentStatus.notYetGathered;
}

/** Whether web analytics, surveys and replay may run. */
export function hasAllowedDataCollection(): boolean {
  return false;
}

export function getDataCollectionStatus(): ConsentStatusCode {
  return ConsentStatus.notYetGathered;
}

export function hasAllowedAdvertising(): boolean {
  return false;
}

export function getAllowAdvertisingStatus(): ConsentStatusCode {
  return ConsentStatus.notYetGathered;
}

/** Whether app analytics may run. */
export function hasAllowTargetedAdvertising(): boolean {
  return false;
}

/**
 * Saves the choice, and fails when that fails. With `shouldCallOnDenied`, `onDenied` runs before a refusal is saved,
 * while a last hit can still be sent.
 */
export async function setAllowDataCollection(
  _isAllowed: boolean,
  _onDenied: () => void,
  _shouldCallOnDenied = false,
): Promise<void> {}

/** Saves the choice, and fails when that fails. */
export async function setAllowAdvertising(_isAllowed: boolean): Promise<void> {}

/** Takes the consent notice as answered. Never fails. */
export async function setUserInteractedWithOneTrustBanner(): Promise<void> {}

/** Whether the consent notice is due. Never fails. */
export async function shouldShowOneTrustBanner(): Promise<boolean> {
  return false;
}

/** Reads all choices anew. */
export async function setConsentStatuses(): Promise<void> {}

export function getOneTrustProfileId(): string | undefined {
  return undefined;
}

export function getOneTrustSessionInfo(): ConsentSessionInfo | undefined {
  return undefined;
}

/** What the service was started with. */
export function getInitPayload(): Partial<ConsentSettings> {
  return {};
}

/** Region and allowed categories, such as "US-_-C0001,C0003". */
export function setAnalyticsForConsentValues(): string {
  return '';
}
