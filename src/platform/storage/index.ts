import { createMMKV } from 'react-native-mmkv';
import { createKeyValueStore } from './key-value-store';
import { toTextStore } from './mmkv-text-store';
import type { KeyValueStore } from './types';

export type { KeyValueStore } from './types';
export { useStoredString } from './use-stored-string';

const open = new Map<string, KeyValueStore>();

/** Opens the store with this name. Everybody who opens it shares one, with its listeners. */
export function openStore(id: string): KeyValueStore {
  const store = open.get(id) ?? createKeyValueStore(toTextStore(createMMKV({ id })));
  open.set(id, store);
  return store;
}
