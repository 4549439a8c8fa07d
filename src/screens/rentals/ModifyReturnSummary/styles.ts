/*
 * Holds the styles of the return summary screen, with sizes and colours taken from the theme.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

/**
 * edit widens its press area by a padding that an equal negative margin takes back, so the two
 * must change together. link starts at the left instead of stretching, which keeps the empty space
 * beside it from being pressable.
 */
export const styles = StyleSheet.create({
  fill: { flex: 1 },
  heading: { padding: Padding.xxSmall },
  divider: { height: Strokes.heavy, backgroundColor: Colors.secondary3 },
  submit: { padding: Padding.xxSmall },
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    minHeight: Sizes.xxLarge,
    padding: Padding.xxSmall,
    backgroundColor: Colors.secondary3,
  },
  block: { gap: Spacing.quark, padding: Padding.xxSmall },
  beside: { flexDirection: 'row', alignItems: 'flex-start' },
  lined: { borderTopWidth: Strokes.hairline, borderTopColor: Colors.secondary4 },
  edit: { padding: Padding.xxxSmall, margin: -Padding.xxxSmall },
  link: { alignSelf: 'flex-start' },
  modalText: { marginBottom: Spacing.medium },
});
