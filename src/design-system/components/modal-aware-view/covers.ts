import { useSyncExternalStore } from 'react';

/** How many modals show on the screen in front. One that was left open on a screen below it covers nothing. */
let covers = 0;
const listeners = new Set<() => void>();

function change(by: 1 | -1): void {
  covers += by;
  listeners.forEach(listener => listener());
}

/** Tells that a modal shows. Returns what tells that it has gone. */
export function coverScreen(): () => void {
  change(1);
  return () => change(-1);
}

function subscribe(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

export const useIsCovered = (): boolean => useSyncExternalStore(subscribe, () => covers > 0);
