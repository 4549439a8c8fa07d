/*
 * Draws the modal that asks whether a trip is for business or leisure, and passes the answer on
 * through one handler for each button.
 */
import { Modal } from '@/design-system';
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { LDTScreenTestIds } from '@/state/constants/screen-test-ids';

/**
 * The same id opens the modal from the store and closes it, so Root and hideModal have to share
 * it.
 */
const id = ModalIds.ldtTravelPurposeModal;

/**
 * The buttons do not close the modal themselves, so each handler has to hide it as well as store
 * the purpose. The close button hides it without calling either, and no purpose is set.
 */
interface LDTTravelPurposeModalProps {
  handleBusinessTravel: () => void;
  handleLeisureTravel: () => void;
}

/** Asked by accounts whose rates differ between the two. */
export function LDTTravelPurposeModal({
  handleBusinessTravel,
  handleLeisureTravel,
}: LDTTravelPurposeModalProps) {
  return (
    <Modal.Root id={id} containerStyle={errorModalStyles.heightCap}>
      <Modal.Close onPress={() => hideModal(id)} />
      <Modal.Title
        closeIcon
        title={tx('info_modal_travel_purpose_title')}
        testId={LDTScreenTestIds.promoCodeTitleTextTestId}
      />
      <Modal.Button label={tx('info_modal_travel_purpose_first_button')} onPress={handleBusinessTravel} />
      <Modal.Button label={tx('info_modal_travel_purpose_second_button')} onPress={handleLeisureTravel} />
    </Modal.Root>
  );
}
