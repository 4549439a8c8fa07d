/**
 * Consent to what the app collects. No consent service is plugged in: the user's choices stay on this phone, and
 * whatever was never chosen counts as not asked.
 */
import { openStore } from '../storage';
import { tellConsentChange } from './listeners';
import type { ConsentInteraction, ConsentSettings, ConsentStart, ConsentStatus } from './types';

export { onConsentChange } from './listeners';
export type { ConsentInteraction, ConsentSettings, ConsentStart, ConsentStatus } from './types';

const STRICTLY_NECESSARY = 'C0001';

const choices = openStore('consent');
const unsaved = new Map<string, boolean>();

export async function startConsent(_settings: ConsentSettings): Promise<ConsentStart> {
  return {};
}

/** The id under which the service knows the user's choices; empty without a service. */
export async function getConsentProfileId(): Promise<string> {
  return '';
}

export async function getConsentStatus(category: string): Promise<ConsentStatus> {
  if (category === STRICTLY_NECESSARY) return 1;
  const isGiven = choices.getBoolean(category);
  if (isGiven === null) return -1;
  return isGiven ? 1 : 0;
}

/** Takes a choice down. It holds from the next `saveConsent` on. */
export function updateConsent(category: string, isAllowed: boolean): void {
  unsaved.set(category, isAllowed);
}

export async function saveConsent(_interaction: ConsentInteraction): Promise<void> {
  const changes = Array.from(unsaved);
  unsaved.clear();
  for (const [category, isAllowed] of changes) {
    choices.setBoolean(category, isAllowed);
    tellConsentChange(category, isAllowed ? 1 : 0);
  }
}

/** Whether the user has to be told what is collected. Without a service nothing is. */
export async function shouldShowConsentNotice(): Promise<boolean> {
  return false;
}
