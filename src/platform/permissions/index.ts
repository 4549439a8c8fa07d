import { getCalendarPermissions, requestCalendarPermissions } from 'expo-calendar';
import { Camera } from 'expo-camera';
import * as Location from 'expo-location';
import * as MediaLibrary from 'expo-media-library';
import * as Notifications from 'expo-notifications';
import type { Permission, PermissionName } from './types';

export type { Permission, PermissionName } from './types';

interface Answer {
  status: `${Permission['status']}`;
  canAskAgain: boolean;
}

const permissions: Record<PermissionName, { get: () => Promise<Answer>; request: () => Promise<Answer> }> = {
  notifications: {
    get: () => Notifications.getPermissionsAsync(),
    request: () => Notifications.requestPermissionsAsync(),
  },
  foregroundLocation: {
    get: Location.getForegroundPermissionsAsync,
    request: Location.requestForegroundPermissionsAsync,
  },
  backgroundLocation: {
    get: async () => ((await isPositionRough()) ? refusal : Location.getBackgroundPermissionsAsync()),
    request: async () => {
      // The phone then offers to make it precise.
      if (await isPositionRough()) await Location.requestForegroundPermissionsAsync();
      return (await isPositionRough()) ? refusal : Location.requestBackgroundPermissionsAsync();
    },
  },
  camera: { get: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  // The app only adds pictures; it never looks at the user's own.
  photoLibrary: {
    get: () => MediaLibrary.getPermissionsAsync(true),
    request: () => MediaLibrary.requestPermissionsAsync(true),
  },
  calendar: { get: () => getCalendarPermissions(), request: () => requestCalendarPermissions() },
};

/**
 * The background is there for watched areas. Where people tell only roughly where they are, the phone watches none, and
 * doesn't say so.
 */
async function isPositionRough(): Promise<boolean> {
  const { android } = await Location.getForegroundPermissionsAsync();
  return android?.accuracy === 'coarse';
}

const refusal: Answer = { status: 'denied', canAskAgain: true };

export async function getPermission(name: PermissionName): Promise<Permission> {
  return toPermission(await permissions[name].get());
}

/** Asks the user, unless the phone knows the answer already. */
export async function requestPermission(name: PermissionName): Promise<Permission> {
  return toPermission(await permissions[name].request());
}

function toPermission({ status, canAskAgain }: Answer): Permission {
  return { status, canAskAgain };
}
