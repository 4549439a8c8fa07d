import type { ViewProps } from 'react-native';

import { keepFirstHit } from './first-hit';

/** People who tap twice out of habit leave less time between the taps, and less room. */
const PAUSE_MS = 500;
const ROOM = 40;

/**
 * For the view around all pages. Whoever taps one place several times means what the first tap hit: when a page, a question
 * or a row has come under the finger since, the later taps press nothing there. Only presses by touch ask this view, so
 * fields, scrolling, screen readers and the back key stay as they are.
 */
export function ignoreLateTaps(): ViewProps {
  const hitsTheFirst = keepFirstHit<Target>();
  let last = { timestamp: -Infinity, pageX: 0, pageY: 0 };
  return {
    onStartShouldSetResponderCapture: ({ target, nativeEvent: { timestamp, pageX, pageY } }) => {
      const way = Math.hypot(pageX - last.pageX, pageY - last.pageY);
      const isFirstTap = timestamp - last.timestamp > PAUSE_MS || way > ROOM;
      last = { timestamp, pageX, pageY };
      return !hitsTheFirst(target, isFirstTap);
    },
  };
}

type Target = Parameters<NonNullable<ViewProps['onStartShouldSetResponderCapture']>>[0]['target'];
