import type { KeyPath } from '@/client-library';
import type { ClockText } from '@/client-library/records';
import { getFormattedLocaleDateString } from '@/foundation/dates';
import type { Selector } from '../selecting';
import { createSelector, valueAt } from '../selecting';
import { forUser, givenLanguageTag } from './user-locale';

/** A time of the server, cut up for screens. All members are empty without one. */
export interface DateTimeStrings {
  /** "Sun, Jan 5", in the user's language. */
  formattedDate: string;
  /** "HH:mm" */
  time: string;
  /** "YYYY-MM-DDTHH:mm" */
  rawTime: ClockText;
  /** "YYYY-MM-DD" */
  date: string;
}

export function getDateTimeStrings(rawTime: ClockText | null | undefined): DateTimeStrings {
  const [date = '', time = ''] = rawTime?.split('T') ?? [];
  return { formattedDate: date && getFormattedLocaleDateString(date), time, rawTime: rawTime ?? '', date };
}

/** The strings of a time in the state, made anew when the user's country changes how dates are written. */
export const dateTimeStringsAt = (path: KeyPath<ClockText>): Selector<DateTimeStrings> =>
  forUser(createSelector([valueAt(path), givenLanguageTag], getDateTimeStrings));
