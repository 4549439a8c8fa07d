import type { ColorValue, GestureResponderEvent, ViewProps } from 'react-native';

/** What every drawing of the set takes. */
export interface IconDrawingProps extends Omit<ViewProps, 'children' | 'hitSlop'> {
  width?: number | string;
  height?: number | string;
  /** Brand logos, payment cards and check boxes keep their own colours whatever this says. */
  color?: ColorValue;
  onPress?: (event: GestureResponderEvent) => void;
}
