import type { DayHours, OpeningDay, TimeValidity } from '../../src/client-library/records';
import { addDays } from './time';

/** When a branch is open. Times are "08:00"; a day that ends at midnight closes at "24:00". */
export interface OpeningTimes {
  open: string;
  close: string;
  /** The weekday on which it never closes, as `Date` counts them. */
  allDayOn?: number;
  /** The one day on which it stays shut, counted from the world's first day. */
  closedIn?: number;
  closedAlways?: boolean;
  /** Cars can be left there while it is shut, at any time. */
  returnsAfterHours?: boolean;
}

export type Visit = 'pickup' | 'return';

const LAST_DAY = 400;
const weekdays = ['SUNDAY', 'MONDAY', 'TUESDAY', 'WEDNESDAY', 'THURSDAY', 'FRIDAY', 'SATURDAY'];

/** Whether a branch serves somebody who comes at a time of its own clock, "2025-06-12T10:00". */
export function validityAt(times: OpeningTimes, visit: Visit, time: string, firstDay: string): TimeValidity {
  const { closed, open24Hours, hours } = hoursOn(times, time.slice(0, 10), firstDay);
  const clock = time.slice(11, 16);
  if (open24Hours || hours.some(({ open, close }) => open <= clock && clock <= close)) return 'VALID';
  if (visit === 'return' && times.returnsAfterHours) return 'VALID_AFTER_HOURS';
  return closed ? 'INVALID_ALL_DAY' : 'INVALID_AT_THAT_TIME';
}

export function hoursOn(times: OpeningTimes, date: string, firstDay: string): DayHours {
  const closed = times.closedAlways || date === closingDay(times, firstDay);
  const open24Hours = !closed && times.allDayOn === new Date(date).getUTCDay();
  return {
    closed: closed ?? false,
    open24Hours,
    hours: closed || open24Hours ? [] : [{ open: times.open, close: times.close }],
  };
}

/** The days that hours are published for: from the day before the first one on. */
export function publishedDays(firstDay: string): string[] {
  return Array.from({ length: LAST_DAY + 2 }, (_, index) => addDays(firstDay, index - 1));
}

/** The hours as they stand in a branch's record. */
export function openingDays(times: OpeningTimes, firstDay: string): OpeningDay[] {
  return publishedDays(firstDay).map(date => {
    const { closed, open24Hours, hours } = hoursOn(times, date, firstDay);
    return {
      day: weekdays[new Date(date).getUTCDay()] ?? '',
      date,
      open_all_day: open24Hours,
      closed_all_day: closed,
      open_close_times: hours.map(({ open, close }) => ({
        open_time: withoutColon(open),
        close_time: withoutColon(close),
      })),
    };
  });
}

/** "08:00" as "0800" */
export function withoutColon(time: string): string {
  return time.replace(':', '');
}

function closingDay({ closedIn }: OpeningTimes, firstDay: string): string | undefined {
  return closedIn === undefined ? undefined : addDays(firstDay, closedIn);
}
