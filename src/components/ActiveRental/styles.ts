/*
 * Holds the test ids and styles of the rental cards, with one sheet for the card as a whole and
 * one for the strip of cells in it.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

export const ActiveRentalTestID = 'ActiveRental';
/** The card of a guest's rental, which is kept on the phone. */
export const ActiveUnauthSavedRentalTestID = 'ActiveUnauthSavedRentalTestID';

export const activeRentalStyles = StyleSheet.create({
  card: { gap: Spacing.small, paddingBottom: Padding.small },
  returnDetails: { paddingHorizontal: Padding.xxSmall },
  buttons: { gap: Spacing.xxSmall, paddingHorizontal: Padding.xxSmall },
});

/**
 * The right and the lower cell each draw the line towards their neighbour, so no line is doubled.
 * `strip` closes the top and the bottom.
 */
export const activeRentalInfoStyle = StyleSheet.create({
  strip: {
    borderTopWidth: Strokes.hairline,
    borderBottomWidth: Strokes.hairline,
    borderColor: Colors.secondary5,
  },
  columns: { flexDirection: 'row' },
  column: { flex: 1 },
  cell: { gap: Spacing.quark, padding: Padding.xxSmall },
  rightCell: { borderLeftWidth: Strokes.hairline, borderColor: Colors.secondary5 },
  lowerCell: { borderTopWidth: Strokes.hairline, borderColor: Colors.secondary5 },
  nextLabel: { marginTop: Spacing.nano },
});
