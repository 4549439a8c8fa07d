/*
 * Shows an HTML text in a modal with a close control, a title and a continue button. Both ways out
 * run the same handler, so continuing records no consent and just hides the modal.
 */
import { Modal } from '@/design-system';
import { BorderRadiuses } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';
import { PolicyText } from '../shared/payment/PolicyText';

export const PaymentAgreementModalTestIds = {
  title: 'title',
  continue: 'continue',
  closeCta: 'closeCta',
} as const;

/** What the renter agrees to by completing the check-in: the policy of payment, as HTML. */
export function PaymentAgreementModal({ description }: { description: string }) {
  // Must use the id that Modal.Root gets below, since the modal is hidden by id. With another one,
  // both buttons would leave this modal open.
  const close = () => hideModalIfShown(ModalIds.paymentAgreementModal);
  return (
    <Modal.Root id={ModalIds.paymentAgreementModal}>
      <Modal.Close onPress={close} testID={PaymentAgreementModalTestIds.closeCta} />
      <Modal.Title
        closeIcon
        title={tx('check_in_payment_pay_agreement_modal_title')}
        testId={PaymentAgreementModalTestIds.title}
      />
      <PolicyText html={description} />
      <Modal.Button
        label={tx('standard_continue_cta')}
        borderRadius={BorderRadiuses.xLarge}
        onPress={close}
        testID={PaymentAgreementModalTestIds.continue}
      />
    </Modal.Root>
  );
}
