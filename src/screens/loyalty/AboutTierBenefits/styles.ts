/*
 * Supplies the accordion screen and its rows with their layout, tag colours and test identifiers.
 * The tag colours are keyed by tier and checked for completeness, so a tier without a colour does
 * not compile.
 */
import { StyleSheet } from 'react-native';

import type { LoyaltyTier } from '@/client-library/records';
import { BorderRadiuses, Colors, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';
import { addAlpha } from '../tiers';

export const AboutTierBenefitsTestIDs = {
  kovaraPlusDetailsButton: 'kovaraPlusDetailsButton',
  kPlusTermAndConditionsButton: 'kPlusTermAndConditionsButton',
  // Gives each row its own identifier: Gold becomes 'accordionLoyaltyTierGold'.
  accordionLoyaltyTier: (tier: LoyaltyTier) => `accordionLoyaltyTier${tier}` as const,
} as const;

/** Behind the mark of the member's own tier. */
export const loyaltyTierTagColors = {
  Plus: Colors.primary2,
  Silver: addAlpha(Colors.primaryBlack, 0.1),
  Gold: addAlpha(Colors.primaryBlack, 0.1),
  Platinum: Colors.secondary8,
} as const satisfies Record<LoyaltyTier, string>;

/**
 * The name may take half the row at most and shrinks before that if it must, which leaves room for
 * the tag. The row has a minimum height rather than a fixed one, so longer names and larger text
 * can make it grow.
 */
export const styles = StyleSheet.create({
  intro: { padding: Padding.small, gap: Spacing.quark },
  tiers: { gap: Strokes.thin },
  tier: {
    minHeight: Sizes.xxxLarge,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.xxxSmall,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
  },
  name: { flexShrink: 1, maxWidth: '50%' },
  /** Keeps the chevron at the end of the row. */
  middle: { flex: 1, alignItems: 'flex-end' },
  tag: {
    paddingHorizontal: Padding.xxxSmall,
    paddingVertical: Padding.quark,
    borderRadius: BorderRadiuses.large,
  },
  details: { marginTop: Spacing.xxSmall },
});
