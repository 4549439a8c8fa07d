// Filled next.
import type { ModalId } from '@/foundation/constants';

export interface DeepLinkErrorModalProps {
  /** "deepLinkError" when absent. */
  modalId?: ModalId;
  title?: string;
  buttonLabel?: string;
  /** Runs after the modal is hidden. */
  dismiss: () => void;
}

export function DeepLinkErrorModal(_props: DeepLinkErrorModalProps) {
  return null;
}
