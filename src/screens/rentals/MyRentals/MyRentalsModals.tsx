import { DuplicateEmailModal } from '@/components/DuplicateEmailModal/DuplicateEmailModal';
import { useDuplicateEmailModal } from '@/components/DuplicateEmailModal/useDuplicateEmailModal';
import { DnrErrorModal } from '@/components/NoticeModals';
import { Toast, ToastControl } from '@/design-system';
import { ModalIds, ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { DontSeeMyRentalModal } from '../shared/DontSeeMyRentalModal';
import { styles } from './styles';

interface MyRentalsModalsProps {
  /** The number to call. */
  contactUs: string;
  onPressDnrContinueCta: () => void;
}

export function MyRentalsModals({ contactUs, onPressDnrContinueCta }: MyRentalsModalsProps) {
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
      <ToastControl id={ToastIds.myRentalSignInSuccess}>
        <Toast text={tx('reservation_driver_info_toast')} position="bottom" style={styles.toast} />
      </ToastControl>
    </>
  );
}
