/*
 * Draws one row of the arrival list on top of the shared time picker's item, with a note at its
 * end when it can't be chosen. The row has a single spoken label made of time and note, and its
 * visible parts are hidden from Android's screen reader so that they aren't read twice.
 */
import { Pressable, View } from 'react-native';

import { SlotNote, TimePickerItem, TimeSlotMode } from '@/components/TimePicker';
import { Colors } from '@/design-system/theme';
import { nameWithValue } from '@/foundation/texts';
import { tx } from '@/localization';

interface PickerCellProps {
  display: string;
  isSelected: boolean;
  /** Whether it can be chosen. */
  isOpenHour: boolean;
  isPast: boolean;
  /**
   * Runs for a closed row too: the row is announced as disabled, but the press isn't blocked here.
   * The receiver has to check.
   */
  onPress: () => void;
}

/** A time of arrival. One that can't be chosen says why. */
export function PickerCell({ display, isSelected, isOpenHour, isPast, onPress }: PickerCellProps) {
  // The mode is picked for the selected row, not because the time lies after hours.
  const openMode = isSelected ? TimeSlotMode.AFTER_HOUR_AVAILABLE : TimeSlotMode.WORKING_TIME;
  // Past wins over closed: a row that is both gets the text for an invalid time.
  const note = isOpenHour ? '' : tx(isPast ? 'check_in_invalid_time' : 'check_in_closed_time');
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={nameWithValue(display, note)}
      accessibilityState={{ selected: isSelected, disabled: !isOpenHour }}
      onPress={onPress}
    >
      <View importantForAccessibility="no-hide-descendants">
        <TimePickerItem
          mode={isSelected ? 'FG' : 'BG'}
          input={{ display, mode: isOpenHour ? openMode : TimeSlotMode.CLOSED }}
          displayTextColor={isOpenHour && !isSelected ? Colors.primary1 : undefined}
          // Only rows for returns have something at their end.
          isReturning
          customAfterHoursComponent={note ? <SlotNote isFGList={isSelected}>{note}</SlotNote> : <View />}
        />
      </View>
    </Pressable>
  );
}
