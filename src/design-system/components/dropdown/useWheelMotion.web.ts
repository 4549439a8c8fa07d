import { useEffect, useEffectEvent, useLayoutEffect, type KeyboardEvent } from 'react';

import type { WheelMotion } from './useWheelMotion';

/** A mouse wheel turns in notches, and the browser tells an end after each. */
const NOTCH_MS = 150;

/** The browser snaps by style sheet, and tells the end of a scroll only to those who listen at the element. */
export function useWheelMotion({ listRef, itemHeight, label, onRest, scrollToStart, moveBy }: WheelMotion) {
  // Else the browser would snap to the first row that is drawn, and tell that as the user's choice.
  const start = useEffectEvent(scrollToStart);
  useLayoutEffect(() => start(), []);

  const tellRest = useEffectEvent((y: number) => onRest({ nativeEvent: { contentOffset: { y } } }));
  useEffect(() => {
    const list: HTMLElement | undefined = listRef.current?.getScrollableNode();
    if (!list) return undefined;
    let rest: ReturnType<typeof setTimeout>;
    const handleScroll = () => clearTimeout(rest);
    const handleScrollEnd = () => {
      rest = setTimeout(() => tellRest(list.scrollTop), NOTCH_MS);
    };
    list.addEventListener('scroll', handleScroll);
    list.addEventListener('scrollend', handleScrollEnd);
    return () => {
      clearTimeout(rest);
      list.removeEventListener('scroll', handleScroll);
      list.removeEventListener('scrollend', handleScrollEnd);
    };
  }, [listRef]);

  return {
    frame: {
      role: 'slider',
      tabIndex: 0,
      'aria-label': label,
      'aria-valuetext': label,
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
