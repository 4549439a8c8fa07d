import type { ViewProps } from 'react-native';

import { keepFirstHit } from './first-hit';

/** As on the phone, but the browser itself counts the taps at one place. A press by key or by script is always a first. */
export function ignoreLateTaps(): ViewProps {
  const hitsTheFirst = keepFirstHit<Node>();
  const ignoreLate = (event: MouseEvent) => {
    const target = event.target as Element;
    // The phone doesn't tell the lines of an icon apart either.
    if (hitsTheFirst(target.closest('svg') ?? target, event.detail <= 1)) return;
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', ignoreLate, { capture: true });
  return {};
}
