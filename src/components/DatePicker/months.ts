import { addToDate, readClock, type Clock } from '@/foundation/dates';

/** A day as the calendar tells it. */
export interface CalendarDay {
  /** "YYYY-MM-DD" */
  dateString: string;
  day: number;
  /** 1 for January. */
  month: number;
  year: number;
  /** Of midnight, in UTC. */
  timestamp: number;
}

const MONTHS_AHEAD = 12;
const DAYS_OF_WEEK = 7;

/** The first days of a date's month and of those that can still be booked. */
export function listMonths(date: string): Clock[] {
  const first = readClock(date).startOf('month');
  return Array.from({ length: MONTHS_AHEAD + 1 }, (_, amount) => addToDate(first, { amount, unit: 'month' }));
}

/** The weeks of a month, each of seven days. Those of its neighbours are missing. */
export function listWeeks(firstOfMonth: Clock, firstDay: number): (CalendarDay | undefined)[][] {
  const year = firstOfMonth.year();
  const month = firstOfMonth.month() + 1;
  const dayCount = firstOfMonth.daysInMonth();
  const blanks = (firstOfMonth.day() - firstDay + DAYS_OF_WEEK) % DAYS_OF_WEEK;

  const getDay = (day: number): CalendarDay | undefined => {
    if (day < 1 || day > dayCount) return undefined;
    const timestamp = Date.UTC(year, month - 1, day);
    return { dateString: new Date(timestamp).toISOString().slice(0, 10), day, month, year, timestamp };
  };
  return Array.from({ length: Math.ceil((blanks + dayCount) / DAYS_OF_WEEK) }, (_week, week) =>
    Array.from({ length: DAYS_OF_WEEK }, (_day, weekday) =>
      getDay(week * DAYS_OF_WEEK + weekday - blanks + 1),
    ),
  );
}
