import { getRandomBytes } from 'expo-crypto';
import { getItem, setItem, type SecureStoreOptions } from 'expo-secure-store';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import { openStore } from '../storage';
import { createKeyValueStore } from '../storage/key-value-store';
import { toTextStore } from '../storage/mmkv-text-store';
import type { KeyValueStore } from '../storage/types';

const STORE_ID = 'encrypted';
const KEY_LENGTH = 32;
const KEY_CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

/** What the phone says of a key that is lost for good, and of one that it only fails to give now. */
const UNREADABLE = 'ERR_DECRYPT';
const STARTS_UNTIL_LOST = 5;

/** Where the key is, and how many starts in a row did not get it. */
const notes = openStore('secure-storage');
const KEYCHAIN = 'keychain';
const FAILED_STARTS = 'failedStarts';

/**
 * Opens the store for secrets. The first start makes a random key, which the phone's key store holds under the
 * given name: letters, digits, ".", "-" and "_". Fails when the phone has no safe place for the key, or doesn't get at
 * it now: then the next start finds all again.
 */
export function openSecureStore(keyName: string): KeyValueStore {
  const encryptionKey = findKey(keyName) ?? replaceKey(keyName);
  return createKeyValueStore(
    toTextStore(createMMKV({ id: STORE_ID, encryptionKey, encryptionType: 'AES-256' })),
  );
}

/** Null when there is none, or none that can ever be decrypted again. */
function findKey(keyName: string): string | null {
  try {
    const key = readKey(keyName);
    if (notes.getString(FAILED_STARTS)) notes.remove(FAILED_STARTS);
    return key;
  } catch (error) {
    if ((error as { code?: unknown }).code !== UNREADABLE) throw error;
    const failedStarts = Number(notes.getString(FAILED_STARTS)) + 1;
    notes.setString(FAILED_STARTS, String(failedStarts));
    if (failedStarts < STARTS_UNTIL_LOST) throw error;
    // The old keychain would take no new key either.
    notes.setString(KEYCHAIN, `since-${Date.now()}`);
    notes.remove(FAILED_STARTS);
    return null;
  }
}

function readKey(keyName: string, tries = 3): string | null {
  try {
    return getItem(keyName, keychain());
  } catch (error) {
    // Phones fail at it now and then.
    if (tries > 1) return readKey(keyName, tries - 1);
    throw error;
  }
}

/** Without its key nobody can read the old data any more, so they go; but only once the new key is safe. */
function replaceKey(keyName: string): string {
  const bytes = getRandomBytes(KEY_LENGTH);
  const key = Array.from(bytes, byte => KEY_CHARACTERS[byte % KEY_CHARACTERS.length]).join('');
  setItem(keyName, key, keychain());
  deleteMMKV(STORE_ID);
  return key;
}

/** The phone's own one, until that has lost the key. */
function keychain(): SecureStoreOptions {
  const keychainService = notes.getString(KEYCHAIN);
  return keychainService ? { keychainService } : {};
}
