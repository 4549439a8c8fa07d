import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

/** Paler than the titles of the sections, which often stand right below. */
const heavy = { borderColor: Colors.secondary3 } as const;

export const styles = StyleSheet.create({
  /** The picture has no other ground than this. */
  receipt: { backgroundColor: Colors.primaryWhite },
  block: { padding: Padding.xxSmall },
  spaced: { gap: Spacing.nano },
  /** A label with its value, which goes on below when there is no room beside it. */
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: Spacing.nano },
  heavyLineAbove: { ...heavy, borderTopWidth: Strokes.heavy },
  heavyLineBelow: { ...heavy, borderBottomWidth: Strokes.heavy },
  separator: {
    height: Strokes.hairline,
    marginTop: Spacing.xxSmall,
    marginBottom: Spacing.nano,
    backgroundColor: Colors.secondary4,
  },
  /** Each group brings its own room above. */
  groups: { paddingTop: Padding.nano },
  /** As far from the line above as a row. */
  groupTitle: { marginTop: Spacing.nano },
  saveButton: { marginTop: Spacing.nano },
  phone: { alignSelf: 'flex-start' },
});
