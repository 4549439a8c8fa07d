// Filled next.
import type { StyleProp, ViewStyle } from 'react-native';

export interface ModalWebViewProps {
  /** HTML. */
  content: string;
  /** Leaves the screen reader's focus where it is. */
  noFocus?: boolean;
  webViewStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

export function ModalWebView(_props: ModalWebViewProps) {
  return null;
}
