// Filled next.
import type { Geofence, Region, RegionState } from '@/platform/geofences';

/** How near the user has to come, in metres. */
export const GeofenceDistanceConst = { airport: 1000, branch: 100 } as const;

/** Has the phone watch an area and show a notice on arrival. */
export async function triggerGeofencing(_area: Geofence): Promise<void> {}

export async function removeAllGeofence(): Promise<void> {}

export type GeofencingMonitor = (region: Region, state: RegionState) => void;

/** A second way to watch areas, which nothing starts. */
export interface GeofenceLocationManager {
  initialize: () => void;
  checkPermissions: () => Promise<boolean>;
  setGeofencingMonitor: (monitor: GeofencingMonitor) => void;
  startGeofencingMonitor: (regions: Region[]) => Promise<void>;
  stopGeofencingMonitor: () => Promise<void>;
  getGeofenceRegionsAsync: () => Promise<Region[]>;
  /** Fails when the user doesn't tell where they are. */
  getCurrentPositionAsync: () => Promise<Region>;
}

export function getGeofenceLocationManager(): GeofenceLocationManager {
  return {
    initialize: () => {},
    checkPermissions: async () => false,
    setGeofencingMonitor: () => {},
    startGeofencingMonitor: async () => {},
    stopGeofencingMonitor: async () => {},
    getGeofenceRegionsAsync: async () => [],
    getCurrentPositionAsync: async () => {
      throw new Error('Permission to access location was denied');
    },
  };
}
