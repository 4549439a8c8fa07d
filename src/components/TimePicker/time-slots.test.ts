/*
 * These tables check how a branch's hours, its clock and the latest return turn into half-hour
 * slots, and which row the picker opens on. Each case overrides a few fields of one default day,
 * builds the real slots from it and compares a short summary or a row number. Nothing is mocked,
 * so the cases also rest on the real date helpers and their time zone data.
 */
import type { DayHours } from '@/client-library/records';
import { buildTimeSlots, getDefaultSelectionIndex, getSlotIndex } from './time-slots';

type BranchDay = Parameters<typeof buildTimeSlots>[0];

/**
 * The default `now` lies months before the default date, so no slot has passed unless a case sets
 * its own clock. The case is spread last and wins over the defaults.
 */
const build = (branchDay: Partial<BranchDay>) =>
  buildTimeSlots({
    date: '2025-06-12',
    now: new Date('2025-03-01T12:00Z'),
    isReturning: false,
    ...branchDay,
  });

const open = (...periods: [from: string, to: string][]): DayHours => ({
  closed: false,
  open24Hours: false,
  hours: periods.map(([from, to]) => ({ open: from, close: to })),
});
const allDay: DayHours = { closed: false, open24Hours: true, hours: [] };
const office = open(['08:00', '18:00']);

// Both limits are exact. At 14:00Z it is 09:00 in Chicago, and as a slot must lie after the
// present, the first is 09:30. A latest return of 14:00 keeps the 14:00 slot, and from 14:30 on
// the limit outranks even closed hours.
it.each<[string, Partial<BranchDay>, string[]]>([
  ['is open until the last minute', { hours: { STANDARD: office } }, ['08:00 to 18:00 WORKING_TIME']],
  [
    'passes over periods that are none, or end on the next day',
    { hours: { STANDARD: open(['08:00', '11:30'], ['', '20:00'], ['22:00', '02:00'], ['13:00', '18:00']) } },
    ['08:00 to 11:30 WORKING_TIME', '13:00 to 18:00 WORKING_TIME'],
  ],
  [
    'takes cars back after hours',
    { isReturning: true, hours: { STANDARD: office, DROP: allDay } },
    [
      '00:00 to 07:30 AFTER_HOUR_AVAILABLE',
      '08:00 to 18:00 WORKING_TIME',
      '18:30 to 23:30 AFTER_HOUR_AVAILABLE',
    ],
  ],
  ['hands none out then', { hours: { STANDARD: office, DROP: allDay } }, ['08:00 to 18:00 WORKING_TIME']],
  [
    'can be open at any time while its hours are unknown',
    { isReturning: true },
    ['00:00 to 23:30 WORKING_TIME'],
  ],
  ['is closed without a day', { date: '', hours: { STANDARD: allDay } }, []],
  [
    'goes by its own clock',
    { now: new Date('2025-06-12T14:00Z'), timeZone: 'America/Chicago', hours: { STANDARD: allDay } },
    ['09:30 to 23:30 WORKING_TIME'],
  ],
  [
    'in a zone that the phone does not know is on UTC',
    { now: new Date('2025-06-12T14:00Z'), timeZone: 'Mars/Olympus', hours: { STANDARD: allDay } },
    ['14:30 to 23:30 WORKING_TIME'],
  ],
  [
    // Winter as it is booked: five hours behind UTC is the offset of the day itself.
    'knows the latest return in summer',
    {
      isReturning: true,
      timeZone: 'America/Chicago',
      latestReturn: '2025-06-12T14:00:00-05:00',
      hours: { STANDARD: office },
    },
    ['08:00 to 14:00 WORKING_TIME', '14:30 to 23:30 EXCEEDS_MAX_DURATION'],
  ],
  [
    'turns its clock on that very day',
    {
      date: '2025-03-30',
      now: new Date('2025-03-30T09:30Z'),
      timeZone: 'Europe/London',
      hours: { STANDARD: allDay },
    },
    ['11:00 to 23:30 WORKING_TIME'],
  ],
])('a branch %s', (_, branchDay, expected) => {
  // Neighbouring slots of one mode are folded into a run. Closed runs are dropped only at the end,
  // because they keep periods apart: without them 11:30 and 13:00 would join into one run from
  // 08:00 to 18:00.
  const runs: { mode: string; from: string; to: string }[] = [];
  for (const { mode, time } of build(branchDay)) {
    const clock = time.format('HH:mm');
    const last = runs.at(-1);
    if (last?.mode === mode) last.to = clock;
    else runs.push({ mode, from: clock, to: clock });
  }
  expect(
    runs.filter(({ mode }) => mode !== 'CLOSED').map(({ mode, from, to }) => `${from} to ${to} ${mode}`),
  ).toEqual(expected);
});

// The usual time is held between the first and the last row that can be chosen. Noon is row 24, so
// opening at 13:00 gives 26 and closing at 11:00 gives 22.
it.each<[BranchDay['hours'], usualTime: string | undefined, number]>([
  // Noon is in the lunch break, but times on both sides are near.
  [{ STANDARD: open(['08:00', '11:30'], ['13:00', '18:00']) }, undefined, 24],
  [{ STANDARD: open(['13:00', '20:00']) }, undefined, 26],
  [{ STANDARD: open(['06:00', '11:00']) }, undefined, 22],
  [undefined, undefined, 24],
  [{ STANDARD: open(['08:00', '18:00']) }, '10:00', 20],
  [{ STANDARD: open(['08:00', '18:00']) }, '07:00', 16],
])('with the hours %j and the usual time %s it opens on row %i', (hours, usualTime, index) => {
  expect(getDefaultSelectionIndex(build({ hours }), usualTime)).toBe(index);
});

// Minutes round down to the half hour: 14:45 is 14 * 2 + 1 = 29.
it.each([
  ['00:10', 0],
  ['09:00', 18],
  ['14:45', 29],
  ['23:59', 47],
])('finds %s in row %i', (time, index) => {
  expect(getSlotIndex(time)).toBe(index);
});
