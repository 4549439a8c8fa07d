/*
 * Holds the test IDs of the review page and two style sheets, one for its rows and one for the
 * title above the extras. Sizes and colours come from the theme.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

/**
 * The constant assertion keeps each ID a literal type instead of a plain string.
 */
export const ReviewAndReserveTestIDs = {
  screen: 'reviewAndReserve',
  /** The name of the extra follows. */
  extra: 'reviewAndReserveExtra',
  promotion: 'reviewAndReservePromotion',
  pickupLocation: 'reviewAndReservePickupLocation',
  returnLocation: 'reviewAndReserveReturnLocation',
  prepayTerms: 'reviewAndReservePrepayTerms',
} as const;

/**
 * Spread into the row style, so the line is drawn below a row.
 */
const line = { borderBottomWidth: Strokes.hairline, borderBottomColor: Colors.secondary4 };

/** A row that leads to where its value is changed. */
export const rowStyles = StyleSheet.create({
  row: {
    ...line,
    minHeight: Sizes.xxLarge,
    justifyContent: 'center',
    gap: Spacing.quark,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
  },
  beside: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  texts: { flex: 1, gap: Spacing.quark },
});

/**
 * The horizontal padding equals that of a row, so title and rows begin at the same edge.
 */
export const styles = StyleSheet.create({
  extrasTitle: {
    paddingTop: Padding.xxSmall,
    paddingBottom: Padding.quark,
    paddingHorizontal: Padding.xxSmall,
  },
});
