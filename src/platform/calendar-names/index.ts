// The calendar component writes dates with this library. Its own export of it would load the whole component.
import XDate from 'xdate';

export interface CalendarNames {
  monthNames: string[];
  monthNamesShort: string[];
  dayNames: string[];
  dayNamesShort: string[];
}

/** What all calendars call months and days from now on. */
export function setCalendarNames(locale: string, names: CalendarNames): void {
  XDate.locales[locale] = names;
  XDate.defaultLocale = locale;
}
