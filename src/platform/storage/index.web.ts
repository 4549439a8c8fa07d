/*
 * Opens named stores on top of the browser's `localStorage`, and remembers each in a map so that a
 * second opening returns the same object with the listeners already added to it.
 */
import { createKeyValueStore } from './key-value-store';
import { createLocalTextStore } from './local-text-store';
import type { KeyValueStore } from './types';

export type { KeyValueStore } from './types';
export { useStoredString } from './use-stored-string';

const open = new Map<string, KeyValueStore>();

export function openStore(id: string): KeyValueStore {
  const store = open.get(id) ?? createKeyValueStore(createLocalTextStore(id));
  open.set(id, store);
  return store;
}
