/*
 * Shows the dialog that asks whether to leave the enrolment. Confirming is passed to the caller,
 * while closing and cancelling only hide the dialog and leave the form as it is.
 */
import { Modal } from '@/design-system/components/modal';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { RemoveSCAccountTestIds as testIds } from './styles';

/** Asks before all that was typed is lost. */
export function RemoveSCAccountModal({ onPressConfirm }: { onPressConfirm: () => void }) {
  // Shared by the close control and the cancel button. The confirm button doesn't use it, so what
  // happens to the dialog after a confirmation is up to `onPressConfirm`.
  const close = () => hideModal(ModalIds.removeSCAccount);
  return (
    <Modal.Root id={ModalIds.removeSCAccount} testID={testIds.container}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('enroll_exit_dialog_title')} />
      <Modal.Description noFocus title={tx('enroll_exit_dialog_message')} />
      <Modal.Button
        label={tx('enroll_exit_dialog_confirm_action')}
        onPress={onPressConfirm}
        testID={testIds.confirm}
      />
      <Modal.Button
        variant="secondary"
        label={tx('enroll_exit_dialog_cancel_action')}
        onPress={close}
        testID={testIds.close}
      />
    </Modal.Root>
  );
}
