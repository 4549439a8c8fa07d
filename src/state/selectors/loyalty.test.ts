/*
 * Runs the loyalty selectors on stored states and compares what a guest and a member get. The last
 * test changes single fields of the stored activity to reach the fallbacks. The preferred locale
 * is shared between tests, so the test that sets it also clears it at its end.
 */
import { setPreferredLocale } from '@/foundation/preferences';
import { key } from '../selecting';
import * as selectors from './loyalty';
import { emptyState, stateWith } from './testing';

const ann = stateWith({ memberNumber: 'K2' });

test('A guest has the lowest tier, but none for those who ask about members', () => {
  // Goes through the exports of the module, so a new selector is read here without being named.
  // toEqual skips undefined values, which is why selectors without a fallback, such as
  // selectLoyaltyTierForAllUsers, are absent from the expected object.
  const read = Object.entries(selectors).map(([name, select]) => [name, select(emptyState)]);
  expect(Object.fromEntries(read)).toEqual({
    selectLoyaltyNumber: '',
    selectLoyaltyTier: 'Plus',
    selectPointsExpireIn90Days: false,
    selectPointsExpirationText: '',
    selectLoyaltyPointsText: '0',
    selectPointsNotRedeemable: '',
    selectActivityToNextTier: {
      loyaltyTier: 'Plus',
      rentalDays: 0,
      rentalCount: 0,
      remainingRentalDays: 0,
      remainingRentalCount: 0,
    },
    selectRentalCounts: { numberOfRentals: 0, numberOfRentalDays: 0 },
  });
});

test('Balance and date follow the user to another country', () => {
  const fay = stateWith({ memberNumber: 'K4' });
  // A function, so that the selectors read anew after a change of locale while both states stay
  // the same objects.
  const written = () => [selectors.selectLoyaltyPointsText(ann), selectors.selectPointsExpirationText(fay)];
  expect(written()).toEqual(['12,345', '30 June 2025']);
  setPreferredLocale({ regionCode: 'US', languageTag: 'en_US' });
  expect(written()).toEqual(['12,345', 'June 30, 2025']);
  setPreferredLocale({ regionCode: 'DE', languageTag: 'en_DE' });
  expect(written()).toEqual(['12.345', '30 June 2025']);
  setPreferredLocale({});
});

test('A member has a tier, a balance and a way to the next tier', () => {
  expect(selectors.selectLoyaltyTierForAllUsers(ann)).toBe('Silver');
  expect(selectors.selectPointsNotRedeemable(ann)).toBe('Active');
  expect(selectors.selectRentalCounts(ann)).toEqual({ numberOfRentals: 9, numberOfRentalDays: 38 });

  const next = { loyaltyTier: 'Gold', rentalDays: 40, rentalCount: 12, remainingRentalCount: 3 };
  expect(selectors.selectActivityToNextTier(ann)).toEqual({ ...next, remainingRentalDays: 2 });
  const activity = key('nuvi.session.prax.profile.profile.basic_profile.loyalty_data.activity_to_next_tier');
  // "Diamond" is not among the known tiers, so the lowest one takes its place.
  const stranger = ann.setIn([...activity, 'loyalty_tier'], 'Diamond');
  expect(selectors.selectActivityToNextTier(stranger).loyaltyTier).toBe('Plus');
  const partly = ann.deleteIn([...activity, 'remaining_rental_days']);
  expect(selectors.selectActivityToNextTier(partly)).toEqual({ ...next, remainingRentalDays: 0 });
});
