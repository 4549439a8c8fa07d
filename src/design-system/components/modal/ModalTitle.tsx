// Filled next.
import type { StyleProp, TextStyle } from 'react-native';

export interface ModalTitleProps {
  title?: string;
  flexStyle?: StyleProp<TextStyle>;
  /** Leaves room for the close button. */
  closeIcon?: boolean;
  testId?: string;
}

export function ModalTitle(_props: ModalTitleProps) {
  return null;
}
