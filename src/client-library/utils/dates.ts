import type { ConfigType } from 'dayjs';
import type { DateTimeFormat, LongDateName } from '../config/config';
import { CONFIG } from '../config/config';
import { readClock } from './clock';
import type { DateTimeObj } from './day';
import { day } from './day';

/** The current language's ways of writing dates, complete. */
type DateTimeLocale = Required<DateTimeFormat> & {
  name: string;
  longDateFormat: Record<LongDateName, string>;
};

interface DateTimeSettings {
  format?: DateTimeFormat;
  language?: string;
  shouldSetHTMLLang?: boolean;
}

/** Makes a language the one in which dates are read and written from now on. */
export function setDateTimeConfig(
  { format, language, shouldSetHTMLLang }: DateTimeSettings = {
    format: CONFIG.DATE_TIME_FORMAT,
    language: CONFIG.LANGUAGE,
    shouldSetHTMLLang: CONFIG.SET_HTML_LANG,
  },
): void {
  if (!language) return;
  if (shouldSetHTMLLang && typeof document !== 'undefined') document.documentElement.lang = language;
  if (!format) return;

  const { longDateFormat, week, ...names } = format;
  const name = language.toLowerCase();
  const base = day.Ls[name] ?? day.Ls.en;
  day.locale({
    relativeTime: {},
    ...base,
    ...names,
    name,
    formats: { ...base?.formats, ...longDateFormat },
    ...(week && { weekStart: week.dow, yearStart: 7 + week.dow - week.doy }),
  });
}

export function getDateTimeLocale(): DateTimeLocale {
  const data = day.localeData();
  const dow = data.firstDayOfWeek();
  const yearStart = day.Ls[day.locale()]?.yearStart ?? 1;
  const pattern = (name: LongDateName) => data.longDateFormat(name);
  return {
    name: day.locale(),
    longDateFormat: {
      L: pattern('L'),
      LL: pattern('LL'),
      LLL: pattern('LLL'),
      LLLL: pattern('LLLL'),
      LT: pattern('LT'),
      LTS: pattern('LTS'),
      l: pattern('l'),
      ll: pattern('ll'),
      lll: pattern('lll'),
      llll: pattern('llll'),
    },
    months: data.months(),
    monthsShort: data.monthsShort(),
    weekdays: data.weekdays(),
    weekdaysShort: data.weekdaysShort(),
    weekdaysMin: data.weekdaysMin(),
    week: { dow, doy: 7 + dow - yearStart },
  };
}

interface DateParts {
  year?: number | string;
  /** 0 for January. */
  month?: number | string;
  /** Of the month. */
  day?: number | string;
  hour?: number | string;
  minute?: number | string;
  second?: number | string;
  millisecond?: number | string;
}

/** Parts that are missing after the ones given are the first ones: a year and a month mean the first day. */
export function getDateTimeObjFromDateParts(parts: DateParts): DateTimeObj {
  const now = day();
  const { year, month, day: date, hour = 0, minute = 0, second = 0, millisecond = 0 } = parts;
  return day(
    new Date(
      Number(year ?? now.year()),
      Number(month ?? (year === undefined ? now.month() : 0)),
      Number(date ?? (year === undefined && month === undefined ? now.date() : 1)),
      Number(hour),
      Number(minute),
      Number(second),
      Number(millisecond),
    ),
  );
}

/** The parts of "2024-05-06" as they are written. */
export function parsePRAXDate(date = ''): { year?: string; month?: string; day?: string } {
  const [year, month, day] = date.split('-');
  return { year, month, day };
}

/** "2024-05-06" in the way the current language writes dates in digits. */
export function getMaskedPRAXDate(date: string): string {
  const { year = '', month = '', day = '' } = parsePRAXDate(date);
  return getDateTimeLocale()
    .longDateFormat.L.replace('YYYY', () => year)
    .replace('MM', () => month)
    .replace('DD', () => day);
}

/** Reads a text by a pattern; what follows the pattern is ignored. A text that is no date gives an invalid date. */
export function getDateTimeObjFromTs(text: string, pattern: string = CONFIG.PRAX_TIME_FORMAT): DateTimeObj {
  return readClock(text, pattern).isValid() ? day(text, pattern) : day('');
}

export const getCurrentDateTimeObj = (): DateTimeObj => day();

/** What the date library makes of the same arguments: nothing for now, a date, or a text with its pattern. */
export function getDateTimeObj(value?: ConfigType, pattern?: string): DateTimeObj {
  return typeof value === 'string' && pattern ? getDateTimeObjFromTs(value, pattern) : day(value);
}

export const getUTCTime = (value?: ConfigType): DateTimeObj => day.utc(value);

export function getMonthsArray(): { value: number; label: string }[] {
  return getDateTimeLocale().monthsShort.map((label, index) => ({ value: index + 1, label }));
}

/** As the server writes it, without seconds and time zone. */
export const getPRAXTimeStamp = (date: DateTimeObj): string => date.format(CONFIG.PRAX_TIME_FORMAT);

/** Noon of the same day. */
export const setDefaultTime = (date: DateTimeObj): DateTimeObj => date.hour(12).minute(0).second(0);

export const getDefaultDateTimeObj = (days = 1): DateTimeObj => setDefaultTime(day().add(days, 'day'));
