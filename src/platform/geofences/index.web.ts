/*
 * Keeps the areas in the simulated phone's state instead of watching a location. Each change is
 * reported and then written as a whole new list; taps come from the phone's events and go the same
 * way as on a real one.
 */
import { onPhoneEvent, readPhone, reportCall, updatePhone } from '../simulated-phone';
import { receiveTap } from './taps';
import type { Geofence } from './types';

export { defineRegionTask, getTaskRegions, startRegionTask, stopRegionTask } from './regions';
export { onGeofenceTap } from './taps';
export type { Geofence, Region, RegionEvent, RegionState } from './types';

export async function addGeofence(area: Geofence): Promise<void> {
  reportCall('geofences', 'add', area);
  // An area with the same id is dropped first, so a replacement moves to the end.
  const others = readPhone('geofences').areas.filter(({ id }) => id !== area.id);
  updatePhone('geofences', { areas: [...others, area] });
}

export async function removeGeofences(ids: readonly string[]): Promise<void> {
  reportCall('geofences', 'remove', { ids });
  updatePhone('geofences', { areas: readPhone('geofences').areas.filter(({ id }) => !ids.includes(id)) });
}

export async function removeAllGeofences(): Promise<void> {
  reportCall('geofences', 'removeAll', {});
  updatePhone('geofences', { areas: [] });
}

// The id is not looked up among the areas, so a tap also arrives for one that was never added.
onPhoneEvent('geofences', 'tap', ({ id }) => receiveTap(id));
