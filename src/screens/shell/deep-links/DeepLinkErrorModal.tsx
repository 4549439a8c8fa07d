import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { hideModal } from '@/foundation/app-slices';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { useAppSelector } from '@/foundation/use-app-selector';
import { selectDeeplinkErrorMessage } from '@/state/selectors/app-ui';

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
  const message = useAppSelector(selectDeeplinkErrorMessage) ?? '';
  const onPressClose = () => {
    hideModal(modalId);
    dismiss();
  };
  return (
    <DefaultErrorModal {...texts} modalId={modalId} errorMessage={message} onPressClose={onPressClose} />
  );
}
