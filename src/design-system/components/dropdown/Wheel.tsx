// Filled next.
import type { ScrollViewProps, StyleProp, ViewProps, ViewStyle } from 'react-native';

import type { WheelOption } from './useWheelPicker';

export interface WheelProps<Value> {
  /** The row to start on; the first one when there is no choice yet (-1). */
  selectedIndex?: number;
  options?: readonly WheelOption<Value>[];
  /** The wheel has come to rest on this row. */
  onChange?: (index: number) => void;
  /** The value of that row. */
  onValueChange?: (value: Value) => void;
  /** 40 when absent. */
  itemHeight?: number;
  /** Rows above and below the one in the middle, 2 when absent. */
  visibleRest?: number;
  /** "fast" when absent. */
  decelerationRate?: ScrollViewProps['decelerationRate'];
  /** Style of the band around the chosen row. */
  selectedIndicatorStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  containerProps?: ViewProps;
}

export function Wheel<Value>(_props: WheelProps<Value>) {
  return null;
}
