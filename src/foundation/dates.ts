import type { LongDateName } from '@/client-library/config/config';
import type { ClockText } from '@/client-library/records';
import type { Clock, ClockUnit } from '@/client-library/utils/clock';
import { clockAt, knownTimeZone, momentAt, readClock } from '@/client-library/utils/clock';
import { getDateTimeLocale } from '@/client-library/utils/dates';
import { tx } from '@/localization';
import { getNewTimeZone } from '@/platform/locale';
import type { DateInput } from './date-locales';
import { getDateLocaleData, getDatePattern, getLanguageLocale, writeDate } from './date-locales';
import { getCalendar, isUserRegionInUSCA } from './locale';
import { capitalize } from './texts';

export { clockAt, getDateTimeLocale, knownTimeZone, momentAt, readClock };
export type { Clock, DateInput };

// Now, and moving

export const getCurrentTimestamp = (): number => Date.now();
/** After a flight the engine still shows the time at home. */
export const getPhoneClock = (): Clock => clockAt(new Date(), getNewTimeZone());
export const getCurrentDateString = (pattern = 'YYYY-MM-DD'): string =>
  formatDateString(getPhoneClock(), pattern);
export const addToDate = (date: Clock, by: { amount: number; unit: ClockUnit }): Clock =>
  date.add(by.amount, by.unit);
/** In the user's language. */
export const formatDateString = (date: DateInput, pattern: string): string =>
  writeDate(date, pattern, getLanguageLocale());
export const getHourFromDatetimeString = (text: string, pattern = 'HH:mm'): number =>
  readClock(text, pattern).hour();
export const getMinutesFromDatetimeString = (text: string, pattern = 'HH:mm'): number =>
  readClock(text, pattern).minute();
/** "2025-01-09T10:30"; empty when a half is missing. */
export const formatToRawDateTime = ({
  date,
  time,
}: {
  date?: string | null;
  time?: string | null;
}): string => (date && time ? `${date}T${time}` : '');

/** A date as forms take it. */
export interface FormDate {
  yyyy: string;
  mm: string;
  dd: string;
}

/** A date while it is typed: parts can be empty, or not there yet. */
export type SplitDate = Partial<FormDate>;

/** "2025-01-09"; empty when a part is missing. */
export const parseFormDate = ({ yyyy, mm, dd }: SplitDate): string =>
  yyyy && mm && dd ? `${yyyy}-${mm}-${dd}` : '';

export function formatDateStringToForm(date: string): FormDate {
  const [yyyy = '', mm = '', dd = ''] = date.split('-');
  return { yyyy, mm, dd };
}

// Comparing

export const isTimeInFuture = (a: Clock, b: Clock): boolean => a.isAfter(b);
export const isTimeInPast = (a: Clock, b: Clock): boolean => a.isBefore(b);
/** By day. */
export const isDateTextAfter = (a: DateInput, b: DateInput): boolean =>
  readClock(a).isAfter(readClock(b), 'day');

interface OpeningPeriod {
  /** "HH:mm", like the next. */
  open?: string;
  close?: string;
}

/** Whether a time of day falls into one of the periods, both ends included. */
export function isTimeBetween(
  time: Clock,
  periods: readonly (OpeningPeriod | null)[] | null | undefined,
): boolean {
  const minute = time.hour() * 60 + time.minute();
  return (periods ?? []).some(
    period => minuteOfDay(period?.open) <= minute && minute <= minuteOfDay(period?.close),
  );
}

/** Not a number for a text that is no time, so that every comparison with it fails. */
function minuteOfDay(time = ''): number {
  const [, hour, minute] = /^(\d+):(\d+)/.exec(time) ?? [];
  return Number(hour) * 60 + Number(minute);
}

// The language in which the date library writes

export const getLongDateFormat = (name: LongDateName): string => getDateTimeLocale().longDateFormat[name];
export const getMomentLocale = (): string => getDateTimeLocale().name;
export const getMonths = (): string[] => getDateTimeLocale().months.map(capitalize);
export const getMonthsShort = (): string[] => getDateTimeLocale().monthsShort.map(capitalize);
/** Sunday first, like the next two. */
export const getWeeksDays = (): string[] => getDateTimeLocale().weekdays.map(capitalize);
/** Single letters. */
export const getWeeksDaysShort = (): string[] =>
  getDateTimeLocale().weekdaysShort.map(name => name.charAt(0).toUpperCase());
export const getWeeksMin = getWeeksDaysShort;
export const getWeekInfo = (): { dow: number; doy: number } => getDateTimeLocale().week;

export const CalendarFirstDay = { sunday: 0, monday: 1 } as const;

export const getCalendarFirstDay = (): (typeof CalendarFirstDay)[keyof typeof CalendarFirstDay] =>
  isUserRegionInUSCA() ? CalendarFirstDay.sunday : CalendarFirstDay.monday;

// Times of day

const hasTwentyFourHours = (): boolean => getCalendar()?.uses24hourClock === true;

export const getDefaultHourFormat = (): 'HH:mm' | 'LT' => (hasTwentyFourHours() ? 'HH:mm' : 'LT');
/** A time "HH:mm" as the user's phone shows it. */
export const formatTimeString = (time: string): string =>
  hasTwentyFourHours() ? time : convert24HRTo12HRFormat(time);

/** What is no time stays as it is. */
export function convert24HRTo12HRFormat(time: string, from = 'HH:mm', to = 'LT'): string {
  const date = readClock(time, from);
  return date.isValid() ? date.format(to) : time;
}

