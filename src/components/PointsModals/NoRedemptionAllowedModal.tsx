/*
 * Shows a fixed text under the id `noRedemptionAllowed`, without props or state of its own. The
 * close icon and the button share `hide`, so both ways out do the same and neither reports
 * anything back.
 */
import { Modal } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

const hide = () => hideModal(ModalIds.noRedemptionAllowed);

/** Tells that nothing of this booking can be paid with points. */
export const NoRedemptionAllowedModal = () => (
  <Modal.Root id={ModalIds.noRedemptionAllowed}>
    <Modal.Close onPress={hide} />
    <Modal.Title closeIcon title={tx('currently_dont_allow_points_unsupported_title')} />
    <Modal.Description title={tx('currently_dont_allow_points_unsupported')} />
    <Modal.Button label={tx('standard_button_gotit')} onPress={hide} />
  </Modal.Root>
);
