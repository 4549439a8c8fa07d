/*
 * Styles shared by the return page and its two sections. The date, time and prompt rows all build
 * on button, so each is at least 60 high and the prompt can take the place of a time without a
 * smaller touch area; missing then changes only the background.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const styles = StyleSheet.create({
  page: { gap: Spacing.small },
  fill: { flex: 1 },
  branch: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxxSmall,
    padding: Padding.xxSmall,
    backgroundColor: Colors.secondary3,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary5,
  },
  call: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxxSmall, padding: Padding.xxSmall },
  link: { alignSelf: 'flex-start' },
  sections: { gap: Spacing.xxSmall },
  /** Large text needs the whole width. */
  beside: { flexDirection: 'row' },
  line: { height: Strokes.hairline, backgroundColor: Colors.secondary4 },
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    minHeight: 60,
    paddingHorizontal: Padding.xxSmall,
    backgroundColor: Colors.secondary3,
  },
  missing: { backgroundColor: Colors.primary1 },
});
