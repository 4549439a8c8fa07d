/*
 * Draws the request to agree to new terms, with the linked sentence and one button to continue.
 * The hook supplies the visibility and both handlers. Pressing the link hides the modal without
 * agreeing, while the button stores the agreement and then hides it.
 */
import { Modal } from '@/design-system';
import { Colors, Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { TermsOfUseLine } from './TermsOfUseLine';
import { useTermsOfUseUpdatedModal } from './useTermsOfUseUpdatedModal';

/**
 * The tests find the modal and its parts by these ids, and take a missing container to mean that
 * nobody is being asked.
 */
export const TermsOfUseUpdatedModalTestIDs = {
  container: 'termsOfUseUpdatedModalContainer',
  contineuCta: 'contineuCta',
  description: 'termfOfUseUpdatedModalDescription',
  link: 'termsOfUseUpdatedModalLink',
} as const;

/** Shows over every screen until the user agrees to the new terms. */
export function TermsOfUseUpdatedModal() {
  const { isModalVisible, onDismissTermsOfUseUpdatedModal, onLinkPress } = useTermsOfUseUpdatedModal();
  // The flag in the store alone decides whether the modal is there, which is why forceVisible
  // below needs no condition.
  if (!isModalVisible) return null;
  return (
    <Modal.Root
      id={ModalIds.TermsOfUseUpdatedModal}
      forceVisible
      backgroundColor={Colors.primaryBlackTransparent2}
      testID={TermsOfUseUpdatedModalTestIDs.container}
    >
      <Modal.Title title={tx('terms_of_use_modal_title')} />
      <TermsOfUseLine
        flexStyle={{ marginBottom: Spacing.small }}
        onLinkPress={onLinkPress}
        testID={TermsOfUseUpdatedModalTestIDs.description}
        linkTestID={TermsOfUseUpdatedModalTestIDs.link}
      />
      <Modal.Button
        label={tx('terms_of_use_modal_continue_cta')}
        onPress={onDismissTermsOfUseUpdatedModal}
        testID={TermsOfUseUpdatedModalTestIDs.contineuCta}
      />
    </Modal.Root>
  );
}
