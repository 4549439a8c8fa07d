/*
 * Shows each message of the server as a paragraph of its own, with a close icon and a button that
 * may lead to different places.
 */
import type { ServiceMessage } from '@/client-library/records';
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { Modal } from '@/design-system/components/modal';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';

interface MultipleErrorsModalProps {
  modalId: ModalId;
  /**
   * Shown in the order given. The index is part of the key because a code may come twice: two
   * messages with code A get the keys 0A and 1A.
   */
  errorMessages: readonly ServiceMessage[];
  onPressClose: () => void;
  onPressButton: () => void;
}

/** Lists all that the server minds. */
export const MultipleErrorsModal = ({
  modalId,
  errorMessages,
  onPressClose,
  onPressButton,
}: MultipleErrorsModalProps) => (
  <Modal.Root id={modalId} containerStyle={errorModalStyles.heightCap}>
    <Modal.Close onPress={onPressClose} />
    <Modal.Title closeIcon title={tx('alert_service_error_title')} />
    {errorMessages.map(({ code, message }, index) => (
      <Modal.Description key={`${index}${code}`} title={message} />
    ))}
    <Modal.Button label={tx('alert_service_error_okay')} onPress={onPressButton} />
  </Modal.Root>
);
