/*
 * Holds the test ids and styles that the quick start's components share, so that views and tests
 * refer to the same constants.
 */
import { StyleSheet } from 'react-native';

import { IconSize, Padding, Sizes, Spacing } from '@/design-system/theme';

export const QuickStartTestIDs = {
  /** Nothing is remembered yet. */
  historyTrackingEnabled: 'historyTrackingEnabled',
  historyTrackingDisabled: 'historyTrackingDisabled',
  historyTrackingDisabled_TrackButton: 'historyTrackingDisabled_TrackButton',
} as const;

/**
 * In a row `texts` takes the width that the fixed icon column and the chevron leave over.
 */
export const quickStartStyles = StyleSheet.create({
  card: { paddingHorizontal: Padding.xxSmall, paddingBottom: Padding.small },
  message: { alignItems: 'center', gap: Spacing.xxxSmall, padding: Padding.small },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxxSmall, padding: Padding.xxSmall },
  icon: { width: IconSize.large },
  texts: { flex: 1, gap: Spacing.quark },
  clear: { minHeight: Sizes.xxLarge, justifyContent: 'center' },
});
