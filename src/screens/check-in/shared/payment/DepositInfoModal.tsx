/*
 * Draws a modal with a title, an explanation and a confirming button. It holds no open or closed
 * state of its own: the modal carries the id that `showModal` is called with, and closing goes
 * through the same id. A screen therefore mounts it once and lets others, such as the link in the
 * deposit notice, open it.
 */
import { Modal } from '@/design-system';
import { BorderRadiuses } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';

export const DepositInfoModalTestIDs = {
  container: 'depositInfoModalContainer',
  title: 'depositInfoModalTitle',
  description: 'depositInfoModalDescription',
  closeCta: 'depositInfModalCloseCta',
  closeIcon: 'depositInfoModalCloseIcon',
} as const;

/** Explains the deposit: `showModal(ModalIds.depositInfo)`. */
export function DepositInfoModal() {
  // Shared by the close icon and the button, so both ways out do the same and neither reports a
  // choice to the screen.
  const close = () => hideModalIfShown(ModalIds.depositInfo);
  return (
    <Modal.Root id={ModalIds.depositInfo} testID={DepositInfoModalTestIDs.container}>
      <Modal.Close onPress={close} testID={DepositInfoModalTestIDs.closeIcon} />
      <Modal.Title
        closeIcon
        title={tx('check_in_review_estimated_charges_deposit_info_modal_title')}
        testId={DepositInfoModalTestIDs.title}
      />
      <Modal.Description
        title={tx('check_in_review_estimated_charges_deposit_info_modal_text')}
        testId={DepositInfoModalTestIDs.description}
      />
      <Modal.Button
        label={tx('modal_default_confirmation_title')}
        borderRadius={BorderRadiuses.xLarge}
        onPress={close}
        testID={DepositInfoModalTestIDs.closeCta}
      />
    </Modal.Root>
  );
}
