/*
 * Draws an endlessly turning arc over a still ring, in the colours of the chosen animation. The
 * lower drawing holds the ring and the optional disc, the letter lies over it, and a second
 * drawing on top carries the arc, so just that layer turns. Both drawings use the same ring
 * measures and view box, which keeps the arc on its track at every size.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { Circle, Svg } from 'react-native-svg';

import { Icon } from '../../icons';
import { useAppTheme } from '../../theme';
import { loadingAnimations, type LoadingAnimation } from './loading-animations';

export interface LoaderProps {
  /** "small" when absent. */
  loaderSize?: 'xSmall' | 'small' | 'medium' | 'large';
  /** One of `loadingAnimations`; the green circle when absent. */
  animation?: LoadingAnimation;
  /** The last word on the box, which is never larger than 100 by 100 otherwise. */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function Loader({
  loaderSize = 'small',
  animation = loadingAnimations.greenCircle,
  style,
  testID,
}: LoaderProps) {
  const { component } = useAppTheme();
  const { runner, track, disc, letter } = animation;
  return (
    <View testID={testID} style={[styles.limit, component.loader[loaderSize], style]}>
      <Svg width="100%" height="100%" viewBox="0 0 48 48">
        {disc && <Circle cx={24} cy={24} r={24} fill={disc} />}
        <Circle {...ring} stroke={track} />
      </Svg>
      {letter && (
        <View style={styles.letter}>
          <Icon name="klogo" width="50%" height="50%" color={letter} />
        </View>
      )}
      <Animated.View style={[StyleSheet.absoluteFill, animations.turning]}>
        <Svg width="100%" height="100%" viewBox="0 0 48 48">
          <Circle {...ring} stroke={runner} strokeLinecap="round" strokeDasharray="32 200" />
        </Svg>
      </Animated.View>
    </View>
  );
}

/**
 * The ring is about 126 long (2π × 20). The arc's dash of 32 covers roughly a quarter of it, and
 * the gap of 200 outlasts the rest, so a single arc shows.
 */
const ring = { cx: 24, cy: 24, r: 20, fill: 'none', strokeWidth: 4 };

const styles = StyleSheet.create({
  limit: { maxWidth: 100, maxHeight: 100 },
  letter: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

/**
 * Linear timing, and an end that looks like the start, let one turn run into the next without a
 * jerk.
 */
const animations = css.create({
  turning: {
    animationName: {
      from: { transform: [{ rotate: '0deg' }] },
      to: { transform: [{ rotate: '360deg' }] },
    },
    animationDuration: '900ms',
    animationTimingFunction: 'linear',
    animationIterationCount: 'infinite',
  },
});
