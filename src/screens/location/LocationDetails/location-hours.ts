import type { Branch, OpeningDay } from '@/client-library/records';
import {
  addToDate,
  formatMilitaryTime,
  getCurrentDateString,
  getCurrentDateTimeObj,
  getDefaultHourFormat,
} from '@/foundation/dates';
import { tx } from '@/localization';

/** The days of usual service from today on, a week in all. Days that the server doesn't tell are missing. */
export function filterCurrentWeekHours(hours: Branch['hours'] = []): OpeningDay[] {
  const today = getCurrentDateString();
  const lastDay = addToDate(getCurrentDateTimeObj(), { amount: 6, unit: 'days' }).format('YYYY-MM-DD');
  return hours
    .filter(({ type }) => type === 'STANDARD')
    .flatMap(({ days }) => days)
    .filter(({ date }) => today <= date && date <= lastDay);
}

/** Each time between two breaks is a line. */
export function listOpeningTimes({ open_all_day, closed_all_day, open_close_times }: OpeningDay): string[] {
  if (open_all_day) return [tx('location_details_open_all_day')];
  if (closed_all_day) return [tx('location_details_hours_closed')];
  return open_close_times.map(({ open_time, close_time }) =>
    [open_time, close_time].map(time => formatMilitaryTime(time, getDefaultHourFormat())).join(' - '),
  );
}
