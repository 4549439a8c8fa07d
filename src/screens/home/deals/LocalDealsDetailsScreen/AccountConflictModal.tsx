import { Modal } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';

interface AccountConflictModalProps {
  onConfirmPress: () => void;
  /** Closes the modal, and nothing else. */
  onDeclinePress: () => void;
  onDiscardPress: () => void;
}

/** A member with an account chooses: the deal, or the account's own prices. */
export const AccountConflictModal = ({
  onConfirmPress,
  onDeclinePress,
  onDiscardPress,
}: AccountConflictModalProps) => (
  <Modal.Root id={ModalIds.accountConflict}>
    <Modal.Close onPress={onDeclinePress} />
    <Modal.Title closeIcon title={tx('CID_contract_combination_dialog_title')} />
    <Modal.Description title={tx('CID_contract_combination_dialog_text')} />
    <Modal.Button label={tx('standard_button_yes')} onPress={onConfirmPress} />
    <Modal.Button
      variant="secondary"
      label={tx('CID_contract_combination_dialog_no_button')}
      onPress={onDiscardPress}
    />
  </Modal.Root>
);
