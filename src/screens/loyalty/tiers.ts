import type { LoyaltyTier } from '@/client-library/records';
import { Colors } from '@/design-system/theme';
import { tx } from '@/localization';

/** "#169A5A" with an alpha between 0 and 1. */
export function addAlpha(color: string, alpha: number): string {
  const digits = Math.floor(alpha * 255).toString(16);
  return color + digits.padStart(2, '0');
}

/** Behind the name of a tier. */
export const loyaltyTierBannerColors = {
  Plus: Colors.primary1,
  Silver: Colors.loyaltySilver,
  Gold: Colors.loyaltyGold,
  Platinum: Colors.loyaltyPlatinum,
} as const satisfies Record<LoyaltyTier, string>;

/** On the colours above. */
export const loyaltyTierTextColors = {
  Plus: Colors.primaryWhite,
  Silver: Colors.primaryBlack,
  Gold: Colors.primaryBlack,
  Platinum: Colors.primaryWhite,
} as const satisfies Record<LoyaltyTier, string>;

/** What a tier gives in a year. */
export const loyaltyTierBenefits = (): Record<
  LoyaltyTier,
  { freeCarUpgrades: string; bonusPointsPercent: string }
> => ({
  Plus: { freeCarUpgrades: '0', bonusPointsPercent: '0%' },
  Silver: {
    freeCarUpgrades: tx('about_k_p_silver_upgrades_per_year', '1'),
    bonusPointsPercent: tx('about_k_p_silver_bonus_points', '10%'),
  },
  Gold: {
    freeCarUpgrades: tx('about_k_p_gold_upgrades_per_year', '2'),
    bonusPointsPercent: tx('about_k_p_gold_bonus_points', '15%'),
  },
  Platinum: {
    freeCarUpgrades: tx('about_k_p_platinum_upgrades_per_year', '4'),
    bonusPointsPercent: tx('about_k_p_platinum_bonus_points', '20%'),
  },
});

/** What a tier takes in a year: so many rentals or, for the upper two, so many days. */
export const loyaltyTierRentalsNeeded = (): Record<LoyaltyTier, { rentals: string; rentalDays: string }> => ({
  Plus: { rentals: tx('about_k_p_plus_rentals_needed', '0-5'), rentalDays: '0' },
  Silver: { rentals: tx('about_k_p_silver_rentals_needed', '6-11'), rentalDays: '0' },
  Gold: {
    rentals: tx('about_k_p_gold_rentals_needed', '12'),
    rentalDays: tx('about_k_p_gold_days_needed', '40'),
  },
  Platinum: {
    rentals: tx('about_k_p_platinum_rentals_needed', '24'),
    rentalDays: tx('about_k_p_platinum_days_needed', '85'),
  },
});
