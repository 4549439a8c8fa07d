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
    get: Location.getBackgroundPermissionsAsync,
    request: Location.requestBackgroundPermissionsAsync,
  },
  camera: { get: Camera.getCameraPermissionsAsync, request: Camera.requestCameraPermissionsAsync },
  // The app only adds pictures; it never looks at the user's own.
  photoLibrary: {
    get: () => MediaLibrary.getPermissionsAsync(true),
    request: () => MediaLibrary.requestPermissionsAsync(true),
  },
  calendar: { get: () => getCalendarPermissions(), request: () => requestCalendarPermissions() },
};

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
