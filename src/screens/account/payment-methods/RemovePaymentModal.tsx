/*
 * Shows a confirmation modal with a button to delete and two ways to back out. Backing out hides
 * the modal right here, whereas deletion is left to the caller, who also has to hide the modal
 * afterwards.
 */
import { Modal } from '@/design-system';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

interface RemovePaymentModalProps {
  /**
   * Has to be the id with which the modal is shown, since hiding goes by it too.
   */
  id: ModalId;
  /** Names what would be deleted. */
  title: string;
  description: string;
  /**
   * Affects the delete button only; cancel and close still respond.
   */
  loading: boolean;
  onPressDelete: () => void;
}

/** Asks before a payment method is deleted. */
export function RemovePaymentModal({
  id,
  title,
  description,
  loading,
  onPressDelete,
}: RemovePaymentModalProps) {
  const close = () => hideModal(id);
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={title} />
      <Modal.Description title={description} />
      <Modal.Button
        label={tx('profile_payment_options_delete_action_text')}
        loading={loading}
        onPress={onPressDelete}
      />
      <Modal.Button variant="secondary" label={tx('standard_button_cancel')} onPress={close} />
    </Modal.Root>
  );
}
