/*
 * Shows the calendar of the booking flow and holds no state of its own: useCalendar supplies the
 * chosen days, the handlers and the texts. Closed days and the latest day go through the
 * BranchDays context to the cells that renderBranchDay draws, while the marked range goes to
 * CalendarScreen as a prop. A press or a tap on continue runs back into the hook, whose new values
 * draw the screen again.
 */
import { CalendarScreen } from '@/components/CalendarScreen';
import { getMarkedDates } from '@/components/DatePicker';
import { PickupAndReturnPickerLDT } from '../PickupAndReturnPickerLDT';
import { BranchDays, renderBranchDay } from './BranchDay';
import { useCalendar } from './useCalendar';

export const CalendarTestIds = { continueButton: 'continueButton' } as const;

/** Chooses the days of a booking, or the new last day of a current rental. */
export function Calendar() {
  const calendar = useCalendar();
  return (
    <BranchDays value={calendar.branchDays}>
      <CalendarScreen
        header={<PickupAndReturnPickerLDT modifiedTempReturnDate={calendar.modifiedTempReturnDate} />}
        markedDates={getMarkedDates(calendar.pickupDate, calendar.returnDate)}
        renderDay={renderBranchDay}
        handleDayPress={calendar.handleDayPress}
        isModifyReturn={calendar.isModifyReturn}
        missing={calendar.missing}
        onContinue={calendar.handleContinue}
        maxDurationText={calendar.maxDurationExceededToast}
        testID={CalendarTestIds.continueButton}
      />
    </BranchDays>
  );
}
