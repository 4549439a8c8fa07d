import { useEffect, useRef, useState, type ReactNode } from 'react';
import { ScrollView, View } from 'react-native';

import { useAppTheme } from '@/design-system/theme';
import { tapsOnList } from '@/platform/taps';
import type { DayMarking, DayProps } from './Day';
import { MonthHeader } from './MonthHeader';
import { listMonths, listWeeks, type CalendarDay } from './months';
import { datePickerStyles, getCalendarTheme } from './styles';
import { DatePickerTestIds } from './test-ids';
import { Week } from './Week';
import { Weekdays } from './Weekdays';

export interface DatePickerProps {
  /** A day that can be chosen was pressed. */
  handleDayPress: (date: CalendarDay) => void;
  /** "YYYY-MM-DD". No earlier day can be chosen, and the calendar begins with the month in which it was opened. */
  currentDate: string;
  /** The chosen days, by their "YYYY-MM-DD". */
  markedDates: Partial<Record<string, DayMarking>>;
  /** Draws a day, mostly as a `Day`. A new function draws all days again. */
  renderDay: (day: DayProps) => ReactNode;
  /** Of the week: 0 for Sunday, 1 for Monday. */
  firstDay: number;
  /** The return of a current rental is being changed, which has a latest day. */
  isModifyReturn?: boolean;
}

/** The months that can be booked. What is chosen belongs to the screen. */
export function DatePicker({
  handleDayPress,
  currentDate,
  markedDates,
  renderDay,
  firstDay,
  isModifyReturn = false,
}: DatePickerProps) {
  const theme = getCalendarTheme(useAppTheme());

  // The days look here when they are pressed, so that a new handler of the screen doesn't draw them again.
  const latestPress = useRef(handleDayPress);
  useEffect(() => {
    latestPress.current = handleDayPress;
  }, [handleDayPress]);

  // Nothing moves under who chooses over midnight.
  const [openedOn] = useState(currentDate);
  const rows = listMonths(openedOn).flatMap(month => {
    const name = month.format('YYYY-MM');
    return [
      <View key={name}>
        <MonthHeader month={month} isModifyReturn={isModifyReturn} />
        <Weekdays firstDay={firstDay} />
      </View>,
      ...listWeeks(month, firstDay).map((days, index) => (
        <Week
          key={`${name} ${index}`}
          days={days}
          currentDate={currentDate}
          markedDates={markedDates}
          renderDay={renderDay}
          latestPress={latestPress}
        />
      )),
    ];
  });
  return (
    <ScrollView
      {...tapsOnList}
      showsVerticalScrollIndicator={false}
      testID={DatePickerTestIds.calendar}
      style={[datePickerStyles.list, theme.list]}
    >
      <GrowingList rows={rows} />
    </ScrollView>
  );
}

/** Two months, which fill a screen. */
const FIRST_ROWS = 12;
const ROWS_AT_A_TIME = 2;
const PAUSE_MS = 32;

/** A year of days takes long to draw. After the first ones they come a few at a time, so that the calendar scrolls at once. */
function GrowingList({ rows }: { rows: ReactNode[] }) {
  const [count, setCount] = useState(FIRST_ROWS);
  useEffect(() => {
    if (count >= rows.length) return undefined;
    const timer = setTimeout(() => setCount(count + ROWS_AT_A_TIME), PAUSE_MS);
    return () => clearTimeout(timer);
  }, [count, rows.length]);
  return rows.slice(0, count);
}
