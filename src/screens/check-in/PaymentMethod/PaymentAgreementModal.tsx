import { useWindowDimensions } from 'react-native';

import { Modal } from '@/design-system';
import { KWebView } from '@/design-system/components/html-view';
import { BorderRadiuses, Padding } from '@/design-system/theme';
import { HTMLRenderTagStyles, ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';

export const PaymentAgreementModalTestIds = {
  title: 'title',
  continue: 'continue',
  closeCta: 'closeCta',
} as const;

/** What the renter agrees to by completing the check-in: the policy of payment, as HTML. */
export function PaymentAgreementModal({ description }: { description: string }) {
  const { width } = useWindowDimensions();
  const close = () => hideModalIfShown(ModalIds.paymentAgreementModal);
  return (
    <Modal.Root id={ModalIds.paymentAgreementModal}>
      <Modal.Close onPress={close} testID={PaymentAgreementModalTestIds.closeCta} />
      <Modal.Title
        closeIcon
        title={tx('check_in_payment_pay_agreement_modal_title')}
        testId={PaymentAgreementModalTestIds.title}
      />
      <KWebView
        source={{ html: description }}
        contentWidth={width - 2 * Padding.large}
        tagsStyles={HTMLRenderTagStyles.checkinPaymentInfoModal}
      />
      <Modal.Button
        label={tx('standard_continue_cta')}
        borderRadius={BorderRadiuses.xLarge}
        onPress={close}
        testID={PaymentAgreementModalTestIds.continue}
      />
    </Modal.Root>
  );
}
