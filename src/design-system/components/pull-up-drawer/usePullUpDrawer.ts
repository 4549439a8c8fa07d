import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useEffectEvent, useImperativeHandle, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedReaction, useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

import type { PullUpDrawerProps } from './PullUpDrawer';

/** Of the drag area, until it is measured. */
const DRAG_AREA_HEIGHT = 65;
/** How far up a drag must go to open the sheet. */
const OPENING_DRAG = 100;
const spring = { duration: 1500, dampingRatio: 0.9 };

export const DRAG_GESTURE = 'PullUpDrawerDrag';

type DrawerMotion = Pick<PullUpDrawerProps, 'ref' | 'maxY' | 'minY' | 'onYChange' | 'onDraggerLayoutChange'>;

/** Where the sheet stands: a distance from the top of its area, so a smaller one is higher. */
export function usePullUpDrawer({ ref, maxY, minY, onYChange, onDraggerLayoutChange }: DrawerMotion) {
  const { height } = useSafeAreaFrame();
  const [dragAreaHeight, setDragAreaHeight] = useState(DRAG_AREA_HEIGHT);
  const [pinnedHeight, setPinnedHeight] = useState(0);
  const [isOpen, setIsOpen] = useState(false);

  const closedY = minY ?? height - dragAreaHeight;
  const y = useSharedValue(closedY);
  const restingY = useSharedValue(closedY);
  const yAtDragStart = useSharedValue(closedY);

  const settle = (toOpen: boolean) => {
    setIsOpen(toOpen);
    y.set(withSpring(toOpen ? maxY : closedY, spring));
  };
  useImperativeHandle(ref, () => ({ expandDrawer: () => settle(true) }));

  const drag = dragGesture({
    start: () => yAtDragStart.set(y.get()),
    move: distance => y.set(Math.min(Math.max(yAtDragStart.get() + distance, maxY), closedY)),
    end: distance => settle(distance <= -OPENING_DRAG),
  });

  // Large text makes the drag area higher, and the closed sheet shows all of it.
  const rest = useEffectEvent((position: number) => {
    restingY.set(position);
    if (!isOpen) y.set(position);
  });
  useEffect(() => rest(closedY), [closedY]);

  // It is closed when its screen shows again.
  useFocusEffect(
    useCallback(
      () => () => {
        setIsOpen(false);
        y.set(restingY.get());
      },
      [y, restingY],
    ),
  );

  useAnimatedReaction(
    () => y.get(),
    position => {
      if (onYChange) scheduleOnRN(onYChange, position, maxY);
    },
  );

  return {
    drag,
    isOpen,
    toggle: () => settle(!isOpen),
    sheetStyle: useAnimatedStyle(() => ({ transform: [{ translateY: y.get() }] })),
    closedHeight: Math.max(0, height - closedY),
    pinnedHeight,
    /** How much of the open sheet lies below the screen, or behind the buttons. */
    heightBelowScreen: maxY + dragAreaHeight + pinnedHeight,
    measurePinned: ({ nativeEvent }: LayoutChangeEvent) => setPinnedHeight(nativeEvent.layout.height),
    measureDragArea: (event: LayoutChangeEvent) => {
      setDragAreaHeight(event.nativeEvent.layout.height);
      onDraggerLayoutChange?.(event);
    },
  };
}

interface DragHandlers {
  start: () => void;
  /** How far down the finger is from where it started. */
  move: (distance: number) => void;
  end: (distance: number) => void;
}

const dragGesture = ({ start, move, end }: DragHandlers) =>
  Gesture.Pan()
    .runOnJS(true)
    .withTestId(DRAG_GESTURE)
    .onStart(start)
    .onUpdate(({ translationY }) => move(translationY))
    .onEnd(({ translationY }) => end(translationY));
