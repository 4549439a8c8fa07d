import type { CheckboxStatus } from '@/design-system/components/checkbox';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { ModalIds } from '@/foundation/constants';

export interface ConfirmationModalsProps {
  /** What an extra is, in the server's HTML. */
  extrasModal: { title: string; body: string };
  errorMessage: string;
  contactUsModalDescription: string;
  reservationCancellationErrorMessage: string;

  /** "Don't ask me again" */
  modalCheckBoxStatus: CheckboxStatus;
  handleModalCheckBoxStatus: () => void;
  handleConfirmSaveReservation: () => void;
  handleCloseConfirmationModal: () => void;
  handleGotItPress: () => void;

  handleCancelReservation: () => void;
  goToModify: () => void;
  postCheckInModify: () => void;
  postCheckInCancel: () => void;
  onRatePress: () => void;
  onPressPrepayTerms: () => void;
  handleErrorModalDismiss: () => void;
  handleCheckedInReservationCannotBeCancelledModalDismiss: () => void;
}

export const ConfirmationModals = (_props: ConfirmationModalsProps) => (
  <LoadingModal id={ModalIds.confirmationLoader} />
);
