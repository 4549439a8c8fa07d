/*
 * Checks which greeting wins for a given member, and its exact English wording. Each case changes
 * a few fields of one base member and compares the whole result of greet. The first-visit flag is
 * the only state outside the member that greet reads, and it lives in the preferences, so it is
 * set before each case.
 */
import {
  clearFirstTimeInRewardsAndBenefits,
  setFirstTimeInRewardsAndBenefits,
} from '@/foundation/preferences';
import { loadBuiltInDictionary } from '@/localization/dictionaries';
import { i18n } from '@/localization/i18n';
import { greet, type GreetedMember } from './greeting';

/**
 * The totals are fixed because greet reads only what remains and the name of the tier.
 */
const way = (loyaltyTier: GreetedMember['loyaltyTier'], rentals: number, days: number) => ({
  loyaltyTier,
  rentalCount: 12,
  rentalDays: 40,
  remainingRentalCount: rentals,
  remainingRentalDays: days,
});
/**
 * Sits just outside the special cases: exactly 1000 points is not yet many, and 10 days are too
 * far from Gold.
 */
const ann: GreetedMember = {
  firstName: 'Ann',
  points: 1000,
  loyaltyTier: 'Silver',
  nextTier: way('Gold', 1, 10),
  hasNewTier: false,
};

// The expected texts are real translations, so the dictionary has to be installed before the first
// case.
beforeAll(async () => i18n.install('en_GB', (await loadBuiltInDictionary('en_GB')).display_detail_map));
beforeEach(() => setFirstTimeInRewardsAndBenefits(false));

const almost = "You're almost there";
test.each<[what: string, change: Partial<GreetedMember>, title: string, subtitle: string | undefined]>([
  ['nothing new', {}, 'Welcome back Ann!', undefined],
  [
    'many points',
    { points: 1001 },
    'Welcome back Ann!',
    'You have a lot of points\nStart a new rental and redeem them',
  ],
  [
    'a rental less than Silver takes',
    { loyaltyTier: 'Plus', nextTier: way('Silver', 1, 14) },
    almost,
    'Just 1 more rental(s) until you reach Silver Tier',
  ],
  [
    'two rentals less',
    { loyaltyTier: 'Plus', nextTier: way('Silver', 2, 1) },
    'Welcome back Ann!',
    undefined,
  ],
  [
    'three days less than Gold takes',
    { nextTier: way('Gold', 5, 3) },
    almost,
    'Just 3 more rental days until you reach the next tier',
  ],
  [
    'one day less than Platinum takes',
    { loyaltyTier: 'Gold', nextTier: way('Platinum', 5, 1) },
    almost,
    'Just 1 more rental day until you reach the next tier',
  ],
  [
    'the highest tier',
    { loyaltyTier: 'Platinum', nextTier: way('Platinum', 0, 0) },
    'Welcome back Ann!',
    undefined,
  ],
  [
    'a new tier, also close to the next one',
    { hasNewTier: true, nextTier: way('Gold', 1, 1) },
    'You made Silver Tier!',
    'You are now getting 10% bonus points* and 1 free car upgrade',
  ],
])('greets a member with %s', (_, change, title, subtitle) => {
  // toEqual treats an undefined subtitle like a missing one, so both forms of greeting pass.
  expect(greet({ ...ann, ...change })).toEqual({ title, subtitle });
});

test('the first visit comes before all else', () => {
  // Undoes the setting from beforeEach. The new tier is there to show that the first visit
  // outranks it.
  clearFirstTimeInRewardsAndBenefits();
  expect(greet({ ...ann, hasNewTier: true }).title).toBe('Welcome to Kovara Plus!');
});
