// Filled next.
import { unfilled } from '@/foundation/unfilled';

/** A time of the server, cut up for screens. All members are empty without one. */
export interface DateTimeStrings {
  /** "Sun, Jan 5", in the user's language. */
  formattedDate: string;
  /** "HH:mm" */
  time: string;
  /** "YYYY-MM-DDTHH:mm" */
  rawTime: string;
  /** "YYYY-MM-DD" */
  date: string;
}

export const getDateTimeStrings: (rawTime: string | null | undefined) => DateTimeStrings = unfilled();
