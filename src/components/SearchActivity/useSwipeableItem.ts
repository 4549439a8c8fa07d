import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { useTimeout } from '@/hooks/useTimeout';
import type { SwipeableItemProps } from './SwipeableItem';
import type { SearchActivity } from './useSearchActivity';

/** How long an open row waits for the user to take it back. */
const DELAY_TO_DELETE = 8000;
/** The most that a row can take, from which it folds up. */
const ITEM_MAX_HEIGHT = 400;

const MOVE = { duration: 200 };
/** Less sideways is a press, or a scroll with an unsteady hand. */
const LEAST_DRAG = 10;
/** For how many seconds a row that is let go of flies on. */
const TOSS = 0.05;

/** While it is `held`, a row shows what is under it without standing open. */
type Stage = 'closed' | 'held' | 'open' | 'folding';

export function useSwipeableItem<Item extends SearchActivity>({
  item,
  onSwipeLeft,
  onUndoSwipe,
  onTimerFinished,
}: Omit<SwipeableItemProps<Item>, 'children'>) {
  const [stage, setStage] = useState<Stage>('closed');
  const { width } = useWindowDimensions();
  const x = useSharedValue(0);
  const maxHeight = useSharedValue(ITEM_MAX_HEIGHT);

  // A row that goes away without being deleted lets go of its item too: it may come back closed, in another place.
  const isLeaving = stage === 'open' || stage === 'folding';
  const queue = useEffectEvent(() => onSwipeLeft(item));
  const takeBack = useEffectEvent(() => onUndoSwipe(item));
  useEffect(() => {
    if (!isLeaving) return undefined;
    queue();
    return () => takeBack();
  }, [isLeaving]);

  const settle = (toOpen: boolean) => {
    setStage(toOpen ? 'open' : 'held');
    maxHeight.set(ITEM_MAX_HEIGHT);
    x.set(
      withTiming(toOpen ? width : 0, MOVE, isFinished => {
        if (isFinished && !toOpen) scheduleOnRN(setStage, 'closed');
      }),
    );
  };
  const restingX = isLeaving ? width : 0;
  const swipe = swipeGesture(item.id, {
    start: () => !isLeaving && setStage('held'),
    move: distance => x.set(Math.min(Math.max(restingX + distance, 0), width)),
    end: distance => settle(restingX + distance > width / 2),
  });

  const finish = () => onTimerFinished(item);
  const deleteNow = () => {
    setStage('folding');
    maxHeight.set(withTiming(0, MOVE, isFinished => isFinished && scheduleOnRN(finish)));
  };
  const isScreenFocused = useIsFocused();
  useTimeout(deleteNow, stage === 'open' && isScreenFocused ? DELAY_TO_DELETE : null);

  return {
    swipe,
    isTouched: stage !== 'closed',
    rowStyle: useAnimatedStyle(() => ({
      maxHeight: maxHeight.get(),
      transform: [{ translateX: x.get() }],
    })),
    undo: () => settle(false),
    deleteNow,
  };
}

interface SwipeHandlers {
  start: () => void;
  /** How far to the right the finger is from where it started. */
  move: (distance: number) => void;
  /** How far the row would fly when let go of. */
  end: (distance: number) => void;
}

const swipeGesture = (testId: string, { start, move, end }: SwipeHandlers) =>
  Gesture.Pan()
    .runOnJS(true)
    .withTestId(testId)
    .activeOffsetX([-LEAST_DRAG, LEAST_DRAG])
    .onStart(start)
    .onUpdate(({ translationX }) => move(translationX))
    .onEnd(({ translationX, velocityX }) => end(translationX + velocityX * TOSS));
