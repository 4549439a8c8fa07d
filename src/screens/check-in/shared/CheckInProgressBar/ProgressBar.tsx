/*
 * Draws a line filled to step / totalSteps, with the same progress in words beside it. The fill
 * lives in a shared value that an effect animates whenever the numbers change, while the words
 * switch at once. A screen reader gets the whole row as one progress bar labelled with those
 * words.
 */
import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Text } from '@/design-system';
import { BorderRadiuses, Colors, Padding, Spacing } from '@/design-system/theme';
import { getLanguageCode } from '@/foundation/locale';
import { tx } from '@/localization';

export interface ProgressBarProps {
  step: number;
  totalSteps: number;
  /** The step at which the fill stands at first; empty when absent. */
  animatedFrom?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * In milliseconds.
 */
const duration = 500;

/** A line that fills step by step, and the steps in words: "2 of 6". */
export function ProgressBar({
  step,
  totalSteps,
  animatedFrom = 0,
  style,
  testID = 'progressBarContainer',
}: ProgressBarProps) {
  // The start value counts on the first render only; a later change of animatedFrom does not move
  // the fill.
  const fill = useSharedValue(animatedFrom / totalSteps);
  useEffect(() => {
    // From 3 to 4 of 6 the width grows from 50% to about 67%. A step beyond the total leaves the
    // fill where it is, so it never runs past the track.
    if (step <= totalSteps) fill.set(withTiming(step / totalSteps, { duration }));
  }, [fill, step, totalSteps]);
  const progress = describeSteps(step, totalSteps);
  const width = useAnimatedStyle(() => ({ width: `${fill.get() * 100}%` }));

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={progress}
      style={[styles.row, style]}
      testID={testID}
    >
      <View style={styles.track}>
        <Animated.View style={[styles.fill, width]} />
      </View>
      <Text variant="bodySmBold">{progress}</Text>
    </View>
  );
}

/** "2 of 6". Only English has this short form: the dictionaries say "Step 2 of 6". */
const describeSteps = (step: number, totalSteps: number): string =>
  getLanguageCode() === 'en'
    ? `${step} of ${totalSteps}`
    : tx('enroll_step', null, { step: String(step), step_count: String(totalSteps) }, true);

/**
 * The fill's height is a share of the track, so the track needs a fixed one.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxxSmall,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
  },
  track: {
    flex: 1,
    height: Spacing.nano,
    borderRadius: BorderRadiuses.small,
    backgroundColor: Colors.secondary4,
    overflow: 'hidden',
  },
  fill: { height: '100%', borderRadius: BorderRadiuses.small, backgroundColor: Colors.primary1 },
});
