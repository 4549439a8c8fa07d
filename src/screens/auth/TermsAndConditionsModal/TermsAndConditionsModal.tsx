/*
 * Draws the modal that asks for consent to new terms, with a link to read them and buttons to
 * accept or decline. It decides nothing itself: each press goes to a handler from
 * useTermsAndConditionsModal, which tracks it and hides the modal or opens the terms. An
 * acceptance travels through the store, where useAcceptedTerms picks it up and has the request
 * sent again.
 */
import { StyleSheet } from 'react-native';

import { Modal, Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx, txWithComponents } from '@/localization';
import { useTermsAndConditionsModal } from './useTermsAndConditionsModal';

export const TermsAndConditionsModalIDs = {
  close: 'termsAndConditionsModalClose',
  link: 'termsAndConditionsModalLink',
  accept: 'termsAndConditionsModalAccept',
  decline: 'termsAndConditionsModalDecline',
} as const;

interface TermsAndConditionsModalProps {
  /** Keeps the modal within nine tenths of the height. */
  headerAdjustment?: boolean;
}

/**
 * Asks a member to accept new terms of the programme. Whoever asked finds the answer in
 * `selectUpdatedTermsAndConditionsAccepted`, sends their request again and sets it back.
 */
export function TermsAndConditionsModal({ headerAdjustment = false }: TermsAndConditionsModalProps) {
  const { onLinkPress, onAcceptPress, onDeclinePress, onClosePress } = useTermsAndConditionsModal();
  // Built beforehand because the link stands inside a translated sentence: txWithComponents puts
  // it where the text names terms, so each language can place it differently. The name in that
  // object must match the one in the text.
  const link = (
    <TextLink
      key="terms"
      showIcon
      text={tx('terms_and_conditions_version_update_prompt_link')}
      onClick={onLinkPress}
      testID={TermsAndConditionsModalIDs.link}
    />
  );

  return (
    <Modal.Root
      id={ModalIds.termsAndConditionsModal}
      // It is still there when the user comes back from reading the terms.
      dismissOnNavigation={false}
      containerStyle={headerAdjustment && styles.heightCap}
    >
      <Modal.Close onPress={onClosePress} testID={TermsAndConditionsModalIDs.close} />
      <Modal.Title closeIcon title={tx('terms_and_conditions_version_update_prompt_title')} />
      <Text flexStyle={styles.description}>
        {txWithComponents('terms_and_conditions_version_update_prompt_description', null, { terms: link })}
        {'\n\n'}
        <Text variant="bodyBold">{tx('terms_and_conditions_version_update_prompt_accept_description')}</Text>
      </Text>
      <Modal.Button
        label={tx('terms_and_conditions_version_update_prompt_accept')}
        onPress={onAcceptPress}
        testID={TermsAndConditionsModalIDs.accept}
      />
      <Modal.Button
        variant="secondary"
        label={tx('terms_and_conditions_version_update_prompt_decline')}
        onPress={onDeclinePress}
        testID={TermsAndConditionsModalIDs.decline}
      />
    </Modal.Root>
  );
}

/**
 * The cap is a share of the parent's height. Without headerAdjustment the container gets false as
 * its style, which React Native ignores.
 */
const styles = StyleSheet.create({
  heightCap: { maxHeight: '90%' },
  description: { marginBottom: Spacing.small },
});
