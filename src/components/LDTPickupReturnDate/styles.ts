/*
 * Styles for columns of date buttons that stand side by side. Two stacked buttons of 60 make a
 * column 120 high, and a lone button takes `onlyButton` to reach the same 120, so neighbouring
 * columns stay level.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const ButtonTestIds = {
  DateButton: 'DateButton_container',
} as const;

/** Of one button; a column is as high as two. */
const HEIGHT = 60;

/**
 * Heights are minimums, so larger text can stretch a button, and `flexGrow` shares out what is
 * left of its column.
 */
export const styles = StyleSheet.create({
  columns: { flexDirection: 'row', gap: Strokes.hairline },
  column: { flex: 1 },
  button: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    minHeight: HEIGHT,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
    backgroundColor: Colors.secondary3,
  },
  date: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary5 },
  onlyButton: { minHeight: 2 * HEIGHT },
  wanted: { backgroundColor: Colors.primary1 },
  waiting: { backgroundColor: Colors.secondary8 },
  title: { flex: 1 },
});
