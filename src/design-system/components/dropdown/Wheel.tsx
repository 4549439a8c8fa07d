import { useImperativeHandle, useRef, useState, type Ref } from 'react';
import {
  StyleSheet,
  View,
  type FlatList,
  type ScrollViewProps,
  type StyleProp,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Animated from 'react-native-reanimated';

import { tapsOnList } from '@/platform/taps';

import { BorderRadiuses, Colors } from '../../theme';
import { useWheelMotion } from './useWheelMotion';
import { useWheelPicker, type WheelOption } from './useWheelPicker';
import { WheelPickerItem } from './WheelPickerItem';

export interface WheelHandle {
  /** Tells the row in the band, should the wheel still turn. Says whether there was something to tell. */
  reportRowInBand: () => boolean;
}

export interface WheelProps<Value> {
  /** The row to start on; the first one when there is no choice yet (-1). */
  selectedIndex?: number;
  options?: readonly WheelOption<Value>[];
  /** The wheel has come to rest on this row. */
  onChange?: (index: number) => void;
  /** The value of that row. */
  onValueChange?: (value: Value) => void;
  /** 40 when absent. */
  itemHeight?: number;
  /** Rows above and below the one in the middle, 2 when absent. */
  visibleRest?: number;
  /** "fast" when absent. */
  decelerationRate?: ScrollViewProps['decelerationRate'];
  /** Style of the band around the chosen row. */
  selectedIndicatorStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  containerProps?: ViewProps;
  ref?: Ref<WheelHandle>;
}

/** Milliseconds between two looks at where the wheel stands. */
const SCROLL_THROTTLE = 16;

/** A list that comes to rest on a row, and tells which. */
export function Wheel<Value>({
  selectedIndex,
  options = [],
  onChange,
  onValueChange,
  itemHeight = 40,
  visibleRest = 2,
  decelerationRate = 'fast',
  selectedIndicatorStyle,
  containerStyle,
  containerProps,
  ref,
}: WheelProps<Value>) {
  const listRef = useRef<FlatList>(null);
  const wheel = useWheelPicker({
    selectedIndex,
    options,
    onChange,
    onValueChange,
    itemHeight,
    visibleRest,
    scrollViewRef: listRef,
  });
  const { reportRowInBand } = wheel;
  useImperativeHandle(ref, () => ({ reportRowInBand }));
  // Where the list is first drawn. It stands there at once, with the rows above.
  const [firstRow] = useState(() => Math.max(selectedIndex ?? 0, 0));
  const { frame, list } = useWheelMotion({
    listRef,
    itemHeight,
    rowCount: options.length,
    label: wheel.accessibilityLabel,
    onRest: wheel.handleMomentumScrollEnd,
    scrollToStart: wheel.scrollToSelectedItem,
    moveBy: wheel.moveBy,
  });

  return (
    <View {...containerProps} style={[{ height: wheel.containerHeight }, containerStyle]}>
      <View
        style={[
          styles.band,
          selectedIndicatorStyle,
          { height: itemHeight, transform: [{ translateY: -itemHeight / 2 }] },
        ]}
      />
      <View style={styles.frame} {...frame}>
        <Animated.FlatList
          {...tapsOnList}
          ref={listRef}
          data={options}
          keyExtractor={(_, index) => String(index)}
          renderItem={({ item, index }) => (
            <WheelPickerItem
              item={item}
              index={index}
              offsetY={wheel.scrollY}
              itemHeight={itemHeight}
              onPress={wheel.moveTo}
            />
          )}
          getItemLayout={(_, index) => ({ index, length: itemHeight, offset: itemHeight * index })}
          contentOffset={{ x: 0, y: firstRow * itemHeight }}
          initialScrollIndex={Math.max(firstRow - visibleRest, 0)}
          initialNumToRender={2 * visibleRest + 1}
          // Two heights above and below: every row that is drawn costs time in every frame.
          windowSize={5}
          contentContainerStyle={{ paddingVertical: 2 * itemHeight }}
          showsVerticalScrollIndicator={false}
          decelerationRate={decelerationRate}
          scrollEventThrottle={SCROLL_THROTTLE}
          onScroll={wheel.handleScroll}
          onLayout={wheel.scrollToSelectedItem}
          {...list}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: '50%',
    alignSelf: 'center',
    width: '90%',
    borderRadius: BorderRadiuses.medium,
    backgroundColor: Colors.secondary4,
  },
  frame: { flex: 1 },
});
