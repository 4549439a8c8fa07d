/*
 * Tells the renter that the server refused the code or the age, and offers the branch's phone
 * line. `useContinue` opens it by its id for an invalid contract and for an age below the minimum,
 * and sends the server's message along, so the description is given no text here.
 */
import { Modal } from '@/design-system';
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { ModalIds } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { LDTScreenTestIds } from '@/state/constants/screen-test-ids';

/**
 * The id under which `useContinue` shows this modal, so drawing and hiding must use the same one.
 */
const id = ModalIds.ldtAgeOrPromoCodeErrorModal;
const close = () => hideModal(id);

/** The code is not valid, or the renter too young. Support may know a way. */
export function LDTInvalidPromoCodeOrAgeModal({ contactUs }: { contactUs: string }) {
  // `dialNumber` runs while this is drawn, and its result is the press handler. Calling support
  // does not go through `close`.
  return (
    <Modal.Root id={id} containerStyle={errorModalStyles.heightCap}>
      <Modal.Close onPress={close} />
      <Modal.Title
        closeIcon
        title={tx('alert_service_error_title')}
        testId={LDTScreenTestIds.promoCodeTitleTextTestId}
      />
      <Modal.Description noFocus testId={LDTScreenTestIds.promoCodeDescriptionTestId} />
      <Modal.Button label={tx('alert_service_error_cancel')} onPress={close} />
      <Modal.Button
        variant="secondary"
        label={tx('alert_service_error_callus')}
        onPress={dialNumber(contactUs)}
      />
    </Modal.Root>
  );
}
