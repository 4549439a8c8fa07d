/*
 * Defines how the loyalty card looks: its layout, and for each tier the colours and the text key
 * of the tier's name. Both tables are keyed by LoyaltyTier, so the compiler asks for an entry when
 * a tier is added.
 */
import { StyleSheet } from 'react-native';

import type { LoyaltyTier } from '@/client-library/records';
import { BorderRadiuses, Colors, Padding, Spacing } from '@/design-system/theme';
import type { TextKey } from '@/localization';
import { addAlpha } from '../tiers';

interface CardColors {
  text: string;
  card: string;
  /** Behind the decorative letter. */
  cardStrip: string;
  /** The letter. */
  cardStripImage: string;
}

/**
 * Colours made with addAlpha let the layer below shine through: on Gold the strip is black at 0.1
 * over the gold card, and the letter lies over that at 0.3. Silver uses solid colours, and its
 * letter has the same colour as the card, secondary7, so it looks cut out of the strip.
 */
export const loyaltyTierCardColors: Record<LoyaltyTier, CardColors> = {
  Plus: {
    text: Colors.primaryWhite,
    card: Colors.primary3,
    cardStrip: addAlpha(Colors.secondary6, 0.2),
    cardStripImage: addAlpha(Colors.primaryWhite, 0.2),
  },
  Silver: {
    text: Colors.primaryWhite,
    card: Colors.secondary7,
    cardStrip: Colors.secondary8,
    cardStripImage: Colors.secondary7,
  },
  Gold: {
    text: Colors.primaryBlack,
    card: Colors.loyaltyGold,
    cardStrip: addAlpha(Colors.primaryBlack, 0.1),
    cardStripImage: addAlpha(Colors.secondary2, 0.3),
  },
  Platinum: {
    text: Colors.primaryWhite,
    card: Colors.primaryBlack,
    cardStrip: Colors.secondary8,
    cardStripImage: Colors.secondary7,
  },
};

/**
 * Checked against the known text keys while keeping the literal ones.
 */
export const loyaltyTierTexts = {
  Plus: 'rewards_loyalty_tier_plus_title',
  Silver: 'rewards_loyalty_tier_silver_title',
  Gold: 'rewards_loyalty_tier_gold_title',
  Platinum: 'rewards_loyalty_tier_platinum_title',
} as const satisfies Record<LoyaltyTier, TextKey>;

/**
 * Fixed, while the width follows the card. The strip is taller than this by its padding above and
 * below.
 */
export const DECORATIVE_K_WIDE_HEIGHT = 102;

/**
 * Hidden overflow keeps the contents inside the rounded corners. The automatic left margin of
 * atEnd holds an entry at the right edge even when it has wrapped onto a line of its own.
 */
export const styles = StyleSheet.create({
  card: { borderRadius: BorderRadiuses.large, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacing.xxSmall,
    paddingHorizontal: Padding.xxSmall,
    paddingVertical: Padding.xxxSmall,
  },
  logo: { width: 100, height: 28 },
  strip: { paddingVertical: Padding.quark },
  label: { flexShrink: 1 },
  /** A large number stands below the name rather than in two lines beside it. */
  wrapping: { flexWrap: 'wrap' },
  atEnd: { marginLeft: 'auto' },
});
