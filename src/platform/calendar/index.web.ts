/*
 * Keeps calendars and events in the simulated phone's state, so an event from `addEvent` turns up
 * in a later `getEventTitles`. Both writing functions also report their call.
 */
import { readPhone, reportCall, updatePhone } from '../simulated-phone';
import type { CalendarEvent, DeviceCalendar, NewCalendar } from './types';

export type { CalendarEvent, DeviceCalendar, NewCalendar } from './types';

export async function getCalendars(): Promise<DeviceCalendar[]> {
  return readPhone('calendar').calendars;
}

export async function getEventTitles(calendarId: string, from: Date, to: Date): Promise<string[]> {
  // Takes events that overlap the span, even in part. One from 10 to 11 is left out when the span
  // starts at 11, since touching ends don't count.
  return readPhone('calendar')
    .events.filter(event => event.calendarId === calendarId)
    .filter(event => new Date(event.startDate) < to && new Date(event.endDate) > from)
    .map(({ title }) => title);
}

export async function addEvent(calendarId: string, event: CalendarEvent): Promise<void> {
  const created = {
    ...event,
    calendarId,
    startDate: new Date(event.startDate).toISOString(),
    endDate: new Date(event.endDate).toISOString(),
  };
  reportCall('calendar', 'create', created);
  const { events } = readPhone('calendar');
  // The list is replaced by a longer copy. The id is the new length: after two events the next
  // gets "3".
  updatePhone('calendar', { events: [...events, { ...created, id: String(events.length + 1) }] });
}

export async function createCalendar({ title }: NewCalendar): Promise<string> {
  reportCall('calendar', 'createCalendar', { title });
  const { calendars } = readPhone('calendar');
  const id = String(calendars.length + 1);
  const created = {
    id,
    title,
    isPrimary: false,
    isSynced: false,
    isVisible: true,
    allowsModifications: true,
  };
  updatePhone('calendar', { calendars: [...calendars, created] });
  return id;
}
