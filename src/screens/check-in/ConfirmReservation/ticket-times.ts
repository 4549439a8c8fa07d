import { getUTCTime } from '@/client-library/utils/dates';
import { formatDateTimeStringToDisplay, formatTimeStringToHoursDisplay } from '@/foundation/dates';

// A ticket's times are those of the clock at the branch. Read in UTC they stay what they are: the phone's own clock skips
// an hour when summer time begins.

/** "9:30 AM" */
export const writeTime = (time: string): string => time && formatTimeStringToHoursDisplay(getUTCTime(time));

/** "Jan 5 9:30 AM" */
export const writeDateAndTime = (time: string): string =>
  time && formatDateTimeStringToDisplay(getUTCTime(time));
