/*
 * Renders two modals for a refused e-mail address, mounted side by side and told apart by their
 * ids. They keep no state of their own here: the buttons hand control to the caller, who brings
 * the member back to the e-mail field. The modal for a duplicate address offers a phone call as
 * well.
 */
import { Modal } from '@/design-system/components/modal';
import { ModalIds } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { tx } from '@/localization';

interface EmailRefusedModalsProps {
  /**
   * Passed to `dialNumber` during render; what that returns becomes the press handler.
   */
  contactNumber: string;
  returnToEmail: () => void;
}

/** The server takes the new e-mail address for wrong, or somebody else has it. */
export function EmailRefusedModals({ contactNumber, returnToEmail }: EmailRefusedModalsProps) {
  return (
    <>
      <Modal.Root id={ModalIds.updateProfileInvalidEmailError}>
        <Modal.Close onPress={returnToEmail} />
        <Modal.Title closeIcon title={tx('invalid_email_error_modal_title')} />
        <Modal.Description />
        <Modal.Button label={tx('invalid_email_error_modal_cta')} onPress={returnToEmail} />
      </Modal.Root>
      <Modal.Root id={ModalIds.updateProfileDuplicatedEmailError}>
        <Modal.Title title={tx('duplicate_email_error_modal_title')} />
        <Modal.Description />
        <Modal.Button label={tx('duplicate_email_error_modal_cta3')} onPress={returnToEmail} />
        <Modal.Button
          variant="secondary"
          label={tx('duplicate_email_error_modal_cta4')}
          onPress={dialNumber(contactNumber)}
        />
      </Modal.Root>
    </>
  );
}
