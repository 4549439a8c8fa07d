// Filled next.
import type { GestureResponderEvent, StyleProp, TextStyle, ViewStyle } from 'react-native';

export type TextButtonSize = 'small' | 'medium' | 'large' | 'body' | 'bodySmBold';

export interface TextButtonProps {
  /** The label, also for screen readers. */
  title?: string;
  onPress?: (event: GestureResponderEvent) => void;
  disabled?: boolean;
  /** The colours for green surfaces. */
  onColor?: boolean;
  /** "large" when absent. */
  textSize?: TextButtonSize;
  underlined?: boolean;
  /** Lets a long label wrap. */
  multiline?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Layout of the label. Its type and colour come from the inputs above. */
  labelStyle?: StyleProp<TextStyle>;
  /** Style of the box inside the button; not for `multiline`. */
  contentStyle?: StyleProp<ViewStyle>;
  /** Off inside a row that is a button itself. */
  accessible?: boolean;
  /** "TextButton_container" when absent. */
  testID?: string;
}

export function TextButton(_props: TextButtonProps) {
  return null;
}
