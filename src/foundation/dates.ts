// Filled next.
import type { LongDateName } from '@/client-library/config/config';
import type { DateTimeObj } from '@/client-library/utils/day';
import { unfilled } from './unfilled';

export { getCurrentDateTimeObj, getDateTimeLocale, getDateTimeObjFromTs } from '@/client-library/utils/dates';
export type { DateTimeObj } from '@/client-library/utils/day';

/** A moment: an ISO 8601 text, read as local time, or what else the date library takes. */
export type DateInput = string | number | Date | DateTimeObj;

export type DateUnit = 'year' | 'month' | 'week' | 'day' | 'hour' | 'minute' | 'second' | 'millisecond';
/** The date library also knows them in the plural. */
export type DateUnits = DateUnit | `${DateUnit}s`;

// Now, reading and moving

export const getCurrentTimestamp = (): number => Date.now();
export const getCurrentDateString: (pattern?: string) => string = unfilled();
export const getCurrentDateFromTimezone: (timeZone: string, pattern?: string) => string = unfilled();
export const addToDate: (date: DateTimeObj, by: { amount: number; unit: DateUnits }) => DateTimeObj =
  unfilled();
export const cloneDate: (date: DateTimeObj) => DateTimeObj = unfilled();
export const formatDate: (date: DateTimeObj, pattern: string) => string = unfilled();
export const formatDateString: (date: DateInput, pattern: string) => string = unfilled();
export const getHourFromDatetimeString: (text: string, pattern?: string) => number = unfilled();
export const getMinutesFromDatetimeString: (text: string, pattern?: string) => number = unfilled();
/** The phone's offset from UTC less the zone's, in minutes, today. */
export const getTimezoneOffsets: (timeZone?: string) => number = unfilled();
/** The zone's offset from UTC, negated, in minutes, today. */
export const getTimezoneUTCOffsets: (timeZone?: string) => number = unfilled();
/** "2025-01-09T10:30"; empty when a half is missing. */
export const formatToRawDateTime: (halves: { date?: string | null; time?: string | null }) => string =
  unfilled();

/** A date as forms take it. */
export interface FormDate {
  yyyy: string;
  mm: string;
  dd: string;
}

/** "2025-01-09"; empty when a part is missing. */
export const parseFormDate: (date: Partial<FormDate>) => string = unfilled();
export const formatDateStringToForm: (date: string) => FormDate = unfilled();

// Comparing

export const isSameDate: (a: DateTimeObj, b: DateTimeObj, unit?: DateUnit) => boolean = unfilled();
export const isSameDateOrBefore: (a: DateTimeObj, b: DateTimeObj, unit?: DateUnit) => boolean = unfilled();
export const isSameDateOrAfter: (a: DateTimeObj, b: DateTimeObj, unit?: DateUnit) => boolean = unfilled();
/** Of times "HH:mm". */
export const isSameHourOrBefore: (a: string, b: string, unit?: DateUnit) => boolean = unfilled();
export const isTimeCurrentOrInFuture: (a: DateTimeObj, b: DateTimeObj) => boolean = unfilled();
export const isTimeInFuture: (a: DateTimeObj, b: DateTimeObj) => boolean = unfilled();
export const isTimeInPast: (a: DateTimeObj, b: DateTimeObj) => boolean = unfilled();
/** By day, compared with today when there is no second date. */
export const isDateTextBefore: (a: string, b?: string) => boolean = unfilled();
export const isDateTextAfter: (a: string, b?: string) => boolean = unfilled();
/** Whether a time of day falls into one of the periods, whose times are "HH:mm". */
export const isTimeBetween: (
  time: DateTimeObj,
  periods: readonly { open?: string; close?: string }[] | null | undefined,
) => boolean = unfilled();
/** Whether a return would be later than the rental allows. */
export const checkIfDateExceedsMaxDuration: (check: {
  date?: DateInput | null;
  /** The limit, with its own offset from UTC. */
  maxDuration?: string | null;
  granularity: DateUnits;
  timezoneOffset?: number;
}) => boolean = unfilled();

// The language in which the date library writes

export const getLongDateFormat: (name: LongDateName) => string = unfilled();
export const getMomentLocale: () => string = unfilled();
export const getMonths: () => string[] = unfilled();
export const getMonthsShort: () => string[] = unfilled();
/** Sunday first, like the next two. */
export const getWeeksDays: () => string[] = unfilled();
/** Single letters. */
export const getWeeksDaysShort: () => string[] = unfilled();
export const getWeeksMin: () => string[] = unfilled();
export const getWeekInfo: () => { dow: number; doy: number } = unfilled();

export const CalendarFirstDay = { sunday: 0, monday: 1 } as const;

export const getCalendarFirstDay: () => (typeof CalendarFirstDay)[keyof typeof CalendarFirstDay] = unfilled();

// Times of day

export const getDefaultHourFormat: () => 'HH:mm' | 'LT' = unfilled();
/** A time "HH:mm" as the user's phone shows it. */
export const formatTimeString: (time: string) => string = unfilled();
export const convert24HRTo12HRFormat: (time: string, from?: string, to?: string) => string = unfilled();
/** For times like "930". */
export const formatMilitaryTime: (time: string, pattern?: string) => string = unfilled();
export const formatTimeStringToHoursDisplay: (time: DateInput) => string = unfilled();

// Dates as the user's region writes them

export const formatCalendarDate: (date: DateInput) => string = unfilled();
/** Digits in the region's order, without reading the date: some are masked. */
export const formatMaskedDate: (date: string) => string | undefined = unfilled();
export const formatUpcomingResDate: (dateTime: string) => { date: string; time: string } = unfilled();
export const formatDateAndTime: (
  dateTime: string,
) => [formattedDate: string, time: string, dateTime: string, date: string] = unfilled();
export const formatDateTimeStringToDisplay: (dateTime: DateInput) => string = unfilled();
/** "Sun, Jan 5, 2025 @ 3:00 PM" */
export const formatDateTimeStringWithAtSign: (dateTime: DateInput) => string = unfilled();
export const getFormattedLocaleReturnDateString: (dateTime: DateInput) => string = unfilled();
/** "Sun, Jan 5" */
export const getFormattedLocaleDateString: (date: DateInput) => string = unfilled();
/** "Sun, Jan 5 2025" */
export const getFormattedCalendarDateString: (date: DateInput) => string = unfilled();
/** "JANUARY 5-JANUARY 9, 2025" */
export const formatPickUpToReturnDate: (rental: { pickUpDate: DateInput; returnDate: DateInput }) => string =
  unfilled();
/** "Jan 5" */
export const formatDateAccordingToRegion: (date: DateInput) => string = unfilled();
/** The short name of a day "SUNDAY" to "SATURDAY"; empty for anything else. */
export const formatDayName: (day: string) => string = unfilled();
/** How a date has to be typed, with and without the marks of a required field. */
export const getStringDateFormat: () => { standardDateFormat: string; stringForDateFormat: string } =
  unfilled();
