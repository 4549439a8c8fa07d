import type { ClockText } from '../records';
import { day } from './day';

/**
 * What a clock shows, wherever it hangs. It is kept in UTC, where no hour is missing and none comes twice. A moment is a
 * `Date`: the two can't be compared, only turned into each other, with the zone of the clock.
 */
export interface Clock {
  isValid(): boolean;
  format(pattern: string): string;
  locale(name: string): Clock;
  year(): number;
  /** 0 for January. */
  month(): number;
  daysInMonth(): number;
  /** Of the week, 0 for Sunday. */
  day(): number;
  hour(): number;
  minute(): number;
  startOf(unit: ClockUnit): Clock;
  add(amount: number, unit: ClockUnit): Clock;
  isAfter(other: Clock, unit?: ClockUnit): boolean;
  isBefore(other: Clock, unit?: ClockUnit): boolean;
  /** In milliseconds without a unit. */
  diff(other: Clock, unit?: ClockUnit, isExact?: boolean): number;
}

export type ClockUnit = 'year' | 'month' | 'week' | 'day' | 'hour' | 'minute' | 'second' | 'millisecond';

const MINUTE = 60_000;
const DAY = 24 * 60 * MINUTE;

/**
 * Without a pattern for "2027-10-30T20:30" or one half of it. With one, what follows the pattern is ignored, and a date
 * that no calendar has is invalid.
 */
export function readClock(time: ClockText | Clock, pattern?: string): Clock {
  if (pattern === undefined) return inUtc(time);

  // The date library takes 31 February for 2 March. Writing the date again shows it.
  const read = inUtc(time, pattern);
  const numbers = (text: string) => (text.match(/\d+/g) ?? []).map(Number);
  const given = numbers(String(time));
  const isReal =
    read.isValid() && numbers(read.format(pattern)).every((part, index) => part === given[index]);
  return isReal ? read : inUtc(Number.NaN);
}

const inUtc = (time: ClockText | Clock | number, pattern?: string): Clock =>
  day.utc(time as string, pattern) as object as Clock;

/**
 * The moment at which the clock of a zone shows a time: the first one when an hour comes twice. Without a zone, or with
 * one that the phone doesn't know, its own counts.
 */
export function momentAt(time: ClockText | Clock, zone: string | null | undefined): Date {
  const shown = day.utc(time as string).valueOf();
  const before = getLead(shown - DAY, zone);
  const after = getLead(shown + DAY, zone);
  // The clock is changed on that day. Of an hour that it skips the old lead makes the next one.
  const isChanged = before !== after && getLead(shown - before, zone) !== before;
  const isAfter = isChanged && getLead(shown - after, zone) === after;
  return new Date(shown - (isAfter ? after : before));
}

/** What the clock of a zone shows at a moment. */
export const clockAt = (moment: Date, zone: string | null | undefined): Clock =>
  inUtc(moment.getTime() + getLead(moment.getTime(), zone));

/** A zone that the phone knows, else nothing. */
export const knownTimeZone = (zone: string | null | undefined): string | undefined =>
  zone && getWriter(zone) ? zone : undefined;

/** By how much the clock of a zone is ahead of UTC at a moment, both in milliseconds. */
function getLead(moment: number, zone: string | null | undefined): number {
  if (Number.isNaN(moment)) return moment;
  const writer = zone ? getWriter(zone) : undefined;
  if (!writer) return -new Date(moment).getTimezoneOffset() * MINUTE;
  const [date = 0, month = 0, year = 0, hour, minute] = (writer.format(moment).match(/\d+/g) ?? []).map(
    Number,
  );
  return Date.UTC(year, month - 1, date, hour, minute) - Math.floor(moment / MINUTE) * MINUTE;
}

const writers = new Map<string, Intl.DateTimeFormat | undefined>();

/** Phones take long to make one. */
function getWriter(timeZone: string): Intl.DateTimeFormat | undefined {
  if (!writers.has(timeZone)) writers.set(timeZone, makeWriter(timeZone));
  return writers.get(timeZone);
}

function makeWriter(timeZone: string): Intl.DateTimeFormat | undefined {
  try {
    return new Intl.DateTimeFormat('en-GB', {
      timeZone,
      year: 'numeric',
      month: '2-digit',
      day: '2-digit',
      hour: '2-digit',
      minute: '2-digit',
      hourCycle: 'h23',
    });
  } catch {
    return undefined;
  }
}
