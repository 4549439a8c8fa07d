/*
 * Joins the two uses of the calendar, choosing the days of a booking and moving the return of a
 * current rental, behind one set of values and handlers. The modify flag picks the source of the
 * days, and the selected option in the store tells which side a press is for. That option also
 * decides whose opening hours apply and whether those for returns count.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { AnalyticsAction, AnalyticsState, trackActionForAdobe } from '@/analytics';
import { chooseDay, type CalendarDay } from '@/components/DatePicker';
import { useBranchDay } from '@/components/TimePicker';
import { selectIsModifyReturn } from '@/state/selectors/app-ui';
import { selectLocationHours } from '@/state/selectors/content';
import { selectCurrentDateTimeOption } from '@/state/selectors/initiate';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import { usePageView } from '../usePageView';
import { listClosedDays } from './closed-days';
import { useBookingDays } from './useBookingDays';
import { useNewReturnDay } from './useNewReturnDay';

export function useCalendar() {
  const isModifyReturn = useAppSelector(selectIsModifyReturn);
  const option = useAppSelector(selectCurrentDateTimeOption);
  const isReturning = option === 'returnDate';
  const booking = useBookingDays();
  const rental = useNewReturnDay();
  // Both hooks run on every render, since hooks can't be called conditionally. Only the result is
  // chosen.
  const days = isModifyReturn ? rental : booking;

  usePageView(isModifyReturn ? AnalyticsState.modifyReturnCalendar : AnalyticsState.calendar);
  // Runs on each focus, as the option lives in the store and may have been changed while another
  // screen was in front. useCallback keeps it from running again at every render.
  useFocusEffect(
    useCallback(() => {
      if (isModifyReturn) setSelectedDateTimeOption('returnDate');
    }, [isModifyReturn]),
  );

  const { branchId } = useBranchDay(isReturning);
  const closedDays = listClosedDays(useAppSelector(selectLocationHours(branchId)), isReturning);

  const handleDayPress = ({ dateString }: CalendarDay) =>
    chooseDay(dateString, {
      pickupDate: days.pickupDate,
      option,
      onReturnDateClear: days.clearReturn,
      onPickupDateUpdate: day => {
        days.setPickup(day);
        trackActionForAdobe({ action: AnalyticsAction.calendarPickUpDate });
      },
      // The pick-up compared here is the one of the render in which the day was pressed.
      onReturnDateUpdate: day => {
        days.setReturn(day);
        trackActionForAdobe({ action: AnalyticsAction.calendarReturnDate });
        // A day for both counts twice.
        if (day === days.pickupDate) trackActionForAdobe({ action: AnalyticsAction.calendarReturnDate });
      },
    });

  // The closed days travel as one string, such as "2026-07-12,2026-07-13", in which each cell
  // looks for its own date. A new booking has no latest day and no toast.
  return {
    isModifyReturn,
    branchDays: { closedDays: closedDays.join(), latestDay: isModifyReturn ? rental.latestDay : undefined },
    pickupDate: days.pickupDate,
    returnDate: days.returnDate,
    missing: days.missing,
    handleDayPress,
    handleContinue: days.goOn,
    modifiedTempReturnDate: isModifyReturn ? rental.returnDate : undefined,
    maxDurationExceededToast: isModifyReturn ? rental.maxDurationExceededToast : undefined,
  };
}
