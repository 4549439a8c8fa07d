import { useDeferredValue } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, {
  useAnimatedStyle,
  type AnimatedRef,
  type ScrollHandlerProcessed,
  type SharedValue,
} from 'react-native-reanimated';

import { tapsOnList } from '@/platform/taps';

import { SCROLL_EVENT_THROTTLE, TimePickerTestIDs } from './constants';
import { followingRows, snapToRows, turnedByHand } from './list-motion';
import { timePickerStyles as styles } from './styles';
import type { TimeSlotItem } from './time-slots';
import { TimePickerItem, type TimePickerLook } from './TimePickerItem';

interface TimePickerListProps {
  data: readonly TimeSlotItem[];
  /** The look of its rows. */
  mode: TimePickerLook;
  /** The rows tell what a return at their time means. */
  isReturning?: boolean;
  /** By touch. Off when absent: the list then stands where `scrollPosition` says. */
  scrollable?: boolean;
  scrollPosition?: SharedValue<number>;
  /** Made with `useAnimatedScrollHandler`. */
  onScroll?: ScrollHandlerProcessed;
  /** People turn it by finger or by the wheel of a mouse. */
  onTurn?: () => void;
  /** The row that was pressed. */
  chosenIndex?: number | null;
  /** A row was pressed, which only those of "SCROLLER" can be. */
  navigateToItem?: (index: number) => void;
  /** Where the list stands. */
  style?: StyleProp<ViewStyle>;
  /** The space before the first row and after the last one. */
  contentStyle?: { paddingTop: number; paddingBottom: number };
  /** Rows of the first frame, 10 when absent. The others follow in the next one. */
  initialNumToRender?: number;
  /** "timePickerList" when absent. */
  testID?: string;
  accessible?: boolean;
  'aria-hidden'?: boolean;
  /** Only of a scrollable list. */
  ref?: AnimatedRef<Animated.ScrollView>;
}

/** The times of a day, in rows of one height. They are few enough to stay drawn. */
export function TimePickerList({
  data,
  mode,
  isReturning = false,
  scrollable = false,
  scrollPosition,
  onScroll,
  onTurn,
  chosenIndex,
  navigateToItem,
  style,
  contentStyle,
  initialNumToRender = 10,
  testID = TimePickerTestIDs.timePickerList,
  accessible = false,
  'aria-hidden': isHidden,
  ref,
}: TimePickerListProps) {
  const position = useAnimatedStyle(() => ({
    transform: [{ translateY: -(scrollPosition?.get() ?? 0) }],
  }));

  const isOpen = useDeferredValue(true, false);
  const rows = data
    .slice(0, isOpen ? undefined : initialNumToRender)
    .map((slot, index) => (
      <TimePickerItem
        key={index}
        mode={mode}
        input={slot}
        isReturning={isReturning}
        isChosen={index === chosenIndex}
        onPress={() => navigateToItem?.(index)}
      />
    ));

  const frame = { accessibilityRole: 'list', accessible, 'aria-hidden': isHidden, testID } as const;
  if (!scrollable) {
    return (
      <View {...frame} style={[styles.clipped, style]}>
        <Animated.View style={[contentStyle, followingRows, position]}>{rows}</Animated.View>
      </View>
    );
  }
  const snapping = snapToRows(contentStyle?.paddingTop ?? 0);
  return (
    <Animated.ScrollView
      {...tapsOnList}
      {...frame}
      ref={ref}
      onScroll={onScroll}
      {...turnedByHand(onTurn)}
      scrollEventThrottle={SCROLL_EVENT_THROTTLE}
      snapToInterval={snapping.snapToInterval}
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={contentStyle}
      style={[style, snapping.style]}
    >
      {rows}
    </Animated.ScrollView>
  );
}
