import type { KeyValueStore } from '@/platform/storage';
import { openSecureStore } from '@/platform/secure-storage';
import { CREDENTIAL_ENTRY_KEY, CREDENTIAL_STORE_KEY } from './build-settings';
import { safeJSONParse } from './json';
import { kmLogError, kmLogWarn, LogType } from './log';
import type { StorageInstance } from './storage-instances';
import { storageInstances } from './storage-instances';

export { StorageInstanceKey, storageInstances } from './storage-instances';
export type { StorageInstance } from './storage-instances';

/** The stored text; empty when there is none. */
export function getStorageString(key: string, instance: StorageInstance = 'kapp'): string {
  return storageInstances[instance].getString(key) ?? '';
}

export function setStorageString(key: string, value: string, instance: StorageInstance = 'kapp'): void {
  storageInstances[instance].setString(key, value);
}

/** Null when there is none: each reader has a default of its own. */
export function getStorageBoolean(key: string, instance: StorageInstance = 'kapp'): boolean | null {
  return storageInstances[instance].getBoolean(key);
}

export function setStorageBoolean(key: string, value: boolean, instance: StorageInstance = 'kapp'): void {
  storageInstances[instance].setBoolean(key, value);
}

/** Null when there is none. */
export function getStorageArray(key: string, instance: StorageInstance = 'kapp'): unknown[] | null {
  return storageInstances[instance].getArray(key);
}

export function setStorageArray(
  key: string,
  value: readonly unknown[],
  instance: StorageInstance = 'kapp',
): void {
  storageInstances[instance].setArray(key, value);
}

export function removeFromStorage(key: string, instance: StorageInstance = 'kapp'): void {
  storageInstances[instance].remove(key);
}

/** Forgets everything but the credentials. */
export function clearKAPPStore(): void {
  storageInstances.kapp.clear();
  storageInstances.language.clear();
}

/**
 * What a stored text says, when it is JSON of the expected kind. Anything else was written by an older version or cut
 * off: it counts as missing, and the log tells.
 */
export function readStoredJson<Expected>(
  name: string,
  text: string | null,
  isExpected: (value: unknown) => value is Expected,
): Expected | null {
  if (!text) return null;
  const value = safeJSONParse(text, null);
  if (isExpected(value)) return value;
  kmLogWarn(LogType.General, `The stored value "${name}" can't be read.`);
  return null;
}

// The encrypted instance: one JSON text for each entry.

const credentialStore = openCredentialStore();

/** Where an enrolment keeps the chosen password between its steps. It must not outlive them. */
export const ENROLLMENT_ENTRY_KEY = 'tempSecureStore';

/** The JSON text of an entry; null when there is none. */
export function getStoredCredentials(entry: string = CREDENTIAL_ENTRY_KEY): string | null {
  return entry ? (credentialStore?.getString(entry) ?? null) : null;
}

export function setStoredCredentials(record: object, entry: string = CREDENTIAL_ENTRY_KEY): void {
  if (entry) credentialStore?.setString(entry, JSON.stringify(record));
}

export function clearStoredCredentials(entry: string = CREDENTIAL_ENTRY_KEY): void {
  if (entry) credentialStore?.remove(entry);
}

/** Without a safe place on the phone the app works on and remembers no credentials. */
function openCredentialStore(): KeyValueStore | null {
  try {
    return openSecureStore(CREDENTIAL_STORE_KEY);
  } catch (error) {
    kmLogError(LogType.General, 'The encrypted storage does not open.', String(error));
    return null;
  }
}
