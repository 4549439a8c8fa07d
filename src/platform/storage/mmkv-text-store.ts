/*
 * Lets the typed store work on MMKV; a key without a text reads as null instead of undefined,
 * which is what the typed store checks for before it parses.
 */
import type { MMKV } from 'react-native-mmkv';
import type { TextStore } from './types';

export function toTextStore(mmkv: MMKV): TextStore {
  return {
    get: key => mmkv.getString(key) ?? null,
    set: (key, text) => mmkv.set(key, text),
    remove: key => void mmkv.remove(key),
    clear: () => mmkv.clearAll(),
  };
}
