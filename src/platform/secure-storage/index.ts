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
 * given name: letters, digits, ".", "-" and "_". Fails when the phone has no safe place for the key.
 */
export function openSecureStore(keyName: string): KeyValueStore {
  const encryptionKey = findKey(keyName) ?? replaceKey(keyName);
  return createKeyValueStore(
    toTextStore(createMMKV({ id: STORE_ID, encryptionKey, encryptionType: 'AES-256' })),
  );
}

function findKey(keyName: string): string | null {
  try {
    return getItem(keyName);
  } catch {
    // The entry can't be decrypted any more, as after moving to another phone.
    return null;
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
