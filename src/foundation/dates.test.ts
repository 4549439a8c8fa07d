/*
 * These tests set the phone's language, region and clock through mocks and compare the texts that
 * the date functions write. The functions ask for the settings when they are called, so a test can
 * change phones halfway. Some forms follow the region, some only the language and some the phone's
 * clock, and the tables keep these three apart.
 */
import { getCalendars, getLocales } from 'expo-localization';
import { setDateTimeConfig } from '@/client-library/utils/dates';
import { i18n } from '@/localization';
import {
  formatCalendarDate,
  formatDateAccordingToRegion,
  formatDateAndTime,
  formatDateStringToForm,
  formatDateTimeStringToDisplay,
  formatDateTimeStringWithAtSign,
  formatDayAndMonth,
  formatDayName,
  formatMaskedDate,
  formatMilitaryTime,
  formatPickUpToReturnDate,
  formatTimeString,
  formatTimeStringToHoursDisplay,
  formatToRawDateTime,
  formatUpcomingResDate,
  formatWeekdayAndDate,
  getCalendarFirstDay,
  getDefaultHourFormat,
  getFormattedCalendarDateString,
  getFormattedLocaleDateString,
  getFormattedLocaleReturnDateString,
  getLongDateFormat,
  getMomentLocale,
  getMonths,
  getMonthsShort,
  getPhoneClock,
  getStringDateFormat,
  getWeeksDays,
  getWeeksDaysShort,
  getWeekInfo,
  isTimeBetween,
  parseFormDate,
  readClock,
} from './dates';

/** Starts the app anew on a phone with this language and region. */
function usePhone(languageTag: string, uses24hourClock = true): void {
  const [languageCode, regionCode] = languageTag.split('_');
  jest.mocked(getLocales).mockReturnValue([{ languageCode, regionCode }] as never);
  jest.mocked(getCalendars).mockReturnValue([{ uses24hourClock }] as never);
  // The empty format brings no names of its own, unlike the calendar names that the large table
  // test passes here later.
  setDateTimeConfig({ language: languageCode, format: {} });
}

// Mocked values outlast a test, so each one begins again with a British phone and a 24-hour clock.
// Tests that never call usePhone rely on this.
beforeEach(() => usePhone('en_GB'));

/**
 * A Sunday. Day 5 and month 1 show which comes first and whether a zero is added, and 15:00 tells
 * a 12-hour pattern from a 24-hour one.
 */
const START = '2025-01-05T15:00';

/**
 * Functions rather than texts, because they must run after the test has chosen its phone.
 */
const forms = {
  // The masked year can't be read as a date. Its parts are only put into the region's pattern, so
  // both texts must show the same order.
  digits: () => [formatCalendarDate(START), formatMaskedDate('••••-01-05')],
  time: () => formatTimeStringToHoursDisplay(START),
  upcoming: () => formatUpcomingResDate(START).date,
  short: () => formatDateTimeStringToDisplay(START),
  full: () => formatDateTimeStringWithAtSign(START),
  day: () => getFormattedLocaleDateString(START),
  dayAndYear: () => getFormattedCalendarDateString(START),
  // The year is cut from the first date only. For en_US the pattern "MMMM D, YYYY" gives "JANUARY
  // 5" and then "FEBRUARY 9, 2025".
  range: () => formatPickUpToReturnDate({ pickUpDate: START, returnDate: '2025-02-09T10:00' }),
  // The next three know only the language.
  weekday: () => formatDateAndTime(START)[0],
  // Plain "en" puts the month first, so a British phone gets "Jan 5" here but "5 Jan" from the
  // form called day. Only a dot at the very end is dropped: German keeps the one in "5. Jan".
  inLanguage: () => formatDateAccordingToRegion(START),
  name: () => formatDayName('SUNDAY'),
};

