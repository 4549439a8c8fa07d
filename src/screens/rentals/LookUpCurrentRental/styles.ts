/*
 * Test ids and layout for the form that looks up a current rental; gaps, padding and colour are
 * taken from the theme, and the ids are fixed strings, one for each element tests look up.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const LookUpCurrentRentalTestIDs = {
  phoneInput: 'LookUpCurrentRentalPhoneInput',
  phoneDisclaimer: 'LookUpCurrentRentalPhoneDisclaimer',
  emailInput: 'LookUpCurrentRentalEmailInput',
  raInput: 'LookUpCurrentRentalRAInput',
} as const;

export const styles = StyleSheet.create({
  form: {
    gap: Spacing.small,
    paddingVertical: Padding.small,
    paddingHorizontal: Padding.xxSmall,
    backgroundColor: Colors.primaryWhite,
  },
  heading: { gap: Spacing.nano },
  others: { gap: Spacing.xxSmall, padding: Padding.xxSmall, paddingTop: Padding.small },
});
