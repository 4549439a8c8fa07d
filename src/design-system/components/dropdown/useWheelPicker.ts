import { useEffect, useRef, useState, type RefObject } from 'react';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

export interface WheelOption<Value> {
  label: string;
  value: Value;
}

export interface ScrollEnd {
  nativeEvent: { contentOffset: { y: number } };
}

interface WheelPicker<Value> {
  /** The row to start on; the first one when the caller has chosen none (-1). */
  selectedIndex?: number;
  options?: readonly WheelOption<Value>[];
  onChange?: (index: number) => void;
  onValueChange?: (value: Value) => void;
  itemHeight: number;
  /** Rows above and below the one in the middle. */
  visibleRest: number;
  /** The list. */
  scrollViewRef: RefObject<{ scrollToOffset: (to: { offset: number; animated: boolean }) => void } | null>;
}

/** The state of a wheel: where it stands, and which row it has told its caller. */
export function useWheelPicker<Value>({
  selectedIndex = -1,
  options = [],
  onChange,
  onValueChange,
  itemHeight,
  visibleRest,
  scrollViewRef,
}: WheelPicker<Value>) {
  const startRow = Math.max(selectedIndex, 0);
  const scrollY = useSharedValue(startRow * itemHeight);
  const [restingRow, setRestingRow] = useState(startRow);

  const knownToCaller = useRef(selectedIndex);
  useEffect(() => {
    knownToCaller.current = selectedIndex;
  }, [selectedIndex]);

  const rowAt = (offset: number) =>
    Math.min(Math.max(Math.round(offset / itemHeight), 0), options.length - 1);

  const report = (row: number) => {
    const option = options[row];
    if (!option) return;
    setRestingRow(row);
    knownToCaller.current = row;
    onChange?.(row);
    onValueChange?.(option.value);
  };

  const jumpTo = (row: number) => {
    const offset = row * itemHeight;
    // The list tells its own scrolling later, perhaps after the next press.
    scrollY.set(offset);
    scrollViewRef.current?.scrollToOffset({ offset, animated: false });
  };

  /** For those who turn the wheel without dragging it. */
  const moveTo = (row: number) => {
    if (row === restingRow) return;
    jumpTo(row);
    report(row);
  };

  return {
    containerHeight: (2 * visibleRest + 1) * itemHeight,
    accessibilityLabel: options[restingRow]?.label ?? '',
    scrollY,

    handleScroll: useAnimatedScrollHandler(({ contentOffset }) => {
      scrollY.set(contentOffset.y);
    }),

    // A browser also tells the end of a scroll that the app made. It ends where the wheel rests already.
    handleMomentumScrollEnd: ({ nativeEvent }: ScrollEnd) => {
      const { y } = nativeEvent.contentOffset;
      scrollY.set(y);
      const row = rowAt(y);
      if (row !== restingRow) report(row);
    },

    moveTo,
    moveBy: (rows: number) => moveTo(Math.min(Math.max(restingRow + rows, 0), options.length - 1)),

    /** For a wheel that is left before it has come to rest. Says whether there was something to tell. */
    reportRowInBand: (): boolean => {
      const row = rowAt(scrollY.get());
      if (row === knownToCaller.current || !options[row]) return false;
      report(row);
      return true;
    },

    scrollToSelectedItem: () => {
      setRestingRow(startRow);
      jumpTo(startRow);
    },
  };
}
