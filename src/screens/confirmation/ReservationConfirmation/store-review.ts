import { openUrl } from '@/foundation/links';
import {
  getStorageBoolean,
  getStorageString,
  setStorageBoolean,
  setStorageString,
} from '@/foundation/storage';
import { getStorePageUrl } from '@/platform/store-review';

const COUNTER = 'confirmationRateUsCounter';
const ANSWERED = 'shownRatingPrompt';

/** How many confirmations were seen on this phone. It stops at 2. */
export const getConfirmationCounter = (): number => Number(getStorageString(COUNTER));

export function increaseConfirmationRateUsCounter(): void {
  const next = getConfirmationCounter() + 1;
  if (next <= 2) setStorageString(COUNTER, String(next));
}

export const hasUserRated = (): boolean => getStorageBoolean(ANSWERED) ?? false;
export const userHasInteracted = (): void => setStorageBoolean(ANSWERED, true);

/** Opens the app's page in the store, if it has one. */
export async function redirectToStore(): Promise<void> {
  const url = getStorePageUrl();
  if (!url) return;
  await openUrl(url, 'Store review is not available');
  userHasInteracted();
}
