/*
 * Draws one row of a month, with empty views in place of the neighbours' days, and spares
 * unchanged days a new drawing. `Week` works out the state and the marking of each day from the
 * props of the whole calendar; a `Cell` compares them with its last ones and calls `renderDay`
 * only when something differs.
 */
import { memo, type ReactNode, type RefObject } from 'react';
import { View } from 'react-native';

import type { DayMarking, DayProps, DayState } from './Day';
import type { CalendarDay } from './months';
import { datePickerStyles as styles } from './styles';

interface WeekProps {
  /** Those of other months are missing. */
  days: readonly (CalendarDay | undefined)[];
  currentDate: string;
  markedDates: Partial<Record<string, DayMarking>>;
  renderDay: (day: DayProps) => ReactNode;
  latestPress: RefObject<(date: CalendarDay) => void>;
}

export function Week({ days, currentDate, markedDates, ...cell }: WeekProps) {
  return (
    <View style={styles.week}>
      {days.map((date, weekday) =>
        date ? (
          <Cell
            key={weekday}
            date={date}
            state={getState(date.dateString, currentDate)}
            marking={markedDates[date.dateString]}
            {...cell}
          />
        ) : (
          <View key={weekday} style={styles.noDay} />
        ),
      )}
    </View>
  );
}

function getState(date: string, currentDate: string): DayState {
  if (date === currentDate) return 'today';
  // Dates written as "YYYY-MM-DD" sort as text in the order of time: "2025-06-30" comes before
  // "2025-07-01".
  return date < currentDate ? 'disabled' : '';
}

interface CellProps extends Pick<WeekProps, 'renderDay' | 'latestPress'> {
  date: CalendarDay;
  state: DayState;
  marking?: DayMarking;
}

/** A press changes the marks of a few days among four hundred: only these are drawn again. */
const Cell = memo(function Cell({ renderDay, latestPress, ...day }: CellProps) {
  // The ref is read at the press and not at the drawing, so a cell that was skipped still calls
  // the newest handler.
  return renderDay({ ...day, onPress: date => latestPress.current(date) });
}, isSameCell);

/**
 * Marks are compared by value, because the caller may build new objects each time. A field added
 * to `DayMarking` has to be compared here too, or its change would not be drawn. `latestPress` can
 * be left out, as the calendar keeps one ref throughout.
 */
function isSameCell(last: CellProps, next: CellProps): boolean {
  return (
    last.date.dateString === next.date.dateString &&
    last.state === next.state &&
    last.renderDay === next.renderDay &&
    last.marking?.marked === next.marking?.marked &&
    last.marking?.isStartingDay === next.marking?.isStartingDay &&
    last.marking?.isEndingDay === next.marking?.isEndingDay &&
    last.marking?.isSameDayReturn === next.marking?.isSameDayReturn
  );
}
