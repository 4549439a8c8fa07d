/*
 * Shows the half hours in a scrolling list inside a picker sheet and brings the chosen one to the
 * middle shortly after opening. The sheet's content is mounted when `isOpen` turns true and
 * dropped when it turns false, so its list and timer start afresh each time. Taps, Done and back
 * are passed to the caller, which owns the choice.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { ClockText } from '@/client-library/records';
import { ITEM_HEIGHT } from '@/components/TimePicker';
import { PickerSheet } from '@/design-system/components/dropdown';
import { BorderRadiuses, Colors, Padding, Spacing } from '@/design-system/theme';
import { useTimeout } from '@/hooks/useTimeout';
import { tx } from '@/localization';
import { tapsOnList } from '@/platform/taps';
import type { ArrivalTimeSlot } from './arrival-slots';
import { PickerCell } from './PickerCell';

/**
 * Used for the list's style and for the scroll sum below. Both need the same number, or the chosen
 * row lands off the middle.
 */
const LIST_HEIGHT = 250;
/** The sheet has its place by then. */
const SCROLL_DELAY = 150;

interface TimePickerDragModalProps {
  data: readonly ArrivalTimeSlot[];
  isOpen: boolean;
  /** The `rawTime` of the chosen row. */
  selectedItem: ClockText;
  /** Gets the `rawTime` of a row, and whether that can be chosen. */
  onTimeSlotPress: (time: string, isSelectable: boolean) => void;
  onDonePress: () => void;
  /** Closes the sheet without a new time. */
  onBackPress: () => void;
  /**
   * The four optional styles reach the sheet from outside. The outer and inner ones come last in
   * their arrays, so they win over the styles set here.
   */
  outerContainerStyle?: StyleProp<ViewStyle>;
  innerContainerStyle?: StyleProp<ViewStyle>;
  headerStyle?: StyleProp<ViewStyle>;
  doneButtonStyle?: StyleProp<ViewStyle>;
}

/** A sheet with the times at which the renter can arrive. */
export const TimePickerDragModal = ({ isOpen, ...sheet }: TimePickerDragModalProps) =>
  isOpen ? <OpenSheet {...sheet} /> : null;

function OpenSheet({
  data,
  selectedItem,
  onTimeSlotPress,
  onDonePress,
  onBackPress,
  outerContainerStyle,
  innerContainerStyle,
  headerStyle,
  doneButtonStyle,
}: Omit<TimePickerDragModalProps, 'isOpen'>) {
  const list = useRef<ScrollView>(null);
  useTimeout(() => {
    // Gives -1 when the chosen time isn't among the rows, for instance when the ticket's time has
    // moved out of the window around the anchor. The list then stays at its top.
    const row = data.findIndex(({ rawTime }) => rawTime === selectedItem);
    // Takes half of the free height off the row's top edge. If a row were 50 high, row 8 would
    // start at 400, the free half would be (250 - 50) / 2 = 100, and the list would scroll to 300,
    // showing 300 to 550 with the row in the middle.
    if (row >= 0) list.current?.scrollTo({ y: row * ITEM_HEIGHT - (LIST_HEIGHT - ITEM_HEIGHT) / 2 });
  }, SCROLL_DELAY);

  return (
    <PickerSheet
      title={tx('check_in_confirm_arrival_reservation_time')}
      onDonePress={onDonePress}
      onBackPress={onBackPress}
      modalContainerStyle={[styles.backdrop, outerContainerStyle]}
      innerModalContainerStyle={[styles.sheet, innerContainerStyle]}
      wheelHeaderStyle={headerStyle}
      doneButtonStyle={doneButtonStyle}
    >
      <ScrollView {...tapsOnList} ref={list} style={styles.list}>
        {data.map(({ rawTime, displayTime, isOpenHour, isPast }) => {
          // The cell gets this combined value as its `isOpenHour`. At 10:15, the 10:00 row of an
          // open branch is open but past, so it can't be chosen and the note tells of the past.
          const isSelectable = isOpenHour && !isPast;
          return (
            <PickerCell
              key={rawTime}
              display={displayTime}
              isSelected={rawTime === selectedItem}
              isOpenHour={isSelectable}
              isPast={isPast}
              onPress={() => onTimeSlotPress(rawTime, isSelectable)}
            />
          );
        })}
      </ScrollView>
      <View style={styles.handle} />
    </PickerSheet>
  );
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.primaryBlackTransparent5 },
  sheet: {
    paddingTop: Padding.small,
    borderTopLeftRadius: BorderRadiuses.large,
    borderTopRightRadius: BorderRadiuses.large,
    backgroundColor: Colors.primaryWhite,
  },
  handle: {
    position: 'absolute',
    top: Spacing.nano,
    alignSelf: 'center',
    width: Spacing.large,
    height: Spacing.quark,
    borderRadius: BorderRadiuses.small,
    backgroundColor: Colors.secondary5,
  },
  list: { height: LIST_HEIGHT, flexGrow: 0 },
});
