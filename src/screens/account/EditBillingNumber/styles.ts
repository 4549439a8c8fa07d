/*
 * Styles for the page of one billing number.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

/**
 * With flexShrink a long text wraps beside its icon and does not push out of the row.
 */
export const styles = StyleSheet.create({
  content: { padding: Padding.xxSmall, gap: Spacing.xxSmall },
  line: { height: Strokes.hairline, backgroundColor: Colors.secondary4 },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  text: { flexShrink: 1 },
});
