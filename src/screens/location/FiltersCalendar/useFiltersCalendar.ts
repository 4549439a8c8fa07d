/*
 * Ties the calendar of the filters to the store. A pressed day goes to chooseDay along with the
 * pickup date and the current option, and the callbacks given there write the outcome: a new
 * pickup date, a new return date or a cleared one. Continuing leads on to the time picker.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { chooseDay, findMissingDay, type CalendarDay } from '@/components/DatePicker';
import { RouteConstants } from '@/foundation/constants';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import { selectFilterPickupDate, selectFilterReturnDate } from '@/state/selectors/app-ui';
import { selectCurrentDateTimeOption } from '@/state/selectors/initiate';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import { clearFilterDate, setFilterPickupDate, setFilterReturnDate } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';

export function useFiltersCalendar() {
  const { isOneWay } = useLocalRouteParams<'locationFilters/calendar'>();
  const pickupDate = useAppSelector(selectFilterPickupDate);
  const returnDate = useAppSelector(selectFilterReturnDate);
  const option = useAppSelector(selectCurrentDateTimeOption);

  const handleDayPress = ({ dateString }: CalendarDay) =>
    chooseDay(dateString, {
      pickupDate,
      option,
      onPickupDateUpdate: day => {
        setFilterPickupDate(day);
        trackActionForAdobe({ action: AnalyticsAction.calendarFilterPickupDate });
      },
      onReturnDateUpdate: day => {
        setFilterReturnDate(day);
        trackActionForAdobe({ action: AnalyticsAction.calendarFilterReturnDate });
      },
      // Unlike the two updates, clearing the return date sends no tracking event.
      onReturnDateClear: () => clearFilterDate('return'),
    });

  const handleContinue = () => {
    trackActionForAdobe({ action: AnalyticsAction.calendarFilterContinue });
    // The time picker takes its step from this option. With 'returnTime' left in the store it
    // would open on the return and pass over the pickup.
    setSelectedDateTimeOption('pickupTime');
    // The calendar makes no use of isOneWay itself and only passes it on.
    navigateTo({ pathname: RouteConstants.filtersTimePicker, params: { isOneWay } });
  };

  return {
    pickupDate,
    returnDate,
    missing: findMissingDay(pickupDate, returnDate),
    handleDayPress,
    handleContinue,
  };
}
