import type { ReactNode } from 'react';
import { StyleSheet, View, type GestureResponderEvent } from 'react-native';

import { followTaps } from './follow-taps';

export { asArrowBack, asCounter, asHeaderAbove, asMessage, asPage } from './marks';

const taps = followTaps();

/**
 * Stands around all that can be tapped, and keeps from it what nobody means to press. Only presses by touch ask it, so
 * fields, scrolling, screen readers and the back key stay as they are.
 */
export function HonestTaps({ children }: { children: ReactNode }) {
  return (
    <View
      // Android builds no view for it. One that it builds, and that takes a touch, keeps the finger's way from fields and lists.
      style={styles.viewless}
      onStartShouldSetResponderCapture={isLate}
      // Who takes presses is asked from the inside out, so that here nobody did.
      onStartShouldSetResponder={() => {
        taps.hitNothing();
        return false;
      }}
      onTouchEnd={taps.end}
    >
      {children}
    </View>
  );
}

/** For all that scrolls: a touch that only stops it or closes the keyboard is taken by it, and presses nothing. */
export const tapsOnList = { onResponderGrant: taps.hitNothing };

const isLate = ({ target, nativeEvent: { timestamp, pageX, pageY } }: GestureResponderEvent) =>
  !taps.begin({ target, time: timestamp, x: pageX, y: pageY });

const styles = StyleSheet.create({ viewless: { display: 'contents' } });
