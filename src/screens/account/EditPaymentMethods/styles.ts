/*
 * Holds the test IDs and spacing for the payment methods page; the nickname ID repeats on each
 * card.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const CardSectionTestIds = { nicknameBtn: 'nicknameBtn' } as const;

export const EditPaymentMethodsTestIds = { addCardButton: 'EditPaymentMethods_AddCard' } as const;

export const styles = StyleSheet.create({
  content: { paddingBottom: Padding.small },
  end: { padding: Padding.xxSmall, gap: Spacing.xxSmall },
});
