/*
 * Shows an account error in a modal with two texts: the first in the error colour with a caution
 * icon, the second a fixed explanation. The close icon and the button do the same, hiding the
 * modal by its id.
 */
import { Modal } from '@/design-system';
import { Colors } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { hideModal } from '@/state/app-slices';

/**
 * Names the parts of the modal for tests, apart from what they show, so that a changed translation
 * does not break a lookup.
 */
export const AccountNotAttachedErrorTestIds = {
  closeIcon: 'closeIcon',
  accountNotAttachedErrorTestId: 'accountNotAttachedErrorTestId',
  description: 'description',
  continueButton: 'continueButton',
} as const;

/**
 * Opening and closing must use this same id, since the store knows the modal by nothing else here.
 */
const id = ModalIds.accountNotAttachedError;
const close = () => hideModal(id);

/** The account is not in the member's profile; a travel manager can add it. Shows as `accountNotAttachedError`. */
export const AccountNotAttachedErrorModal = () => (
  <Modal.Root id={id}>
    <Modal.Close noTitle onPress={close} testID={AccountNotAttachedErrorTestIds.closeIcon} />
    <Modal.Description
      takesFocus
      textColor={Colors.utilityError}
      leftIconProps={{ name: 'caution2', color: Colors.utilityError }}
      testId={AccountNotAttachedErrorTestIds.accountNotAttachedErrorTestId}
    />
    <Modal.Description
      title={tx('info_modal_mismatch_account_details')}
      testId={AccountNotAttachedErrorTestIds.description}
    />
    <Modal.Button
      label={tx('standard_button_gotit')}
      onPress={close}
      testID={AccountNotAttachedErrorTestIds.continueButton}
    />
  </Modal.Root>
);
