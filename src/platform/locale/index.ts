import { getCalendars, getLocales } from 'expo-localization';
import type { DeviceCalendarSettings, DeviceLocale } from './types';

export type { DeviceCalendarSettings, DeviceLocale } from './types';

/** The language and region that the user prefers; nothing when the phone names none. */
export function getDeviceLocale(): DeviceLocale | undefined {
  return getLocales()[0];
}

const zoneAtStart = getDeviceCalendarSettings()?.timeZone;

/** The time zone of the phone, where the engine doesn't know it: its own clock stays in that of the app's start. */
export function getNewTimeZone(): string | undefined {
  const timeZone = getDeviceCalendarSettings()?.timeZone ?? undefined;
  return timeZone === zoneAtStart ? undefined : timeZone;
}

export function getDeviceCalendarSettings(): DeviceCalendarSettings | undefined {
  return getCalendars()[0];
}
