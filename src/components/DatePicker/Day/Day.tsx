import { Pressable, View } from 'react-native';

import { Text } from '@/design-system';
import { formatSpokenDay } from '@/foundation/dates';
import type { CalendarDay } from '../months';
import { createDayStyles } from './styles';
import { DayTestIds } from './test-ids';
import { useDay } from './useDay';

/** How a chosen day is marked. */
export interface DayMarking {
  /** It lies in the chosen period, first and last day included. */
  marked?: boolean;
  isStartingDay?: boolean;
  isEndingDay?: boolean;
  /** The car comes back on the day on which it is picked up. */
  isSameDayReturn?: boolean;
}

/** "disabled" for days that are closed or over. */
export type DayState = 'disabled' | 'today' | '';

export interface DayProps {
  date?: CalendarDay;
  /** Called for a day that can be chosen. The others say in a toast why they can't. */
  onPress?: (date: CalendarDay) => void;
  marking?: DayMarking;
  state?: DayState;
  /** The rental has to end before. */
  hasExceededMaxDuration?: boolean;
}

/** One day of the calendar. */
export function Day({ date, onPress, marking = {}, state, hasExceededMaxDuration = false }: DayProps) {
  const isClosed = state === 'disabled';
  const { handleDayPressed } = useDay({ isClosed, hasExceededMaxDuration, date, onPress });
  const isSelected = !!marking.isStartingDay || !!marking.isEndingDay;
  const styles = createDayStyles({
    marked: !!marking.marked,
    isSelected,
    isSameDayReturn: !!marking.isSameDayReturn,
    isClosed,
    isToday: state === 'today',
    hasExceededMaxDuration,
  });
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={date && formatSpokenDay(date.dateString)}
      accessibilityState={{ disabled: isClosed || hasExceededMaxDuration }}
      aria-selected={isSelected}
      testID={DayTestIds.cell}
      onPress={handleDayPressed}
      style={styles.cell}
    >
      <View testID={DayTestIds.box} style={styles.box}>
        <Text variant="headingMd" color={styles.numberColor} testID={DayTestIds.number}>
          {date?.day}
        </Text>
        {hasExceededMaxDuration && <View testID={DayTestIds.strike} style={styles.strike} />}
      </View>
    </Pressable>
  );
}
