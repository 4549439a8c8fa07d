/*
 * Confirms a return with a fixed text and leaves nothing to decide: the close icon and the button
 * share one handler, which hides the modal.
 */
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { Modal } from '@/design-system/components/modal';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

/**
 * Title and Description take theirs as testId, Root as containerTestID, and the two controls as
 * testID.
 */
export const ReturnConfirmedModalTestIds = {
  container: 'returnConfirmedModalContainer',
  closeCta: 'returnConfirmedModalCloseCta',
  title: 'returnConfirmedModalTitle',
  description: 'returnConfirmedModalDescription',
  gotItCta: 'returnConfirmedModalGotItCta',
} as const;

/**
 * An owner that shows the modal under another id has to pass that id, as it serves for showing and
 * for hiding.
 */
interface ReturnConfirmedModalProps {
  /** "dashboardReturnConfirmedModal" when absent. */
  modalId?: ModalId;
}

/**
 * It takes no callback, so it doesn't tell the owner that the user has closed it.
 */
export function ReturnConfirmedModal({
  modalId = ModalIds.dashboardReturnConfirmedModal,
}: ReturnConfirmedModalProps) {
  const close = () => hideModal(modalId);
  // The cap on the height is fixed here, while DnrErrorModal lets its owner take it off.
  return (
    <Modal.Root
      id={modalId}
      containerStyle={errorModalStyles.heightCap}
      containerTestID={ReturnConfirmedModalTestIds.container}
    >
      <Modal.Close onPress={close} testID={ReturnConfirmedModalTestIds.closeCta} />
      <Modal.Title
        closeIcon
        title={tx('return_confirmed_modal_heading')}
        testId={ReturnConfirmedModalTestIds.title}
      />
      <Modal.Description
        title={tx('return_confirmed_modal_body')}
        testId={ReturnConfirmedModalTestIds.description}
      />
      <Modal.Button
        label={tx('standard_button_gotit')}
        onPress={close}
        testID={ReturnConfirmedModalTestIds.gotItCta}
      />
    </Modal.Root>
  );
}
