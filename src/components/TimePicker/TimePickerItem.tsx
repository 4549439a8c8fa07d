import { memo, type ReactElement } from 'react';
import { Pressable, View, type ColorValue, type StyleProp, type ViewStyle } from 'react-native';

import { Icon, Text } from '@/design-system';
import { IconSize, useAppTheme } from '@/design-system/theme';
import { TimePickerTestIDs } from './constants';
import { ReturnHoursDescription } from './ReturnHoursDescription';
import { snappingRow } from './list-motion';
import { timePickerStyles as styles } from './styles';
import { isSelectable, TimeSlotMode, type TimeSlotItem, type TimeSlotModeValue } from './time-slots';

/** A row of the list behind, of the window over it, or of the invisible list that takes the touches. */
export type TimePickerLook = 'BG' | 'FG' | 'SCROLLER';

export interface TimePickerItemProps {
  mode: TimePickerLook;
  input: Pick<TimeSlotItem, 'display' | 'mode'>;
  /** Tells what a return at that time means. */
  isReturning?: boolean;
  /** Only for "SCROLLER". The others take no presses. */
  onPress?: () => void;
  /** Screen readers say so. Only for "SCROLLER". */
  isChosen?: boolean;
  /** Only for "BG". */
  bgContainerStyle?: StyleProp<ViewStyle>;
  /** By the look when absent. */
  displayTextColor?: ColorValue;
  /** Stands in the place of what a return at that time means. */
  customAfterHoursComponent?: ReactElement;
  /** "timePickerListItem" when absent. */
  testID?: string;
}

/** What still fits into a row, which can't grow. */
const LARGEST_TEXT = 1.9;

const statusTexts: Record<TimeSlotModeValue, string> = {
  WORKING_TIME: 'Available',
  AFTER_HOUR_AVAILABLE: 'Available',
  CLOSED: 'Location is closed',
  EXCEEDS_MAX_DURATION: 'Exceeds rental time',
};

/** A time of the day. A new handler, colour or component alone doesn't draw it again. */
export const TimePickerItem = memo(function TimePickerItem({
  mode,
  input,
  isReturning = false,
  onPress,
  isChosen = false,
  bgContainerStyle,
  displayTextColor,
  customAfterHoursComponent,
  testID = TimePickerTestIDs.timePickerListItem,
}: TimePickerItemProps) {
  const { colors } = useAppTheme();
  const isDisabled = !isSelectable(input.mode);
  const label = `${input.display}. ${statusTexts[input.mode]}`;
  if (mode === 'SCROLLER') {
    return (
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={label}
        aria-selected={isChosen}
        disabled={isDisabled}
        onPress={onPress}
        testID={testID}
        style={[styles.item, snappingRow]}
      />
    );
  }

  const isBehind = mode === 'BG';
  const look = isBehind
    ? {
        background: isDisabled ? colors.secondary3 : colors.primaryWhite,
        text: isDisabled ? colors.secondary5 : colors.primaryBlack,
      }
    : { background: isDisabled ? colors.secondary8 : colors.primary1, text: colors.primaryWhite };
  const isAfterHours = isReturning && input.mode === TimeSlotMode.AFTER_HOUR_AVAILABLE;
  return (
    <View
      accessible
      accessibilityLabel={label}
      testID={testID}
      style={[
        styles.item,
        { backgroundColor: look.background },
        isBehind && [styles.itemBehind, bgContainerStyle],
      ]}
    >
      <View style={styles.itemIcon}>
        {!isBehind && <Icon name="clock" size={IconSize.medium} color={colors.primaryWhite} />}
        {isBehind && isAfterHours && (
          <Icon name="afterHours" size={IconSize.medium} color={colors.secondary8} />
        )}
      </View>
      <Text variant="headingMd" color={displayTextColor ?? look.text} maxFontSizeMultiplier={LARGEST_TEXT}>
        {input.display}
      </Text>
      <View accessible={isReturning} style={styles.itemEnd}>
        {isReturning &&
          (customAfterHoursComponent ?? (
            <ReturnHoursDescription inputMode={input.mode} isFGList={!isBehind} />
          ))}
      </View>
    </View>
  );
}, looksTheSame);

function looksTheSame(last: TimePickerItemProps, next: TimePickerItemProps): boolean {
  const isOpen = [last, next].every(({ input }) => input.mode === TimeSlotMode.WORKING_TIME);
  return (
    last.mode === next.mode &&
    last.isChosen === next.isChosen &&
    last.input.display === next.input.display &&
    // An open time has nothing to say about returns.
    (isOpen || (last.input.mode === next.input.mode && last.isReturning === next.isReturning))
  );
}
