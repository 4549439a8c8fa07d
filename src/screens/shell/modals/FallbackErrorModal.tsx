// Filled next.
import type { StyleProp, ViewStyle } from 'react-native';

import type { ModalId } from '@/foundation/constants';
import type { ErrorMessages } from './error-messages';

export interface FallbackErrorModalProps {
  errorDataSubscription: ErrorMessages;
  /** "mainFallbackErrorModal" when absent. */
  modalId?: ModalId;
  title?: string;
  buttonLabel?: string;
  /** Hides the modal when absent. */
  onPressClose?: () => void;
  isForceVisible?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  descriptionStyle?: StyleProp<ViewStyle>;
}

export function FallbackErrorModal(_props: FallbackErrorModalProps) {
  return null;
}
