/*
 * Asks for confirmation before the session ends: the main button cancels, and the secondary one
 * starts the sign-out.
 */
import { Modal } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { handleSignOut } from '@/services/session';
import { hideModal } from '@/state/app-slices';

/**
 * Shared by the close control and the cancel button, so both leave the session untouched. The
 * sign-out button does not call it.
 */
const close = () => hideModal(ModalIds.signOut);

export function SignOutModal() {
  return (
    <Modal.Root id={ModalIds.signOut} backgroundColor={Colors.primaryBlackTransparent2}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('signout_confirmation_text')} />
      <Modal.Button label={tx('signout_confirmation_cancel_button')} onPress={close} />
      <Modal.Button
        variant="secondary"
        label={tx('signout_confirmation_signout_button')}
        onPress={() => void handleSignOut()}
      />
    </Modal.Root>
  );
}
