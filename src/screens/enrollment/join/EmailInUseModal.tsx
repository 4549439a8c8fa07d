/*
 * Asks somebody whose e-mail address is taken to sign in or to go back to the form. It decides
 * nothing itself: each button calls the handler it was given.
 */
import { Modal } from '@/design-system/components/modal';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';

interface EmailInUseModalProps {
  id: ModalId;
  /**
   * Nothing here hides the modal, so closing it is up to the two handlers.
   */
  handleSignIn: () => void;
  handleBackToEnrollment: () => void;
}

/** Whoever has the e-mail address is a member already, or has mistyped it. */
export const EmailInUseModal = ({ id, handleSignIn, handleBackToEnrollment }: EmailInUseModalProps) => (
  <Modal.Root id={id}>
    <Modal.Title title={tx('duplicate_email_error_modal_title')} />
    <Modal.Description />
    <Modal.Button label={tx('duplicate_email_error_modal_cta1')} onPress={handleSignIn} />
    <Modal.Button
      variant="secondary"
      label={tx('duplicate_email_error_modal_cta2')}
      onPress={handleBackToEnrollment}
    />
  </Modal.Root>
);
