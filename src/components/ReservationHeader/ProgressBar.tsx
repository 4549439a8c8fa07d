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
const segments = [0, 1, 2, 3];

/** How far a booking has come, in steps. It keeps its place on screens that are no step. */
export function useBookingProgress(step: number | undefined): SharedValue<number> {
  const progress = useSharedValue(0);
  useEffect(() => {
    if (step !== undefined) progress.value = withTiming(step, { duration });
  }, [step, progress]);
  return progress;
}

/** One bar for each step; it fills while the user gets there. */
export function ProgressBar({ progress }: { progress: SharedValue<number> }) {
  return (
    <View style={styles.progress}>
      {segments.map(segment => (
        <View key={segment} style={styles.track}>
          <Fill progress={progress} segment={segment} />
        </View>
      ))}
    </View>
  );
}

function Fill({ progress, segment }: { progress: SharedValue<number>; segment: number }) {
  const width = useAnimatedStyle(() => ({
    width: `${interpolate(progress.value, [segment, segment + 1], [0, 100], 'clamp')}%`,
  }));
  return <Animated.View style={[styles.fill, width]} testID={`${BarTestID}-${segment}`} />;
}
