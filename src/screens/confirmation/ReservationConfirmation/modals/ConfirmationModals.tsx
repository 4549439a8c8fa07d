import { PostCheckInModals } from '@/components/PostCheckIn';
import type { CheckboxStatus } from '@/design-system/components/checkbox';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { ModalIds } from '@/foundation/constants';

export interface ConfirmationModalsProps {
  /** What an extra is, in the server's HTML. */
  extrasModal: { title: string; body: string };
  errorMessage: string;
  setErrorMessage: (message: string) => void;
  /** Runs when a booking was cancelled that was checked in. */
  onCancelled: () => void;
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
  onRatePress: () => void;
  onPressPrepayTerms: () => void;
}

export const ConfirmationModals = ({
  errorMessage,
  setErrorMessage,
  onCancelled,
}: ConfirmationModalsProps) => (
  <>
    <LoadingModal id={ModalIds.confirmationLoader} />
    <PostCheckInModals
      loadingModal={ModalIds.confirmationLoader}
      errorMessage={errorMessage}
      setErrorMessage={setErrorMessage}
      onCancelled={onCancelled}
    />
  </>
);
