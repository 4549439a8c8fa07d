import type { ReactNode } from 'react';

import { Button, Screen } from '@/design-system';
import { ToastIds } from '@/foundation/constants';
import { getCalendarFirstDay } from '@/foundation/dates';
import { useToday } from '@/hooks/useToday';
import { tx } from '@/localization';
import { hideToast } from '@/state/app-slices';
import { DatePicker, type DatePickerProps } from './DatePicker';
import { warnOfMissing } from './PickupAndReturnPicker';

interface CalendarScreenProps extends Omit<DatePickerProps, 'currentDate' | 'firstDay'> {
  /** Stands above the days, and tells which one is being chosen. */
  header: ReactNode;
  /** The date without which nobody can go on. */
  missing?: 'pickupDate' | 'returnDate';
  onContinue: () => void;
  /** A toast has asked for the missing date. */
  onWarning?: (missing: 'pickupDate' | 'returnDate') => void;
  /** Says why a day after the latest return can't be chosen. */
  maxDurationText?: string;
  /** Of the button. */
  testID: string;
}

/** The screen that chooses the days of pick-up and return, whatever they are for. */
export function CalendarScreen({
  header,
  missing,
  onContinue,
  onWarning,
  maxDurationText,
  testID,
  handleDayPress,
  ...days
}: CalendarScreenProps) {
  const today = useToday();
  return (
    <Screen
      scrolls={false}
      header={header}
      footer={
        <Button
          label={tx('reservation_calendar_continue')}
          width="100%"
          disabled={!!missing}
          onPress={onContinue}
          onDisabledPress={() => {
            if (!missing) return;
            hideToasts();
            warnOfMissing(missing);
            onWarning?.(missing);
          }}
          testID={testID}
        />
      }
      toasts={{
        [ToastIds.calendarClosedDates]: tx('reservation_calendar_closed_dates'),
        [ToastIds.calendarForgotPickUpDate]: tx('reservation_pickup_date_toast'),
        [ToastIds.calendarForgotReturnDate]: tx('reservation_return_date_toast'),
        [ToastIds.maxDurationExceeded]: maxDurationText,
      }}
    >
      <DatePicker
        {...days}
        currentDate={today}
        firstDay={getCalendarFirstDay()}
        handleDayPress={day => {
          hideToasts();
          handleDayPress(day);
        }}
      />
    </Screen>
  );
}

/** They cover days, and say nothing more once the user has gone on. */
const hideToasts = () =>
  [
    ToastIds.calendarClosedDates,
    ToastIds.calendarForgotPickUpDate,
    ToastIds.calendarForgotReturnDate,
    ToastIds.maxDurationExceeded,
  ].forEach(id => hideToast(id));
