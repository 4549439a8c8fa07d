import { MonitoringAccounts } from '@/foundation/build-settings';
import { clockAt, formatDateString } from '@/foundation/dates';
import { isRecord } from '@/foundation/json';
import { getLanguageCode, getRegionCode } from '@/foundation/locale';
import { kmLog, kmLogWarn, LogType } from '@/foundation/log';
import {
  getConsentProfileId,
  getConsentStatus,
  onConsentChange,
  saveConsent,
  shouldShowConsentNotice,
  startConsent,
  updateConsent,
  type ConsentSettings,
  type ConsentStart,
  type ConsentStatus as ConsentStatusCode,
} from '@/platform/consent';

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

interface ConsentSessionInfo {
  appliedRule: string;
  isFirstLaunch: boolean;
  lastLaunch: string;
}

const categories = Object.values(ConsentCategory);

/** By category. The service keeps the choices between two starts; this is what it told last. */
const statuses = new Map<string, ConsentStatusCode>();

/** What the user has refused in this run, and not allowed again since. */
const refused = new Set<string>();

/** What the user has allowed in this run, and the service has not told yet. */
const awaited = new Set<string>();

const listeners = new Set<() => void>();

let isInitialized = false;
let profileId: string | undefined;
let sessionInfo: ConsentSessionInfo | undefined;
let startSettings: Partial<ConsentSettings> = {};

/** Never fails. */
export async function startOneTrustManager(): Promise<void> {
  const settings = {
    domain: MonitoringAccounts.consentDomain,
    appId: MonitoringAccounts.consentApp,
    languageCode: getLanguageCode(),
    countryCode: getRegionCode(),
  };
  try {
    const response = await startConsent(settings);
    await readProfileId();
    for (const category of categories) onConsentChange(category, takeChange);
    log('consent listeners set up');
    await setConsentStatuses();
    sessionInfo = parseSessionInfo(response);
    log(`init successful, session info: ${JSON.stringify(sessionInfo)}`);
    isInitialized = true;
    startSettings = settings;
  } catch (error) {
    logError(error, 'init failed');
  }
}

export const statusForCategory = (category: string): ConsentStatusCode =>
  statuses.get(category) ?? ConsentStatus.notYetGathered;

export const getDataCollectionStatus = (): ConsentStatusCode => statusForCategory(ConsentCategory.functional);

/** Whether web analytics, surveys and replay may run. */
export const hasAllowedDataCollection = (): boolean => getDataCollectionStatus() === ConsentStatus.given;

export const getAllowAdvertisingStatus = (): ConsentStatusCode =>
  statusForCategory(ConsentCategory.advertising);

export const hasAllowedAdvertising = (): boolean => getAllowAdvertisingStatus() === ConsentStatus.given;

/** Whether app analytics may run. */
export const hasAllowTargetedAdvertising = (): boolean =>
  hasAllowedDataCollection() && hasAllowedAdvertising();

/** What the user has chosen. The gates above open later, when the service tells of it. */
export const isConsentChosen = (category: ConsentCategoryId): boolean =>
  awaited.has(category) || statusForCategory(category) === ConsentStatus.given;

