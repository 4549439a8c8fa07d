/*
 * Feeds the shared picker from one of two sources: the booking being started, or a current rental
 * whose return is being moved. The component asks a local hook for four texts, adds the path of
 * the calendar, and lets the shared hook turn both into the picker's props. The flag for the time
 * screen goes past the hooks, straight to the picker.
 */
import { PickupAndReturnPicker, usePickupAndReturnPicker } from '@/components/PickupAndReturnPicker';
import { RouteConstants } from '@/foundation/constants';
import { getFormattedLocaleDateString } from '@/foundation/dates';
import { selectIsModifyReturn, selectModifyReturnDateTimeStrings } from '@/state/selectors/app-ui';
import { selectPickupDateTimeStrings, selectReturnDateTimeStrings } from '@/state/selectors/initiate';
import { selectTicketPickupDateTimeStrings } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';

interface PickupAndReturnPickerLDTProps {
  /** Shows the times too. */
  isTimePickerScreen?: boolean;
  /** The new last day of a current rental, "YYYY-MM-DD", while it is being chosen. */
  modifiedTempReturnDate?: string;
}

/** When the booking begins and ends, or the rental whose return is being changed. */
export function PickupAndReturnPickerLDT({
  isTimePickerScreen,
  modifiedTempReturnDate,
}: PickupAndReturnPickerLDTProps) {
  const props = usePickupAndReturnPicker({
    ...useChosenTexts(modifiedTempReturnDate),
    calendarPath: { pathname: RouteConstants.calendar },
  });
  return <PickupAndReturnPicker {...props} isTimePickerScreen={isTimePickerScreen} />;
}

/**
 * The selectors all run before the choice, because hooks must be called in the same order on every
 * render, also when the mode changes while the picker is mounted.
 */
function useChosenTexts(newReturnDay?: string) {
  const isModifyReturn = useAppSelector(selectIsModifyReturn);
  const rentalPickup = useAppSelector(selectTicketPickupDateTimeStrings);
  const rentalReturn = useAppSelector(selectModifyReturnDateTimeStrings);
  const [pickupDateString, pickupTimeString] = useAppSelector(selectPickupDateTimeStrings);
  const [returnDateString, returnTimeString] = useAppSelector(selectReturnDateTimeStrings);
  if (!isModifyReturn) return { pickupDateString, pickupTimeString, returnDateString, returnTimeString };
  // Only the return day can differ from the rental: with "2025-03-04" the picker shows that day in
  // the locale's format, still beside the rental's own return time. Without a new day, the stored
  // return date is shown.
  return {
    pickupDateString: rentalPickup.formattedDate,
    pickupTimeString: rentalPickup.time,
    returnDateString: newReturnDay ? getFormattedLocaleDateString(newReturnDay) : rentalReturn.formattedDate,
    returnTimeString: rentalReturn.time,
  };
}
