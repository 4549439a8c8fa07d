import { ModalIds } from '@/foundation/constants';
import { AbandonModal } from '../shared/ConfirmationModal/AbandonModal';

interface ModifyCancelCheckInModalProps {
  /** It also has to hide the modal. */
  onPressClose: () => void;
  onPressContinue: () => void;
}

/** Asks before somebody leaves the check-in to change or cancel the reservation. */
export const ModifyCancelCheckInModal = ({
  onPressClose,
  onPressContinue,
}: ModifyCancelCheckInModalProps) => (
  <AbandonModal
    id={ModalIds.checkInModifyCancelModal}
    onClose={onPressClose}
    onAbandonPress={onPressContinue}
    onResumePress={onPressClose}
  />
);
