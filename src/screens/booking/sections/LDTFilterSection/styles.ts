/*
 * Holds the looks and test ids for both states of the vehicle class row: a white button while
 * nothing is chosen, a bordered block afterwards.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const LDTFilterSectionTestIds = {
  vehClassCtaNavIconId: 'vehClassCtaNavIconId',
  vehClassCtaInfoIconId: 'vehClassCtaInfoIconId',
} as const;

export const styles = StyleSheet.create({
  button: { backgroundColor: Colors.primaryWhite },
  block: {
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary5,
  },
});