// The record type makes every row name every form. The time follows the region's pattern and not
// the phone's clock: usePhone sets 24 hours throughout, yet en_US, en_CA and es_US expect "3:00
// PM".
test.each<[string, Record<keyof typeof forms, string | string[]>]>([
  [
    'en_US',
    {
      digits: ['01/05/2025', '01/05/••••'],
      time: '3:00 PM',
      upcoming: 'Jan 5, 2025',
      short: 'Jan 5 3:00 PM',
      full: 'Sun, Jan 5, 2025 @ 3:00 PM',
      day: 'Sun, Jan 5',
      dayAndYear: 'Sun, Jan 5 2025',
      range: 'JANUARY 5-FEBRUARY 9, 2025',
      weekday: 'Sun, 05 Jan',
      inLanguage: 'Jan 5',
      name: 'Sun',
    },
  ],
  [
    'en_GB',
    {
      digits: ['05/01/2025', '05/01/••••'],
      time: '15:00',
      upcoming: '5 Jan 2025',
      short: '5 Jan 15:00',
      full: 'Sun, 5 Jan 2025 @ 15:00',
      day: 'Sun, 5 Jan',
      dayAndYear: 'Sun, 5 Jan 2025',
      range: '5 JANUARY-9 FEBRUARY, 2025',
      weekday: 'Sun, 05 Jan',
      inLanguage: 'Jan 5',
      name: 'Sun',
    },
  ],
  [
    'en_CA',
    {
      digits: ['2025-01-05', '••••-01-05'],
      time: '3:00 PM',
      upcoming: 'Jan 5, 2025',
      short: 'Jan 5 3:00 PM',
      full: 'Sun, Jan 5, 2025 @ 3:00 PM',
      day: 'Sun, Jan 5',
      dayAndYear: 'Sun, Jan 5 2025',
      range: 'JANUARY 5-FEBRUARY 9, 2025',
      weekday: 'Sun, 05 Jan',
      inLanguage: 'Jan 5',
      name: 'Sun',
    },
  ],
  [
    'en_IE',
    {
      digits: ['05/01/2025', '05/01/••••'],
      time: '15:00',
      upcoming: '5 Jan 2025',
      short: '5 Jan 15:00',
      full: 'Sun 5 Jan 2025 @ 15:00',
      day: 'Sun, 5 Jan',
      dayAndYear: 'Sun, 5 Jan 2025',
      range: '5 JANUARY-9 FEBRUARY, 2025',
      weekday: 'Sun, 05 Jan',
      inLanguage: 'Jan 5',
      name: 'Sun',
    },
  ],
  [
    'es_ES',
    {
      digits: ['05/01/2025', '05/01/••••'],
      time: '15:00',
      upcoming: '5 ene 2025',
      short: '5 ene 15:00',
      full: 'dom., 5 ene 2025 @ 15:00',
      day: 'dom., 5 ene',
      dayAndYear: 'dom., 5 ene 2025',
      range: '5 ENERO-9 FEBRERO 2025',
      weekday: 'dom., 05 ene',
      inLanguage: '5 ene',
      name: 'dom',
    },
  ],
  [
    'es_US',
    {
      digits: ['01/05/2025', '01/05/••••'],
      time: '3:00 PM',
      upcoming: '5 ene 2025',
      short: '5 ene 3:00 PM',
      full: 'dom., 5 ene 2025 @ 3:00 PM',
      day: 'dom., 5 ene',
      dayAndYear: 'dom., 5 ene 2025',
      range: '5 ENERO-9 FEBRERO 2025',
      weekday: 'dom., 05 ene',
      inLanguage: '5 ene',
      name: 'dom',
    },
  ],
  [
    'fr_FR',
    {
      digits: ['05/01/2025', '05/01/••••'],
      time: '15:00',
      upcoming: '5 janv. 2025',
      short: '5 janv. 15:00',
      full: 'dim. 5 janv. 2025 @ 15:00',
      day: 'dim., 5 janv.',
      dayAndYear: 'dim., 5 janv. 2025',
      range: '5 JANVIER-9 FÉVRIER 2025',
      weekday: 'dim., 05 janv.',
      inLanguage: '5 janv',
      name: 'dim',
    },
  ],
  [
    'fr_CA',
    {
      digits: ['2025-01-05', '••••-01-05'],
      time: '15:00',
      upcoming: '5 janv. 2025',
      short: '5 janv. 15:00',
      full: 'dim. 5 janv. 2025 @ 15:00',
      day: 'dim., 5 janv.',
      dayAndYear: 'dim., 5 janv. 2025',
      range: '5 JANVIER-9 FÉVRIER 2025',
      weekday: 'dim., 05 janv.',
      inLanguage: '5 janv',
      name: 'dim',
    },
  ],
  [
    'de_DE',
    {
      digits: ['05.01.2025', '05.01.••••'],
      time: '15:00',
      upcoming: '5. Jan. 2025',
      short: '5. Jan. 15:00',
      full: 'So., 5. Jan. 2025 @ 15:00',
      day: 'So., 5. Jan.',
      dayAndYear: 'So., 5. Jan. 2025',
      range: '5. JANUAR-9. FEBRUAR 2025',
      weekday: 'So., 5. Jan.',
      inLanguage: '5. Jan',
      name: 'So',
    },
  ],
])('writes dates for %s', (tag, expected) => {
  usePhone(tag);
  // The names of a calendar, which the app lays over the language, stay out of dates.
  const calendar = { months: getMonths(), monthsShort: getMonthsShort(), weekdays: getWeeksDays() };
  setDateTimeConfig({ language: tag.slice(0, 2), format: calendar });

  const written = Object.entries(forms).map(([name, write]) => [name, write()]);
  expect(Object.fromEntries(written)).toEqual(expected);
  expect(getFormattedLocaleReturnDateString(START)).toBe(expected.full);
});

