import { isRecord } from '@/foundation/json';
import { getStorageString, readStoredJson, removeFromStorage, setStorageString } from '@/foundation/storage';
import { isArray } from '@/foundation/values';
import type { SavedReservation } from '@/state/formatters/reservation';

const KEY = 'saveReservation';

/** The bookings that a guest keeps on the phone. */
export const getSavedReservations = (): SavedReservation[] => readList().filter(isSavedReservation);

/** Leaves all others as they are, also those that this version can't read. */
export function removeSavedReservations(confirmationNumbers: readonly string[]): void {
  const stored = readList();
  const kept = stored.filter(
    entry => !isSavedReservation(entry) || !confirmationNumbers.includes(entry.confirmationNumber),
  );
  if (kept.length < stored.length) setStorageString(KEY, JSON.stringify(kept));
}

export const clearSavedReservations = (): void => removeFromStorage(KEY);

const readList = (): unknown[] => readStoredJson(KEY, getStorageString(KEY), isArray) ?? [];

function isSavedReservation(value: unknown): value is SavedReservation {
  if (!isRecord(value)) return false;
  return [value.confirmationNumber, value.firstName, value.lastName].every(
    member => typeof member === 'string',
  );
}
