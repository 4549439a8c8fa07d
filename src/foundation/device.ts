import { getBuildNumber, getFontScale, getOsRelease, getVersion } from '@/platform/app';
import { Platform } from 'react-native';
import type { Permission } from '@/platform/permissions';
import { getPermission, requestPermission } from '@/platform/permissions';
import { ports } from './ports';
import { getStorageBoolean } from './storage';

/** Turns on what only developers see. */
export const isDevelopmentBuild: boolean = __DEV__;

export const getAppVersion = (): string =>
  getStorageBoolean('manuallySetVersion') === true ? '8.1.0' : getVersion();
export const getAppBuildVersion = (): string => getBuildNumber();
/** How much larger than usual the user reads texts. */
export const getAppFontScale = (): number => getFontScale();

/** The browser build plays an Android phone. Asked while the app loads, so a build for anything else never starts. */
export function getPlatform(): 'android' {
  if (Platform.OS !== 'android' && Platform.OS !== 'web') throw new Error('Unsupported platform');
  return 'android';
}
export const isAndroid = (): boolean => true;
export const isIOS = (): boolean => false;
/** "android 14" */
export const getOperatingSystem = (): string => `android ${getOsRelease()}`;

/** The user's answer about notifications, as it is stored. */
export const Permissions = { granted: 'granted', denied: 'denied', unknown: 'unknown' } as const;

export type NotificationPermission = keyof typeof Permissions;

export const requestNotificationPermission = (): Promise<Permission['status']> =>
  ports.requestNotificationPermission();
export const getForegroundLocationPermission = (): Promise<Permission> => getPermission('foregroundLocation');
export const getBackgroundLocationPermission = (): Promise<Permission> => getPermission('backgroundLocation');
export const requestForegroundLocationPermission = (): Promise<Permission> =>
  requestPermission('foregroundLocation');
export const requestBackgroundLocationPermission = (): Promise<Permission> =>
  requestPermission('backgroundLocation');
/** Android has no permission for it. */
export const checkIfBiometricIsBlocked = async (): Promise<boolean> => false;
