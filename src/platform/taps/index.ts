import type { ViewProps } from 'react-native';

import { followTaps } from './bursts';

export { countEachTap } from './bursts';

/**
 * For the view around all pages. When a page, a question or a row has come under the finger since the first of several taps,
 * the later ones press nothing there; a button that is still there they press once. Only presses by touch ask this view, so
 * fields, scrolling, screen readers and the back key stay as they are.
 */
export function ignoreLateTaps(): ViewProps {
  const counts = followTaps<Target>();
  return {
    onStartShouldSetResponderCapture: ({ target, nativeEvent: { timestamp, pageX, pageY } }) =>
      !counts({ target, time: timestamp, x: pageX, y: pageY }),
  };
}

type Target = Parameters<NonNullable<ViewProps['onStartShouldSetResponderCapture']>>[0]['target'];
