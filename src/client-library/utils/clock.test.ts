/*
 * Checks the way between what a clock shows and the moment at which it shows it, in both
 * directions, around the nights when clocks change. Further tests cover skipped hours, texts that
 * are no dates, and the types that keep a branch's time from being read as the phone's. The
 * expected values for the phone's own clock hold only if the process runs in London time.
 */
import type { UpcomingTrip } from '../records';
import { clockAt, momentAt, readClock } from './clock';
import { day } from './day';
import { getDateTimeObjFromTs } from './dates';

const MINUTES = 'YYYY-MM-DDTHH:mm';

// The nights on which the clocks change in New York and in London, and those in Auckland. The phone is in London.
test.each([
  ['America/New_York', '2027-03-13T20:30', '2027-03-14T01:30Z'],
  ['America/New_York', '2027-03-14T01:30', '2027-03-14T06:30Z'],
  ['America/New_York', '2027-03-14T03:00', '2027-03-14T07:00Z'],
  ['America/New_York', '2027-03-28T01:30', '2027-03-28T05:30Z'],
  ['America/New_York', '2027-10-30T20:30', '2027-10-31T00:30Z'],
  ['America/New_York', '2027-11-06T20:30', '2027-11-07T00:30Z'],
  ['America/New_York', '2027-11-07T01:30', '2027-11-07T05:30Z'],
  ['America/New_York', '2027-11-07T02:00', '2027-11-07T07:00Z'],
  ['Europe/London', '2027-03-14T02:30', '2027-03-14T02:30Z'],
  ['Europe/London', '2027-03-28T00:30', '2027-03-28T00:30Z'],
  ['Europe/London', '2027-03-28T02:00', '2027-03-28T01:00Z'],
  ['Europe/London', '2027-10-30T20:30', '2027-10-30T19:30Z'],
  ['Europe/London', '2027-10-31T01:30', '2027-10-31T00:30Z'],
  ['Europe/London', '2027-10-31T02:00', '2027-10-31T02:00Z'],
  ['Europe/London', '2027-11-07T01:30', '2027-11-07T01:30Z'],
  ['Asia/Kolkata', '2027-03-14T08:00', '2027-03-14T02:30Z'],
  ['Asia/Kolkata', '2027-03-28T07:00', '2027-03-28T01:30Z'],
  ['Asia/Kolkata', '2027-10-31T06:30', '2027-10-31T01:00Z'],
  ['Asia/Kolkata', '2027-11-07T00:15', '2027-11-06T18:45Z'],
  ['Pacific/Auckland', '2027-03-28T14:30', '2027-03-28T01:30Z'],
  ['Pacific/Auckland', '2027-04-04T02:30', '2027-04-03T13:30Z'],
  ['Pacific/Auckland', '2027-04-04T03:00', '2027-04-03T15:00Z'],
  ['Pacific/Auckland', '2027-09-26T03:00', '2027-09-25T14:00Z'],
  ['Pacific/Auckland', '2027-10-31T14:00', '2027-10-31T01:00Z'],
  // Without a zone, or with a newer one than the phone knows, its own clock counts.
  [undefined, '2027-04-10T09:00', '2027-04-10T08:00Z'],
  ['Mars/Olympus', '2027-04-10T09:00', '2027-04-10T08:00Z'],
])('in %s the clock shows %s at %s', (zone, time, moment) => {
  // When an hour comes twice, its first pass counts: 01:30 on 7 November in New York is 05:30Z,
  // four hours behind, while 02:00 comes only once and is 07:00Z, five hours behind.
  expect(momentAt(time, zone)).toEqual(new Date(moment));
  expect(clockAt(new Date(moment), zone).format(MINUTES)).toBe(time);
});

test('of an hour that a clock skips the next one counts', () => {
  // The old lead of 0 is kept, which gives 01:30Z. By then the clock in London is an hour ahead
  // and shows 02:30.
  expect(momentAt('2027-03-28T01:30', 'Europe/London')).toEqual(new Date('2027-03-28T01:30Z'));
  expect(momentAt('2027-03-14T02:30', 'America/New_York')).toEqual(new Date('2027-03-14T07:30Z'));
});

test.each([
  ['2027-03-28T01:30', undefined, '2027-03-28T01:30'],
  ['2027-03-28', undefined, '2027-03-28T00:00'],
  ['2027-03-28T01:30:45', MINUTES, '2027-03-28T01:30'],
  ['03282027', 'MMDDYYYY', '2027-03-28T00:00'],
  ['2027-02-31', 'YYYY-MM-DD', 'Invalid Date'],
  ['soon', undefined, 'Invalid Date'],
  ['', undefined, 'Invalid Date'],
])('reads "%s" by the pattern %s as %s', (text, pattern, expected) => {
  // 31 February 2027 would turn into 3 March; written again its numbers differ from the text, so
  // it is refused. Seconds that the pattern doesn't name are dropped without harm.
  expect(readClock(text, pattern).format(MINUTES)).toBe(expected);
  // An unreadable time must stay invalid as a moment too, and not become some real date.
  expect(Number.isNaN(momentAt(readClock(text, pattern), 'Europe/London').getTime())).toBe(
    expected === 'Invalid Date',
  );
});

test('the type check lets nobody read a time of a branch by the clock of the phone, or take it for a moment', () => {
  // The type is taken from a trip record, so the checks below fail if that field ever becomes a
  // plain string.
  const { pickup_time: time }: Pick<UpcomingTrip, 'pickup_time'> = { pickup_time: '2027-03-28T01:30' };
  const misreadings = [
    // @ts-expect-error
    new Date(time).getHours(),
    // @ts-expect-error
    day(time).hour(),
    // @ts-expect-error
    getDateTimeObjFromTs(time).hour(),
  ];
  // At run time nothing stops these readings: London skips 01:30 that night, so each gives the
  // hour 2 where the text says 1.
  expect(misreadings).toEqual([2, 2, 2]);
  // @ts-expect-error
  expect(readClock(time).isBefore(new Date('2027-03-28T01:00Z'))).toBe(false);
});
