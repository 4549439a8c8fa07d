/*
 * Warns before a prepaid booking is changed and offers to continue or to keep the booking as it
 * is. The two buttons call the parent's handlers and do not hide the modal themselves; only the
 * close icon does that here.
 */
import { Modal } from '@/design-system';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';

export const PrepayModifyConfirmationModalTestIds = {
  closeIcon: 'prepayModifyConfirmCloseIcon',
  continueCta: 'prepayModifyConfirmationModalContinueBtn',
  cancelCta: 'prepayModifyConfirmationModalCancelBtn',
} as const;

interface PrepayModifyConfirmationModalProps {
  /** "prepayModifyConfirmation" when absent. */
  id?: ModalId;
  /**
   * The modal is still shown when this runs.
   */
  onContinue: () => void;
  /**
   * Belongs to the secondary button only. The close icon hides the modal by its ID without calling
   * this, so a caller does not hear of every dismissal here.
   */
  onCancel: () => void;
}

/** Says what becomes of the money before a paid booking is changed. */
export const PrepayModifyConfirmationModal = ({
  id = ModalIds.prepayModifyConfirmation,
  onContinue,
  onCancel,
}: PrepayModifyConfirmationModalProps) => (
  <Modal.Root id={id}>
    <Modal.Close
      onPress={() => hideModalIfShown(id)}
      testID={PrepayModifyConfirmationModalTestIds.closeIcon}
    />
    <Modal.Title closeIcon title={tx('modify_reservation_prepay_dialog_title')} />
    <Modal.Description title={tx('modify_reservation_prepay_dialog_text')} />
    <Modal.Button
      label={tx('modify_reservation_prepay_dialog_continue')}
      onPress={onContinue}
      testID={PrepayModifyConfirmationModalTestIds.continueCta}
    />
    <Modal.Button
      variant="secondary"
      label={tx('modify_reservation_prepay_dialog_keep_current')}
      onPress={onCancel}
      testID={PrepayModifyConfirmationModalTestIds.cancelCta}
    />
  </Modal.Root>
);
