/*
 * Puts the three dialogs of the rentals page next to each other. Nothing here decides when one
 * appears: other code opens them with showModal and their ids, and the handlers passed in do what
 * follows.
 */
import { DuplicateEmailModal } from '@/components/DuplicateEmailModal/DuplicateEmailModal';
import { useDuplicateEmailModal } from '@/components/DuplicateEmailModal/useDuplicateEmailModal';
import { DnrErrorModal } from '@/components/NoticeModals';
import { ModalIds } from '@/foundation/constants';
import { DontSeeMyRentalModal } from '../shared/DontSeeMyRentalModal';

interface MyRentalsModalsProps {
  /** The number to call. */
  contactUs: string;
  onPressDnrContinueCta: () => void;
}

export function MyRentalsModals({ contactUs, onPressDnrContinueCta }: MyRentalsModalsProps) {
  // Two values are taken out because the modal knows them under other names, disabled and
  // onDismissModal; the rest goes to it as it is.
  const { disabledCTA, handleCloseDupeEmailModal, ...duplicateEmail } = useDuplicateEmailModal();
  return (
    <>
      <DnrErrorModal
        id={ModalIds.myRentalsDnRError}
        contactUs={contactUs}
        onPressDnrContinueCta={onPressDnrContinueCta}
      />
      <DontSeeMyRentalModal contactUs={contactUs} />
      <DuplicateEmailModal
        {...duplicateEmail}
        modalId={ModalIds.dupeEmailMyRentals}
        disabled={disabledCTA}
        onDismissModal={() => void handleCloseDupeEmailModal(ModalIds.dupeEmailMyRentals)}
      />
    </>
  );
}
