import { Text } from '@/design-system';
import { useAppTheme } from '@/design-system/theme';
import { tx, type TextKey } from '@/localization';
import type { TimeSlotModeValue } from './time-slots';

const texts: Record<TimeSlotModeValue, TextKey | undefined> = {
  WORKING_TIME: undefined,
  AFTER_HOUR_AVAILABLE: 'return_time_after_hours_return_eligible',
  CLOSED: 'after_hours_return_not_eligible_title',
  EXCEEDS_MAX_DURATION: 'modify_return_time_max_duration',
};

interface ReturnHoursDescriptionProps {
  inputMode: TimeSlotModeValue;
  /** On the dark ground of the chosen row. */
  isFGList: boolean;
}

/** What returning the car at a time outside the opening hours means. */
export function ReturnHoursDescription({ inputMode, isFGList }: ReturnHoursDescriptionProps) {
  const text = texts[inputMode];
  return text && <SlotNote isFGList={isFGList}>{tx(text)}</SlotNote>;
}

interface SlotNoteProps extends Pick<ReturnHoursDescriptionProps, 'isFGList'> {
  children: string;
}

/** What there is to say of a time, at the end of its row. */
export function SlotNote({ isFGList, children }: SlotNoteProps) {
  const { colors } = useAppTheme();
  return (
    <Text
      variant="bodyDisclaimer"
      // Two lines still fit into a row, which can't grow.
      maxLines={2}
      maxFontSizeMultiplier={1.45}
      textAlign="right"
      color={isFGList ? colors.primaryWhite : colors.secondary8}
    >
      {children}
    </Text>
  );
}
