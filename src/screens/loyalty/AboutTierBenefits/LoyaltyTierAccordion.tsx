/*
 * Draws one tier as a coloured button row and, while it is open, the tier's benefits beneath it.
 * It keeps no state of its own: the parent says whether it is open, and a press only calls back.
 * The tier picks the colours and the name from lookup tables, so a new tier needs an entry in each
 * of them.
 */
import { TouchableOpacity, View } from 'react-native';

import type { LoyaltyTier } from '@/client-library/records';
import { Icon, Text } from '@/design-system';
import { ChevronIcon } from '@/design-system/components/accordion';
import { IconSize } from '@/design-system/theme';
import { tx } from '@/localization';
import { TierBenefitsDetails } from '../TierBenefitsDetails';
import { loyaltyTierBannerColors, loyaltyTierTextColors } from '../tiers';
import { AboutTierBenefitsTestIDs, loyaltyTierTagColors, styles } from './styles';

interface LoyaltyTierAccordionProps {
  tier: LoyaltyTier;
  /** Marks the member's own tier. */
  tag?: string;
  /** The member has this tier, or had it on the way. */
  isReached: boolean;
  /**
   * Decides whether the benefits are mounted at all, and is also announced as the expanded state.
   */
  isOpen: boolean;
  /**
   * Must lead the parent to change isOpen, since the row does not open by itself.
   */
  onPress: () => void;
}

/** A tier in its colours, which opens onto what it takes and gives. */
export function LoyaltyTierAccordion({ tier, tag, isReached, isOpen, onPress }: LoyaltyTierAccordionProps) {
  const color = loyaltyTierTextColors[tier];
  // Used both as the visible text and as the spoken label. A label on the button replaces the
  // texts inside it for screen readers, so the tag would go unheard if it were not passed as the
  // hint.
  const name = tx(tierNames[tier]);
  return (
    <View style={{ backgroundColor: loyaltyTierBannerColors[tier] }}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={name}
        accessibilityHint={tag}
        accessibilityState={{ expanded: isOpen }}
        onPress={onPress}
        style={styles.tier}
        testID={AboutTierBenefitsTestIDs.accordionLoyaltyTier(tier)}
      >
        {isReached && <Icon name="check2" size={IconSize.xMedium} color={color} />}
        <Text variant="bodyLgBold" color={color} maxLines={3} flexStyle={styles.name}>
          {name}
        </Text>
        <View style={styles.middle}>
          {tag !== undefined && (
            <View style={[styles.tag, { backgroundColor: loyaltyTierTagColors[tier] }]}>
              <Text variant="bodyDisclaimerBold" color={color} textAlign="center" maxLines={4}>
                {tag}
              </Text>
            </View>
          )}
        </View>
        <ChevronIcon isExpanded={isOpen} color={color} />
      </TouchableOpacity>
      {isOpen && <TierBenefitsDetails tier={tier} />}
    </View>
  );
}

/**
 * Text keys rather than finished texts, so that tx looks them up at render time in the language
 * then in use. The const assertion keeps them as literals instead of plain strings.
 */
const tierNames = {
  Plus: 'about_k_p_tier_plus_title',
  Silver: 'about_k_p_tier_silver_title',
  Gold: 'about_k_p_tier_gold_title',
  Platinum: 'about_k_p_tier_platinum_title',
} as const;
