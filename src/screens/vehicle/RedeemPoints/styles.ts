/*
 * Holds the test ids and styles of the screen for redeeming points, with sizes and colours from
 * the theme.
 */
import { StyleSheet } from 'react-native';

import { BorderRadiuses, Colors, Padding, Sizes, Spacing } from '@/design-system/theme';

export const RedeemPointsIds = {
  content: 'redeemPointsContent',
  decrement: 'redeemPointsDecrement',
  increment: 'redeemPointsIncrement',
} as const;

/**
 * The minimum width of days keeps the two buttons from shifting when the text between them changes
 * its length. In the totals, label takes the free width, so the amounts line up at the far edge of
 * their rows.
 */
export const styles = StyleSheet.create({
  content: { alignItems: 'center', gap: Spacing.xxSmall, padding: Padding.small },
  stepper: { flexDirection: 'row', alignItems: 'center', gap: Spacing.small },
  step: {
    width: Sizes.xxLarge,
    height: Sizes.xxLarge,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BorderRadiuses.pill,
    backgroundColor: Colors.primary1,
  },
  days: { minWidth: Sizes.giantPlus },
  totals: {
    gap: Spacing.xxSmall,
    padding: Padding.xxSmall,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: Colors.secondary5,
  },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Spacing.xxSmall },
  label: { flex: 1 },
});
