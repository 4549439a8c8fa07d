/*
 * Offers two ways to watch areas. The first passes areas straight on to the platform; the second
 * runs a named task whose events go through `watchRegion` to a monitor held in this module. The
 * same task name ties defining, starting, stopping and listing together.
 */
import { kmLog, LogType } from '@/foundation/log';
import {
  addGeofence,
  defineRegionTask,
  getTaskRegions,
  removeAllGeofences,
  startRegionTask,
  stopRegionTask,
  type Geofence,
  type Region,
  type RegionEvent,
  type RegionState,
} from '@/platform/geofences';
import { getPermission, requestPermission } from '@/platform/permissions';
import { readPosition } from '@/platform/position';

/** How near the user has to come, in metres. */
export const GeofenceDistanceConst = { airport: 1000, branch: 100 } as const;

/** Has the phone watch an area and show a notice on arrival. */
export async function triggerGeofencing(area: Geofence): Promise<void> {
  await addGeofence(area);
}

export async function removeAllGeofence(): Promise<void> {
  await removeAllGeofences();
}

type GeofencingMonitor = (region: Region, state: RegionState) => void;

/** A second way to watch areas, which nothing starts. */
interface GeofenceLocationManager {
  initialize: () => void;
  checkPermissions: () => Promise<boolean>;
  setGeofencingMonitor: (monitor: GeofencingMonitor) => void;
  startGeofencingMonitor: (regions: Region[]) => Promise<void>;
  stopGeofencingMonitor: () => Promise<void>;
  getGeofenceRegionsAsync: () => Promise<Region[]>;
  /** Fails when the user doesn't tell where they are. */
  getCurrentPositionAsync: () => Promise<Region>;
}

const TASK = 'task_geofencing';

/**
 * Does nothing until a monitor is set, so an early event is harmless. `watchRegion` reads the
 * variable at each event: a new monitor takes over without defining the task again.
 */
let monitor: GeofencingMonitor = () => {};

const locationManager: GeofenceLocationManager = {
  initialize: () => defineRegionTask(TASK, watchRegion),
  checkPermissions: async () => {
    const { status } = await getPermission('backgroundLocation');
    // Asks the user only if the permission isn't there yet; `||` skips the request otherwise.
    return status === 'granted' || (await requestPermission('backgroundLocation')).status === 'granted';
  },
  setGeofencingMonitor: newMonitor => {
    monitor = newMonitor;
  },
  startGeofencingMonitor: regions => startRegionTask(TASK, regions),
  stopGeofencingMonitor: () => stopRegionTask(TASK),
  getGeofenceRegionsAsync: () => getTaskRegions(TASK),
  getCurrentPositionAsync: async () => {
    const { status } = await requestPermission('foregroundLocation');
    if (status !== 'granted') throw new Error('Permission to access location was denied');
    // The radius comes after the spread and so stays 10 whatever the position holds.
    return { identifier: 'current', ...(await readPosition()), radius: 10 };
  },
};

/**
 * All callers share one object and one monitor: setting another replaces the former for everybody.
 */
export const getGeofenceLocationManager = (): GeofenceLocationManager => locationManager;

function watchRegion(event: RegionEvent): void {
  // A failure has an error in place of a region and state, so it must not get as far as the
  // monitor.
  if (event.type === 'failed') {
    kmLog(LogType.Geofence, 'Geofence Error:: ', event.error);
    return;
  }
  kmLog(LogType.Geofence, `You've ${event.type} region:: `, event.region);
  monitor(event.region, event.state);
}
