/*
 * Shows one text about vehicle classes with a button that hides it. The `title` prop is the whole
 * content and is drawn as the description, not as a heading.
 */
import { Modal } from '@/design-system';
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { LDTScreenTestIds } from '@/state/constants/screen-test-ids';

const id = ModalIds.ldtVehicleModal;

/** Explains the filter by vehicle class. */
export function LDTVehicleClassInfoModal({ title }: { title: string }) {
  // There is no `Modal.Close` here, so the button must keep hiding the modal.
  return (
    <Modal.Root id={id} containerStyle={errorModalStyles.heightCap}>
      <Modal.Description takesFocus title={title} testId={LDTScreenTestIds.vehClassModalContentTextTestId} />
      <Modal.Button label={tx('one_way_modal_close_cta')} onPress={() => hideModal(id)} />
    </Modal.Root>
  );
}
