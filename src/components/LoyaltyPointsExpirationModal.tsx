import { Modal } from '@/design-system';
import type { ModalId } from '@/foundation/constants';
import { tx } from '@/localization';

interface LoyaltyPointsExpirationModalProps {
  /** Each screen that shows it has an id of its own for it. */
  modalId: ModalId;
  dismissModal: () => void;
}

/** Tells a member whose points expire soon what to do. */
export const LoyaltyPointsExpirationModal = ({
  modalId,
  dismissModal,
}: LoyaltyPointsExpirationModalProps) => (
  <Modal.Root id={modalId}>
    <Modal.Close onPress={dismissModal} />
    <Modal.Title closeIcon title={tx('redemption_expiration_learn_more_modal_title')} />
    <Modal.SubHeader title={tx('redemption_expiration_learn_more_modal_sub_heading')} />
    <Modal.Description title={tx('redemption_expiration_learn_more_modal_message')} />
    <Modal.Button label={tx('redemption_expiration_learn_more_modal_close_cta')} onPress={dismissModal} />
  </Modal.Root>
);
