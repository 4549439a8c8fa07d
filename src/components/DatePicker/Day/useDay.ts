/*
 * Makes the press handler of a day, which ends in a toast or in `onPress`, never in both. Closed
 * is asked first, so a day that is closed and also too late gives the toast for closed days. An
 * open day without a date or a handler does nothing.
 */
import { ToastIds } from '@/foundation/constants';
import { showToast } from '@/state/app-slices';
import type { CalendarDay } from '../months';

interface DayPress {
  isClosed: boolean;
  hasExceededMaxDuration: boolean;
  date?: CalendarDay;
  onPress?: (date: CalendarDay) => void;
}

/** Chooses the day, or says why it can't be chosen. */
export function useDay({ isClosed, hasExceededMaxDuration, date, onPress }: DayPress) {
  const handleDayPressed = () => {
    if (isClosed) showToast(ToastIds.calendarClosedDates);
    else if (hasExceededMaxDuration) showToast(ToastIds.maxDurationExceeded);
    else if (date) onPress?.(date);
  };
  return { handleDayPressed };
}
