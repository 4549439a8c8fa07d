/*
 * Holds the styles shared by the drawer, its details and the price sections, so a change here
 * reaches them all.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

/**
 * `beside` and `above` are alternatives, for normal and for large text; `label` goes with `beside`
 * only.
 */
export const styles = StyleSheet.create({
  backdrop: { backgroundColor: Colors.primaryBlackTransparent5 },
  beside: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  above: { gap: Spacing.quark },
  header: {
    paddingHorizontal: Padding.xxSmall,
    paddingBottom: Padding.xxxSmall,
  },
  label: { flex: 1 },
  list: { width: '100%' },
  content: { gap: Spacing.nano, padding: Padding.xxSmall },
  divider: { height: Strokes.hairline, marginVertical: Spacing.nano, backgroundColor: Colors.secondary4 },
});
