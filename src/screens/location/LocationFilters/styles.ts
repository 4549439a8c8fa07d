/*
 * Holds the looks of the filter rows and texts, built from the theme. `rowAbove` brings just a
 * lower line, so it needs `row` for its layout.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    minHeight: Sizes.xxLarge,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
  },
  rowAbove: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 },
  classes: { padding: Padding.xxSmall },
  paragraph: { marginBottom: Spacing.small },
});
