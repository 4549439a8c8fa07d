/*
 * Holds the test ids and styles that the head start page and its license card share.
 */
import { StyleSheet } from 'react-native';

import { BorderRadiuses, Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

/**
 * Const assertions keep these ids as literal types.
 */
export const headStartTestIds = { continue: 'headStartContinue' } as const;

export const driversLicenseTestIds = {
  container: 'driverLicenseContainer',
  update: 'driverLicenseUpdate',
} as const;

/**
 * content belongs to the page, the rest to the card. The title may shrink, so long text wraps
 * instead of pushing past the row.
 */
export const styles = StyleSheet.create({
  content: { gap: Spacing.small, padding: Padding.xxSmall },
  card: {
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderWidth: Strokes.hairline,
    borderColor: Colors.secondary5,
    borderRadius: BorderRadiuses.small,
  },
  /** A long title has the row to itself. */
  titleRow: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.nano,
  },
  title: { flexShrink: 1 },
  button: { width: 'auto' },
});
