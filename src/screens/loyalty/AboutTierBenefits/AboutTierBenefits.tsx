/*
 * Shows the member's tier in an introduction and then one accordion row for each loyalty tier,
 * followed by links to the programme details and the terms. The hook holds the open state and the
 * handlers, while this component works out which tiers are ticked and which row gets the tag. A
 * press on a row goes back to the hook, whose new state comes down again as isOpen.
 */
import { View } from 'react-native';

import type { LoyaltyTier } from '@/client-library/records';
import { BackHeader } from '@/components/BackHeader';
import { Screen, Text } from '@/design-system';
import { LoyaltyTiers, loyaltyTierProgress } from '@/foundation/constants/app';
import { tx } from '@/localization';
import { LegalNote } from '../LegalNote';
import { LinkRow } from '../LinkRow';
import { LoyaltyTierAccordion } from './LoyaltyTierAccordion';
import { AboutTierBenefitsTestIDs, styles } from './styles';
import { useAboutTierBenefits } from './useAboutTierBenefits';

/** What the member's tier gives, and what each of the others would. */
export function AboutTierBenefits() {
  const {
    loyaltyTier,
    tagTierContent,
    accordionStates,
    toggleAccordionState,
    navigateToKovaraPlusProgramDetails,
    openKPlusTermsAndConditions,
  } = useAboutTierBenefits();
  // A Plus member gets no tick at all, not even on Plus. For the others a tier counts as reached
  // when its progress value is not above that of their own tier, so their own row is ticked as
  // well. The values in loyaltyTierProgress must therefore rise with the tiers.
  const isReached = (tier: LoyaltyTier) =>
    loyaltyTier !== LoyaltyTiers.Plus && loyaltyTierProgress[tier] <= loyaltyTierProgress[loyaltyTier];

  // Rows follow the order in which LoyaltyTiers declares its values. toggleAccordionState(tier) is
  // called while rendering, and what it returns is the press handler.
  return (
    <Screen hasFields={false} header={<BackHeader title={tx('rewards_about_tier_title')} />}>
      <Intro tier={loyaltyTier} />
      <View style={styles.tiers}>
        {Object.values(LoyaltyTiers).map(tier => (
          <LoyaltyTierAccordion
            key={tier}
            tier={tier}
            tag={tier === loyaltyTier ? tagTierContent : undefined}
            isReached={isReached(tier)}
            isOpen={accordionStates[tier]}
            onPress={toggleAccordionState(tier)}
          />
        ))}
      </View>
      <View style={styles.details}>
        <LinkRow
          title={tx('rewards_welcome_kovara_plus_program_details')}
          onPress={navigateToKovaraPlusProgramDetails}
          testID={AboutTierBenefitsTestIDs.kovaraPlusDetailsButton}
        />
      </View>
      <LegalNote
        openTerms={openKPlusTermsAndConditions}
        testID={AboutTierBenefitsTestIDs.kPlusTermAndConditionsButton}
      />
    </Screen>
  );
}

function Intro({ tier }: { tier: LoyaltyTier }) {
  if (tier === LoyaltyTiers.Plus) {
    return (
      <View style={styles.intro}>
        <Text variant="headingMdBold" textAlign="center">
          {tx('reward_earn_points_plus_tier_text')}
        </Text>
      </View>
    );
  }
  // The tier becomes part of the text key: 'Gold' gives reward_benefits_gold_tier_text, and
  // likewise the keys ending in text2 and text3. toLowerCase returns a plain string, so the cast
  // is what lets the compiler check these keys. Plus has left above, with its single text.
  const name = tier.toLowerCase() as Lowercase<typeof tier>;
  return (
    <View style={styles.intro}>
      <Text variant="headingMdBold" textAlign="center">
        {tx(`reward_benefits_${name}_tier_text`)}
      </Text>
      <Text variant="headingMdBold" textAlign="center">
        {tx(`reward_benefits_${name}_tier_text2`)}
      </Text>
      <Text variant="headingMd" textAlign="center">
        {tx(`reward_benefits_${name}_tier_text3`)}
      </Text>
    </View>
  );
}
