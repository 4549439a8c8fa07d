/*
 * Builds the list of times for a picker and formats single times. `getTimeFrames` takes the number
 * of entries from `getRangeInHours`, steps forward from the start of the range, and asks the
 * branch-hours helpers for the status and availability of each step. `getTimeWithMeridiem` stands
 * apart and only splits one time into display texts.
 */
import type { DateTimeInput, HoursByDay, HoursType, LocationStatus, TimeRange } from './branch-hours';
import { getLocationStatus, getPresentTime, isTimeInRange } from './branch-hours';
import { day } from './day';

/** A time that can be chosen. */
export interface TimeFrame {
  /** ISO 8601 with offset. */
  dateTime: string;
  locationStatus: LocationStatus;
  /**
   * Checked against its own ranges, apart from drop-off, so a time can be open for one and closed
   * for the other.
   */
  pickupTimeAvailable: boolean;
  dropoffTimeAvailable: boolean;
  /** "HH:mm" */
  time: string;
}

interface OpenCloseRange {
  min?: DateTimeInput;
  max?: DateTimeInput;
}

interface TimeFrameSettings {
  locationEligibility?: HoursByDay | null;
  openCloseRange?: OpenCloseRange;
  /** Minutes; 30 when absent. */
  frameInterval?: number;
  pickupOpenCloseRange?: readonly TimeRange[];
  dropoffOpenCloseRange?: readonly TimeRange[];
  type: HoursType;
  timezone?: string;
  maxRentalReturnDateTime?: DateTimeInput | false;
}

/** The times of a day that can be chosen, first to last. */
export function getTimeFrames({
  locationEligibility,
  openCloseRange = {},
  frameInterval = 30,
  pickupOpenCloseRange,
  dropoffOpenCloseRange,
  type,
  timezone,
  maxRentalReturnDateTime = false,
}: TimeFrameSettings): TimeFrame[] {
  const first = day(openCloseRange.min);
  // Read once, so that all frames of a list are judged against the same moment.
  const present = getPresentTime(timezone);
  return Array.from({ length: getRangeInHours(openCloseRange, frameInterval) }, (_, index) => {
    // Counted from the first time, not from the previous frame: with 30 minutes, index 3 lies 90
    // minutes after the start.
    const time = first.add(index * frameInterval, 'minute');
    return {
      dateTime: time.format(),
      locationStatus: getLocationStatus(locationEligibility, time, type, present, maxRentalReturnDateTime),
      pickupTimeAvailable: isTimeInRange(time, pickupOpenCloseRange),
      dropoffTimeAvailable: isTimeInRange(time, dropoffOpenCloseRange),
      time: time.format('HH:mm'),
    };
  });
}

/** How many times lie in a range, both ends counted. */
export function getRangeInHours({ min, max }: OpenCloseRange, interval: number): number {
  // The difference is in milliseconds. From 08:00 to 17:45 there are 585 minutes; at an interval
  // of 30 that is 19.5, cut to 19, plus the start: 20 times, the last at 17:30.
  const minutes = Math.abs(day(max).diff(day(min))) / 60_000;
  return Math.floor(minutes / interval) + 1;
}

/** `ampm` is false when its pattern is "false". */
export function getTimeWithMeridiem(
  time: DateTimeInput | null | undefined,
  { hour, minute, ampm }: { hour: string; minute: string; ampm: string },
): { hour: string; ampm: string | false } {
  // `hour` carries the minutes too: 14:30 with "HH", "mm" and "false" gives "14:30" and false.
  if (!time) return { hour: '', ampm: '' };
  const dateTime = day(time);
  return {
    hour: dateTime.format(`${hour}:${minute}`),
    ampm: ampm !== 'false' && dateTime.format(ampm),
  };
}
