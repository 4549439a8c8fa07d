/*
 * Lays out the calendar for the dates of the filters, with its values and handlers from
 * useFiltersCalendar. The marked days are worked out from the pickup and return dates at each
 * render, so a pressed day shows once the store holds it.
 */
import { CalendarScreen } from '@/components/CalendarScreen';
import { Day, getMarkedDates, type DayProps } from '@/components/DatePicker';
import { FilterDatesHeader, reportWarning } from '../LocationFilters/FilterDatesHeader';
import { useFiltersCalendar } from './useFiltersCalendar';

export const filtersCalendarTestIDs = { selectCTA: 'selectCTA' } as const;

/** Chooses the days for which the map shows branches. */
export function FiltersCalendar() {
  const { pickupDate, returnDate, missing, handleDayPress, handleContinue } = useFiltersCalendar();
  return (
    <CalendarScreen
      header={<FilterDatesHeader page="date" />}
      markedDates={getMarkedDates(pickupDate, returnDate)}
      renderDay={renderDay}
      handleDayPress={handleDayPress}
      missing={missing}
      onWarning={reportWarning}
      onContinue={handleContinue}
      testID={filtersCalendarTestIDs.selectCTA}
    />
  );
}

/** Open: no branch is chosen yet. */
const renderDay = (day: DayProps) => <Day {...day} />;
