// Filled next.
import type { DateTimeInput, HoursByDay, HoursType, LocationStatus, TimeRange } from './branch-hours';

/** A time that can be chosen. */
export interface TimeFrame {
  /** ISO 8601 with offset. */
  dateTime: string;
  locationStatus: LocationStatus;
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
export function getTimeFrames(settings: TimeFrameSettings): TimeFrame[];
export function getTimeFrames() {
  return [];
}

/** How many times lie in a range, both ends counted. */
export function getRangeInHours(range: OpenCloseRange, interval: number): number;
export function getRangeInHours() {
  return 0;
}

/** `ampm` is false when its pattern is "false". */
export function getTimeWithMeridiem(
  time: DateTimeInput | null | undefined,
  patterns: { hour: string; minute: string; ampm: string },
): { hour: string; ampm: string | false };
export function getTimeWithMeridiem() {
  return { hour: '', ampm: '' };
}
