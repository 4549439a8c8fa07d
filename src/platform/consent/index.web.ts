/*
 * Plays the consent service with the state of the simulated phone. Choices gather in a map until a
 * save writes them to the phone and tells the listeners. Status, profile id and notice are read
 * from the phone on each call, so an unsaved choice shows nowhere. A change raised by the phone
 * itself takes the same way to the listeners.
 */
import { onPhoneEvent, readPhone, reportCall, updatePhone } from '../simulated-phone';
import { tellConsentChange } from './listeners';
import type { ConsentInteraction, ConsentSettings, ConsentStart, ConsentStatus } from './types';

export { onConsentChange } from './listeners';
export type { ConsentInteraction, ConsentSettings, ConsentStart, ConsentStatus } from './types';

const unsaved = new Map<string, boolean>();

export async function startConsent(_settings: ConsentSettings): Promise<ConsentStart> {
  reportCall('consent', 'start', {});
  const { startFails, responseString } = readPhone('consent');
  if (startFails) throw new Error('The consent service does not start.');
  return responseString === null ? {} : { responseString };
}

export async function getConsentProfileId(): Promise<string> {
  return readPhone('consent').profileId;
}

/**
 * Only a category without an entry becomes -1; a refusal, 0, passes through.
 */
export async function getConsentStatus(category: string): Promise<ConsentStatus> {
  return readPhone('consent').statuses[category] ?? -1;
}

export function updateConsent(category: string, isAllowed: boolean): void {
  reportCall('consent', 'update', { category, allowed: isAllowed });
  unsaved.set(category, isAllowed);
}

export async function saveConsent(interaction: ConsentInteraction): Promise<void> {
  reportCall('consent', 'save', { interaction });
  const changes = Array.from(unsaved, ([category, isAllowed]): [string, ConsentStatus] => [
    category,
    isAllowed ? 1 : 0,
  ]);
  // Emptied before the save can fail, so a failed save leaves no choices behind for the next one.
  unsaved.clear();
  const { saveFails, changeDelayMs } = readPhone('consent');
  if (saveFails) throw new Error('The consent could not be saved.');

  // The phone is updated before anyone is told, so a listener that asks for the status gets the
  // new one, even without a delay.
  updatePhone('consent', { statuses: Object.fromEntries(changes), shouldShowBanner: false });
  const tellAll = () => changes.forEach(([category, status]) => tellConsentChange(category, status));
  // The service may tell of the change long after the save.
  if (changeDelayMs > 0) setTimeout(tellAll, changeDelayMs);
  else tellAll();
}

export async function shouldShowConsentNotice(): Promise<boolean> {
  return readPhone('consent').shouldShowBanner;
}

onPhoneEvent('consent', 'change', ({ category, status }) => {
  updatePhone('consent', { statuses: { [category]: status } });
  tellConsentChange(category, status);
});
