import type { DayHours } from '@/client-library/records';

type HoursByDate = Partial<Record<string, { STANDARD?: DayHours; DROP?: DayHours }>>;

/** When nobody can pick up a car, or bring one back. Days of which nothing is known are open. */
export const listClosedDays = (hours: HoursByDate, isReturning: boolean): string[] =>
  Object.keys(hours).filter(date => {
    const { STANDARD, DROP } = hours[date] ?? {};
    const day = isReturning ? (DROP ?? STANDARD) : (STANDARD ?? DROP);
    return day?.closed;
  });
