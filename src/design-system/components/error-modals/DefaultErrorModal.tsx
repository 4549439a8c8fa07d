import type { StyleProp, ViewStyle } from 'react-native';

import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

import { Modal } from '../modal';
import { errorModalStyles } from './styles';

/** A title that is absent or empty is that of any error. */
export interface DefaultErrorModalProps {
  /** "defaultError" when absent. */
  modalId?: ModalId;
  title?: string;
  /** What the modal was shown with when absent or empty, and without that the text of any error. */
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
export function DefaultErrorModal({
  modalId = ModalIds.defaultError,
  title,
  errorMessage,
  buttonLabel = tx('alert_service_error_okay'),
  onPressClose = () => hideModal(modalId),
  onPressButton = onPressClose,
  containerStyle,
  descriptionStyle,
  isForceVisible = false,
}: DefaultErrorModalProps) {
  return (
    <Modal.Root
      id={modalId}
      forceVisible={isForceVisible}
      containerStyle={[errorModalStyles.heightCap, containerStyle]}
      testID={`${modalId}_modalBody`}
    >
      <Modal.Close onPress={onPressClose} testID={`${modalId}_modalClose`} />
      <Modal.Title
        closeIcon
        title={title || tx('alert_service_error_title')}
        testId={`${modalId}_modalTitle`}
      />
      <Modal.Description
        noFocus
        title={errorMessage || undefined}
        customContainerStyle={descriptionStyle}
        testId={`${modalId}_modalDescription`}
      />
      <Modal.Button label={buttonLabel} onPress={onPressButton} testID={`${modalId}_modalButton`} />
    </Modal.Root>
  );
}
