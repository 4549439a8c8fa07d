// Filled next.
import type { StyleProp, ViewStyle } from 'react-native';

import type { ModalId } from '@/foundation/constants';

export interface LoadingModalProps {
  /** "loadingModal" when absent. */
  id?: ModalId;
  containerStyle?: StyleProp<ViewStyle>;
}

/** Covers the screen while a call runs. */
export function LoadingModal(_props: LoadingModalProps) {
  return null;
}
