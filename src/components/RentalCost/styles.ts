/*
 * Holds the test IDs and the layout shared by the cost panel and its parts.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const RentalCostTestIDs = {
  total: 'rentalCostTotal',
  prepaySwitch: 'rentalCostPrepaySwitch',
  learnMore: 'rentalCostLearnMore',
  tourOperator: 'rentalCostTourOperator',
} as const;

/**
 * The link to learn more has the same left padding as an indented cost line, so the two align;
 * change both together. The total may wrap, which puts a long amount below its heading instead of
 * squeezing it.
 */
export const styles = StyleSheet.create({
  mileage: { gap: Spacing.quark, padding: Padding.xxSmall },
  rate: { marginHorizontal: Spacing.xxSmall, marginBottom: Spacing.xxxSmall },
  rateText: { alignSelf: 'stretch', padding: Padding.nano, backgroundColor: Colors.primary1 },
  amounts: { paddingHorizontal: Padding.xxSmall },
  learnMore: {
    minHeight: 48,
    justifyContent: 'flex-start',
    paddingVertical: Padding.nano,
    paddingLeft: Padding.xlarge,
    paddingRight: Padding.xxSmall,
  },
  learnMoreText: { textAlign: 'left' },
  total: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderTopWidth: 1,
    borderTopColor: Colors.secondary4,
  },
  switch: { minHeight: 48, justifyContent: 'flex-end', paddingHorizontal: Padding.xxSmall },
});
