/*
 * Explains the loyalty programme from top to bottom: what points are, what can be done with them,
 * how tiers work, and then each tier with its benefits laid open. Nothing here depends on the
 * member, as the content comes from translated texts and from the list of tiers. The tier colours
 * and TierBenefitsDetails are shared with the accordion screen, so a change to them shows in both
 * places. The page ends with two ways to the terms.
 */
import { View } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { Icon, Screen, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { LoyaltyTiers } from '@/foundation/constants/app';
import { tx } from '@/localization';
import { LegalNote } from '../LegalNote';
import { LinkRow } from '../LinkRow';
import { TierBenefitsDetails } from '../TierBenefitsDetails';
import { loyaltyTierBannerColors, loyaltyTierTextColors } from '../tiers';
import { useProgramTerms } from '../useProgramTerms';
import { PointsInfoStep } from './PointsInfoStep';
import { EQUAL_SIGN, KovaraPlusProgramDetailsTestIDs, styles } from './styles';

/** How the loyalty programme works. Everybody reads the same, guests too. */
export function KovaraPlusProgramDetails() {
  // One handler serves both the row and the link in the legal note, so the two open the same
  // terms. As a hook it has to be called here in the component and not inside a press.
  const openKPlusTermsAndConditions = useProgramTerms();
  // Scrolling past the ends is turned off twice because bounces works on iOS and overScrollMode on
  // Android. In the tier list the banner prints the tier's value itself, without tx, so 'Gold'
  // reads the same in every language, and changing a value would change the visible heading.
  return (
    <Screen
      hasFields={false}
      header={<BackHeader title={tx('rewards_learn_more_title')} />}
      scrollProps={{ bounces: false, overScrollMode: 'never' }}
    >
      <View style={styles.block}>
        <Title>{tx('about_k_p_points_title')}</Title>
        <View style={styles.row}>
          <Icon name="taxes" {...largeIcon} />
          <Text variant="headingXl">{EQUAL_SIGN}</Text>
          <Icon name="trophy" {...largeIcon} />
        </View>
        <Text textAlign="center">{tx('about_k_p_points_detail')}</Text>
      </View>

      <View style={[styles.block, styles.grey]}>
        <Title>{tx('about_k_p_steps_title')}</Title>
        <PointsInfoStep
          iconName="earnPoints"
          title={tx('about_k_p_earn_points_title')}
          description={tx('about_k_p_earn_points_detail')}
        />
        <PointsInfoStep
          iconName="redeemPoints"
          title={tx('choose_your_rate_redeem_points_title')}
          description={tx('about_k_p_redeem_points_detail')}
        />
        <PointsInfoStep
          iconName="transferPoints"
          title={tx('about_k_p_transfer_points_title')}
          description={tx('about_k_p_transfer_points_detail')}
        />
      </View>

      <View style={styles.block}>
        <Title>{tx('about_k_p_tiers_title')}</Title>
        <View style={styles.row}>
          <Icon name="howTiersWork" {...largeIcon} />
          <View style={styles.rowText}>
            <Text>{tx('about_k_p_tiers_detail_first_line')}</Text>
            <Text>{tx('about_k_p_tiers_detail_second_line')}</Text>
          </View>
        </View>
      </View>
      {Object.values(LoyaltyTiers).map(tier => (
        <View key={tier}>
          <View style={[styles.banner, { backgroundColor: loyaltyTierBannerColors[tier] }]}>
            <Text
              variant="bodyLgBold"
              color={loyaltyTierTextColors[tier]}
              textAlign="center"
              accessibilityRole="header"
            >
              {tier}
            </Text>
          </View>
          <TierBenefitsDetails tier={tier} />
        </View>
      ))}

      <LinkRow
        title={tx('check_in_esign_terms_title')}
        onPress={openKPlusTermsAndConditions}
        testID={KovaraPlusProgramDetailsTestIDs.termsAndConditionsButton}
      />
      <LegalNote
        openTerms={openKPlusTermsAndConditions}
        testID={KovaraPlusProgramDetailsTestIDs.termsAndConditionsLink}
      />
    </Screen>
  );
}

/**
 * Keeps the icons of the points and tiers blocks alike in size and colour. It stands below the
 * component that uses it, which works because it is read only on rendering, after the module has
 * loaded.
 */
const largeIcon = { size: IconSize.xxLarge, color: Colors.primaryBlack } as const;

/**
 * Takes one string and no nested elements. The header role lets screen reader users jump from one
 * section to the next, so section headings should go through this and not through a bare Text.
 */
const Title = ({ children }: { children: string }) => (
  <Text variant="headingMdBold" textAlign="center" accessibilityRole="header">
    {children}
  </Text>
);
