/*
 * Chooses the title and subtitle that welcome a member to the rewards screen. The cases are tried
 * in a fixed order and the first match returns: first visit, new tier, next tier close by, then
 * the plain welcome. Moving a case changes what members see whenever two of them apply. Apart from
 * the member passed in, the result depends on the first-visit flag in the preferences and on the
 * current translations.
 */
import { LoyaltyTiers } from '@/foundation/constants/app';
import { isFirstTimeInRewardsAndBenefits } from '@/foundation/preferences';
import { tx } from '@/localization';
import type { selectActivityToNextTier, selectLoyaltyTier } from '@/state/selectors/loyalty';
import { loyaltyTierBenefits } from '../tiers';

/**
 * Must be exceeded: 1000 points add no subtitle, 1001 do.
 */
const MANY_POINTS = 1000;
/**
 * Compared for equality, so two rentals left are not yet close.
 */
const FEW_RENTALS = 1;
/**
 * Still included: 3 days left count as close, 4 do not.
 */
const FEW_DAYS = 3;

export interface GreetedMember {
  firstName: string | undefined;
  /** The balance. */
  points: number;
  loyaltyTier: ReturnType<typeof selectLoyaltyTier>;
  nextTier: ReturnType<typeof selectActivityToNextTier>;
  /** The member has reached the tier since the last visit. */
  hasNewTier: boolean;
}

interface Greeting {
  title: string;
  subtitle?: string;
}

/** The first of these that fits. Tiers keep their own names in every language. */
export function greet(member: GreetedMember): Greeting {
  const { firstName, points, loyaltyTier, nextTier, hasNewTier } = member;

  if (isFirstTimeInRewardsAndBenefits()) {
    return {
      title: tx('enroll_confirmation_title'),
      subtitle: tx('rewards_welcome_earn_points_toward_free_rental_days'),
    };
  }

  // Comes before the check for the next tier, so a member who has just made Silver and is one day
  // from Gold hears about Silver first.
  if (hasNewTier) {
    // Renamed to percent and number because the object passed to tx below uses these names as its
    // keys.
    const { bonusPointsPercent: percent, freeCarUpgrades: number } = loyaltyTierBenefits()[loyaltyTier];
    const key =
      loyaltyTier === LoyaltyTiers.Silver ? 'rewards_welcome_tier_info' : 'rewards_welcome_tier_info_plural';
    return {
      title: tx('rewards_welcome_you_made_tier', null, { tier: loyaltyTier }, true),
      subtitle: tx(key, null, { percent, number }, true),
    };
  }

  const almostThere = whatIsLeft(loyaltyTier, nextTier);
  if (almostThere) return { title: tx('rewards_welcome_you_are_almost_there'), subtitle: almostThere };

  return {
    title: tx('rewards_welcome_back', null, { name: firstName ?? '' }, true),
    subtitle:
      points > MANY_POINTS
        ? `${tx('rewards_welcome_you_have_a_lot_of_points')}\n${tx('rewards_welcome_start_a_new_rental')}`
        : undefined,
  };
}

/** Told only when it is little. */
function whatIsLeft(
  current: GreetedMember['loyaltyTier'],
  { loyaltyTier: next, remainingRentalCount: rentals, remainingRentalDays: days }: GreetedMember['nextTier'],
): string | undefined {
  // The way to Silver goes by rentals alone, so the remaining days are ignored here.
  if (next === LoyaltyTiers.Silver && rentals === FEW_RENTALS) {
    return tx('rewards_welcome_almost_next_tier', null, { number: rentals, tier: next }, true);
  }
  const isCountedInDays = next === LoyaltyTiers.Gold || next === LoyaltyTiers.Platinum;
  // A Platinum member can have Platinum as the next tier with 0 days left. Without the first
  // check, 0 would pass as few days and announce a tier already held.
  if (current === LoyaltyTiers.Platinum || !isCountedInDays || days > FEW_DAYS) return undefined;
  return days > 1
    ? tx('rewards_welcome_almost_gold_platinum_tier_plural', null, { days }, true)
    : tx('rewards_welcome_almost_gold_platinum_tier', null, { day: days }, true);
}