// The closing dot of a short month stays here. The true passed below asks for the month first,
// which only English heeds; German has a fixed pattern, and French still writes "05 janv.".
test.each([
  ['en_GB', 'Jan 5', 'Sun, Jan 5'],
  ['fr_FR', '5 janv.', 'dim., 05 janv.'],
  ['de_DE', '5. Jan.', 'So., 5. Jan.'],
])('writes a day and its month for %s', (tag, expected, withWeekday) => {
  usePhone(tag);
  expect(formatDayAndMonth(START)).toBe(expected);
  expect(formatWeekdayAndDate(START, true)).toBe(withWeekday);
});

test('writes nothing for what is no date', () => {
  // A date that can't be read blanks the time as well, although "10:00" alone would be fine. A
  // missing date or time leaves just its own half empty.
  expect(formatUpcomingResDate('soonT10:00')).toEqual({ date: '', time: '' });
  expect(formatUpcomingResDate('')).toEqual({ date: '', time: '' });
  expect(formatUpcomingResDate('2025-01-05')).toEqual({ date: '5 Jan 2025', time: '' });
  expect(formatDateAndTime('T10:00')).toEqual(['', '10:00', 'T10:00', '']);
  expect([formatDateTimeStringWithAtSign('soon'), getFormattedLocaleReturnDateString('')]).toEqual(['', '']);
  expect([formatMaskedDate(''), formatDayName('sunday')]).toEqual([undefined, '']);
});

test('names months and days for a calendar', () => {
  usePhone('fr_FR');
  expect([getMomentLocale(), getLongDateFormat('LL'), getWeekInfo()]).toEqual([
    'fr',
    'D MMMM YYYY',
    { dow: 1, doy: 4 },
  ]);
  // The lists start with Sunday and January whatever the week's first day is, so index 0 is
  // "Dimanche" although dow is 1 for French.
  expect([getMonths()[7], getMonthsShort()[0], getWeeksDays()[0]]).toEqual(['Août', 'Janv.', 'Dimanche']);
  expect(getWeeksDaysShort().join('')).toBe('DLMMJVS');
});

// The region decides, not the language: fr_CA begins on Sunday, while the week data of French says
// Monday.
test.each([
  ['en_US', 0],
  ['fr_CA', 0],
  ['en_GB', 1],
  ['es_MX', 1],
])('in %s the first day of a calendar week is %i', (tag, day) => {
  usePhone(tag);
  expect(getCalendarFirstDay()).toBe(day);
});

