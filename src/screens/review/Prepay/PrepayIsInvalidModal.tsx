/*
 * Shows a payment error with two ways out. OK and the close icon only hide the modal, while the
 * other button also changes the booking to paying later, with the loader around that call.
 */
import { Modal } from '@/design-system';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { payWith } from '@/services/booking/car-changes';
import { hideModal } from '@/state/app-slices';
import { ChargeTypeConsts } from '@/state/constants/booking';

export const PrepayIsInvalidModalIds = {
  okCta: 'prepayIsInvalidModalOk',
  payLaterCta: 'prepayIsInvalidModalPayLater',
} as const;

interface PrepayIsInvalidModalProps {
  /** "prepayIsInvalid" when absent. */
  id?: ModalId;
}

/** Says that the card was refused, and offers to pay later. */
export function PrepayIsInvalidModal({ id = ModalIds.prepayIsInvalid }: PrepayIsInvalidModalProps) {
  const underLoader = useCallUnderLoader();
  // Uses the id that was passed in, so an instance with its own id hides itself and not the
  // default one.
  const close = () => hideModal(id);
  const payLater = () => {
    // The modal goes before the call starts, and nothing here brings it back if the call fails.
    close();
    return underLoader(async () => {
      // Awaited, so the callback ends when payWith does and a failure reaches underLoader.
      await payWith(ChargeTypeConsts.PAYLATER);
    });
  };
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('alert_service_error_title')} />
      <Modal.Description title={tx('hosted_prepay_page_error_text')} />
      <Modal.Button label={tx('error_modal_ok_cta')} onPress={close} testID={PrepayIsInvalidModalIds.okCta} />
      <Modal.Button
        variant="secondary"
        label={tx('hosted_prepay_page_error_pay_later_cta')}
        onPress={payLater}
        testID={PrepayIsInvalidModalIds.payLaterCta}
      />
    </Modal.Root>
  );
}
