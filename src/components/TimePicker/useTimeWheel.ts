import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import type Animated from 'react-native-reanimated';
import { useAnimatedRef, useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';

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

/**
 * Three lists that move as one: the user scrolls an invisible one on top, and the list of all times and the window with
 * the chosen one follow it, without the script thread.
 */
export function useTimeWheel({ openingIndex, step }: TimeWheelStart) {
  const scrollerListRef = useAnimatedRef<Animated.ScrollView>();
  const scrollPosition = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => scrollPosition.set(contentOffset.y));

  const lastTurn = useRef<{ index: number; end: number }>(undefined);
  const navigateToIndex = (index: number) => {
    lastTurn.current = { index, end: Date.now() + TURNING_MS };
    scrollerListRef.current?.scrollTo({ y: index * ITEM_HEIGHT, animated: true });
  };

  const [height, setHeight] = useState(0);
  const handleLayout = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);

  const hasOpened = useRef(false);
  /** Whoever is quick has pressed a row before the wheel opens, and finds that one there. */
  const getFirstIndex = () => lastTurn.current?.index ?? openingIndex;
  const open = () => {
    hasOpened.current = true;
    navigateToIndex(getFirstIndex());
  };
  useTimeout(open, height > 0 ? OPENING_DELAY_MS : null);
  const openFor = useEffectEvent((next: TimeWheelStart['step']) => {
    if (next && hasOpened.current) navigateToIndex(openingIndex);
  });
  useEffect(() => openFor(step), [step]);

  /** Whoever is quick means the row that is still on its way, not one that passes. */
  const getChosenIndex = () => {
    if (!hasOpened.current) return getFirstIndex();
    const turn = lastTurn.current;
    return turn && Date.now() < turn.end ? turn.index : getSlotIndexAt(scrollPosition.get());
  };

  return {
    getChosenIndex,
    scrollerListRef,
    scrollPosition,
    onScroll,
    navigateToIndex,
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
