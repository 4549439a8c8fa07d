import { kmLogWarn, LogType, reasonOf } from '@/foundation/log';
import { ConsentCategory, hasAllowedDataCollection, saveConsentChoice } from './consent';
import { updateDataTrackingStatusForReplayManager } from './session-replay';
import { handleDataCollection } from './surveys';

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
  await saveConsentChoice(ConsentCategory.functional, isAllowed);
  if (!isAllowed) handleDataCollection(false);
  await updateDataTrackingStatusForReplayManager(isAllowed);
}

/** Takes the consent notice as answered, with the present choice. Never fails: its screen waits for it. */
export async function setUserInteractedWithOneTrustBanner(): Promise<void> {
  try {
    await setAllowDataCollection(hasAllowedDataCollection(), () => {});
  } catch (error) {
    kmLogWarn(LogType.OneTrust, 'failed taking the consent notice as answered', reasonOf(error));
  }
}
