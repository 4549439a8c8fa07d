/*
 * Leads one screen through two steps, first the pickup time and then the return time. The step
 * lives in the store's option: continuing from the pickup stores the time and sets 'returnTime',
 * so the same screen renders again for the return. Continuing from there clears the option and
 * goes back to the filters.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import {
  AVAILABLE_TIME_SLOT,
  getSlotIndex,
  listHalfHours,
  TimeSlotMode,
  useTimeWheel,
} from '@/components/TimePicker';
import { getCurrentDateString } from '@/foundation/dates';
import { selectFilterPickupTime, selectFilterReturnTime } from '@/state/selectors/app-ui';
import { selectCurrentDateTimeOption } from '@/state/selectors/initiate';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import { setFilterPickupTime, setFilterReturnTime } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';
import { useReturnToFilters } from '../LocationFilters/useReturnToFilters';

/**
 * An index, not an hour: with 48 half hours counted from midnight, 24 is 12:00.
 */
const NOON = AVAILABLE_TIME_SLOT / 2;

export function useFiltersTimePickerScreen() {
  const returnToFilters = useReturnToFilters();
  const option = useAppSelector(selectCurrentDateTimeOption);
  const isReturning = option === 'returnTime';
  const pickupTime = useAppSelector(selectFilterPickupTime);
  const returnTime = useAppSelector(selectFilterReturnTime);

  // No branch is chosen yet, so any time will do, on whatever day.
  const data = listHalfHours(getCurrentDateString()).map(halfHour => ({
    ...halfHour,
    mode: TimeSlotMode.WORKING_TIME,
  }));
  const chosen = isReturning ? returnTime : pickupTime;
  // A time chosen earlier opens the wheel at its own slot, otherwise it opens at noon.
  const wheel = useTimeWheel({ openingIndex: chosen ? getSlotIndex(chosen) : NOON, step: option });

  const onContinueClicked = () => {
    // An index outside the list gives an empty string instead of an error. Such a time counts as
    // not chosen, so the wheel would open at noon again.
    const time = data[wheel.getChosenIndex()]?.time.format('HH:mm') ?? '';
    if (isReturning) {
      setFilterReturnTime(time);
      setSelectedDateTimeOption(null);
      trackActionForAdobe({ action: AnalyticsAction.timePickerFilterReturn });
      returnToFilters();
    } else {
      setFilterPickupTime(time);
      setSelectedDateTimeOption('returnTime');
      trackActionForAdobe({ action: AnalyticsAction.timePickerFilterPickup });
    }
  };

  return { data, wheel, isReturning, onContinueClicked };
}
