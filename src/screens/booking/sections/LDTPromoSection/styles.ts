/*
 * Holds the looks and test ids for the rows of the promo section.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const LDTPromoInputTestIds = {
  ldtPromoTestId: 'ldtPromoTestId',
  ldtPromoClearButtonTestId: 'ldtPromoClearButtonTestId',
} as const;

/**
 * The hairline is a style of its own, so that the account, the contract and the code field can
 * each add it to their layout. In a row, the text takes the width that the other parts leave.
 */
export const styles = StyleSheet.create({
  line: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary5 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxSmall,
  },
  text: { flex: 1 },
  button: { backgroundColor: Colors.primaryWhite },
  // Brings the small icon to a target of 48.
  clear: { padding: Padding.nano },
  code: { textAlign: 'center' },
  input: { paddingHorizontal: Padding.xxSmall, paddingVertical: Padding.xxSmall },
});
