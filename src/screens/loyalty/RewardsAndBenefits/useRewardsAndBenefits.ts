/*
 * Gathers what the member's rewards screen shows and the actions behind its buttons. Selectors
 * supply the name, points, tier and rental counts; greet turns part of them into the title and
 * subtitle, and the progress towards the next tier is worked out here. Visiting the screen also
 * uses up the first-visit greeting.
 */
import { useIsFocused, useNavigation } from 'expo-router';
import { useEffect } from 'react';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { setFirstTimeInRewardsAndBenefits } from '@/foundation/preferences';
import { navigateTo } from '@/navigation';
import { showModal } from '@/state/app-slices';
import {
  selectActivityToNextTier,
  selectLoyaltyPointsText,
  selectLoyaltyTier,
  selectPointsExpirationText,
  selectPointsExpireIn90Days,
  selectRentalCounts,
} from '@/state/selectors/loyalty';
import { getMemberFirstName, getMemberLoyaltyPoints } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';
import { greet } from './greeting';

export function useRewardsAndBenefits(hasNewTier: boolean) {
  const firstName = useAppSelector(getMemberFirstName);
  const points = useAppSelector(getMemberLoyaltyPoints);
  const loyaltyTier = useAppSelector(selectLoyaltyTier);
  const nextTier = useAppSelector(selectActivityToNextTier);
  const { numberOfRentals, numberOfRentalDays } = useAppSelector(selectRentalCounts);

  const isFocused = useIsFocused();
  // An effect runs after rendering, so greet can still read the flag for the first visit before it
  // is cleared. The check for focus keeps a screen that is built but not yet looked at from using
  // up that greeting.
  useEffect(() => {
    if (isFocused) setFirstTimeInRewardsAndBenefits(false);
  }, [isFocused]);

  // Some hooks are called inside this object, so no early return may be placed above it. Both
  // progress values are percentages of the next tier's totals: 10 days out of 40 give 25, 6
  // rentals out of 12 give 50.
  return {
    ...greet({ firstName, points, loyaltyTier, nextTier, hasNewTier }),
    /** The menu's pages have a header already. */
    hasHeader: useNavigation().getState()?.type !== 'drawer',
    loyaltyPoints: useAppSelector(selectLoyaltyPointsText),
    loyaltyTier,
    nextTier,
    numberOfRentalDays,
    numberOfRentals,
    rentalDaysProgress: (numberOfRentalDays * 100) / nextTier.rentalDays,
    rentalProgress: (numberOfRentals * 100) / nextTier.rentalCount,
    pointsExpireIn90Days: useAppSelector(selectPointsExpireIn90Days),
    pointsExpirationDate: useAppSelector(selectPointsExpirationText),

    navigateToAboutPoints: () => navigateTo({ pathname: RouteConstants.aboutPoints }),
    navigateToAboutTierBenefits: () => navigateTo({ pathname: RouteConstants.aboutTierBenefits }),
    // Unlike the other links, this one reports the tap to analytics before it navigates.
    navigateToKovaraPlusProgramDetails: () => {
      trackActionForAdobe({
        action: AnalyticsAction.kPlusProgramDetails,
        value: AnalyticsActionValues.kPlusHomeProgramDetails,
      });
      navigateTo({ pathname: RouteConstants.kovaraPlusProgramDetails });
    },
    openLoyaltyPointsExpirationModal: () => showModal(ModalIds.loyaltyPointsExpirationVC),
  };
}
