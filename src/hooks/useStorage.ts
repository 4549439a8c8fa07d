import { storageInstances, type StorageInstance } from '@/foundation/storage-instances';
import { useStoredString } from '@/platform/storage';

/** A new text, or how to make it from the one that is stored. */
type StorageSetter = (next: string | ((stored: string) => string)) => void;

/** One stored text, and how to change it. Components with the same key see each other's changes. */
export function useStorage(
  key: string,
  defaultText: string,
  instance: StorageInstance = 'kapp',
): [string, StorageSetter] {
  const store = storageInstances[instance];
  const text = useStoredString(store, key) ?? defaultText;
  const setText: StorageSetter = next =>
    store.setString(key, typeof next === 'string' ? next : next(store.getString(key) ?? defaultText));
  return [text, setText];
}
