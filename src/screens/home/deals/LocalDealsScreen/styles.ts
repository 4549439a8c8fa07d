/*
 * Holds the test ids and the styles that the list of deals, its cards and rows, and the screen
 * without deals have in common.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

export const LocalDealsTestIds = {
  screen: 'LocalDealsScreen',
  header: 'LocalDealsHeader',
  list: 'LocalDealsList',
  internationalDeal: 'InternationalDeal',
  deal: 'LocalDeal',
  noDeals: 'NoDeals',
  noLocalDeals: 'NoLocalDeals',
} as const;

/**
 * A deal aligns its content to the end, which puts the caption at the lower edge of the picture.
 * noDeals styles the content of a scroll view: with flexGrow it fills a higher view, yet can still
 * outgrow a lower one and scroll.
 */
export const styles = StyleSheet.create({
  deal: { justifyContent: 'flex-end', backgroundColor: Colors.secondary3 },
  gap: { marginBottom: Spacing.nano },
  caption: {
    gap: Spacing.quark,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
    backgroundColor: Colors.primaryBlackTransparent4,
  },
  heading: {
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
    backgroundColor: Colors.secondary3,
  },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.secondary5,
  },
  rowText: { flex: 1 },
  noDeals: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.small,
    padding: Padding.small,
  },
});
