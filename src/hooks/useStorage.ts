// Filled next.
import type { StorageInstance } from '@/foundation/storage-instances';

/** A new text, or how to make it from the one that is stored. */
export type StorageSetter = (next: string | ((stored: string) => string)) => void;

/** One stored text, and how to change it. Components with the same key see each other's changes. */
export function useStorage(
  _key: string,
  defaultText: string,
  _instance: StorageInstance = 'kapp',
): [string, StorageSetter] {
  return [defaultText, () => {}];
}
