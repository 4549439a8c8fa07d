import { useEffect } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { Text } from '@/design-system';
import { BorderRadiuses, Colors, Padding, Spacing } from '@/design-system/theme';

export interface ProgressBarProps {
  step: number;
  totalSteps: number;
  /** The step at which the fill stands at first; empty when absent. */
  animatedFrom?: number;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

const duration = 500;

/** A line that fills step by step, and the steps in words: "2 of 6". */
export function ProgressBar({
  step,
  totalSteps,
  animatedFrom = 0,
  style,
  testID = 'progressBarContainer',
}: ProgressBarProps) {
  const fill = useSharedValue(animatedFrom / totalSteps);
  useEffect(() => {
    if (step <= totalSteps) fill.set(withTiming(step / totalSteps, { duration }));
  }, [fill, step, totalSteps]);
  const width = useAnimatedStyle(() => ({ width: `${fill.get() * 100}%` }));

  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={`${step} of ${totalSteps}`}
      style={[styles.row, style]}
      testID={testID}
    >
      <View style={styles.track}>
        <Animated.View style={[styles.fill, width]} />
      </View>
      <Text variant="bodySmBold" accessible={false}>
        {`${step} of ${totalSteps}`}
      </Text>
    </View>
  );
}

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
