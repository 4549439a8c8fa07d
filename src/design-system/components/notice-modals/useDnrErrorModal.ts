// Filled next.
import type { ModalId } from '@/foundation/constants';

export function useDnrErrorModal(_modal: {
  onPressDnrContinueCta: () => void;
  contactUs: string;
  modalId: ModalId;
}) {
  return {
    onContactUsPress: async (): Promise<void> => {},
    onContinuePress: (): void => {},
    onClosePress: (): void => {},
  };
}
