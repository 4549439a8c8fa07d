import type { LoyaltyData, LoyaltyTier } from '@/client-library/records';
import { LoyaltyTiers } from '@/foundation/constants/app';
import { formatLongDate } from '@/foundation/dates';
import { numberWithCommas } from '@/foundation/texts';
import { below, createSelector, key, recordAt, valueAt } from '../selecting';
import { getMemberLoyaltyPoints } from './profile-session';
import { forUser, givenLanguageTag } from './user-locale';

const loyaltyData = key('nuvi.session.prax.profile.profile.basic_profile.loyalty_data');
const at = <Member extends keyof LoyaltyData>(member: Member) => below(loyaltyData, member);

export const selectLoyaltyNumber = valueAt(at('loyalty_number'), '');
/** Nothing for guests. */
export const selectLoyaltyTierForAllUsers = valueAt(at('loyalty_tier'));
/** The lowest tier for guests, and in place of a tier that the app does not know. */
export const selectLoyaltyTier = createSelector([selectLoyaltyTierForAllUsers], toKnownTier);
export const selectLoyaltyTierExpirationDate = valueAt(at('loyalty_tier_expiration_date'));
export const selectLoyaltyProgram = valueAt(at('loyalty_program'));
export const selectPointsExpirationDate = valueAt(at('points_expiration_date'));
/** "30 June 2026"; empty without a date. */
export const selectPointsExpirationText = forUser(
  createSelector([selectPointsExpirationDate, givenLanguageTag], date => (date ? formatLongDate(date) : '')),
);
/** The balance: "12,345". */
export const selectLoyaltyPointsText = forUser(
  createSelector([getMemberLoyaltyPoints, givenLanguageTag], points => numberWithCommas(points)),
);
export const selectPointsExpireIn90Days = valueAt(at('points_expire_soon'), false);
/** The state of the balance, as in `pointsBalanceStatus`; empty for guests. */
export const selectPointsNotRedeemable = valueAt(at('points_balance_status_type'), '');

/** What the next tier takes, and what of it is still missing. */
export const selectActivityToNextTier = createSelector([recordAt(at('activity_to_next_tier'))], activity => ({
  loyaltyTier: toKnownTier(activity.loyalty_tier),
  rentalDays: activity.next_tier_rental_days ?? 0,
  rentalCount: activity.next_tier_rental_count ?? 0,
  remainingRentalDays: activity.remaining_rental_days ?? 0,
  remainingRentalCount: activity.remaining_rental_count ?? 0,
}));

/** This year's. */
export const selectRentalCounts = createSelector([recordAt(at('year_to_date_rental_counts'))], counts => ({
  numberOfRentals: counts.number_of_rentals ?? 0,
  numberOfRentalDays: counts.number_of_rental_days ?? 0,
}));

function toKnownTier(tier: string | undefined): LoyaltyTier {
  return Object.values(LoyaltyTiers).find(known => known === tier) ?? LoyaltyTiers.Plus;
}
