/*
 * Holds the styles of the return page.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

/**
 * The entry waiting centres the content and applies only until the lookup is ready. In greeting,
 * paddingVertical takes precedence over padding above and below, so padding counts for the sides.
 */
export const styles = StyleSheet.create({
  waiting: { alignItems: 'center', justifyContent: 'center' },
  greeting: { gap: Spacing.small, padding: Padding.xxSmall, paddingVertical: Padding.medium },
  row: {
    flexDirection: 'row',
    gap: Spacing.xxxSmall,
    padding: Padding.xxSmall,
    borderTopWidth: Strokes.hairline,
    borderTopColor: Colors.secondary5,
  },
  lines: { flex: 1, gap: Spacing.quark },
});
