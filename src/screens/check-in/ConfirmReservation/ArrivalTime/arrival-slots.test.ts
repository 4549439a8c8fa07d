/*
 * Checks the list of half hours around a booked time: its ends and length, also when the clocks
 * change, which rows count as open or past, and how times are written. Each test goes through
 * `slotsAround`, which fixes the zone and the present moment so that results don't depend on the
 * machine's clock.
 */
import { getLocales } from 'expo-localization';

import type { OpeningDay } from '@/client-library/records';
import { buildArrivalSlots } from './arrival-slots';

/**
 * One day with a single period. `open_all_day` is the last argument and makes the builder ignore
 * the two times.
 */
const openOn = (date: string, open_time: string, close_time: string, open_all_day = false): OpeningDay => ({
  day: '',
  date,
  open_all_day,
  closed_all_day: false,
  open_close_times: [{ open_time, close_time }],
});

/**
 * An empty `days` means known hours without any open period, so no row is open. That differs from
 * missing hours, where all rows count as open. The default `now` lies before all the anchors used
 * here, so nothing is past unless a test says so.
 */
const slotsAround = (
  anchor: string,
  days: OpeningDay[] = [],
  timeZone = 'Europe/London',
  now = '2026-01-01',
) => buildArrivalSlots({ anchor, timeZone, hours: [{ type: 'STANDARD', days }], now: new Date(now) });

// Four hours each way in half hours make 2 * 8 + 1 = 17 rows. When the clocks go forward, four
// real hours before 04:00 is 23:00, not midnight. When they go back, 01:00 and 01:30 come twice
// and the second ones are dropped, which leaves 15.
test.each([
  ['in a usual night', '2026-06-13T04:00', 'Europe/London', '06-13T00:00', '06-13T08:00', 17],
  ['when the clocks go forward', '2026-03-29T04:00', 'Europe/London', '03-28T23:00', '03-29T08:00', 17],
  ['when the clocks go back', '2026-10-25T03:00', 'Europe/London', '10-25T00:00', '10-25T07:00', 15],
  ['over midnight, far away', '2026-06-13T22:00', 'America/Chicago', '06-13T18:00', '06-14T02:00', 17],
  ['without a zone', '2026-06-13T10:00', '', '06-13T06:00', '06-13T14:00', 17],
  ['in an unknown zone', '2026-06-13T10:00', 'Mars/Olympus', '06-13T06:00', '06-13T14:00', 17],
])('offers four hours each way %s', (_, anchor, timeZone, first, last, count) => {
  const times = slotsAround(anchor, [], timeZone).map(({ rawTime }) => rawTime);
  expect([times[0], times.at(-1), times.length]).toEqual([`2026-${first}`, `2026-${last}`, count]);
  expect(times).toContain(anchor);
  expect(new Set(times).size).toBe(count);
});

test('a time that cannot be read offers nothing', () => {
  expect(slotsAround('')).toEqual([]);
});

// The window runs from 6:00AM to 2:00PM. The night that begins at 20:00 on the 12th closes at
// 07:30, which is earlier than it opens, so its end is moved to the 13th.
test.each([
  ['the hours of the day, ends included', [openOn('2026-06-13', '09:00', '12:00')], '9:00AM', '12:00PM'],
  ['hours without a colon', [openOn('2026-06-13', '0900', '1200')], '9:00AM', '12:00PM'],
  ['a day that never closes', [openOn('2026-06-13', '09:00', '12:00', true)], '6:00AM', '2:00PM'],
  ['another day that never closes', [openOn('2026-06-14', '', '', true)], undefined, undefined],
  ['a night that began the day before', [openOn('2026-06-12', '20:00', '07:30')], '6:00AM', '7:30AM'],
  ['nothing', [], undefined, undefined],
])('a branch is open for %s', (_, days, first, last) => {
  const open = slotsAround('2026-06-13T10:00', days).filter(({ isOpenHour }) => isOpenHour);
  expect([open[0]?.displayTime, open.at(-1)?.displayTime]).toEqual([first, last]);
});

// "24:00" on the 13th has to become "00:00" on the 14th, or the comparison of texts would miss
// that row.
test('a branch that closes at midnight is open at midnight', () => {
  const days = [openOn('2026-06-13', '08:00', '24:00')];
  const open = slotsAround('2026-06-13T22:00', days).filter(({ isOpenHour }) => isOpenHour);
  expect(open.at(-1)?.rawTime).toBe('2026-06-14T00:00');
});

// 08:30 UTC is 9:30AM in London in June. The row of that very moment isn't past yet, so the last
// past one is 9:00AM.
test('what lies before this moment is past', () => {
  const slots = slotsAround('2026-06-13T10:00', [], 'Europe/London', '2026-06-13T08:30:00Z');
  expect(slots.filter(({ isPast }) => isPast).at(-1)?.displayTime).toBe('9:00AM');
});

test('readers of German get the hours of a day as they are', () => {
  jest.mocked(getLocales).mockReturnValue([{ languageCode: 'de', regionCode: 'DE' }] as never);
  expect(slotsAround('2026-06-13T10:00').at(-1)?.displayTime).toBe('14:00');
});
