/*
 * Holds the styles that the charge blocks share, all measured from the theme. The line styles set
 * only a border's width and colour, so they can be laid over a block without changing its padding.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

/**
 * In a style array the later entry wins, so light has to follow strip to replace its background.
 * info takes its padding back as an equal negative margin: the press area grows while the row
 * keeps its size, so change both together.
 */
export const styles = StyleSheet.create({
  block: { padding: Padding.xxSmall, paddingTop: Padding.nano, gap: Spacing.nano },
  lined: { borderTopWidth: Strokes.hairline, borderTopColor: Colors.secondary4 },
  underlined: { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 },
  heavilyLined: { borderTopWidth: Strokes.heavy, borderTopColor: Colors.secondary3 },
  hairline: { height: Strokes.hairline, marginVertical: Spacing.nano, backgroundColor: Colors.secondary4 },
  total: { marginTop: 0 },

  card: { flexDirection: 'row', alignItems: 'center', gap: Spacing.xxSmall, marginTop: Spacing.nano },
  cardTexts: {
    flex: 1,
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.nano,
  },
  info: { padding: Padding.xxSmall, margin: -Padding.xxSmall },

  strip: {
    paddingVertical: Padding.nano,
    paddingHorizontal: Padding.xxSmall,
    backgroundColor: Colors.secondary4,
  },
  light: { backgroundColor: Colors.secondary3 },
  title: { paddingTop: Padding.xxSmall },
  account: { gap: Spacing.quark, padding: Padding.xxSmall },
  charges: { paddingHorizontal: Padding.xxSmall },
  sectionTitle: { paddingTop: Padding.xxSmall },
  sum: { marginTop: Spacing.xxSmall, paddingTop: Padding.xSmall },
  disclaimer: { padding: Padding.xxSmall },
  submitDisclaimer: { padding: Padding.xxSmall },
});
