/*
 * Checks the choice of days and the wording of their hours. The clock setting is mocked, while
 * dates and translations are the real ones, so the expected lines are what a user reads.
 */
import type { Branch, OpeningDay } from '@/client-library/records';
import { getCalendar } from '@/foundation/locale';
import { i18n } from '@/localization';
import { locations } from '@/localization/dictionaries/en_GB/locations';
import { listOpeningTimes, listWeekHours } from './location-hours';

// Only getCalendar is replaced; the rest of the module stays real.
jest.mock('@/foundation/locale', () => ({
  ...jest.requireActual<object>('@/foundation/locale'),
  getCalendar: jest.fn(),
}));

// The expected OPEN 24/7 and CLOSED come from this dictionary.
beforeAll(() => i18n.install('en_GB', locations));

/**
 * A day with no times and neither flag set, so that each case names only what it is about.
 */
const day = (date: string, times: Partial<OpeningDay> = {}): OpeningDay => ({
  day: '',
  date,
  open_all_day: false,
  closed_all_day: false,
  open_close_times: [],
  ...times,
});

test('the week begins today, and leaves out what the server does not tell', () => {
  // Seen from 28 December, the week ends on 3 January. The first and last dates lie one day
  // outside it on either side, and the range crosses the year.
  const dates = ['2026-12-27', '2026-12-28', '2026-12-31', '2027-01-03', '2027-01-04'];
  const hours: Partial<Branch['hours'][number]>[] = [
    { type: 'DROP', days: [day('2026-12-29')] },
    // The server has no days for it.
    { type: 'STANDARD' },
    { type: 'STANDARD', days: dates.map(date => day(date)) },
  ];
  expect(listWeekHours('2026-12-28', hours as Branch['hours']).map(({ date }) => date)).toEqual([
    '2026-12-28',
    '2026-12-31',
    '2027-01-03',
  ]);
  expect(listWeekHours('2026-12-28')).toEqual([]);
});

/**
 * Covers both ways of writing a time, with and without a colon, and midnight written as 2400.
 */
const twoShifts = [
  { open_time: '0800', close_time: '1200' },
  { open_time: '13:30', close_time: '2400' },
];

// The first row has shifts as well, which proves that the flag for the whole day goes before them.
test.each<[times: Partial<OpeningDay>, hasLongClock: boolean, lines: string[]]>([
  [{ open_all_day: true, open_close_times: twoShifts }, true, ['OPEN 24/7']],
  [{ closed_all_day: true }, true, ['CLOSED']],
  [{ open_close_times: undefined }, true, []],
  [{ open_close_times: twoShifts }, true, ['08:00 - 12:00', '13:30 - 00:00']],
  [{ open_close_times: twoShifts }, false, ['8:00 AM - 12:00 PM', '1:30 PM - 12:00 AM']],
])('%j, on a clock of 24 hours: %s, reads %j', (times, uses24hourClock, lines) => {
  jest.mocked(getCalendar).mockReturnValue({ uses24hourClock } as ReturnType<typeof getCalendar>);
  expect(listOpeningTimes(day('2026-12-28', times))).toEqual(lines);
});
