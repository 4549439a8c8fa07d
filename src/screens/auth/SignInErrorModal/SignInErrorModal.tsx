/*
 * Shows the server's description under a fixed service-error title; the close icon calls onClose,
 * and the button calls onConfirm or, without one, onClose too, so a caller with a single handler
 * gets the same result from both.
 */
import { Modal } from '@/design-system';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';

export interface SignInErrorModalProps {
  id: ModalId;
  /** What the server said. */
  description: string;
  onClose: () => void;
  /** `onClose` when absent. */
  onConfirm?: () => void;
}

/** Tells why the server refused a sign-in. */
export function SignInErrorModal({ id, description, onClose, onConfirm = onClose }: SignInErrorModalProps) {
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={onClose} />
      <Modal.Title closeIcon title={tx('alert_service_error_title')} />
      <Modal.Description noFocus title={description} />
      <Modal.Button label={tx('alert_okay_title')} onPress={onConfirm} />
    </Modal.Root>
  );
}
