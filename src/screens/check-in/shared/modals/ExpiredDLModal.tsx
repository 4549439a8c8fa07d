import type { StyleProp, ViewStyle } from 'react-native';

import type { ModalId } from '@/foundation/constants';

export interface ExpiredDLModalProps {
  errorMessage?: string;
  /** "checkInExpiredDL" when absent. */
  modalId?: ModalId;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the view around the message. */
  descriptionStyle?: StyleProp<ViewStyle>;
  /** It also has to hide the modal, which the button does by itself without it. */
  onPressClose?: () => void;
}

/** Tells that the driver's licence has expired. Only its button leads on. */
export function ExpiredDLModal(_props: ExpiredDLModalProps) {
  return null;
}
