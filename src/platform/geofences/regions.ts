import {
  GeofencingEventType,
  GeofencingRegionState,
  hasServicesEnabledAsync,
  startGeofencingAsync,
  stopGeofencingAsync,
} from 'expo-location';
import type { LocationRegion } from 'expo-location';
import { defineTask, getTaskOptionsAsync, isTaskRegisteredAsync } from 'expo-task-manager';
import type { Region, RegionEvent, RegionState } from './types';

interface TaskData {
  eventType: GeofencingEventType;
  region: LocationRegion;
}

const STATES: Record<GeofencingRegionState, RegionState> = {
  [GeofencingRegionState.Unknown]: 'unknown',
  [GeofencingRegionState.Inside]: 'inside',
  [GeofencingRegionState.Outside]: 'outside',
};

/**
 * Says what happens when the phone enters or leaves a region of a task. It has to be said while modules load: the
 * phone may start the app's scripts for that alone.
 */
export function defineRegionTask(name: string, onEvent: (event: RegionEvent) => Promise<void> | void): void {
  defineTask<TaskData>(name, async ({ data, error }) => {
    if (error) return onEvent({ type: 'failed', error });
    const { eventType, region } = data;
    return onEvent({
      type: eventType === GeofencingEventType.Enter ? 'entered' : 'exited',
      region,
      state: STATES[region.state ?? GeofencingRegionState.Unknown],
    });
  });
}

/** Watches these regions from now on, in place of the task's last ones. Fails without the permission, and while the location is off. */
export async function startRegionTask(name: string, regions: Region[]): Promise<void> {
  await startGeofencingAsync(name, regions);
  // Then the phone takes them without a word, and watches none, also later.
  if (!(await hasServicesEnabledAsync())) throw new Error('The location is switched off.');
}

export async function stopRegionTask(name: string): Promise<void> {
  await stopGeofencingAsync(name);
}

/** The regions that a task watches; none when it was not started. */
export async function getTaskRegions(name: string): Promise<Region[]> {
  if (!(await isTaskRegisteredAsync(name))) return [];
  const { regions } = await getTaskOptionsAsync<{ regions: Region[] }>(name);
  return regions;
}
