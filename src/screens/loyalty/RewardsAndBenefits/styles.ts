/*
 * Holds the looks of the rewards screen together with its test IDs and the gauge colours for each
 * tier. The colour table is checked against LoyaltyTier, so a tier added to that type fails to
 * compile until it has an entry.
 */
import { StyleSheet } from 'react-native';

import type { LoyaltyTier } from '@/client-library/records';
import { BorderRadiuses, Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';

export const RewardsAndBenefitsTestIDs = {
  userPointsButton: 'userPointsButton',
  pointsExpirationButton: 'pointsExpirationButton',
  currentTierButton: 'currentTierButton',
  kovaraPlusDetailsButton: 'kovaraPlusDetailsButton',
} as const;

/** Of the rentals' gauge where it stands alone. */
export const SINGLE_PROGRESS_GAUGE_WIDTH = 170;

/** By the tier that the member is working towards. */
export const loyaltyTierProgressGaugeColors = {
  Plus: '',
  Silver: Colors.secondary6,
  Gold: Colors.loyaltyGold,
  Platinum: Colors.loyaltyPlatinum,
} as const satisfies Record<LoyaltyTier, string>;

/**
 * The gauge styles come in pairs, and NextTier picks both from the same side. In the row of
 * gauges, way has flex 1 so that two gauges share the width equally; stackedGauges is a column,
 * where stackedWay leaves the height to the content. The vertical padding of or equals that of
 * missing, which keeps the two texts level at the bottom of the row.
 */
export const styles = StyleSheet.create({
  greeting: { gap: Spacing.quark, padding: Padding.xxSmall },
  card: { marginHorizontal: Spacing.xxSmall, marginBottom: Spacing.xxSmall },
  points: { marginTop: Spacing.xxSmall },
  row: { paddingTop: Padding.xSmall, paddingBottom: Padding.xSmall },
  divider: { height: Strokes.thin, marginHorizontal: Spacing.xxSmall, backgroundColor: Colors.secondary4 },
  expiry: {
    minHeight: Sizes.xxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxxSmall,
    marginBottom: Spacing.nano,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.nano,
  },
  expirySoon: { backgroundColor: Colors.secondary2 },
  expiryText: { flex: 1 },
  nextTier: { padding: Padding.xxSmall, gap: Spacing.xxSmall },
  gauges: { flexDirection: 'row', gap: Spacing.nano },
  stackedGauges: { alignItems: 'center', gap: Spacing.xxSmall },
  way: { flex: 1, alignItems: 'center' },
  stackedWay: { alignItems: 'center' },
  /** On one line with what is missing. */
  or: { alignSelf: 'flex-end', paddingVertical: Padding.quark },
  missing: {
    marginTop: Spacing.nano,
    paddingHorizontal: Padding.xxxSmall,
    paddingVertical: Padding.quark,
    borderRadius: BorderRadiuses.large,
    backgroundColor: Colors.primary5,
  },
});
