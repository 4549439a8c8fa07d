/*
 * Shows one tier in two halves: what it takes to reach it and what it gives. The figures come from
 * the tables in tiers as finished, translated strings, so nothing is calculated here. The halves
 * stand side by side, or one above the other when the text is large, and the line between them
 * turns accordingly.
 */
import { StyleSheet, View } from 'react-native';

import type { LoyaltyTier } from '@/client-library/records';
import { Text } from '@/design-system';
import { Colors, Padding, Spacing, Strokes, useTextSize } from '@/design-system/theme';
import { LoyaltyTiers } from '@/foundation/constants/app';
import { tx } from '@/localization';
import { loyaltyTierBenefits, loyaltyTierRentalsNeeded } from './tiers';

/** What a tier takes, and what it gives. */
export function TierBenefitsDetails({ tier }: { tier: LoyaltyTier }) {
  // Both tables are functions, called on each render, because their texts come from tx.
  const { rentals, rentalDays } = loyaltyTierRentalsNeeded()[tier];
  const { freeCarUpgrades, bonusPointsPercent } = loyaltyTierBenefits()[tier];
  const { isTextLarge } = useTextSize();
  // The false that remains with large text is ignored by React Native. The equal share is wanted
  // only side by side; stacked halves take the height of their content.
  const column = [styles.column, !isTextLarge && styles.share];
  // Plus and Silver have "0" as their rental days, which would read as a second way to reach them
  // if it were shown.
  const isReachedByDays = tier === LoyaltyTiers.Gold || tier === LoyaltyTiers.Platinum;

  // The outer box and the divider must follow the same text size: between is a vertical line for a
  // row, across a horizontal one for a column. Plus shows its free membership in place of upgrades
  // and bonus points, which are zero for it.
  return (
    <View style={[styles.box, !isTextLarge && styles.columns]}>
      <View style={column}>
        <Title>{tx('about_k_p_tier_reach_title')}</Title>
        <Fact value={rentals} label={tx('rewards_welcome_rentals')} />
        {isReachedByDays && (
          <>
            <View style={styles.or}>
              <View style={styles.rule} />
              <Text variant="bodySm">{tx('reward_or').replaceAll('-', '')}</Text>
              <View style={styles.rule} />
            </View>
            <Fact value={rentalDays} label={tx('rewards_welcome_days')} />
          </>
        )}
      </View>
      <View style={[styles.divider, isTextLarge ? styles.across : styles.between]} />
      <View style={column}>
        <Title>{tx('about_k_p_tier_benefits_title')}</Title>
        {tier === LoyaltyTiers.Plus ? (
          <>
            <Fact value={tx('about_k_p_tier_plus_free')} label={tx('about_k_p_tier_plus_membership')} />
            <Text textAlign="center">{tx('reward_earn_points_plus_tier_text')}</Text>
          </>
        ) : (
          <>
            <Fact value={freeCarUpgrades} label={tx('about_k_p_tier_upgrade_plural')} />
            <Fact value={bonusPointsPercent} label={tx('about_k_p_tier_bonus_points')} />
          </>
        )}
      </View>
    </View>
  );
}

const Title = ({ children }: { children: string }) => (
  <Text variant="bodySmBold" textAlign="center">
    {children}
  </Text>
);

/** One element, so that screen readers say both texts together. */
const Fact = ({ value, label }: { value: string; label: string }) => (
  <View accessible>
    <Text variant="headingLgBold" textAlign="center">
      {value}
    </Text>
    <Text textAlign="center">{label}</Text>
  </View>
);

/**
 * The divider sets only its thickness, as between or across, and gets its length from being
 * stretched along the box. The two rules beside the "or" each take half of the remaining width,
 * which keeps the word centred.
 */
const styles = StyleSheet.create({
  box: { padding: Padding.xxSmall, backgroundColor: Colors.primaryWhite },
  columns: { flexDirection: 'row' },
  column: { gap: Spacing.xxSmall },
  share: { flex: 1 },
  divider: { backgroundColor: Colors.secondary5 },
  between: { width: Strokes.hairline, marginHorizontal: Spacing.xxSmall },
  across: { height: Strokes.hairline, marginVertical: Spacing.xxSmall },
  or: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  rule: { flex: 1, height: Strokes.hairline, backgroundColor: Colors.secondary5 },
});
