import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type Animated from 'react-native-reanimated';
import {
  useAnimatedRef,
  useAnimatedScrollHandler,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';

import { useTimeout } from '@/hooks/useTimeout';
import { ITEM_HEIGHT } from './constants';

/** The lists need a moment before they can be scrolled. */
const OPENING_DELAY_MS = 100;
/** The longest way to a row. */
export const TURNING_MS = 600;

interface TimeWheelStart {
  /** The row to open on. */
  openingIndex: number;
  /** What the wheel is turned for. It opens anew for each, but rests when there is nothing more to choose. */
  step: string | null | undefined;
}

/** The window stands where the list does. */
const FOLLOWS = -1;

/**
 * Three lists that move as one: the user scrolls an invisible one on top, and the list of all times and the window with
 * the chosen one follow it, without the script thread. A row that was pressed stays chosen, and in the window, until people
 * turn the wheel by hand: the list also moves with the focus of a keyboard or a screen reader.
 */
export function useTimeWheel({ openingIndex, step }: TimeWheelStart) {
  const scrollerListRef = useAnimatedRef<Animated.ScrollView>();
  const scrollPosition = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollPosition.set(contentOffset.y));

  /** Null when it is the row at which people have turned the wheel. Nothing is chosen yet before it opens. */
  const [chosenIndex, setChosenIndex] = useState<number | null>();
  const restPosition = useSharedValue(FOLLOWS);
  const windowPosition = useDerivedValue(() =>
    restPosition.get() === FOLLOWS ? scrollPosition.get() : restPosition.get(),
  );

  const navigateToIndex = (index: number) => {
    const y = index * ITEM_HEIGHT;
    setChosenIndex(index);
    restPosition.set(FOLLOWS);
    restPosition.set(withDelay(TURNING_MS, withTiming(y, { duration: 0 })));
    scrollerListRef.current?.scrollTo({ y, animated: true });
  };
  const turnByHand = () => {
    setChosenIndex(null);
    restPosition.set(FOLLOWS);
  };

  const [height, setHeight] = useState(0);
  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);

  const hasOpened = useRef(false);
  const open = () => {
    hasOpened.current = true;
    // Whoever is quick has pressed a row before the wheel opens, and finds that one there.
    navigateToIndex(chosenIndex ?? openingIndex);
  };
  useTimeout(open, height > 0 ? OPENING_DELAY_MS : null);
  const openFor = useEffectEvent((next: TimeWheelStart['step']) => {
    if (next && hasOpened.current) navigateToIndex(openingIndex);
  });
  useEffect(() => openFor(step), [step]);

  const getChosenIndex = () =>
    chosenIndex === null ? getSlotIndexAt(scrollPosition.get()) : (chosenIndex ?? openingIndex);

  return {
    chosenIndex,
    getChosenIndex,
    scrollerListRef,
    scrollPosition,
    windowPosition,
    onScroll,
    navigateToIndex,
    turnByHand,
    handleLayout,
    ...getMargins(height),
  };
}

/** The space around the rows that lets each of them reach the window in the middle. */
function getMargins(height: number): { topMargin: number; bottomMargin: number } {
  if (height === 0) return { topMargin: 0, bottomMargin: 0 };
  const rowsAbove = Math.floor(Math.round(height / ITEM_HEIGHT) / 2);
  const topMargin = rowsAbove * ITEM_HEIGHT;
  return { topMargin, bottomMargin: height - topMargin - ITEM_HEIGHT };
}

/** The row in the window. */
export function getSlotIndexAt(offset: number): number {
  'worklet';
  return Math.round(offset / ITEM_HEIGHT);
}
