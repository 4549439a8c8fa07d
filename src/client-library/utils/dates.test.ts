/*
 * Checks how dates are read, built from parts, written and set to a language. The language is
 * state of the date library that outlasts a call, so the steps of the language test build on each
 * other and must keep their order.
 */
import {
  getDateTimeLocale,
  getDateTimeObj,
  getDateTimeObjFromDateParts,
  getDateTimeObjFromTs,
  getDefaultDateTimeObj,
  getMaskedPRAXDate,
  getPRAXTimeStamp,
  parsePRAXDate,
  setDateTimeConfig,
} from './dates';

const read = (text: string, pattern?: string) => {
  const date = getDateTimeObjFromTs(text, pattern);
  return date.isValid() ? date.format('YYYY-MM-DD HH:mm:ss') : 'invalid';
};

test.each([
  ['2024-05-06T14:30', undefined, '2024-05-06 14:30:00'],
  ['2024-05-06T14:30:45', undefined, '2024-05-06 14:30:00'],
  ['05062024', 'MMDDYYYY', '2024-05-06 00:00:00'],
  ['20240506', 'MMDDYYYY', 'invalid'],
  ['2024-02-31T10:00', undefined, 'invalid'],
  ['tomorrow', undefined, 'invalid'],
  ['', undefined, 'invalid'],
])('reads %p by the pattern %p as %p', (text, pattern, expected) => {
  // By `MMDDYYYY` the text "20240506" would have a month 20, so it is invalid and not read as some
  // other day.
  expect(read(text, pattern)).toBe(expected);
  if (pattern) expect(getDateTimeObj(text, pattern).isValid()).toBe(expected !== 'invalid');
});

test('reads times of a branch that the clocks of the phone skip', () => {
  // British clocks jump from 01:00 to 02:00 on this day. The check for a real date runs in UTC,
  // where 01:30 exists.
  expect(getDateTimeObjFromTs('2024-03-31T01:30').isValid()).toBe(true);
});

test('makes dates from parts, and takes them apart', () => {
  const date = getDateTimeObjFromDateParts({
    year: 2024,
    month: '4',
    day: 6,
    hour: 14,
    minute: 30,
    second: 59,
  });
  // Months count from 0, so "4" is May. The 59 seconds are lost in the server's pattern.
  expect(getPRAXTimeStamp(date)).toBe('2024-05-06T14:30');
  expect(getPRAXTimeStamp(getDateTimeObjFromDateParts({ year: 2024 }))).toBe('2024-01-01T00:00');
  expect(parsePRAXDate('2024-05-06')).toEqual({ year: '2024', month: '05', day: '06' });
  // Splitting an empty text gives one empty part, so the year is empty and the others are
  // undefined.
  expect(parsePRAXDate()).toEqual({ year: '', month: undefined, day: undefined });
});

test('offers noon of a later day', () => {
  jest.useFakeTimers({ now: new Date(2024, 4, 31, 22, 15) });
  // One day after 31 May runs over into June, and the late hour, 22:15, gives way to noon.
  expect(getDefaultDateTimeObj().format('YYYY-MM-DD HH:mm:ss')).toBe('2024-06-01 12:00:00');
  expect(getDefaultDateTimeObj(0).format('YYYY-MM-DD HH:mm:ss')).toBe('2024-05-31 12:00:00');
  jest.useRealTimers();
});

test('lays settings over a language, known or new, and gives them back', () => {
  const week = { dow: 1, doy: 4 };
  setDateTimeConfig({ language: 'xx', format: { longDateFormat: { L: 'DD.MM.YYYY', ll: 'D. MMM' }, week } });
  setDateTimeConfig({
    language: 'xx',
    format: { months: Array.from({ length: 12 }, (_, i) => `month ${i + 1}`) },
  });

  const locale = getDateTimeLocale();
  // The week is stored as `yearStart` 7 + 1 - 4 = 4 and read back as 7 + 1 - 4 = 4. It survives
  // the second call, which brings only months, because that call builds on the known "xx".
  expect(locale).toMatchObject({ name: 'xx', week });
  expect(locale.longDateFormat).toMatchObject({ L: 'DD.MM.YYYY', ll: 'D. MMM', LT: 'h:mm A' });
  expect(getDateTimeObj('2024-05-06').format('L, MMMM')).toBe('06.05.2024, month 5');
  expect(getMaskedPRAXDate('2024-05-06')).toBe('06.05.2024');
  // Missing parts are replaced by nothing, and the dots of the pattern stay.
  expect(getMaskedPRAXDate('2024')).toBe('..2024');

  // Neither an empty language nor one without a format changes the current one.
  setDateTimeConfig({ language: '', format: {} });
  setDateTimeConfig({ language: 'yy' });
  expect(getDateTimeLocale().name).toBe('xx');
});

test('tells a web page its language', () => {
  const page = { documentElement: { lang: '' } };
  Object.assign(globalThis, { document: page });
  setDateTimeConfig({ language: 'fr', shouldSetHTMLLang: false });
  expect(page.documentElement.lang).toBe('');
  setDateTimeConfig({ language: 'fr', shouldSetHTMLLang: true });
  expect(page.documentElement.lang).toBe('fr');
  // The code tells a web page by the global `document`, so a page left behind would count for
  // later calls.
  Reflect.deleteProperty(globalThis, 'document');
});
