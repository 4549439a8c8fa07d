/*
 * Holds the test ids and the styles that the components of the receipt screen share.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const GetAReceiptTestIDs = { container: 'GetAReceipt', link: 'GetAReceiptLink' } as const;
export const ReceiptSearchTestIDs = {
  lastNameInput: 'ReceiptSearchLastNameInput',
  driversLicenseInput: 'ReceiptSearchDriversLicenseInput',
  searchButton: 'ReceiptSearchSearchButton',
} as const;
export const SignInButtonTestID = 'SignInButton';
export const NoResultsFoundTestIDs = {
  phoneLink: 'NoResultsFoundPhoneLink',
  link: 'NoResultsFoundLink',
} as const;

/**
 * A column stretches its children by default, so link is held at the start to stay as wide as its
 * text. The phone row may wrap between its pieces, and aligns text and link on their baselines.
 */
export const styles = StyleSheet.create({
  content: { gap: Spacing.xxSmall, paddingHorizontal: Padding.xxSmall, paddingVertical: Padding.small },
  link: { alignSelf: 'flex-start' },
  phoneRow: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline' },
  searchButton: { marginTop: Spacing.nano },
});
