import { interpolate, useAnimatedStyle, type SharedValue } from 'react-native-reanimated';

interface PickerItem {
  /** How far the wheel is scrolled. */
  offsetY: SharedValue<number>;
  index: number;
  itemHeight: number;
}

/** The rows fade and shrink away from the middle: these are the looks from three rows above it to three below. */
const distances = [-3, -2, -1, 0, 1, 2, 3];
const opacityRange = [0.1, 0.2, 0.3, 1, 0.3, 0.2, 0.1];
const scaleRange = [0.3, 0.5, 0.8, 1, 0.8, 0.5, 0.3];

export function usePickerItem({ offsetY, index, itemHeight }: PickerItem) {
  const animatedViewStyles = useAnimatedStyle(() => rowLook(offsetY.value / itemHeight - index));
  return { animatedViewStyles };
}

/** How a row looks at a distance from the middle, counted in rows. */
export function rowLook(distance: number) {
  'worklet';
  return {
    opacity: interpolate(distance, distances, opacityRange, 'clamp'),
    transform: [{ scale: interpolate(distance, distances, scaleRange, 'clamp') }],
  };
}
