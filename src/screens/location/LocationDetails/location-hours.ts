import type { Branch, OpeningDay } from '@/client-library/records';
import { addToDate, formatMilitaryTime, getDefaultHourFormat, readClock } from '@/foundation/dates';
import { tx } from '@/localization';

/** The days of usual service from today on, a week in all. Days that the server doesn't tell are missing. */
export function listWeekHours(today: string, hours: Branch['hours'] = []): OpeningDay[] {
  const lastDay = addToDate(readClock(today), { amount: 6, unit: 'day' });
  const last = lastDay.format('YYYY-MM-DD');
  return hours
    .filter(({ type }) => type === 'STANDARD')
    .flatMap(({ days = [] }) => days)
    .filter(({ date }) => today <= date && date <= last);
}

/** Each time between two breaks is a line. */
export function listOpeningTimes({
  open_all_day,
  closed_all_day,
  open_close_times = [],
}: OpeningDay): string[] {
  if (open_all_day) return [tx('location_details_open_all_day')];
  if (closed_all_day) return [tx('location_details_hours_closed')];
  return open_close_times.map(({ open_time, close_time }) =>
    [open_time, close_time].map(time => formatMilitaryTime(time, getDefaultHourFormat())).join(' - '),
  );
}
