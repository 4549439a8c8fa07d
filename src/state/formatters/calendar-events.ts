// Filled next.
import { unfilled } from '@/foundation/unfilled';
import type { CalendarEvent } from '@/platform/calendar';

export type { CalendarEvent } from '@/platform/calendar';

/** The appointment for one end of a rental. */
export const useFormattedEventForCalendar: (
  locationId: string,
  confirmationNumber: string,
  startDate: Date,
) => CalendarEvent = unfilled();

/** Puts both ends of a rental into the phone's calendars. It never fails. Stored dates are ISO 8601 texts. */
export const addEventToCalendar: (
  startDate: Date | string,
  endDate: Date | string,
  pickupEvent: CalendarEvent,
  returnEvent: CalendarEvent,
  confirmationNumber: string,
) => Promise<void> = unfilled();

export const androidAddEventToCalendar = addEventToCalendar;