/** Hears of every new choice, whoever has made it. */
export function onConsentChoice(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Saves the choice, and fails when that fails. For data collection, other services must hear of it too. */
export async function saveConsentChoice(category: ConsentCategoryId, isAllowed: boolean): Promise<void> {
  const wasRefused = refused.has(category);
  if (isAllowed) {
    refused.delete(category);
  } else {
    // Saving takes a while, and the service may tell of it much later: nothing may leave the phone until then.
    refused.add(category);
    awaited.delete(category);
    statuses.set(category, ConsentStatus.denied);
    tellListeners();
  }
  try {
    updateConsent(category, isAllowed);
    await saveConsent('preferenceCenterConfirm');
  } catch (error) {
    logError(error, `failed updating consent status for ${category}`);
    if (wasRefused) refused.add(category);
    await readStatus(category);
    tellListeners();
    throw error;
  }
  if (isAllowed && !refused.has(category) && statusForCategory(category) !== ConsentStatus.given) {
    awaited.add(category);
  }
  tellListeners();
}

/** Saves the choice, and fails when that fails. */
export const setAllowAdvertising = (isAllowed: boolean): Promise<void> =>
  saveConsentChoice(ConsentCategory.advertising, isAllowed);

/** Whether the consent notice is due. Never fails. */
export async function shouldShowOneTrustBanner(): Promise<boolean> {
  if (!isInitialized) {
    kmLogWarn(
      LogType.OneTrust,
      'OneTrust manager has not been initialized, but shouldShowOneTrustBanner was called',
    );
    return false;
  }
  try {
    return await shouldShowConsentNotice();
  } catch (error) {
    logError(error, 'failed checking if it needs to show banner');
    return false;
  }
}

/** Reads all choices anew. */
export async function setConsentStatuses(): Promise<void> {
  await Promise.all(categories.map(readStatus));
  tellListeners();
}

export const getOneTrustProfileId = (): string | undefined => profileId;

export const getOneTrustSessionInfo = (): ConsentSessionInfo | undefined => sessionInfo;

/** What the service was started with. */
export const getInitPayload = (): Partial<ConsentSettings> => startSettings;

/** Region and allowed categories, such as "US-_-C0001,C0003". */
export function setAnalyticsForConsentValues(): string {
  const given = categories.filter(category => statusForCategory(category) === ConsentStatus.given);
  return `${getRegionCode().toUpperCase()}-_-${given.join(',')}`;
}

/** Warns of a failure. Whatever is no error leaves no line. */
export function logError(error: unknown, text: string): void {
  if (error instanceof Error) kmLogWarn(LogType.OneTrust, `${text}. Error: ${error.message}`);
}

const log = (text: string): void => kmLog(LogType.OneTrust, text);

async function readProfileId(): Promise<void> {
  try {
    profileId = await getConsentProfileId();
    log(`profile id: ${profileId}`);
  } catch (error) {
    logError(error, 'failed retrieving profile id');
  }
}

/** Takes what the service has on file. */
async function readStatus(category: string): Promise<void> {
  statuses.delete(category);
  const status = await getOneTrustStatusForCategory(category);
  // A change that came meanwhile is newer than this answer.
  if (statuses.has(category)) return;
  statuses.set(category, status);
  awaited.delete(category);
  if (status === ConsentStatus.given) refused.delete(category);
}

function takeChange(category: string, status: ConsentStatusCode): void {
  const isGiven = status === ConsentStatus.given;
  // It tells of the refusal, which holds already, or late of an earlier choice.
  if (refused.has(category)) return;
  // Late it may also be where nobody has refused. Then what the service has on file decides, behind a closed gate.
  const isSure = isGiven && (awaited.has(category) || statusForCategory(category) !== ConsentStatus.denied);
  log(`consent status for ${category} changed to ${parseConsentStatus(status)}`);
  if (isSure) {
    statuses.set(category, status);
    awaited.delete(category);
    tellListeners();
  } else {
    void readStatus(category).then(tellListeners);
  }
}

const tellListeners = (): void => listeners.forEach(listener => listener());

async function getOneTrustStatusForCategory(category: string): Promise<ConsentStatusCode> {
  try {
    const status = await getConsentStatus(category);
    log(`consent status for ${category}: ${parseConsentStatus(status)}`);
    return status;
  } catch (error) {
    logError(error, `failed retrieving consent status for ${category}`);
    return ConsentStatus.notYetGathered;
  }
}

function parseConsentStatus(status: ConsentStatusCode): keyof typeof ConsentStatus {
  if (status === ConsentStatus.given) return 'given';
  return status === ConsentStatus.denied ? 'denied' : 'notYetGathered';
}

/** What the service decided for this phone. Fails on a text that is no JSON. */
function parseSessionInfo({ responseString }: ConsentStart): ConsentSessionInfo | undefined {
  if (responseString === undefined) return undefined;
  const response: unknown = JSON.parse(responseString);
  const rule = memberOf(memberOf(response, 'domain'), 'ruleDetails');
  const launch = memberOf(memberOf(response, 'info'), 'lastLaunch');
  const date = memberOf(launch, 'date');
  return {
    appliedRule: String(memberOf(rule, 'name') ?? ''),
    isFirstLaunch: memberOf(launch, 'isFirstLaunch') === true,
    lastLaunch: formatDateString(
      clockAt(typeof date === 'string' ? new Date(date) : new Date(), undefined),
      'MM/DD/YYYY HH:mm:ss',
    ),
  };
}

const memberOf = (value: unknown, name: string): unknown => (isRecord(value) ? value[name] : undefined);
