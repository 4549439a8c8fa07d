/*
 * Help for a scan that takes too long, shown by its modal id, with a choice between giving up and
 * going on. It keeps no state and leaves both outcomes to its callbacks.
 */
import { Modal } from '@/design-system';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';

interface TroubleScanningModalProps {
  /** "troubleScanningDL" when absent. */
  id?: ModalId;
  /** Gives up. */
  onClose: () => void;
  /** Scans on. */
  onContinue: () => void;
}

export function TroubleScanningModal({
  id = ModalIds.troubleScanningDL,
  onClose,
  onContinue,
}: TroubleScanningModalProps) {
  // The close icon counts as continuing, so dismissing the help does not end the scan.
  return (
    <Modal.Root id={id}>
      <Modal.Close onPress={onContinue} testID="troubleScanningModalCloseButton" />
      <Modal.Title closeIcon title={tx('dl_scanning_issue_title')} />
      <Modal.Description title={tx('dl_scanning_issue_body')} />
      <Modal.Button label={tx('standard_cancel_button_title')} onPress={onClose} />
      <Modal.Button variant="secondary" label={tx('standard_continue_cta')} onPress={onContinue} />
    </Modal.Root>
  );
}
