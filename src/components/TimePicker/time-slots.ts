import type { DayHours } from '@/client-library/records';
import {
  addToDate,
  clockAt,
  getDefaultHourFormat,
  getHourFromDatetimeString,
  getMinutesFromDatetimeString,
  isTimeBetween,
  isTimeInFuture,
  knownTimeZone,
  readClock,
  type Clock,
} from '@/foundation/dates';
import { AVAILABLE_TIME_SLOT, HALF_HOUR_MINUTES } from './constants';

/** What may happen at a time. Only the first two can be chosen. */
export const TimeSlotMode = {
  /** The branch is open. */
  WORKING_TIME: 'WORKING_TIME',
  /** It is not, but takes cars back. */
  AFTER_HOUR_AVAILABLE: 'AFTER_HOUR_AVAILABLE',
  /** It is not, or the time has passed. */
  CLOSED: 'CLOSED',
  /** The rental has to end before. */
  EXCEEDS_MAX_DURATION: 'EXCEEDS_MAX_DURATION',
} as const;

export type TimeSlotModeValue = keyof typeof TimeSlotMode;

/** A half hour of a day. */
export interface TimeSlotItem {
  /** Of the clock at the branch. */
  time: Clock;
  /** The time of day as the phone shows it. */
  display: string;
  mode: TimeSlotModeValue;
}

interface BranchDay {
  /** "YYYY-MM-DD" */
  date: string;
  /** While they are unknown every time can be chosen, and the server decides. */
  hours?: { STANDARD?: DayHours; DROP?: DayHours };
  /** UTC when unknown. */
  timeZone?: string | null;
  now: Date;
  /** The car is brought back then, which some branches allow while they are closed. */
  isReturning: boolean;
  /** The latest return that the rental allows, with its own offset from UTC. Absent for a booking. */
  latestReturn?: string;
}

/** The half hours of a day at a branch, from midnight on. */
export function buildTimeSlots({ date, timeZone, now, latestReturn, ...day }: BranchDay): TimeSlotItem[] {
  const zone = knownTimeZone(timeZone) ?? 'UTC';
  const present = clockAt(now, zone);
  const latest = latestReturn ? clockAt(new Date(latestReturn), zone) : undefined;
  return listHalfHours(date).map(halfHour => ({
    ...halfHour,
    mode: getMode(halfHour.time, { ...day, present, latest }),
  }));
}

/** The times of a day, whatever a branch makes of them. */
export function listHalfHours(date: string): Omit<TimeSlotItem, 'mode'>[] {
  const midnight = readClock(date);
  const pattern = getDefaultHourFormat();
  return Array.from({ length: AVAILABLE_TIME_SLOT }, (_, index) => {
    const minutes = index * HALF_HOUR_MINUTES;
    return {
      time: addToDate(midnight, { amount: minutes, unit: 'minute' }),
      // Of any day, so that there is something to read while none is chosen.
      display: addToDate(anyMidnight, { amount: minutes, unit: 'minute' }).format(pattern),
    };
  });
}

const anyMidnight = readClock('2000-01-01');

interface Limits extends Pick<BranchDay, 'hours' | 'isReturning'> {
  /** These two by the clock at the branch. */
  present: Clock;
  latest?: Clock;
}

function getMode(time: Clock, { hours, isReturning, present, latest }: Limits): TimeSlotModeValue {
  if (latest && isTimeInFuture(time, latest)) return TimeSlotMode.EXCEEDS_MAX_DURATION;
  if (!isTimeInFuture(time, present)) return TimeSlotMode.CLOSED;
  if (isLocationOpen(hours, time)) return TimeSlotMode.WORKING_TIME;
  return isReturning && returnAvailable(hours, time)
    ? TimeSlotMode.AFTER_HOUR_AVAILABLE
    : TimeSlotMode.CLOSED;
}

const isLocationOpen = (hours: BranchDay['hours'], time: Clock) => !hours || isWithin(hours.STANDARD, time);
const returnAvailable = (hours: BranchDay['hours'], time: Clock) => isWithin(hours?.DROP, time);
const isWithin = (hours: DayHours | undefined, time: Clock): boolean =>
  !!hours && (hours.open24Hours || isTimeBetween(time, hours.hours));

export const isSelectable = (mode: TimeSlotModeValue): boolean =>
  mode === TimeSlotMode.WORKING_TIME || mode === TimeSlotMode.AFTER_HOUR_AVAILABLE;

/** The half hour of a time "HH:mm". */
export const getSlotIndex = (time: string): number =>
  getHourFromDatetimeString(time) * 2 + (getMinutesFromDatetimeString(time) >= HALF_HOUR_MINUTES ? 1 : 0);

/** Where the picker opens when no time was chosen: at the usual one, or as near to it as times can be chosen. */
export function getDefaultSelectionIndex(slots: readonly TimeSlotItem[], usualTime = '12:00'): number {
  const usual = getSlotIndex(usualTime);
  const first = slots.findIndex(({ mode }) => isSelectable(mode));
  const last = slots.findLastIndex(({ mode }) => isSelectable(mode));
  return first < 0 ? usual : Math.min(Math.max(usual, first), last);
}