/** For times like "930". A branch that closes at midnight closes at "2400". */
export function formatMilitaryTime(time: string, pattern = 'hh:mm a'): string {
  const clock = time.replace(/^24(?=:?00$)/, '00');
  const date = readClock(`${clock.slice(0, -2)}:${clock.slice(-2)}`, 'HH:mm');
  return date.isValid() ? date.format(pattern) : time;
}

export const formatTimeStringToHoursDisplay = (time: DateInput): string => writeDate(time, 'LT');

// Dates as the user's region writes them

export const formatCalendarDate = (date: DateInput): string => writeDate(date, 'L');

/** "5 January 2025" */
export const formatLongDate = (date: DateInput): string => writeDate(date, 'LL');

/** Digits in the region's order, without reading the date: some are masked. */
export function formatMaskedDate(date: string): string | undefined {
  if (!date) return undefined;
  const { yyyy, mm, dd } = formatDateStringToForm(date);
  return getDatePattern('L')
    .replace('YYYY', () => yyyy)
    .replace('MM', () => mm)
    .replace('DD', () => dd);
}

export function formatUpcomingResDate(dateTime: ClockText): { date: string; time: string } {
  const [date = '', time = ''] = dateTime.split('T');
  if (date && !readClock(date).isValid()) return { date: '', time: '' };
  return { date: date && writeDate(date, getDatePattern('ll')), time: formatTimeString(time) };
}

export function formatDateAndTime(
  dateTime: ClockText,
): [formattedDate: string, time: string, dateTime: ClockText, date: string] {
  const [date = '', time = ''] = dateTime.split('T');
  return [date && formatWeekdayAndDate(date), time, dateTime, date];
}

/** "Sun, 05 Jan", or "Sun, Jan 5" where the month leads. Only English puts it first; in German it is "So., 5. Jan." */
export function formatWeekdayAndDate(date: DateInput, monthFirst = false): string {
  const language = getLanguageLocale();
  if (language === 'de') return formatDateString(date, 'ddd, D. MMM');
  return formatDateString(date, monthFirst && language === 'en' ? 'ddd, MMM D' : 'ddd, DD MMM');
}

/** "Sunday 5 January", for screen readers */
export const formatSpokenDay = (date: DateInput): string =>
  writeDate(date, `dddd ${withoutYear(withoutMarks(getDatePattern('LL')))}`);

/** "Jan 5 3:00 PM" */
export const formatDateTimeStringToDisplay = (dateTime: DateInput): string =>
  writeDate(dateTime, withoutYear(getDatePattern('lll')));

/** "Sun, Jan 5, 2025 @ 3:00 PM"; empty for what is no date. */
export function formatDateTimeStringWithAtSign(dateTime: DateInput | null | undefined): string {
  if (dateTime == null || !readClock(dateTime).isValid()) return '';
  return writeDate(dateTime, getDatePattern('llll').replace(/h{1,2}:mm/i, '@ $&'));
}

export const getFormattedLocaleReturnDateString = formatDateTimeStringWithAtSign;

/** "Sun, Jan 5" */
export const getFormattedLocaleDateString = (date: DateInput): string =>
  writeDate(date, `ddd, ${withoutYear(withoutMarks(getDatePattern('ll')))}`);

/** "Sun, Jan 5 2025" */
export const getFormattedCalendarDateString = (date: DateInput): string =>
  writeDate(date, `ddd, ${withoutMarks(getDatePattern('ll'))}`);

/** "JANUARY 5-JANUARY 9, 2025"; the comma is English. */
export function formatPickUpToReturnDate(rental: { pickUpDate: DateInput; returnDate: DateInput }): string {
  const pattern = withoutMarks(getDatePattern('LL'));
  const withYear = getLanguageLocale() === 'en' ? pattern.replace(' YYYY', ', YYYY') : pattern;
  const pickUp = writeDate(rental.pickUpDate, withoutYear(pattern));
  return `${pickUp}-${writeDate(rental.returnDate, withYear)}`.toUpperCase();
}

/** "Jan 5" in the user's language, whatever the region, and "5. Jan." in German. */
export function formatDayAndMonth(date: DateInput): string {
  const locale = getLanguageLocale();
  return writeDate(date, withoutYear(getDatePattern('ll', locale)), locale);
}

/** The same without the dot of a shortened month. */
export const formatDateAccordingToRegion = (date: DateInput): string =>
  formatDayAndMonth(date).replace(/\.$/, '');

/** "Jan 5 – Jan 9" */
export const formatDays = (from: DateInput, to: DateInput): string =>
  [from, to].map(formatDayAndMonth).join(' – ');

const dayNames = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];

/** The short name of a day "SUNDAY" to "SATURDAY"; empty for anything else. */
export const formatDayName = (name: string): string =>
  getDateLocaleData(getLanguageLocale()).weekdaysShort()[dayNames.indexOf(name)]?.replace('.', '') ?? '';

/** How a date has to be typed, with and without the marks of a required field. */
export function getStringDateFormat(): { standardDateFormat: string; stringForDateFormat: string } {
  const standardDateFormat = tx('standard_date_required_format');
  return { standardDateFormat, stringForDateFormat: standardDateFormat.replaceAll(/[()*]/g, '') };
}

const withoutYear = (pattern: string): string => pattern.replace(/,? YYYY/, '');
/** Without the "de" of Spanish dates too, which stands in brackets. In German the dot makes a number of the day. */
const withoutMarks = (pattern: string): string => pattern.replaceAll(/ \[de\]|,/g, '');