test("shows times by the phone's clock", () => {
  expect([getDefaultHourFormat(), formatTimeString('14:30')]).toEqual(['HH:mm', '14:30']);
  // Same region, other clock. Only the phone's setting turns "14:30" into "2:30 PM" here.
  usePhone('en_GB', false);
  expect([getDefaultHourFormat(), formatTimeString('14:30')]).toEqual(['LT', '2:30 PM']);
  expect([formatTimeString(''), formatTimeString('soon')]).toEqual(['', 'soon']);
  // The last two digits are the minutes, so "930" is read as "9:30". An hour of 24 becomes 00
  // first, and "noon" comes back unchanged. The arrow function keeps the index that map passes
  // from being taken for the pattern.
  expect(['930', '1430', '2400', '24:00', 'noon'].map(time => formatMilitaryTime(time))).toEqual([
    '09:30 am',
    '02:30 pm',
    '12:00 am',
    '12:00 am',
    'noon',
  ]);
});

test('tells how to type a date', () => {
  // The hint is a translated text and has nothing to do with the region's pattern: the phone is
  // still British while the hint is German.
  i18n.install('de_DE', { standard_date_required_format: '(TT/MM/JJJJ)*' });
  expect(getStringDateFormat()).toEqual({
    standardDateFormat: '(TT/MM/JJJJ)*',
    stringForDateFormat: 'TT/MM/JJJJ',
  });
});

test('takes dates apart for forms, and puts them together', () => {
  expect(formatDateStringToForm('2025-01-09')).toEqual({ yyyy: '2025', mm: '01', dd: '09' });
  // Splitting an empty text gives one empty part, and defaults fill the other two, so a form never
  // receives undefined.
  expect(formatDateStringToForm('')).toEqual({ yyyy: '', mm: '', dd: '' });
  expect(parseFormDate({ yyyy: '2025', mm: '01', dd: '09' })).toBe('2025-01-09');
  expect(parseFormDate({ yyyy: '2025', dd: '09' })).toBe('');
  expect(formatToRawDateTime({ date: '2025-01-09', time: '10:30' })).toBe('2025-01-09T10:30');
  expect(formatToRawDateTime({ date: '2025-01-09' })).toBe('');
});

// Times are compared as minutes of the day, both ends included: 22:00 is 1320 and still open,
// 22:01 is 1321 and closed. A missing or empty end becomes NaN, which fails every comparison, so
// such a period never counts as open.
test.each([
  ['22:00', [{ open: '08:00', close: '22:00' }], true],
  ['22:01', [{ open: '08:00', close: '22:00' }], false],
  [
    '13:30',
    [
      { open: '08:00', close: '12:00' },
      { open: '13:00', close: '18:00' },
    ],
    true,
  ],
  ['10:00', [{ open: '', close: '22:00' }], false],
  ['10:00', [null, { open: '08:00' }], false],
  ['10:00', null, false],
])('at %s a branch with the hours %j is open: %s', (time, periods, isOpen) => {
  expect(isTimeBetween(readClock(`2025-01-05T${time}`), periods)).toBe(isOpen);
});

test('writes the hour that the phone skips on that very day', () => {
  // In London the clocks jump from 01:00 to 02:00 on this day, so 01:30 does not exist there. Read
  // as a local moment it would come out shifted.
  const time = '2027-03-28T01:30';
  jest.useFakeTimers({ now: new Date('2027-03-28T12:00Z') });
  expect([formatTimeStringToHoursDisplay(time), formatDateTimeStringWithAtSign(time)]).toEqual([
    '01:30',
    'Sun, 28 Mar 2027 @ 01:30',
  ]);
  // With a 24-hour clock formatTimeString would return its text unread and prove nothing. These
  // two texts name no day, which is why the skipped hour has to fall on the faked today.
  usePhone('en_GB', false);
  expect([formatTimeString('01:30'), formatMilitaryTime('0130')]).toEqual(['1:30 AM', '01:30 am']);
  jest.useRealTimers();
});

test("tells the phone's day after a flight, in the night on which summer time ends at home", () => {
  // In London the clocks go back at one o'clock. In Chicago it is the evening before.
  jest.useFakeTimers({ now: new Date('2027-10-31T04:30Z') });
  jest.mocked(getCalendars).mockReturnValue([{ timeZone: 'America/Chicago' }] as never);
  // Chicago keeps summer time until November and is five hours behind UTC, so 04:30 becomes 23:30
  // on the 30th.
  expect(getPhoneClock().format('YYYY-MM-DDTHH:mm')).toBe('2027-10-30T23:30');
  jest.useRealTimers();
});
