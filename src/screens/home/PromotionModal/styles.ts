/*
 * Holds the looks of the promotion and its test IDs; the card gives up its padding for the
 * picture, and the content brings its own.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const PromotionTestIDs = { logo: 'PromotionLogo', body: 'PromotionBody' } as const;

/**
 * A short body keeps its own height; a long one shrinks and scrolls.
 */
export const styles = StyleSheet.create({
  card: { paddingHorizontal: 0, paddingTop: 0, paddingBottom: 0 },
  content: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.xxSmall,
    padding: Padding.small,
  },
  logoBox: { minHeight: 100 },
  logo: { width: 210, minHeight: 100 },
  /** Leaves room for the buttons, which are the only ways out. */
  body: { flexGrow: 0, flexShrink: 1, maxHeight: '80%' },
  dismissButton: { borderWidth: 0 },
});
