/*
 * Keeps the listeners by category and passes each new status to those of its category.
 */
import type { ConsentStatus } from './types';

type Listener = (category: string, status: ConsentStatus) => void;

const listeners = new Map<string, Set<Listener>>();

/** Hears what becomes of a category after each save. */
export function onConsentChange(category: string, listener: Listener): () => void {
  // A set holds the same function once, so one removal ends it even after two registrations.
  const others = listeners.get(category) ?? new Set();
  listeners.set(category, others.add(listener));
  return () => void others.delete(listener);
}

export function tellConsentChange(category: string, status: ConsentStatus): void {
  listeners.get(category)?.forEach(listener => listener(category, status));
}
