import { StyleSheet } from 'react-native';

import { Padding, Spacing, Strokes, type useAppTheme } from '@/design-system/theme';

/** Between two weeks. */
const GAP = 1;

export const datePickerStyles = StyleSheet.create({
  list: { flex: 1, width: '100%' },
  week: { flexDirection: 'row', marginBottom: GAP },
  /** Keeps the days of a short week in their columns. */
  noDay: { width: `${100 / 7}%` },
});

export const monthHeaderStyles = StyleSheet.create({
  container: {
    flexDirection: 'row',
    // Long explanations go below a long name.
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
  },
  title: { flexGrow: 1 },
  legend: { paddingHorizontal: Padding.nano, paddingVertical: Padding.quark },
  outlined: { borderWidth: Strokes.hairline },
});

/** What of the calendar follows the theme: the list and the row of weekday names. */
export const getCalendarTheme = ({ colors }: Pick<ReturnType<typeof useAppTheme>, 'colors'>) =>
  StyleSheet.create({
    list: { backgroundColor: colors.primaryWhite },
    weekdays: {
      flexDirection: 'row',
      alignItems: 'center',
      minHeight: Spacing.small,
      marginBottom: GAP,
      backgroundColor: colors.secondary4,
    },
    weekday: { flex: 1 },
  });
