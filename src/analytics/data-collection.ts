import { isFirebaseAnalyticsEnabled } from '@/foundation/preferences';
import { kmLogWarn, LogType, reasonOf } from '@/foundation/log';
import { enableFirebaseCollection } from './app-analytics';
import {
  ConsentCategory,
  hasAllowedDataCollection,
  hasAllowTargetedAdvertising,
  logError,
  onConsentChoice,
  saveConsentChoice,
} from './consent';
import { crashlyticsEnableCollection } from './crash-breadcrumbs';
import { updateDataTrackingStatusForReplayManager } from './session-replay';
import { handleDataCollection } from './surveys';

/** Whether a choice is being saved: replay then waits for the end of that. */
let isSaving = false;

/** What the services were told last. */
const told: { crashReports?: boolean; appAnalytics?: boolean; replay?: boolean } = {};

/**
 * Saves the choice, and fails when that fails. With `shouldCallOnDenied`, `onDenied` runs before a refusal is saved,
 * while a last hit can still be sent.
 */
export async function setAllowDataCollection(
  isAllowed: boolean,
  onDenied: () => void,
  shouldCallOnDenied = false,
): Promise<void> {
  if (!isAllowed && shouldCallOnDenied) onDenied();
  isSaving = true;
  try {
    await saveConsentChoice(ConsentCategory.functional, isAllowed);
  } catch (error) {
    isSaving = false;
    // The answer alone may have been lost.
    followWithReplay();
    throw error;
  }
  isSaving = false;
  if (!isAllowed) handleDataCollection(false);
  // An allowance that the service has not told yet reaches replay when it does.
  if (isAllowed === hasAllowedDataCollection()) await tellReplay(isAllowed);
}

/**
 * Crash reports, app analytics and replay collect by themselves. From now on they hear of each choice as soon as it
 * holds, also when it was not made in this app.
 */
export const followConsent = (): (() => void) => onConsentChoice(tellServices);

/** Takes the consent notice as answered, with the present choice. Never fails: its screen waits for it. */
export async function setUserInteractedWithOneTrustBanner(): Promise<void> {
  try {
    await setAllowDataCollection(hasAllowedDataCollection(), () => {});
  } catch (error) {
    kmLogWarn(LogType.OneTrust, 'failed taking the consent notice as answered', reasonOf(error));
  }
}

function tellServices(): void {
  const isAllowed = hasAllowedDataCollection();
  if (told.crashReports !== isAllowed) settle('crash reports', crashlyticsEnableCollection(isAllowed));
  told.crashReports = isAllowed;

  const isUseAllowed = isFirebaseAnalyticsEnabled() && hasAllowTargetedAdvertising();
  if (told.appAnalytics !== isUseAllowed) settle('app analytics', enableFirebaseCollection(isUseAllowed));
  told.appAnalytics = isUseAllowed;

  if (!isSaving) followWithReplay();
}

function followWithReplay(): void {
  const isAllowed = hasAllowedDataCollection();
  // It starts with the app, after the first choices were read.
  told.replay ??= isAllowed;
  if (told.replay === isAllowed) return;
  if (!isAllowed) handleDataCollection(false);
  settle('replay', tellReplay(isAllowed));
}

function tellReplay(isAllowed: boolean): Promise<void> {
  told.replay = isAllowed;
  return updateDataTrackingStatusForReplayManager(isAllowed);
}

const settle = (service: string, answer: Promise<void>): void =>
  void answer.catch(error => logError(error, `failed telling ${service} of a choice`));
