import { openStore } from '../storage';

const STORED_TAP = 'GEOFENCE_NOTIFICATION_ID';

const listeners = new Set<(id: string) => void>();

/**
 * Hears the id of a geofence when the user taps its notice. A tap that nobody hears, such as one that starts the
 * app, waits in the store "kapp" under "GEOFENCE_NOTIFICATION_ID".
 */
export function onGeofenceTap(listener: (id: string) => void): () => void {
  const entry = (id: string) => listener(id);
  listeners.add(entry);
  return () => void listeners.delete(entry);
}

export function receiveTap(id: string): void {
  if (listeners.size === 0) openStore('kapp').setString(STORED_TAP, id);
  else listeners.forEach(listener => listener(id));
}
