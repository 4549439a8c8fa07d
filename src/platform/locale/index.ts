import { getCalendars, getLocales } from 'expo-localization';
import type { DeviceCalendarSettings, DeviceLocale } from './types';

export type { DeviceCalendarSettings, DeviceLocale } from './types';

/** The language and region that the user prefers; nothing when the phone names none. */
export function getDeviceLocale(): DeviceLocale | undefined {
  return getLocales()[0];
}

export function getDeviceCalendarSettings(): DeviceCalendarSettings | undefined {
  return getCalendars()[0];
}
