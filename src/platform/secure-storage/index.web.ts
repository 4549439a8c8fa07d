import { createKeyValueStore } from '../storage/key-value-store';
import { createLocalTextStore } from '../storage/local-text-store';
import type { KeyValueStore } from '../storage/types';

// A browser has no key store; the web build keeps only made-up secrets, in the clear.
export function openSecureStore(_keyName: string): KeyValueStore {
  return createKeyValueStore(createLocalTextStore('encrypted'));
}
