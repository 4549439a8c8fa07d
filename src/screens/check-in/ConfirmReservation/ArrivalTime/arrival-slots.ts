import type { Branch, ClockText, OpeningDay } from '@/client-library/records';
import { HALF_HOUR_MINUTES } from '@/components/TimePicker';
import {
  addToDate,
  clockAt,
  formatTimeStringToHoursDisplay,
  momentAt,
  readClock,
  type Clock,
} from '@/foundation/dates';
import { getLanguageCode } from '@/foundation/locale';

/** By how much the arrival can be moved, either way. */
const MOST_HOURS = 4;

/** A half hour at which the renter could arrive. */
export interface ArrivalTimeSlot {
  /** "9:30AM"; in other languages as the region writes it. */
  displayTime: string;
  /** As the clock at the branch shows it: "2025-06-13T09:30". */
  rawTime: string;
  isOpenHour: boolean;
  isPast: boolean;
}

interface ArrivalWindow {
  /** The time booked, as the clock at the branch shows it. */
  anchor: ClockText;
  /** The phone's own when empty. */
  timeZone: string;
  hours?: Branch['hours'];
  now: Date;
}

/** The half hours around the time booked. None when that can't be read. */
export function buildArrivalSlots({ anchor, timeZone, hours, now }: ArrivalWindow): ArrivalTimeSlot[] {
  const booked = momentAt(anchor, timeZone).getTime();
  if (Number.isNaN(booked)) return [];

  const periods = hours?.[0]?.days?.flatMap(listOpenPeriods);
  const steps = (MOST_HOURS * 60) / HALF_HOUR_MINUTES;
  const slots = Array.from({ length: 2 * steps + 1 }, (_, index) => {
    const moment = new Date(booked + (index - steps) * HALF_HOUR_MINUTES * 60_000);
    const time = clockAt(moment, timeZone);
    const rawTime = time.format('YYYY-MM-DDTHH:mm');
    return {
      displayTime: writeTime(time),
      rawTime,
      // Written this way, times compare as texts.
      // While the hours are unknown, the server decides.
      isOpenHour: !periods || periods.some(([open, close]) => open <= rawTime && rawTime <= close),
      isPast: moment < now,
    };
  });
  // An hour comes twice when summer time ends. The server takes its times for the first one.
  return slots.filter(({ rawTime }, index) => slots.findIndex(slot => slot.rawTime === rawTime) === index);
}

/** "AM" and "PM" are English: others read the time as in the field above the list. */
const writeTime = (time: Clock): string =>
  getLanguageCode() === 'en' ? time.format('h:mmA') : formatTimeStringToHoursDisplay(time);

type OpenPeriod = [open: string, close: string];

function listOpenPeriods({ date, open_all_day, open_close_times }: OpeningDay): OpenPeriod[] {
  if (open_all_day) return [[`${date}T00:00`, `${date}T23:59`]];
  return (open_close_times ?? []).map(times => {
    const open = withColon(times.open_time);
    const close = withColon(times.close_time);
    // It closes at midnight or later.
    const closesNextDay = close < open || close === '24:00';
    const lastDay = closesNextDay
      ? addToDate(readClock(date), { amount: 1, unit: 'day' }).format('YYYY-MM-DD')
      : date;
    return [`${date}T${open}`, `${lastDay}T${close.replace('24:', '00:')}`];
  });
}

/** Some tickets write "0930". */
const withColon = (time: string): string => time.replace(/^(\d\d)(\d\d)$/, '$1:$2');
