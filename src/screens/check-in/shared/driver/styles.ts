/*
 * Lays out blocks by padding and gaps from the theme; of these, only `section` draws a border, a
 * hairline along its top edge.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const styles = StyleSheet.create({
  top: { gap: Spacing.nano, padding: Padding.xxSmall },
  scan: { paddingHorizontal: Padding.xxSmall, paddingVertical: Padding.nano },
  section: {
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderTopWidth: Strokes.hairline,
    borderTopColor: Colors.secondary5,
  },
  sectionTop: { gap: Spacing.nano },
});
