/*
 * Holds the looks and test ids that the row of the branch and the two banners share. The row and
 * the error banner each end in a hairline, so they read as separate lines when one stands below
 * the other.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

/**
 * The tests find the banners by these ids and not by their texts, which depend on the language.
 */
export const InfoBannerTestID = 'InfoBanner';

export const ErrorBannerTestIDs = {
  container: 'ErrorBannerContainer',
  leftIcon: 'ErrorBannerLeftIcon',
  rightIcon: 'ErrorBannerRightIcon',
} as const;

/**
 * The refused style adds only a left edge and is laid over the row. In the row and in the error
 * banner, flex: 1 on the middle part keeps the last icon at the far side.
 */
export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary5,
    backgroundColor: Colors.secondary3,
  },
  refused: { borderLeftWidth: Strokes.thick, borderLeftColor: Colors.utilityError },
  branch: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    minHeight: Sizes.xxxLarge,
    paddingLeft: Padding.xxSmall,
    paddingVertical: Padding.xxSmall,
  },
  name: { flexShrink: 1 },
  map: { justifyContent: 'center', paddingHorizontal: Padding.xxSmall },
  info: {
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
    backgroundColor: Colors.secondary2,
  },
  error: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary5,
  },
  errorTexts: { flex: 1, gap: Spacing.quark },
});
