import { useEffect } from 'react';
import { View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
  type SharedValue,
} from 'react-native-reanimated';

import { BarTestID, styles } from './styles';

const duration = 1500;

/** How far the user has come, in steps. It keeps its place on screens that are no step. */
export function useStepProgress(step: number | undefined): SharedValue<number> {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (step !== undefined) progress.value = withTiming(step, { duration });
  }, [step, progress]);
  return progress;
}

interface StepBarsProps {
  /** From `useStepProgress`. */
  progress: SharedValue<number>;
  steps: number;
  /** Of the bars: it gets their number, from 0. "ProgressBar" when absent. */
  testID?: string;
}

/** One bar for each step; it fills while the user gets there. */
export function StepBars({ progress, steps, testID = BarTestID }: StepBarsProps) {
  return (
    <View style={styles.progress}>
      {Array.from({ length: steps }, (_, segment) => (
        <View key={segment} style={styles.track}>
          <Fill progress={progress} segment={segment} testID={`${testID}-${segment}`} />
        </View>
      ))}
    </View>
  );
}

interface FillProps {
  progress: SharedValue<number>;
  segment: number;
  testID: string;
}

function Fill({ progress, segment, testID }: FillProps) {
  const width = useAnimatedStyle(() => ({
    width: `${interpolate(progress.value, [segment, segment + 1], [0, 100], 'clamp')}%`,
  }));
  return <Animated.View style={[styles.fill, width]} testID={testID} />;
}
