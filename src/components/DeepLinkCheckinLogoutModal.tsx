/*
 * Draws a modal with a title, a text and one button, all worded through the localization. The
 * caller owns the rest: what a press does and when the button shows that it is loading. The
 * modal's id also begins each test ID, so another `modalId` changes them all.
 */
import { Modal } from '@/design-system';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';

interface DeepLinkCheckinLogoutModalProps {
  /** "deepLinkCheckinLogout" when absent. */
  modalId?: ModalId;
  /**
   * Runs on a press of the button; the component itself does nothing more then.
   */
  onDismissPress: () => void;
  isLoading?: boolean;
}

/** The check-in belongs to somebody else than the member. They sign out and open their link again. */
export function DeepLinkCheckinLogoutModal({
  modalId = ModalIds.deepLinkCheckinLogout,
  onDismissPress,
  isLoading = false,
}: DeepLinkCheckinLogoutModalProps) {
  return (
    <Modal.Root id={modalId} maxHeight="90%" testID={`${modalId}_modalBody`}>
      <Modal.Title title={tx('reservation_does_not_match_modal_header')} testId={`${modalId}_modalTitle`} />
      <Modal.Description
        noFocus
        title={tx('reservation_does_not_match_modal_body')}
        testId={`${modalId}_modalDescription`}
      />
      <Modal.Button
        label={tx('reservation_does_not_match_modal_cta')}
        loading={isLoading}
        onPress={onDismissPress}
        testID={`${modalId}_modalButton`}
      />
    </Modal.Root>
  );
}
