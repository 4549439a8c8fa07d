/*
 * Holds the test ids of the payment details step and the styles that its cards have in common. In
 * cardStyles, the hidden overflow clips the white title bar to the rounded corners of the card.
 * The total row may wrap, and the automatic left margin keeps the amount at the right edge even
 * when it lands on a line of its own.
 */
import { StyleSheet } from 'react-native';

import { BorderRadiuses, Colors, Padding, Spacing, Strokes } from '@/design-system/theme';

/**
 * The literal types are kept by as const, so a misspelt id fails to compile.
 */
export const CheckInPaymentDetailsTestIds = {
  detailedTotalCharges: 'detailedTotalCharges',
  estimatedCharge: 'estimatedCharge',
  chargesSummary: 'chargesSummary',
  chargesSummaryEstimatedTotal: 'chargesSummaryEstimatedTotal',
  mainCta: 'mainCta',
} as const;

/**
 * Applies to the content of the step as a whole, while cardStyles applies inside each card.
 */
export const styles = StyleSheet.create({
  content: { gap: Spacing.xxSmall, padding: Padding.xxSmall },
});

/** Of the cards that the step consists of. */
export const cardStyles = StyleSheet.create({
  card: {
    borderWidth: Strokes.hairline,
    borderColor: Colors.secondary5,
    borderRadius: BorderRadiuses.medium,
    backgroundColor: Colors.secondary3,
    overflow: 'hidden',
  },
  titleBar: {
    padding: Padding.xxSmall,
    borderBottomWidth: Strokes.hairline,
    borderBottomColor: Colors.secondary5,
    backgroundColor: Colors.primaryWhite,
  },
  body: { gap: Spacing.xxSmall, padding: Padding.xxSmall },
  line: { height: Strokes.hairline, backgroundColor: Colors.secondary5 },
  separator: {
    height: Strokes.hairline,
    marginHorizontal: Spacing.xxSmall,
    backgroundColor: Colors.secondary5,
  },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: Spacing.xxSmall,
  },
  totalText: { flexShrink: 1 },
  totalAmount: { marginLeft: 'auto' },
});
