/*
 * Builds a modal that tells the customer to phone for a longer rental, with the ticket number
 * shown below the explanation and a button that dials. It keeps no state: the caller supplies the
 * texts, and closing goes through the shared hideModal.
 */
import { Modal } from '@/design-system/components/modal';
import { Spacing } from '@/design-system/theme';
import type { ModalId } from '@/foundation/constants';
import { ModalIds } from '@/foundation/constants/modal-ids';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

interface ExtendRentalModalProps {
  /** The number to call. */
  contactUs: string;
  /**
   * Shown exactly as given, with no fallback for an empty text.
   */
  ticketNumber: string;
  /** "extendRentalModal" when absent. */
  id?: ModalId;
  /** Lets the modal fill nine tenths of the height. */
  headerAdjustment?: boolean;
}

/** Tells whom to call for a longer rental. */
export function ExtendRentalModal({
  contactUs,
  ticketNumber,
  id = ModalIds.extendRentalModal,
  headerAdjustment = false,
}: ExtendRentalModalProps) {
  // dialNumber runs while rendering, and what it returns is the press handler, so a new contactUs
  // takes effect with the next render.
  return (
    <Modal.Root id={id} containerStyle={headerAdjustment && { maxHeight: '90%' }}>
      <Modal.Close onPress={() => hideModal()} />
      <Modal.Title closeIcon title={tx('dashboard_current_rental_extend_rental_button_title')} />
      <Modal.Description noFocus title={tx('dashboard_extend_rental_details')} />
      <Modal.Description
        noFocus
        title={tx('dashboard_extend_rental_reservation_title')}
        customContainerStyle={{ marginBottom: Spacing.zero }}
      />
      <Modal.SubHeader title={ticketNumber} />
      <Modal.Button label={tx('standard_button_call')} onPress={dialNumber(contactUs)} />
    </Modal.Root>
  );
}
