/*
 * Lays out the notice that no preferred class is bookable, while `useVehClassNotAvailableModal`
 * supplies the texts and the handlers. `useContinue` opens it when none of the preferred classes
 * is available or on request.
 */
import { Modal } from '@/design-system';
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import {
  useVehClassNotAvailableModal,
  type VehicleClassNotAvailableModalProps,
} from './useVehClassNotAvailableModal';

/** None of the classes that the renter prefers can be had. */
export function VehicleClassNotAvailableModal(props: VehicleClassNotAvailableModalProps) {
  // The props go to the hook untouched, so a new prop needs a change there and in `LDTScreen`, not
  // in this layout.
  const modal = useVehClassNotAvailableModal(props);
  return (
    <Modal.Root id={ModalIds.ldtVehicleClassNotAvailableModal} containerStyle={errorModalStyles.heightCap}>
      <Modal.Close onPress={modal.onClose} />
      <Modal.Title closeIcon title={modal.vehicleClassModalTitle} />
      <Modal.Description noFocus title={modal.vehicleClassModalBody} />
      <Modal.Button label={tx('alert_continue_button_title')} onPress={modal.onNotAvailableClassContinue} />
      <Modal.Button
        variant="secondary"
        label={modal.vehicleClassModalCta2Label}
        onPress={modal.handleSecondaryButtonPress}
      />
    </Modal.Root>
  );
}
