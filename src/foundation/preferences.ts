import type { NotificationPermission } from './device';
import { isDevelopmentBuild, Permissions } from './device';
import { isRecord } from './json';
import {
  clearStoredCredentials,
  getStorageBoolean,
  getStorageString,
  getStoredCredentials,
  readStoredJson,
  removeFromStorage,
  setStorageBoolean,
  setStorageString,
  setStoredCredentials,
} from './storage';
import { isArray } from './values';

export { getPreferredLocale, setPreferredLocale } from './preferred-locale';
export type { PreferredLocale } from './preferred-locale';

export const isSavedSearchHistoryEnabled = (): boolean => getStorageBoolean('saveSearchHistory') ?? true;

export const shouldShowNotificationPrompt = (): boolean =>
  getStorageBoolean('shouldShowNotificationPrompt') ?? true;
export const setShouldShowNotificationPrompt = (value: boolean): void =>
  setStorageBoolean('shouldShowNotificationPrompt', value);

/** What the user answered when asked about notifications. */
export const getNotificationPermissionStatus = (): NotificationPermission => {
  const stored = getStorageString('notificationPermissionStatus');
  return Object.values(Permissions).find(status => status === stored) ?? Permissions.unknown;
};
export const setNotificationPermissionStatus = (status: NotificationPermission): void =>
  setStorageString('notificationPermissionStatus', status);
export const isNotificationAllowed = (): boolean => getNotificationPermissionStatus() === Permissions.granted;

export const isPickupReminderEnabled = (): boolean => getStorageBoolean('pickupReminderEnabled') ?? false;
export const setPickupReminderEnabled = (value: boolean): void =>
  setStorageBoolean('pickupReminderEnabled', value);
export const isArrivalAssistanceEnabled = (): boolean =>
  getStorageBoolean('arrivalAssistanceEnabled') ?? false;
export const setArrivalAssistanceEnabled = (value: boolean): void =>
  setStorageBoolean('arrivalAssistanceEnabled', value);
export const isReturnReminderEnabled = (): boolean => getStorageBoolean('returnReminderEnabled') ?? false;
export const setReturnReminderEnabled = (value: boolean): void =>
  setStorageBoolean('returnReminderEnabled', value);

/** Where the tier is kept that the member knows of. */
export const LOYALTY_TIER_KEY = 'loyaltyTier';

/** Empty when the member knows of none. */
export const getLoyaltyTier = (): string => getStorageString(LOYALTY_TIER_KEY);
export const setLoyaltyTier = (tier: string): void => setStorageString(LOYALTY_TIER_KEY, tier);
export const clearLoyaltyTier = (): void => setStorageString(LOYALTY_TIER_KEY, '');

export const isFirstTimeInRewardsAndBenefits = (): boolean =>
  getStorageBoolean('firstTimeInRewardsAndBenefits') ?? true;
export const setFirstTimeInRewardsAndBenefits = (value: boolean): void =>
  setStorageBoolean('firstTimeInRewardsAndBenefits', value);
export const clearFirstTimeInRewardsAndBenefits = (): void =>
  setStorageBoolean('firstTimeInRewardsAndBenefits', true);

/** Takes back the password for the sign-in by finger or face, and the choice. The next member is asked anew. */
export function forgetBiometricSignIn(): void {
  clearStoredCredentials();
  removeFromStorage('hasOptedInBiometricSignIn');
  removeFromStorage('firstTimeSignIn');
}

/** When the app left the foreground with the profile open; empty when it did not. */
export const getBackgroundedTimeStamp = (): string => getStorageString('backgroundedTimeStamp');
export const setBackgroundedTimeStamp = (time: string): void =>
  setStorageString('backgroundedTimeStamp', time);
export const clearBackgroundedTimeStamp = (): void => setStorageString('backgroundedTimeStamp', '');

export const getPromotionModalStatus = (): string => getStorageString('promotionModalStatus');
export const setPromotionModalStatus = (status: string): void =>
  setStorageString('promotionModalStatus', status);

/** Only a development build can switch it off. */
export const isFirebaseAnalyticsEnabled = (): boolean =>
  !isDevelopmentBuild || (getStorageBoolean('firebaseTrackingEnabled') ?? true);
export const setFirebaseAnalyticEnabled = (value: boolean): void =>
  setStorageBoolean('firebaseTrackingEnabled', value);

/** The renter's details from the last booking. All members are empty when none are kept. */
export interface RenterDetails {
  emailAddress: string;
  firstName: string;
  lastName: string;
  phone: string;
  /** Of the phone. */
  regionCode: string;
  phoneType: string;
}

/** Where they are kept, as JSON. */
export const RENTER_DETAILS_KEY = 'savedRenterDetails';

export function getRenterDetails(): RenterDetails {
  const stored = readStoredJson(RENTER_DETAILS_KEY, getStorageString(RENTER_DETAILS_KEY), isRecord) ?? {};
  const text = (name: keyof RenterDetails) => {
    const value = stored[name];
    return typeof value === 'string' ? value : '';
  };
  return {
    emailAddress: text('emailAddress'),
    firstName: text('firstName'),
    lastName: text('lastName'),
    phone: text('phone'),
    regionCode: text('regionCode'),
    phoneType: text('phoneType'),
  };
}

export const clearRenterDetails = (): void => setStorageString(RENTER_DETAILS_KEY, '');

/** A cookie of the mobile API. Members beside these are kept unread. */
export interface Cookie {
  name: string;
  value: string;
  domain?: string;
  path?: string;
  expires?: Date;
  /** In seconds. */
  maxAge?: number;
}

/** Cookies can sign somebody in, so they are encrypted. */
const COOKIE_ENTRY = 'persistentCookie';

/** Null until the first one is stored; from then on a list, which may be empty. */
export function readPersistentCookie(): Cookie[] | null {
  const stored = readStoredJson(COOKIE_ENTRY, getStoredCredentials(COOKIE_ENTRY), isArray);
  return (
    stored && stored.filter(isStoredCookie).map(cookie => ({ ...cookie, expires: toDate(cookie.expires) }))
  );
}

export const storePersistentCookie = (cookies: readonly Cookie[]): void =>
  setStoredCredentials(cookies, COOKIE_ENTRY);

function isStoredCookie(value: unknown): value is Omit<Cookie, 'expires'> & { expires?: unknown } {
  const isText = (member: unknown) => typeof member === 'string';
  return (
    isRecord(value) &&
    isText(value.name) &&
    isText(value.value) &&
    [value.domain, value.path].every(member => member === undefined || isText(member))
  );
}

function toDate(text: unknown): Date | undefined {
  const date = new Date(typeof text === 'string' ? text : Number.NaN);
  return Number.isNaN(date.getTime()) ? undefined : date;
}
