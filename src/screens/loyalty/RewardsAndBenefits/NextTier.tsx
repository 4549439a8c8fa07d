/*
 * Draws one or two gauges that show the member's progress in this year's rentals and rental days
 * towards the next tier. The figures arrive ready-made from useRewardsAndBenefits through the
 * props; here it is only decided which gauges appear and how they are laid out. A Plus member gets
 * the rentals gauge alone, the others get days and rentals with an "or" between them. Large text
 * stacks the gauges instead of placing them side by side.
 */
import { View, type ViewStyle } from 'react-native';

import { Text } from '@/design-system';
import { SectionContainer } from '@/design-system/components/sections';
import { Colors, useTextSize } from '@/design-system/theme';
import { LoyaltyTiers } from '@/foundation/constants/app';
import { tx } from '@/localization';
import { ProgressGauge } from '../ProgressGauge/ProgressGauge';
import { loyaltyTierProgressGaugeColors, SINGLE_PROGRESS_GAUGE_WIDTH, styles } from './styles';
import type { useRewardsAndBenefits } from './useRewardsAndBenefits';

/**
 * Picked from the hook's return type, so renaming or retyping a value there shows up here as a
 * type error.
 */
type NextTierProps = Pick<
  ReturnType<typeof useRewardsAndBenefits>,
  | 'loyaltyTier'
  | 'nextTier'
  | 'numberOfRentalDays'
  | 'numberOfRentals'
  | 'rentalDaysProgress'
  | 'rentalProgress'
>;

/** How far the member is on the way to the next tier, and what is missing. */
export function NextTier({ loyaltyTier, nextTier, ...thisYear }: NextTierProps) {
  // Looked up by the tier ahead, not the one held: a Silver member on the way to Gold sees the
  // Gold colour.
  const color = loyaltyTierProgressGaugeColors[nextTier.loyaltyTier];
  // The way to Silver counts rentals only.
  const isCountedInDays = loyaltyTier !== LoyaltyTiers.Plus;
  const { isTextLarge } = useTextSize();
  // Shared by both gauges so that they match. Two gauges side by side get no width and leave it to
  // ProgressGauge; a gauge that has the row to itself, because it is alone or stacked, gets the
  // fixed one. A Plus member therefore gets 170 at any text size, a Gold member only with large
  // text.
  const look = {
    color,
    gaugeWidth: isCountedInDays && !isTextLarge ? undefined : SINGLE_PROGRESS_GAUGE_WIDTH,
    style: isTextLarge ? styles.stackedWay : styles.way,
  };

  return (
    <SectionContainer title={tx('rewards_banner_next_tier')} titleTextProps={{ variant: 'allCapsLg' }}>
      <View style={styles.nextTier}>
        <Text variant="bodyLgBold" textAlign="center">
          {tx('rewards_welcome_progress_to_reach_tier', null, { tier: nextTier.loyaltyTier }, true)}
        </Text>
        <View style={isTextLarge ? styles.stackedGauges : styles.gauges}>
          {isCountedInDays && (
            <>
              <Way
                {...look}
                progress={thisYear.rentalDaysProgress}
                done={thisYear.numberOfRentalDays}
                unit={tx('rewards_welcome_days')}
                total={nextTier.rentalDays}
                missingLabel={tx('rewards_days_to_go')}
                missing={nextTier.remainingRentalDays}
              />
              <Text variant="bodySmBold" flexStyle={isTextLarge ? undefined : styles.or}>
                {tx('rewards_or_title')}
              </Text>
            </>
          )}
          <Way
            {...look}
            progress={thisYear.rentalProgress}
            done={thisYear.numberOfRentals}
            unit={tx('rewards_welcome_rentals')}
            total={nextTier.rentalCount}
            missingLabel={tx('rewards_rentals_to_go')}
            missing={nextTier.remainingRentalCount}
          />
        </View>
      </View>
    </SectionContainer>
  );
}

interface WayProps {
  gaugeWidth?: number;
  color: string;
  style: ViewStyle;
  /**
   * A percentage, worked out in useRewardsAndBenefits: 6 rentals out of 12 give 50.
   */
  progress: number;
  /**
   * Written inside the gauge as it is, while the total stands below as separate text.
   */
  done: number;
  unit: string;
  total: number;
  missingLabel: string;
  /**
   * At 0 the whole badge is left out, so a way that is complete shows no "to go" label.
   */
  missing: number;
}

/** One element, so that screen readers say all of it together. */
const Way = ({ gaugeWidth, color, style, progress, done, unit, total, missingLabel, missing }: WayProps) => (
  <View accessible style={style}>
    <ProgressGauge
      showText
      width={gaugeWidth}
      progress={progress}
      progressColor={color}
      text={String(done)}
      textProps={{ accessible: false }}
    />
    <Text variant="bodyBold" textAlign="center">
      {unit}
    </Text>
    <Text variant="bodySm" textAlign="center">
      {tx('rewards_welcome_of_total', null, { number: total }, true)}
    </Text>
    {missing > 0 && (
      <View style={styles.missing}>
        <Text variant="bodyBold" textAlign="center" color={Colors.primary2}>
          {`${missingLabel}\u00a0${missing}`}
        </Text>
      </View>
    )}
  </View>
);
