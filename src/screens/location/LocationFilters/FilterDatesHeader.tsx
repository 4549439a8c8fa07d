/*
 * Draws the header and the picker that the calendar and the time picker of the map's filter have
 * in common. The picker reads its dates and times from the filter in the store. The back arrow
 * leaves them as they are, while the label on the right clears them and returns to the filters.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { PickupAndReturnPicker, usePickupAndReturnPicker } from '@/components/PickupAndReturnPicker';
import { Header } from '@/design-system';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateBack, useLocalRouteParams } from '@/navigation';
import type { DateTimeField } from '@/state/app-ui-state';
import {
  selectFilterPickupDateFormatted,
  selectFilterPickupTime,
  selectFilterReturnDateFormatted,
  selectFilterReturnTime,
} from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';
import { clearDatesAndTimes, trackToastMessage, warningToastMessages } from './location-filter-dates';
import { useReturnToFilters } from './useReturnToFilters';

const titles = {
  date: 'reservation_calendar_pickup_return_date_header',
  time: 'reservation_calendar_pickup_return_time_header',
} as const;

/** Stands above the calendar and the time picker of the map's filter. */
export function FilterDatesHeader({ page }: { page: 'date' | 'time' }) {
  // Handed on to the calendar, so that the pages opened from here still know whether the filters
  // are for a return branch.
  const { isOneWay } = useLocalRouteParams<
    'locationFilters/calendar' | 'locationFilters/filtersTimePicker'
  >();
  const returnToFilters = useReturnToFilters();
  // The selectors in this argument are hooks, so none of them may become conditional.
  // reportWarning is declared further down, which works because the component first runs after the
  // whole module has loaded. It files a missing pickupDate under the calendar and a missing
  // returnTime under the time.
  const picker = usePickupAndReturnPicker({
    pickupDateString: useAppSelector(selectFilterPickupDateFormatted),
    pickupTimeString: useAppSelector(selectFilterPickupTime),
    returnDateString: useAppSelector(selectFilterReturnDateFormatted),
    returnTimeString: useAppSelector(selectFilterReturnTime),
    calendarPath: { pathname: RouteConstants.filtersCalendar, params: { isOneWay } },
    onWarning: reportWarning,
  });
  // Empties the dates and times altogether and does not bring back those from before the picker
  // was opened. They are cleared before the filters come into view again.
  const discard = () => {
    trackActionForAdobe({ action: { template: AnalyticsAction.discardFilter, params: { page } } });
    clearDatesAndTimes();
    returnToFilters();
  };
  return (
    <>
      <Header
        title={tx(titles[page])}
        leftIconProps={{
          name: 'chevronLeft',
          buttonAccessibilityLabel: 'Go Back Button',
          onPress: navigateBack,
        }}
        rightIconLabel={tx('reservation_cancel_discard_confirm_button')}
        onPressRightLabel={discard}
      />
      <PickupAndReturnPicker {...picker} isModifyReturn={false} isTimePickerScreen={page === 'time'} />
    </>
  );
}

/** Tells analytics which date or time a toast has asked for. */
export const reportWarning = (missing: DateTimeField): void =>
  trackToastMessage(missing.endsWith('Date') ? 'calendar' : 'time', warningToastMessages[missing]);
