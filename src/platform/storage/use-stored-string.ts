import { useSyncExternalStore } from 'react';
import type { KeyValueStore } from './types';

/** Binds a component to one stored text: it renders again whenever the text changes. */
export function useStoredString(store: KeyValueStore, key: string): string | null {
  return useSyncExternalStore(store.onChange, () => store.getString(key));
}
