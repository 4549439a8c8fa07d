/*
 * Test ids and spacing for the upcoming rental form; the gap in content is what keeps its fields
 * and button apart.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const LookUpUpcomingRentalTestIDs = {
  container: 'LookUpUpcomingRental',
  confirmationNumberInput: 'ConfirmationNumberInput',
  firstNameInput: 'FirstNameInput',
  lastNameInput: 'LastNameInput',
} as const;

export const styles = StyleSheet.create({
  content: { gap: Spacing.small, paddingVertical: Padding.small, paddingHorizontal: Padding.xxSmall },
});
