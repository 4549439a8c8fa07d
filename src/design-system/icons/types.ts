import type { ColorValue, GestureResponderEvent, ViewProps } from 'react-native';

/** What every drawing of the set takes. */
export interface IconDrawingProps extends Omit<ViewProps, 'children'> {
  width?: number | string;
  height?: number | string;
  /** Brand logos and other coloured artwork keep their own colours without it. */
  color?: ColorValue;
  onPress?: (event: GestureResponderEvent) => void;
}
