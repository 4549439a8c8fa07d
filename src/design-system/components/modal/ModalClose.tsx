// Filled next.
import type { GestureResponderEvent } from 'react-native';

export interface ModalCloseProps {
  onPress?: (event: GestureResponderEvent) => void;
  /** Keeps room below the icon when no title follows. */
  noTitle?: boolean;
  testID?: string;
}

export function ModalClose(_props: ModalCloseProps) {
  return null;
}
