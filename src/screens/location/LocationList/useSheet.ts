import { useEffect, useState } from 'react';
import { Gesture } from 'react-native-gesture-handler';
import {
  clamp,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

/** So far a finger moves before it drags. */
const DRAG_START = 10;
/** So far a drag goes to take the sheet to its other height, or would go in the next moment. */
const MOVING_DRAG = 100;
const SECONDS_AHEAD = 0.2;

export const SHEET_TOP_DRAG = 'SheetTopDrag';

interface SheetMotion {
  /** Distances from the top of the screen. */
  lowY: number;
  openY: number;
}

/** Moves a sheet with a list, which people drag by its top and, when the list can't scroll that way, by its rows. */
export function useSheet({ lowY, openY }: SheetMotion) {
  const [isOpen, setIsOpen] = useState(false);
  const [isScrolled, setIsScrolled] = useState(false);
  const restY = isOpen ? openY : lowY;
  const y = useSharedValue(restY);
  const startY = useSharedValue(restY);

  // What was measured meanwhile changes the heights.
  useEffect(() => y.set(withTiming(restY)), [y, restY]);

  const settle = (toOpen: boolean) => {
    setIsOpen(toOpen);
    y.set(withTiming(toOpen ? openY : lowY));
  };

  const canScroll = isOpen || openY === lowY;
  const drag = { y, startY, lowY, openY, settle };
  return {
    isOpen,
    settle,
    canScroll,
    noteScroll: (offset: number) => setIsScrolled(offset > 0),
    dragTop: dragGesture(drag).activeOffsetY([-DRAG_START, DRAG_START]).withTestId(SHEET_TOP_DRAG),
    ...rowGestures(drag, canScroll, isScrolled),
    style: useAnimatedStyle(() => ({ transform: [{ translateY: y.get() }] })),
  };
}

interface Drag extends SheetMotion {
  y: SharedValue<number>;
  startY: SharedValue<number>;
  settle: (toOpen: boolean) => void;
}

const dragGesture = ({ y, startY, lowY, openY, settle }: Drag) =>
  Gesture.Pan()
    .onStart(() => {
      startY.set(y.get());
    })
    .onUpdate(({ translationY }) => {
      y.set(clamp(startY.get() + translationY, openY, lowY));
    })
    .onEnd(({ translationY, velocityY }) => {
      const wasOpen = startY.get() < (openY + lowY) / 2;
      const distance = translationY + velocityY * SECONDS_AHEAD;
      scheduleOnRN(settle, distance < (wasOpen ? MOVING_DRAG : -MOVING_DRAG));
    });

/** A list at its top stays there while a finger pulls the sheet down. */
function rowGestures(drag: Drag, canScroll: boolean, isScrolled: boolean) {
  const scroll = Gesture.Native();
  const dragRows = dragGesture(drag).simultaneousWithExternalGesture(scroll);
  return {
    scroll,
    dragRows: canScroll
      ? dragRows.activeOffsetY(DRAG_START).failOffsetY(-DRAG_START).enabled(!isScrolled)
      : dragRows.activeOffsetY([-DRAG_START, DRAG_START]),
  };
}
