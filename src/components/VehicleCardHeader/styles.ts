/*
 * Lays out the header of a vehicle card: a title and a price box side by side, or one below the
 * other with the stacked variants. The box styles share one base width, so the boxes line up.
 */
import { StyleSheet } from 'react-native';

import { Colors, Padding, Spacing } from '@/design-system/theme';

/**
 * The lower bound of the flexible width and the whole of the fixed one: a box with "width" may
 * grow from 140 to 165, one with "netRateWidth" stays at 140.
 */
const BOX_WIDTH = 140;

export const styles = StyleSheet.create({
  header: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.nano },
  stacked: { flexDirection: 'column' },
  title: { gap: Spacing.quark, padding: Padding.xxSmall },
  besidePrice: { flex: 1 },
  price: { alignItems: 'flex-end', gap: Spacing.quark },
  priceBelow: { alignItems: 'stretch' },
  /** In line with the price below it. */
  rate: { alignSelf: 'stretch', paddingTop: Padding.nano, paddingHorizontal: Padding.xxxSmall },
  width: { minWidth: BOX_WIDTH, maxWidth: 165 },
  netRateWidth: { width: BOX_WIDTH },
  box: {
    minHeight: 72,
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: Spacing.quark,
    padding: Padding.xxxSmall,
    backgroundColor: Colors.primary1,
  },
  boxWithoutPrice: { alignItems: 'flex-start' },
  amount: { flex: 1 },
});
