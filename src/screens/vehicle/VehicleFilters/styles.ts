/*
 * Styles for the filter page and its groups. The bands and the sort orders belong to the page, the
 * rest to a single group.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

/**
 * fill takes the free width of a row, which pushes the arrow or the price to the far edge.
 */
export const styles = StyleSheet.create({
  band: {
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
    backgroundColor: Colors.secondary3,
  },
  orders: { paddingHorizontal: Padding.xxSmall, paddingVertical: Padding.nano },
  section: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 },
  title: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    padding: Padding.xxSmall,
  },
  fill: { flex: 1 },
  options: { gap: Spacing.small, paddingHorizontal: Padding.xxSmall, paddingBottom: Padding.small },
  option: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxSmall },
});
