import type { DayHours } from '../records';
import { clockAt, knownTimeZone } from './clock';
import type { DateTimeObj } from './day';
import { isArrayNotEmpty } from './records';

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

/**
 * Whether a branch serves a pick-up or return at a time. Without the branch's time zone, times that are already past
 * today count as well.
 */
export function isLocationAvailableByTime(
  hours: HoursByDay | null | false | undefined,
  dateTime: DateTimeObj,
  type: HoursType,
  timezone?: string,
  maximum?: DateTimeInput | false,
): LocationStatus {
  return getLocationStatus(hours, dateTime, type, getPresentTime(timezone), maximum);
}

/** The same for many times of one branch, with its present time found out once. */
export function getLocationStatus(
  hours: HoursByDay | null | false | undefined,
  dateTime: DateTimeObj,
  type: HoursType,
  presentTime: string | undefined,
  maximum?: DateTimeInput | false,
): LocationStatus {
  if (!hours) return 'OPEN';
  if (maximum && dateTime.isAfter(maximum)) return 'EXCEEDS_MAX_DURATION';
  if (presentTime && isEarlierToday(dateTime.format(TO_THE_MINUTE), presentTime)) return 'UNAVAILABLE';

  const { STANDARD, AFTER, DROP } = hours[dayOf(dateTime)] ?? {};
  if (isOpenOnStandardTime(STANDARD, dateTime)) return 'OPEN';
  const afterHours = type === 'PICKUP' ? AFTER : DROP;
  return afterHours?.open24Hours || isTimeInRange(dateTime, afterHours?.hours) ? 'AFTER' : 'CLOSED';
}

/** Both ends belong to a range. Seconds don't count. */
export function isTimeInRange(dateTime: DateTimeObj, ranges: readonly TimeRange[] = []): boolean {
  const time = dateTime.hour() * 60 + dateTime.minute();
  return ranges.some(({ open, close }) => minutesOf(open) <= time && time <= minutesOf(close));
}

/** Whether a branch serves a pick-up or return at any time of a day. */
export function isLocationAvailableByDate(
  hours: HoursByDay | null | undefined,
  dateTime: DateTimeObj,
  type: HoursType,
): boolean {
  const { STANDARD, AFTER, DROP } = hours?.[dayOf(dateTime)] ?? {};
  return !STANDARD?.closed || Boolean(type === 'PICKUP' ? AFTER : DROP);
}

/** False for a day without service. On other days the status tells more, and may be "CLOSED" too. */
export function isLocationAvailableByDateTime(
  hours: HoursByDay | null | undefined,
  dateTime: DateTimeObj,
  type: HoursType,
): LocationStatus | false {
  return isLocationAvailableByDate(hours, dateTime, type) && isLocationAvailableByTime(hours, dateTime, type);
}

const TO_THE_MINUTE = 'YYYY-MM-DDTHH:mm';

/** The time on the clocks of a zone. A phone may not know the name of a new one: then no time there is past. */
export const getPresentTime = (timezone: string | undefined): string | undefined =>
  knownTimeZone(timezone) && clockAt(new Date(), timezone).format(TO_THE_MINUTE);

const isEarlierToday = (time: string, present: string) =>
  time < present && time.slice(0, 10) === present.slice(0, 10);

const dayOf = (dateTime: DateTimeObj) => dateTime.format('YYYY-MM-DD');

/** A branch that tells no hours for a day, and not that it is closed, is open. */
function isOpenOnStandardTime(standard: Partial<DayHours> = {}, dateTime: DateTimeObj): boolean {
  const { closed, open24Hours, hours } = standard;
  return !closed && (open24Hours || !isArrayNotEmpty(hours) || isTimeInRange(dateTime, hours));
}

function minutesOf(time: string): number {
  const [hour, minute] = time.split(':');
  return Number(hour) * 60 + Number(minute);
}
