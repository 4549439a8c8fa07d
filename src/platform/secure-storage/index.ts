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
 * given name: letters, digits, ".", "-" and "_". Fails when the phone gives no safe place for it.
 */
export function openSecureStore(keyName: string): KeyValueStore {
  const encryptionKey = getItem(keyName) ?? replaceKey(keyName);
  return createKeyValueStore(
    toTextStore(createMMKV({ id: STORE_ID, encryptionKey, encryptionType: 'AES-256' })),
  );
}

/** Without its key, as after moving to another phone, nothing can read the old data any more: it goes. */
function replaceKey(keyName: string): string {
  deleteMMKV(STORE_ID);
  const key = Array.from(
    getRandomBytes(KEY_LENGTH),
    byte => KEY_CHARACTERS[byte % KEY_CHARACTERS.length],
  ).join('');
  setItem(keyName, key);
  return key;
}
