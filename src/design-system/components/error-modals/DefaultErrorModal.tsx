// Filled next.
import type { StyleProp, ViewStyle } from 'react-native';

import type { ModalId } from '@/foundation/constants';

/** Texts that are absent are those of any error; an empty text shows empty. */
export interface DefaultErrorModalProps {
  /** "defaultError" when absent. */
  modalId?: ModalId;
  title?: string;
  errorMessage?: string;
  buttonLabel?: string;
  /** Hides the modal when absent. */
  onPressClose?: () => void;
  /** `onPressClose` when absent. */
  onPressButton?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  descriptionStyle?: StyleProp<ViewStyle>;
  isForceVisible?: boolean;
}

/** Tells that something went wrong. */
export function DefaultErrorModal(_props: DefaultErrorModalProps) {
  return null;
}
