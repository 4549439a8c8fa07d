/*
 * Shows the date picker with closed days, a latest day and a chosen range, all counted from today
 * so that the page does not age. The picker draws its days through renderDay, and a press replaces
 * the marks kept in the page's state. The footer button switches isModifyReturn.
 */
import { useState, type ReactNode } from 'react';

import { DatePicker, type CalendarDay } from '@/components/DatePicker';
import { Day, type DayMarking, type DayProps } from '@/components/DatePicker/Day';
import { Button, Screen } from '@/design-system';
import { addToDate, getCalendarFirstDay, getPhoneClock } from '@/foundation/dates';

/**
 * Year, month and day in this order with leading zeros let the strings be compared as dates, which
 * renderDay does.
 */
const dayFromNow = (amount: number) =>
  addToDate(getPhoneClock(), { amount, unit: 'day' }).format('YYYY-MM-DD');

/** Closed in three days; the rental ends in twelve at the latest. */
function renderDay(day: DayProps) {
  // A day without a date becomes an empty text, which equals no closed day and sorts before any
  // latest day.
  const date = day.date?.dateString ?? '';
  return (
    <Day
      {...day}
      state={date === dayFromNow(3) || date === dayFromNow(7) ? 'disabled' : day.state}
      hasExceededMaxDuration={date > dayFromNow(12)}
    />
  );
}

/** Five chosen days, then the one that is pressed. */
export function CalendarPage({ header }: { header: ReactNode }) {
  const [isModifyReturn, setIsModifyReturn] = useState(true);
  // Day three is closed and also lies within this range, so a disabled day can be seen among
  // chosen ones.
  const [markedDates, setMarkedDates] = useState<Record<string, DayMarking>>(() => ({
    [dayFromNow(1)]: { marked: true, isStartingDay: true },
    [dayFromNow(2)]: { marked: true },
    [dayFromNow(3)]: { marked: true },
    [dayFromNow(4)]: { marked: true, isEndingDay: true },
  }));
  const choose = ({ dateString }: CalendarDay) =>
    setMarkedDates({ [dateString]: { marked: true, isStartingDay: true, isSameDayReturn: true } });
  return (
    <Screen
      scrolls={false}
      header={header}
      footer={
        <Button
          label="With or without a latest day"
          width="100%"
          onPress={() => setIsModifyReturn(!isModifyReturn)}
        />
      }
      toasts={{ calendarClosedDates: 'Closed', maxDurationExceeded: 'Too long' }}
    >
      <DatePicker
        handleDayPress={choose}
        currentDate={dayFromNow(0)}
        markedDates={markedDates}
        renderDay={renderDay}
        firstDay={getCalendarFirstDay()}
        isModifyReturn={isModifyReturn}
      />
    </Screen>
  );
}
