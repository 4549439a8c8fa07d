import { useEffect, type ReactNode } from 'react';

import { followTaps } from './follow-taps';

export { asArrowBack, asCounter, asHeaderAbove, asMessage, asPage } from './marks';

/** As on the phone. A press by mouse, key or script always counts. */
export function HonestTaps({ children }: { children: ReactNode }) {
  useEffect(followClicks, []);
  return children;
}

/** The browser makes no click of what a list takes. */
export const tapsOnList = {};

/** The browser makes a click only of a touch that scrolls nothing. */
function followClicks(): () => void {
  const taps = followTaps();
  const onTouch = (react: (event: PointerEvent, target: Element) => void) => (event: PointerEvent) => {
    if (event.pointerType === 'touch' && event.target instanceof Element) react(event, event.target);
  };
  const ignoreLate = onTouch((event, target) => {
    // The phone doesn't tell the lines of an icon apart either.
    const thing = target.closest('svg') ?? target;
    const counts = taps.begin({ target: thing, time: event.timeStamp, x: event.clientX, y: event.clientY });
    taps.end();
    if (counts) return;
    event.preventDefault();
    event.stopPropagation();
  });
  // What takes a press keeps the click from the window.
  const noteMiss = onTouch(taps.hitNothing);
  window.addEventListener('click', ignoreLate, { capture: true });
  window.addEventListener('click', noteMiss);
  return () => {
    window.removeEventListener('click', ignoreLate, { capture: true });
    window.removeEventListener('click', noteMiss);
  };
}
