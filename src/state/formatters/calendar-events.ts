/*
 * Turns a branch, a number and a start time into an appointment, and writes the appointments of a
 * rental to the phone's calendars. Writing asks for permission first, then lists the calendars,
 * chooses among them and looks in each for the booking before adding anything. Errors while adding
 * events are handled for each calendar, and other errors end the whole run with a log entry.
 */
import type { Branch } from '@/client-library/records';
import { brandColor } from '@/foundation/build-settings';
import { ToastIds } from '@/foundation/constants/toast-ids';
import { kmLogError, LogType } from '@/foundation/log';
import { tx } from '@/localization';
import type { CalendarEvent, DeviceCalendar } from '@/platform/calendar';
import { addEvent, createCalendar, getCalendars, getEventTitles } from '@/platform/calendar';
import { showDialog } from '@/platform/dialogs';
import { openAppSettings } from '@/platform/links';
import { requestPermission } from '@/platform/permissions';
import { showToast } from '../app-slices';
import { selectLocationDetails } from '../selectors/content';
import { selectReservationSession } from '../selectors/reservation-view';
import { useAppSelector } from '../use-app-selector';

export type { CalendarEvent } from '@/platform/calendar';

/**
 * In milliseconds, as `getTime` counts, while the alarm below is in minutes.
 */
const HOUR = 60 * 60 * 1000;
const MINUTES_TO_ALARM = 30;

/** The appointment for one end of a rental. */
export function useFormattedEventForCalendar(
  locationId: string,
  confirmationNumber: string,
  startDate: Date,
): CalendarEvent {
  const loaded = useAppSelector(selectLocationDetails(locationId));
  const { locationDetails, returnLocationDetails } = useAppSelector(selectReservationSession);
  // Loaded details come first. Otherwise the booking's own ends are searched by id, so a branch of
  // another booking is not used. If neither matches, the appointment has an empty location.
  const branch = loaded ?? [locationDetails, returnLocationDetails].find(end => end?.id === locationId);
  return formatEventForCalendar(branch, confirmationNumber, startDate);
}

/** The same, for who knows the branch. */
export function formatEventForCalendar(
  branch: Partial<Branch> | undefined,
  confirmationNumber: string,
  startDate: Date,
): CalendarEvent {
  const address = branch?.address;
  // Absent parts are dropped before joining, so they leave no stray commas.
  const location = [
    branch?.name,
    address?.street_addresses?.[0],
    address?.city,
    address?.country_subdivision_code,
    address?.postal,
    address?.country_code,
  ]
    .filter(Boolean)
    .join(', ');
  // A start at 10:00 gives an end at 11:00 and an alarm at 09:30, because the negative offset
  // counts back from the start.
  return {
    // Each booking has another number, so the finished text must not be kept.
    title: tx('calendar_event_title', null, { number: confirmationNumber }, true),
    startDate,
    endDate: new Date(startDate.getTime() + HOUR),
    alarms: [{ relativeOffset: -MINUTES_TO_ALARM, method: 'alert' }],
    location,
    notes: `${location} ${branch?.phones?.[0]?.formatted_phone_number ?? ''}`,
  };
}

/** Puts both ends of a rental into the phone's calendars. It never fails. Stored dates are ISO 8601 texts. */
export async function addEventToCalendar(
  startDate: Date | string,
  endDate: Date | string,
  pickupEvent: CalendarEvent,
  returnEvent: CalendarEvent,
  confirmationNumber: string,
): Promise<void> {
  const addBoth = (calendarId: string) => createEvents(calendarId, [pickupEvent, returnEvent]);

  const addOnce = async ({ id }: DeviceCalendar) => {
    // Only titles between the start and end of the rental are asked for. `new Date` takes a text
    // or a `Date` alike.
    const titles = await getEventTitles(id, new Date(startDate), new Date(endDate));
    // One title with the number is enough to skip both events in this calendar. The titles of new
    // events must therefore contain the number, or a second call would add them again.
    if (titles.some(title => title.includes(confirmationNumber))) {
      showDialog({ title: 'Event already exists' });
    } else {
      await addBoth(id);
    }
  };

  try {
    const { status } = await requestPermission('calendar');
    // `await` keeps a rejection inside this `try`. With a plain `return` it would reach the
    // caller.
    if (status !== 'granted') return await openAppSettings();
    const calendars = await getCalendars();
    if (calendars.length > 0) {
      // Each calendar is checked on its own, so one can report the booking as existing while
      // another still receives it. If the choice is empty, nothing is added, and no calendar is
      // created either, as that happens only when the phone has none.
      await Promise.all(chooseCalendars(calendars).map(addOnce));
    } else {
      await addBoth(await createCalendar({ title: 'Kovara Car Rental Reservations', color: brandColor }));
    }
  } catch (error) {
    kmLogError(LogType.Action, 'Error requesting calendar permissions: ', String(error));
  }
}

export const androidAddEventToCalendar = addEventToCalendar;

/** The calendars that people look at: those of an account and the phone's main one, else all. */
function chooseCalendars(calendars: DeviceCalendar[]): DeviceCalendar[] {
  // The main calendars are picked before the check for visible and changeable ones. A read-only
  // account calendar thus still keeps the others from being used.
  const main = calendars.filter(({ isSynced, isPrimary }) => isSynced || isPrimary);
  return (main.length > 0 ? main : calendars).filter(
    ({ allowsModifications, isVisible }) => allowsModifications && isVisible,
  );
}

async function createEvents(calendarId: string, events: readonly CalendarEvent[]): Promise<void> {
  try {
    // One after the other, so a failure stops the later events and skips the toast. The error is
    // caught here, which lets the other calendars in `Promise.all` carry on.
    for (const event of events) await addEvent(calendarId, event);
    showToast(ToastIds.addedEventToCalendar);
  } catch (error) {
    kmLogError(LogType.Action, 'Error creating calendar event: ', String(error));
  }
}
