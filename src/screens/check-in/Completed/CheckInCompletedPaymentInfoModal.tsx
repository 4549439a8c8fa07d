import { useWindowDimensions } from 'react-native';

import { Modal } from '@/design-system';
import { KWebView } from '@/design-system/components/html-view';
import { Padding } from '@/design-system/theme';
import { HTMLRenderTagStyles, ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';

export const CheckInCompletedPaymentInfoModalTestIDs = {
  title: 'CheckInCompletedPaymentInfoModalTitle',
  close: 'CheckInCompletedPaymentInfoModalClose',
} as const;

/** What the branch asks of the payment, in the server's words. */
export function CheckInCompletedPaymentInfoModal({ description }: { description: string }) {
  const { width } = useWindowDimensions();
  return (
    <Modal.Root id={ModalIds.checkInCompletedPaymentInfoModal}>
      <Modal.Title
        title={tx('check_in_payment_pay_info_modal_title')}
        testId={CheckInCompletedPaymentInfoModalTestIDs.title}
      />
      <KWebView
        source={{ html: description }}
        contentWidth={width - 2 * Padding.large}
        tagsStyles={HTMLRenderTagStyles.checkinPaymentInfoModal}
      />
      <Modal.Button
        label={tx('standard_close_button')}
        testID={CheckInCompletedPaymentInfoModalTestIDs.close}
        onPress={() => hideModalIfShown(ModalIds.checkInCompletedPaymentInfoModal)}
      />
    </Modal.Root>
  );
}
