import type { ClockText } from '@/client-library/records';
import { formatDateTimeStringToDisplay, formatTimeStringToHoursDisplay } from '@/foundation/dates';

/** "9:30 AM" */
export const writeTime = (time: ClockText): string => (time ? formatTimeStringToHoursDisplay(time) : '');

/** "Jan 5 9:30 AM" */
export const writeDateAndTime = (time: ClockText): string =>
  time ? formatDateTimeStringToDisplay(time) : '';
