import { DuplicateEmailModal } from '@/components/DuplicateEmailModal/DuplicateEmailModal';
import { useDuplicateEmailModal } from '@/components/DuplicateEmailModal/useDuplicateEmailModal';
import { DnrErrorModal } from '@/components/NoticeModals';
import { Toast, ToastControl } from '@/design-system';
import { DefaultErrorModal } from '@/design-system/components/error-modals';
import { LoadingModal } from '@/design-system/components/loading-modal';
import { ModalIds, ToastIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { DontSeeMyRentalModal } from '../shared/DontSeeMyRentalModal';
import { styles } from './styles';

export interface MyRentalsModalsProps {
  /** The number to call. */
  contactUs: string;
  errorMessage: string;
  onPressDnrContinueCta: () => void;
}

export function MyRentalsModals({ contactUs, errorMessage, onPressDnrContinueCta }: MyRentalsModalsProps) {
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
      <LoadingModal id={ModalIds.myRentalLoadingModal} />
      <DefaultErrorModal modalId={ModalIds.myRentalDefaultError} errorMessage={errorMessage} />
    </>
  );
}
