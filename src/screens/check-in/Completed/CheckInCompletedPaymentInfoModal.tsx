/*
 * Shows the payment policy as HTML in a modal with a title and a close button. It is mounted along
 * with the completed page and opened from there by its modal ID.
 */
import { Modal } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';
import { PolicyText } from '../shared/payment/PolicyText';

export const CheckInCompletedPaymentInfoModalTestIDs = {
  title: 'CheckInCompletedPaymentInfoModalTitle',
  close: 'CheckInCompletedPaymentInfoModalClose',
} as const;

/** What the branch asks of the payment, in the server's words. */
export function CheckInCompletedPaymentInfoModal({ description }: { description: string }) {
  // Root and close button must name the same ID that onPaymentInfoPress passes to showModal;
  // otherwise the modal wouldn't open or its button would close another.
  return (
    <Modal.Root id={ModalIds.checkInCompletedPaymentInfoModal}>
      <Modal.Title
        title={tx('check_in_payment_pay_info_modal_title')}
        testId={CheckInCompletedPaymentInfoModalTestIDs.title}
      />
      <PolicyText html={description} />
      <Modal.Button
        label={tx('standard_close_button')}
        testID={CheckInCompletedPaymentInfoModalTestIDs.close}
        onPress={() => hideModalIfShown(ModalIds.checkInCompletedPaymentInfoModal)}
      />
    </Modal.Root>
  );
}
