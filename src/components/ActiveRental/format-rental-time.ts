import type { ClockText } from '@/client-library/records';
import { formatUpcomingResDate } from '@/foundation/dates';
import { tx } from '@/localization';

/** "10 Jun 2025 at 09:00"; empty for what is no date and time. */
export function formatRentalTime(dateTime: ClockText): string {
  const { date, time } = formatUpcomingResDate(dateTime);
  return date && time ? tx('user_rental_display_time', null, { date, time }, true) : '';
}
