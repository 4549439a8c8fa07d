/*
 * Puts together the rewards page of a member: greeting, loyalty card, wallet badge, points with
 * their expiry, current tier and the way to the next one. The rewards hook supplies nearly all
 * values and handlers, while the card reads the store through its own hook and the wallet press
 * comes from useWallet. What appears depends on those values, so most changes in behaviour belong
 * in the hooks and not in this markup.
 */
import { TouchableOpacity, View } from 'react-native';

import { BackHeader } from '@/components/BackHeader';
import { LoyaltyPointsExpirationModal } from '@/components/LoyaltyPointsExpirationModal';
import { Icon, PressableCardWithRightIcon, Screen, Text } from '@/design-system';
import { SectionContainer } from '@/design-system/components/sections';
import { Colors, IconSize } from '@/design-system/theme';
import { ModalIds } from '@/foundation/constants';
import { LoyaltyTiers } from '@/foundation/constants/app';
import { tx, txWithComponents } from '@/localization';
import { hideModalIfShown } from '@/state/app-slices';
import { KLoyaltyCard } from '../KLoyaltyCard/KLoyaltyCard';
import { LinkRow } from '../LinkRow';
import { AddToWallet } from './AddToWallet';
import { NextTier } from './NextTier';
import { RewardsAndBenefitsTestIDs, styles } from './styles';
import { useRewardsAndBenefits } from './useRewardsAndBenefits';
import { useWallet } from './useWallet';

/**
 * hasNewTier is only handed on to the hook; nothing in the markup tests it directly.
 */
export function MemberRewards({ hasNewTier }: { hasNewTier: boolean }) {
  const rewards = useRewardsAndBenefits(hasNewTier);
  const { onAddToWalletPress } = useWallet();

  // The modal is mounted along with the page and is closed by the same id it is registered with,
  // so the two must stay equal. An empty subtitle or expiry date leaves its part out; the double
  // negation makes the subtitle a boolean, so that an empty string does not end up as a child of
  // the View. NextTier is left out for Platinum and otherwise receives the hook's whole result, so
  // renaming a field in the hook can change its props too.
  return (
    <Screen
      hasFields={false}
      header={rewards.hasHeader && <BackHeader title={tx('rewards_title')} />}
      modals={
        <LoyaltyPointsExpirationModal
          modalId={ModalIds.loyaltyPointsExpirationVC}
          dismissModal={() => hideModalIfShown(ModalIds.loyaltyPointsExpirationVC)}
        />
      }
    >
      <View style={styles.greeting}>
        <Text variant="bodyLgBold" accessibilityRole="header">
          {rewards.title}
        </Text>
        {!!rewards.subtitle && <Text variant="bodySm">{rewards.subtitle}</Text>}
      </View>
      <KLoyaltyCard containerStyle={styles.card} />
      <AddToWallet onPress={onAddToWalletPress} />

      <View style={styles.points}>
        <SectionContainer
          title={tx('rewards_welcome_your_points_and_tier_status')}
          titleTextProps={{ variant: 'allCapsLg' }}
        >
          <PressableCardWithRightIcon
            title={tx('rewards_benefits_user_points', null, { points: rewards.loyaltyPoints }, true)}
            titleTextVariant="headingMdBold"
            iconProps={chevron}
            onCardPress={rewards.navigateToAboutPoints}
            containerStyle={styles.row}
            testID={RewardsAndBenefitsTestIDs.userPointsButton}
          />
          {rewards.pointsExpirationDate !== '' && (
            <Expiry
              date={rewards.pointsExpirationDate}
              isSoon={rewards.pointsExpireIn90Days}
              onPress={rewards.openLoyaltyPointsExpirationModal}
            />
          )}
          <View style={styles.divider} />
          <PressableCardWithRightIcon
            title={tx('rewards_welcome_current_tier', null, { tier: rewards.loyaltyTier }, true)}
            titleTextVariant="headingMdBold"
            iconProps={chevron}
            onCardPress={rewards.navigateToAboutTierBenefits}
            containerStyle={styles.row}
            testID={RewardsAndBenefitsTestIDs.currentTierButton}
          />
        </SectionContainer>
      </View>

      {rewards.loyaltyTier !== LoyaltyTiers.Platinum && <NextTier {...rewards} />}
      <LinkRow
        title={tx('rewards_welcome_kovara_plus_program_details')}
        onPress={rewards.navigateToKovaraPlusProgramDetails}
        testID={RewardsAndBenefitsTestIDs.kovaraPlusDetailsButton}
      />
    </Screen>
  );
}

/**
 * Shared by the points row and the tier row, so that both look alike.
 */
const chevron = { name: 'chevronRight', size: IconSize.large, color: Colors.primaryBlack } as const;

interface ExpiryProps {
  /**
   * Shown as it is, so it must already be formatted for the reader. The caller leaves the whole
   * row out when it is empty.
   */
  date: string;
  /**
   * Adds the clock and the extra style; the caller sets it from pointsExpireIn90Days.
   */
  isSoon: boolean;
  onPress: () => void;
}

/**
 * The date goes in as a bold element through txWithComponents, so each translation can place it
 * where its sentence needs it. The explicit space is needed because JSX drops the line break
 * between the two parts. The underlined words only look like a link: the whole row is the button,
 * so a press anywhere on it opens the expiration modal.
 */
const Expiry = ({ date, isSoon, onPress }: ExpiryProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    onPress={onPress}
    style={[styles.expiry, isSoon && styles.expirySoon]}
    testID={RewardsAndBenefitsTestIDs.pointsExpirationButton}
  >
    {isSoon && <Icon name="clock" size={IconSize.large} color={Colors.primaryBlack} />}
    <Text variant="bodySm" flexStyle={styles.expiryText}>
      {txWithComponents(
        'redemption_future_expiration_banner',
        null,
        { date: <Text variant="bodySmBold">{date}</Text> },
        true,
      )}{' '}
      <Text variant="bodySmBold" textDecorationLine="underline">
        {tx('redemption_future_expiration_banner_cta')}
      </Text>
    </Text>
  </TouchableOpacity>
);
