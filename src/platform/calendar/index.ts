/*
 * Reads and writes the phone's calendars through `expo-calendar` and translates between its
 * records and the app's own types. The ids that `getCalendars` and `createCalendar` answer are
 * what `getEventTitles` and `addEvent` take. Nothing is kept between calls, and a failure of the
 * library reaches the caller as a rejected promise.
 */
import {
  AlarmMethod,
  CalendarAccessLevel,
  createCalendar as createInPhone,
  EntityTypes,
  ExpoCalendar,
  getCalendars as getFromPhone,
  listEvents,
} from 'expo-calendar';
import type { CalendarEvent, DeviceCalendar, NewCalendar } from './types';

export type { CalendarEvent, DeviceCalendar, NewCalendar } from './types';

export async function getCalendars(): Promise<DeviceCalendar[]> {
  const calendars = await getFromPhone(EntityTypes.EVENT);
  // Flags that the library leaves out count as false, so callers get plain booleans.
  return calendars.map(({ id, title, isPrimary, isSynced, isVisible, allowsModifications }) => ({
    id,
    title,
    isPrimary: isPrimary ?? false,
    isSynced: isSynced ?? false,
    isVisible: isVisible ?? false,
    allowsModifications,
  }));
}

/** The titles of what a calendar holds between two moments; empty for an event that the user gave none. */
export async function getEventTitles(calendarId: string, from: Date, to: Date): Promise<string[]> {
  const events: { title: string | null }[] = await listEvents([calendarId], from, to);
  return events.map(({ title }) => title ?? '');
}

export async function addEvent(calendarId: string, event: CalendarEvent): Promise<void> {
  const calendar = await ExpoCalendar.get(calendarId);
  // The fields after the spread replace those of the event: dates stored as text become `Date`
  // objects again, and "alert" becomes the library's own constant. Without alarms the field stays
  // undefined.
  await calendar.createEvent({
    ...event,
    startDate: new Date(event.startDate),
    endDate: new Date(event.endDate),
    alarms: event.alarms?.map(alarm => ({ ...alarm, method: AlarmMethod.ALERT })),
  });
}

/** Makes a calendar that stays on the phone, and answers its id. */
export async function createCalendar({ title, color }: NewCalendar): Promise<string> {
  const calendar = await createInPhone({
    title,
    name: title,
    color,
    entityType: EntityTypes.EVENT,
    source: { id: title, name: title, type: 'LOCAL', isLocalAccount: true },
    ownerAccount: 'personal',
    accessLevel: CalendarAccessLevel.OWNER,
  });
  return calendar.id;
}
