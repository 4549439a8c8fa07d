import { useEffect, useEffectEvent, type KeyboardEvent } from 'react';

import type { WheelMotion } from './useWheelMotion';

/** The browser snaps by style sheet, and tells the end of a scroll only to those who listen at the element. */
export function useWheelMotion({ listRef, itemHeight, rowCount, label, onRest, moveBy }: WheelMotion) {
  const tellRest = useEffectEvent((y: number) => onRest({ nativeEvent: { contentOffset: { y } } }));
  useEffect(() => {
    const list: HTMLElement | undefined = listRef.current?.getScrollableNode();
    const handleScrollEnd = () => tellRest(list?.scrollTop ?? 0);
    list?.addEventListener('scrollend', handleScrollEnd);
    return () => list?.removeEventListener('scrollend', handleScrollEnd);
  }, [listRef]);

  return {
    frame: {
      role: 'slider',
      tabIndex: 0,
      'aria-label': label,
      'aria-valuetext': label,
      'aria-valuemin': 1,
      'aria-valuemax': rowCount,
      onKeyDown: (event: KeyboardEvent) => {
        const rows = { ArrowDown: 1, ArrowUp: -1 }[event.key];
        if (!rows) return;
        event.preventDefault();
        moveBy(rows);
      },
    } as const,
    list: {
      tabIndex: -1,
      style: { scrollSnapType: 'y mandatory', scrollPaddingTop: 2 * itemHeight },
      CellRendererComponentStyle: { scrollSnapAlign: 'start' },
    } as const,
  };
}
