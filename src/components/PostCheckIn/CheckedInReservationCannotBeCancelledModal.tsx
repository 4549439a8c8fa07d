/*
 * Fills the shared `ContactUsModal` with the texts for this case and the number it is given. It
 * has no state and leaves what follows its dismissal to the caller.
 */
import { ContactUsModal } from '@/design-system/components/error-modals';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';

interface CheckedInReservationCannotBeCancelledModalProps {
  /** The number to call. */
  phoneNumber: string;
  /**
   * `PostCheckInModals` hides the modal by its id here and then blocks further changes to the
   * booking.
   */
  onModalDismissed: () => void;
}

/** The server cancels this booking only by phone. */
export const CheckedInReservationCannotBeCancelledModal = ({
  phoneNumber,
  onModalDismissed,
}: CheckedInReservationCannotBeCancelledModalProps) => (
  <ContactUsModal
    modalId={ModalIds.checkedInReservationCannotBeCancelledModal}
    contactUs={phoneNumber}
    modalTitle={tx('pcc_cancel_redemption_res_modal_title')}
    description={tx('pcc_cancel_redemption_res_modal_message')}
    callUsTitle={tx('pcc_cancel_redemption_res_modal_call_cta')}
    closeTitle={tx('pcc_cancel_redemption_res_modal_close_cta')}
    onModalDismissed={onModalDismissed}
  />
);
