/*
 * Draws the shared error modal with the message that the store keeps for a failed link, while
 * title and button label pass through from the caller. Closing hides the modal first and then runs
 * the caller's own step.
 */
import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { hideModal } from '@/state/app-slices';
import { selectDeeplinkErrorMessage } from '@/state/selectors/app-ui';
import { useAppSelector } from '@/state/use-app-selector';

export interface DeepLinkErrorModalProps {
  /** "deepLinkError" when absent. */
  modalId?: ModalId;
  title?: string;
  buttonLabel?: string;
  /** Runs after the modal is hidden. */
  dismiss: () => void;
}

/** Says why a link could not be opened. */
export function DeepLinkErrorModal({
  modalId = ModalIds.deepLinkError,
  dismiss,
  ...texts
}: DeepLinkErrorModalProps) {
  // The selector may give nothing, and the modal then gets an empty text.
  const message = useAppSelector(selectDeeplinkErrorMessage) ?? '';
  const onPressClose = () => {
    hideModal(modalId);
    dismiss();
  };
  return (
    <DefaultErrorModal {...texts} modalId={modalId} errorMessage={message} onPressClose={onPressClose} />
  );
}
