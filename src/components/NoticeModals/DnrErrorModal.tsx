/*
 * Lays out the do-not-rent warning with a close icon and two buttons, and leaves what they do to
 * useDnrErrorModal. Of the three, only the close icon hides the modal by itself. Continuing leaves
 * that to the owner, and calling leaves the modal where it is.
 */
import { errorModalStyles } from '@/design-system/components/error-modals/styles';
import { Modal } from '@/design-system/components/modal';
import { Colors } from '@/design-system/theme';
import { ModalIds, type ModalId } from '@/foundation/constants';
import { tx } from '@/localization';

import { useDnrErrorModal } from './useDnrErrorModal';

/**
 * The close icon has no id here; the test finds it as "IconButton".
 */
export const DNRTestIds = {
  dnrErrorTestId: 'dnrErrorTestId',
  contactUsButton: 'contactUsButton',
  continueButton: 'continueButton',
} as const;

interface DnrErrorModalProps {
  /** "dnrError" when absent. */
  id?: ModalId;
  /** The number to call. */
  contactUs: string;
  /** It also has to hide the modal. */
  onPressDnrContinueCta: () => void;
  /** Keeps the modal within nine tenths of the height; true when absent. */
  headerAdjustment?: boolean;
}

/** Tells members that they may not rent. */
export function DnrErrorModal({
  id = ModalIds.dnrError,
  contactUs,
  onPressDnrContinueCta,
  headerAdjustment = true,
}: DnrErrorModalProps) {
  // The number goes only to the hook, which dials it; the modal doesn't show it. The id has to be
  // the one that Modal.Root gets, as the hook hides the modal by it.
  const { onContactUsPress, onContinuePress, onClosePress } = useDnrErrorModal({
    onPressDnrContinueCta,
    contactUs,
    modalId: id,
  });
  // With headerAdjustment false, containerStyle is false too, and no cap on the height is passed.
  return (
    <Modal.Root id={id} containerStyle={headerAdjustment && errorModalStyles.heightCap}>
      <Modal.Close noTitle onPress={onClosePress} />
      <Modal.Description
        takesFocus
        title={tx('my_profile_dnr_text')}
        textColor={Colors.utilityError}
        leftIconProps={{ name: 'caution2', color: Colors.utilityError }}
        testId={DNRTestIds.dnrErrorTestId}
      />
      <Modal.Button
        label={tx('info_modal_contactus_button')}
        onPress={onContactUsPress}
        testID={DNRTestIds.contactUsButton}
      />
      <Modal.Button
        label={tx('info_modal_continue_button')}
        onPress={onContinuePress}
        testID={DNRTestIds.continueButton}
      />
    </Modal.Root>
  );
}
