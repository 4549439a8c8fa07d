// Filled next.
import type { StyleProp, ViewStyle } from 'react-native';

import type { ModalId } from '@/foundation/constants';

export interface NetworkErrorModalProps {
  /** "networkErrorModal" when absent. */
  modalId?: ModalId;
  /** Hides the modal when absent. */
  onPressClose?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  descriptionStyle?: StyleProp<ViewStyle>;
}

export function NetworkErrorModal(_props: NetworkErrorModalProps) {
  return null;
}
