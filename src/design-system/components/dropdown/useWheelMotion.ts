import type { RefObject } from 'react';
import type { AccessibilityActionEvent, FlatList } from 'react-native';

import type { ScrollEnd } from './useWheelPicker';

export interface WheelMotion {
  listRef: RefObject<FlatList | null>;
  itemHeight: number;
  rowCount: number;
  /** What screen readers say: the row at which the wheel rests. */
  label: string;
  onRest: (event: ScrollEnd) => void;
  scrollToStart: () => void;
  moveBy: (rows: number) => void;
}

/** How the wheel snaps, tells that it rests and is turned with a screen reader: inputs of the list and its frame. */
export function useWheelMotion({ itemHeight, rowCount, label, onRest, moveBy }: WheelMotion) {
  return {
    // Not the list itself: Android's scroll views leave out the actions.
    frame: {
      accessible: true,
      accessibilityRole: 'adjustable',
      accessibilityLabel: label,
      accessibilityLiveRegion: 'polite',
      accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
      onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
        moveBy(nativeEvent.actionName === 'increment' ? 1 : -1),
    } as const,
    list: {
      importantForAccessibility: 'no',
      snapToOffsets: Array.from({ length: rowCount }, (_, row) => row * itemHeight),
      onMomentumScrollEnd: onRest,
    } as const,
  };
}
