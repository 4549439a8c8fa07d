/*
 * Styles shared by the picker and its fields: two columns of equal width, each with a caption
 * above its fields. `selected` and `topBorder` come after `field` in the style list, so their
 * values win. `onTop` lifts the selected field over its siblings, for its arrow.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const styles = StyleSheet.create({
  band: {
    flexDirection: 'row',
    gap: Spacing.quark,
    // Above the calendar, into which the arrow of a field reaches.
    zIndex: 1,
    backgroundColor: Colors.primaryWhite,
  },
  column: { flex: 1 },
  caption: { paddingHorizontal: Padding.xxxSmall, paddingVertical: Padding.nano, alignItems: 'center' },
  field: {
    flexGrow: 1,
    width: '100%',
    minHeight: Sizes.xxLarge,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Padding.nano,
    paddingVertical: Padding.nano,
    backgroundColor: Colors.secondary3,
  },
  selected: { backgroundColor: Colors.primary1 },
  topBorder: { borderTopWidth: Strokes.hairline, borderTopColor: Colors.secondary5 },
  onTop: { zIndex: 1 },
});
