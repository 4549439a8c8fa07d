/*
 * Shows the return instructions of the branch where a rental is due, with HTML tags removed. The
 * rental is read from the store first, as its return location is what the instructions are
 * selected by.
 */
import { Modal } from '@/design-system';
import { ModalIds } from '@/foundation/constants';
import { removeHtmlTag } from '@/foundation/texts';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';
import { selectActiveRental } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';
import { selectReturnInstructions } from './return-instructions';

interface ReturnInstructionModalProps {
  /** The same as on the card that opens it. */
  rentalAgreement: string;
  /**
   * Must match the card's flag too, since it takes part in finding the rental.
   */
  isFromDeeplink?: boolean;
  /** After it was closed. */
  onDismiss?: () => void;
}

/** What to do when the branch is closed at the return. */
export function ReturnInstructionModal({
  rentalAgreement,
  isFromDeeplink = false,
  onDismiss,
}: ReturnInstructionModalProps) {
  // Only the branch is needed from the rental; its id leads to the text in the next line.
  const { returnLocationId } = useAppSelector(selectActiveRental(rentalAgreement, isFromDeeplink));
  const instructions = useAppSelector(selectReturnInstructions(returnLocationId));
  // Shared by the close control and the button, so `onDismiss` is called whichever of them is
  // pressed.
  const close = () => {
    hideModal(ModalIds.dashboardReturnInstructionModal);
    onDismiss?.();
  };

  return (
    <Modal.Root id={ModalIds.dashboardReturnInstructionModal} maxHeight="90%">
      <Modal.Close onPress={close} />
      <Modal.Title closeIcon title={tx('after_hours_return_modal_title')} />
      <Modal.Description title={removeHtmlTag(instructions)} />
      <Modal.Button label={tx('standard_button_gotit')} onPress={close} />
    </Modal.Root>
  );
}
