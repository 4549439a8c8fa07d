import type { StyleProp, ViewStyle } from 'react-native';

import { Modal } from '@/design-system';
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

interface ExpiredDLModalProps {
  /** "checkInExpiredDL" when absent. */
  modalId?: ModalId;
  containerStyle?: StyleProp<ViewStyle>;
  /** Of the view around the message. */
  descriptionStyle?: StyleProp<ViewStyle>;
  /** It also has to hide the modal, which the button does by itself without it. */
  onPressClose?: () => void;
}

/** Tells that the driver's licence has expired. Only its button leads on. */
export function ExpiredDLModal({
  modalId = ModalIds.checkInExpiredDL,
  containerStyle,
  descriptionStyle,
  onPressClose = () => hideModal(modalId),
}: ExpiredDLModalProps) {
  return (
    <Modal.Root id={modalId} containerStyle={[errorModalStyles.heightCap, containerStyle]}>
      <Modal.Title title={tx('alert_service_error_title')} />
      <Modal.Description noFocus customContainerStyle={descriptionStyle} />
      <Modal.Button label={tx('alert_service_error_okay')} onPress={onPressClose} />
    </Modal.Root>
  );
}
