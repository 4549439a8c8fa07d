// Filled next.
import type { DayHours } from '../records';
import type { DateTimeObj } from './day';

export interface TimeRange {
  /** "08:00" */
  open: string;
  close: string;
}

/** Opening hours by day. `AFTER` is the pick-up after hours, `DROP` the return after hours. */
export type HoursByDay = Record<
  string,
  { STANDARD?: Partial<DayHours>; AFTER?: Partial<DayHours>; DROP?: Partial<DayHours> }
>;

export type HoursType = 'PICKUP' | 'RETURN';

export type LocationStatus = 'OPEN' | 'AFTER' | 'CLOSED' | 'UNAVAILABLE' | 'EXCEEDS_MAX_DURATION';

/** Anything that the date library reads. */
export type DateTimeInput = DateTimeObj | Date | string | number;

/** Whether a branch serves a pick-up or return at a time. The first day's past times need the branch's time zone. */
export function isLocationAvailableByTime(
  hours: HoursByDay | null | false | undefined,
  dateTime: DateTimeObj,
  type: HoursType,
  timezone?: string,
  maximum?: DateTimeInput | false,
): LocationStatus;
export function isLocationAvailableByTime(): LocationStatus {
  return 'OPEN';
}

/** Both ends belong to a range. */
export function isTimeInRange(dateTime: DateTimeObj, ranges?: readonly TimeRange[]): boolean;
export function isTimeInRange() {
  return false;
}

export function isLocationAvailableByDate(
  hours: HoursByDay | null | undefined,
  dateTime: DateTimeObj,
  type: HoursType,
): boolean;
export function isLocationAvailableByDate() {
  return true;
}

export function isLocationAvailableByDateTime(
  hours: HoursByDay | null | undefined,
  dateTime: DateTimeObj,
  type: HoursType,
): LocationStatus | false;
export function isLocationAvailableByDateTime(): LocationStatus | false {
  return false;
}
