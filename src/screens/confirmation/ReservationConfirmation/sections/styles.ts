/*
 * Layout shared by the payment sections: a block stacks its children above a hairline, a row sets
 * them side by side.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const styles = StyleSheet.create({
  /** One topic of a section. */
  block: {
    gap: Spacing.quark,
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary4,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  besideIcon: { flex: 1 },
});
