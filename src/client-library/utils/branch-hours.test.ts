/*
 * Checks the status of a branch for single times, whole days and lists of times, against one
 * shared set of opening hours. The plain tests give no time zone, so no time counts as past in
 * them. The block with the fixed clock adds zones, and holds the single check and the list of
 * frames to the same status.
 */
import type { HoursByDay, HoursType } from './branch-hours';
import {
  isLocationAvailableByDate,
  isLocationAvailableByDateTime,
  isLocationAvailableByTime,
} from './branch-hours';
import { day } from './day';
import { getTimeFrames, getTimeWithMeridiem } from './time-frames';

const eightToSix = { hours: [{ open: '08:00', close: '18:00' }] };
/**
 * Each day is a different case: on 6 May the standard and the later hours share 18:00, 7 May is
 * closed although it lists hours, 8 May has a return entry without times, and 9 May has an empty
 * list, which counts as open. 10 May is missing, which counts as open too.
 */
const hours: HoursByDay = {
  '2024-05-06': { STANDARD: eightToSix, AFTER: { hours: [{ open: '18:00', close: '24:00' }] } },
  '2024-05-07': { STANDARD: { closed: true, ...eightToSix }, AFTER: { open24Hours: true } },
  '2024-05-08': { STANDARD: { closed: true }, DROP: {} },
  '2024-05-09': { STANDARD: { hours: [] } },
};

test.each<[string, HoursType, string]>([
  ['2024-05-06T07:59', 'PICKUP', 'CLOSED'],
  ['2024-05-06T08:00', 'PICKUP', 'OPEN'],
  ['2024-05-06T18:00:30', 'RETURN', 'OPEN'],
  ['2024-05-06T18:01', 'RETURN', 'CLOSED'],
  ['2024-05-06T23:30', 'PICKUP', 'AFTER'],
  ['2024-05-07T10:00', 'PICKUP', 'AFTER'],
  ['2024-05-07T10:00', 'RETURN', 'CLOSED'],
  ['2024-05-09T03:00', 'RETURN', 'OPEN'],
  ['2024-05-10T03:00', 'RETURN', 'OPEN'],
])('at %s a %s finds the branch %s', (time, type, status) => {
  // Half a minute past 18:00 is still open, because 18 * 60 + 0 = 1080 equals the closing minute.
  // 23:30 is 1410 and lies between 1080 and the 1440 that "24:00" gives.
  expect(isLocationAvailableByTime(hours, day(time), type)).toBe(status);
});

test('ends at the latest time allowed', () => {
  const statusAt = (time: string) =>
    isLocationAvailableByTime(hours, day(time), 'RETURN', undefined, '2024-05-06T12:00');
  // The maximum itself is still allowed; one minute later is not.
  expect([statusAt('2024-05-06T12:00'), statusAt('2024-05-06T12:01')]).toEqual([
    'OPEN',
    'EXCEEDS_MAX_DURATION',
  ]);
  // Without hours the answer comes before the maximum is looked at, so even a date months later is
  // open.
  expect(isLocationAvailableByTime(null, day('2025-01-01'), 'RETURN', 'UTC', '2024-05-06')).toBe('OPEN');
});

describe('times that are past at the branch', () => {
  beforeEach(() => {
    jest.useFakeTimers({ now: new Date('2024-05-06T22:30:00Z') });
    // Phones can't read the dates that they write in words.
    jest.spyOn(Date.prototype, 'toLocaleString').mockReturnValue('no date');
  });
  // Without this, later tests would keep the fixed time and the replaced `toLocaleString`.
  afterEach(() => {
    jest.restoreAllMocks();
    jest.useRealTimers();
  });

  // In Tokyo it is 07:30 on 7 May, in New York 18:30 on 6 May.
  test.each([
    ['Asia/Tokyo', '2024-05-07T07:29', 'UNAVAILABLE'],
    ['Asia/Tokyo', '2024-05-07T07:30', 'AFTER'],
    ['Asia/Tokyo', '2024-05-06T07:29', 'CLOSED'],
    ['America/New_York', '2024-05-06T18:29', 'UNAVAILABLE'],
    ['America/New_York', '2024-05-07T07:29', 'AFTER'],
    ['Nowhere/Land', '2024-05-07T07:29', 'AFTER'],
    [undefined, '2024-05-07T07:29', 'AFTER'],
  ])('in %p at %s: %s', (timezone, time, status) => {
    // Only earlier times of the branch's present day are unavailable. 07:29 on 6 May lies a day
    // back in Tokyo, so the hours alone decide, and before 08:00 that means closed. A zone that is
    // unknown or missing gives no present time to compare with.
    expect(isLocationAvailableByTime(hours, day(time), 'PICKUP', timezone)).toBe(status);
    const [frame] = getTimeFrames({
      locationEligibility: hours,
      openCloseRange: { min: time, max: time },
      type: 'PICKUP',
      timezone,
    });
    expect(frame?.locationStatus).toBe(status);
  });
});

test.each<[string, HoursType, string | false]>([
  ['2024-05-06T20:00', 'RETURN', 'CLOSED'],
  ['2024-05-07T10:00', 'PICKUP', 'AFTER'],
  ['2024-05-07T10:00', 'RETURN', false],
  ['2024-05-08T10:00', 'RETURN', 'CLOSED'],
  ['2024-05-08T10:00', 'PICKUP', false],
  ['2024-05-10T10:00', 'PICKUP', 'OPEN'],
])('judges the day first: %s for a %s gives %p', (time, type, status) => {
  expect(isLocationAvailableByDateTime(hours, day(time), type)).toBe(status);
  // The empty `DROP` of 8 May is enough for the day to count as served, though no time of it is;
  // hence CLOSED and not false.
  expect(isLocationAvailableByDate(hours, day(time), type)).toBe(status !== false);
});

test('lists the times of a day, both ends included', () => {
  const frames = getTimeFrames({
    locationEligibility: hours,
    openCloseRange: { min: '2024-05-06T08:00', max: '2024-05-06T18:20' },
    pickupOpenCloseRange: [{ open: '09:00', close: '09:30' }],
    type: 'PICKUP',
  });
  // Half-hour steps from 08:00 to 18:00 make 21 frames; 18:30 would lie behind the end at 18:20.
  expect(frames).toHaveLength(21);
  expect(frames.filter(frame => frame.pickupTimeAvailable).map(({ time }) => time)).toEqual([
    '09:00',
    '09:30',
  ]);
  expect(frames.at(-1)).toEqual({
    dateTime: day('2024-05-06T18:00').format(),
    locationStatus: 'OPEN',
    pickupTimeAvailable: false,
    dropoffTimeAvailable: false,
    time: '18:00',
  });
  expect(getTimeFrames({ type: 'PICKUP' })).toHaveLength(1);
  const tenMinutes = {
    openCloseRange: { min: '2024-05-06T08:00', max: '2024-05-06T08:50' },
    frameInterval: 10,
  };
  // From 08:00 to 08:50 in steps of ten minutes: 6 frames, with both ends.
  expect(getTimeFrames({ ...tenMinutes, type: 'PICKUP' })).toHaveLength(6);
});

test('writes the half of the day apart from the time', () => {
  const patterns = { hour: 'h', minute: 'mm', ampm: 'A' };
  expect(getTimeWithMeridiem('2024-05-06T14:05', patterns)).toEqual({ hour: '2:05', ampm: 'PM' });
  expect(getTimeWithMeridiem('2024-05-06T14:05', { ...patterns, ampm: 'false' }).ampm).toBe(false);
  expect(getTimeWithMeridiem('', patterns)).toEqual({ hour: '', ampm: '' });
});
