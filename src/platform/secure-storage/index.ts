import { getRandomBytes } from 'expo-crypto';
import { getItem, setItem } from 'expo-secure-store';
import { createMMKV, deleteMMKV } from 'react-native-mmkv';
import { createKeyValueStore } from '../storage/key-value-store';
import { toTextStore } from '../storage/mmkv-text-store';
import type { KeyValueStore } from '../storage/types';

const STORE_ID = 'encrypted';
const KEY_LENGTH = 32;
const KEY_CHARACTERS = 'ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789-_';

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
function findKey(keyName: string, tries = 3): string | null {
  try {
    return getItem(keyName);
  } catch (error) {
    // Phones fail at it now and then.
    if (tries > 1) return findKey(keyName, tries - 1);
    throw error;
  }
}

/** Without its key nobody can read the old data any more, so they go; but only once the new key is safe. */
function replaceKey(keyName: string): string {
  const bytes = getRandomBytes(KEY_LENGTH);
  const key = Array.from(bytes, byte => KEY_CHARACTERS[byte % KEY_CHARACTERS.length]).join('');
  setItem(keyName, key);
  deleteMMKV(STORE_ID);
  return key;
}
