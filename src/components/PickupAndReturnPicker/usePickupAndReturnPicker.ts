import { dismissToScreen, type RouteDestination } from '@/navigation';
import type { DateTimeField } from '@/state/app-ui-state';
import { selectIsModifyReturn } from '@/state/selectors/app-ui';
import { selectCurrentDateTimeOption } from '@/state/selectors/initiate';
import { setSelectedDateTimeOption } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import type { PickupAndReturnPickerProps } from './PickupAndReturnPicker';
import { warnOfMissing } from './warn-of-missing';

type ChosenTexts = Pick<
  PickupAndReturnPickerProps,
  'pickupDateString' | 'pickupTimeString' | 'returnDateString' | 'returnTimeString'
>;

interface PickerSource extends ChosenTexts {
  /** Where the dates are chosen. */
  calendarPath: RouteDestination;
  /** A toast has asked for what is missing. */
  onWarning?: (missing: DateTimeField) => void;
}

/** A press on a field chooses its value next: dates on the calendar, times right there. */
export function usePickupAndReturnPicker({
  calendarPath,
  onWarning,
  ...chosen
}: PickerSource): PickupAndReturnPickerProps {
  const selected = useAppSelector(selectCurrentDateTimeOption);
  const isModifyReturn = useAppSelector(selectIsModifyReturn);

  const warn = (missing: DateTimeField) => {
    warnOfMissing(missing);
    onWarning?.(missing);
  };
  const chooseDate = (field: 'pickupDate' | 'returnDate') => () => {
    dismissToScreen(calendarPath);
    setSelectedDateTimeOption(field);
    if (!chosen[`${field}String`]) warn(field);
  };
  return {
    ...chosen,
    selected,
    isModifyReturn,
    onPickupDateFieldPressed: chooseDate('pickupDate'),
    onReturnDateFieldPressed: chooseDate('returnDate'),
    onPickupTimeFieldPressed: () => {
      if (selected === 'pickupTime' && !chosen.pickupTimeString) warn('pickupTime');
      else setSelectedDateTimeOption('pickupTime');
    },
    onReturnTimeFieldPressed: () => {
      if (selected === 'returnTime' && !chosen.returnTimeString) warn('returnTime');
      // The time that is asked for first is not a warning of its own to analytics.
      else if (selected === 'pickupTime' && !chosen.pickupTimeString) warnOfMissing('pickupTime');
      else setSelectedDateTimeOption('returnTime');
    },
  };
}
