/*
 * Shows a notice with a bold title and a sentence that has a link inside it. A press on the link
 * only sends `showModal` with the deposit id, so nothing opens unless the modal of that id is
 * mounted on the same screen. The component takes no props and keeps no state.
 */
import { StyleSheet, View } from 'react-native';

import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Spacing } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { tx, txWithComponents } from '@/localization';
import { showModal } from '@/state/app-slices';
import { DisclaimerMessage } from './DisclaimerMessage';

export const AdditionalDepositDisclaimerTestIds = {
  container: 'AdditionalDepositDisclaimerContainer',
  body: 'AdditionalDepositDisclaimerBody',
} as const;

/** Tells of the deposit, for screens that mount a `DepositInfoModal`. */
export function AdditionalDepositDisclaimer() {
  // The shorthand below passes this variable's name as the key for the link in the translated
  // sentence, so renaming it changes that key.
  const deposit_info = (
    <TextLink
      variant="bodySmLink"
      text={tx('check_in_review_estimated_charges_deposit_info_link')}
      onClick={() => showModal(ModalIds.depositInfo)}
    />
  );
  return (
    <DisclaimerMessage style={styles.notice}>
      <View testID={AdditionalDepositDisclaimerTestIds.container}>
        <Text variant="bodySm" testID={AdditionalDepositDisclaimerTestIds.body}>
          <Text variant="bodySmBold">{tx('check_in_review_estimated_charges_deposit_banner_title')}</Text>{' '}
          {txWithComponents('check_in_review_estimated_charges_deposit_banner_text', null, { deposit_info })}
        </Text>
      </View>
    </DisclaimerMessage>
  );
}

const styles = StyleSheet.create({ notice: { marginTop: Spacing.nano } });
