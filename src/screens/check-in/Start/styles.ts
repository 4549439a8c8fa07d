/*
 * Holds the test IDs and the style sheet for the start of a check-in: a spaced column, with rows
 * for words beside a link and for a list of points.
 */
import { StyleSheet } from 'react-native';

import { Padding, Spacing } from '@/design-system/theme';

export const CheckInStartTestIDs = {
  continueButton: 'checkInStartContinueButton',
  creditCardNotice: 'checkInStartCreditCardNotice',
} as const;

/**
 * Children of a row do not shrink by default in React Native. The flexShrink of link and pointText
 * lets long text wrap instead of running out of the row.
 */
export const styles = StyleSheet.create({
  content: { gap: Spacing.medium, paddingVertical: Padding.medium, paddingHorizontal: Padding.xxSmall },
  /** A long link moves below the words before it. */
  wordsAndLink: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'center',
    columnGap: Spacing.quark,
  },
  link: { flexShrink: 1 },
  points: { alignSelf: 'center', gap: Spacing.xxSmall },
  point: { flexDirection: 'row', gap: Spacing.xxxSmall },
  pointText: { flexShrink: 1 },
});
