/*
 * Holds two modals about keeping a booking on the phone: one asks whether to save it, the other
 * explains what saving means. Neither keeps state. The checkbox status comes in from the parent,
 * and the answers go back out through its handlers.
 */
import { Modal } from '@/design-system';
import type { CheckboxStatus } from '@/design-system/components/checkbox';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';

export interface ConfirmSaveReservationModalProps {
  /** "Don't ask me again" */
  modalCheckBoxStatus: CheckboxStatus;
  /**
   * Gets no new value. The parent has to work out the next status and pass it back as
   * modalCheckBoxStatus, or the checkbox will not change.
   */
  handleModalCheckBoxStatus: () => void;
  handleConfirmSaveReservation: () => void;
  /**
   * Serves the close icon and the secondary button alike, so the parent cannot tell one from the
   * other. In the info modal the close icon hides the modal itself, and only its button reaches a
   * handler.
   */
  handleCloseConfirmationModal: () => void;
}

/** Offers guests who leave to keep the booking on the phone. */
export const ConfirmSaveReservationModal = (props: ConfirmSaveReservationModalProps) => (
  <Modal.Root id={ModalIds.confirmSaveReservation}>
    <Modal.Close onPress={props.handleCloseConfirmationModal} />
    <Modal.Title closeIcon title={tx('save_locally_save_in_reservations')} />
    <Modal.Description title={tx('save_locally_save_to_retrieve')} />
    <Modal.Checkbox
      title={tx('save_locally_dont_ask_again')}
      status={props.modalCheckBoxStatus}
      onPress={props.handleModalCheckBoxStatus}
    />
    <Modal.Button label={tx('save_locally_confirm_save')} onPress={props.handleConfirmSaveReservation} />
    <Modal.Button
      variant="secondary"
      label={tx('save_locally_cancel_save')}
      onPress={props.handleCloseConfirmationModal}
    />
  </Modal.Root>
);

/** Says what it means to keep a booking on the phone. */
export const SaveReservationInfoModal = ({ handleGotItPress }: { handleGotItPress: () => void }) => (
  <Modal.Root id={ModalIds.saveReservationInfo}>
    <Modal.Close onPress={() => hideModalIfShown(ModalIds.saveReservationInfo)} />
    <Modal.Title closeIcon title={tx('save_locally_save_in_app_header')} />
    <Modal.Description title={tx('save_locally_save_in_app_info')} />
    <Modal.Button label={tx('standard_button_gotit')} onPress={handleGotItPress} />
  </Modal.Root>
);
