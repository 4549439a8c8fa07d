import { View } from 'react-native';

import { TimePickerTestIDs } from './constants';
import { timePickerStyles as styles } from './styles';
import type { TimeSlotItem } from './time-slots';
import { TimePickerList } from './TimePickerList';
import type { useTimeWheel } from './useTimeWheel';

type TimeWheelProps = ReturnType<typeof useTimeWheel> & {
  data: readonly TimeSlotItem[];
  /** The rows tell what a return at their time means. */
  isReturning: boolean;
};

/** The times of a day, to turn until the right one stands in the window. */
export function TimeWheel({ data, isReturning, topMargin, bottomMargin, ...wheel }: TimeWheelProps) {
  const rows = { data, isReturning };
  const contentStyle = { paddingTop: topMargin, paddingBottom: bottomMargin };
  return (
    <View
      onLayout={wheel.handleLayout}
      testID={TimePickerTestIDs.timePickerListsWrapper}
      style={styles.listsWrapper}
    >
      {/* Screen readers find the same times in the list on top, where they can be pressed. */}
      <TimePickerList
        {...rows}
        mode="BG"
        scrollPosition={wheel.scrollPosition}
        aria-hidden
        style={styles.fullList}
        contentStyle={contentStyle}
        testID={TimePickerTestIDs.backgroundList}
      />
      <TimePickerList
        {...rows}
        mode="FG"
        scrollPosition={wheel.windowPosition}
        accessible
        initialNumToRender={1}
        style={[styles.foregroundList, { top: topMargin }]}
        testID={TimePickerTestIDs.foregroundList}
      />
      <TimePickerList
        {...rows}
        mode="SCROLLER"
        ref={wheel.scrollerListRef}
        scrollable
        // It snaps to its rows, so they have to be there before it moves.
        initialNumToRender={data.length}
        onScroll={wheel.onScroll}
        onTurn={wheel.turnByHand}
        chosenIndex={wheel.chosenIndex}
        navigateToItem={wheel.navigateToIndex}
        style={styles.fullList}
        contentStyle={contentStyle}
        testID={TimePickerTestIDs.scrollerList}
      />
    </View>
  );
}
