import type { ViewProps } from 'react-native';

import { followTaps } from './bursts';

export { countEachTap } from './bursts';

/** As on the phone. A press by mouse, key or script always counts. */
export function ignoreLateTaps(): ViewProps {
  const counts = followTaps<Element>();
  const ignoreLate = (event: PointerEvent) => {
    if (event.pointerType !== 'touch' || !(event.target instanceof Element)) return;
    // The phone doesn't tell the lines of an icon apart either.
    const target = event.target.closest('svg') ?? event.target;
    if (counts({ target, time: event.timeStamp, x: event.clientX, y: event.clientY })) return;
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', ignoreLate, { capture: true });
  return {};
}
