/*
 * Holds the answer to whether the driver wants promotional emails and gives a checkbox its state.
 * The answer lives in the booking's commit state; as long as there is none, the default of the
 * user's country shows. An effect writes an answer on mount and whenever the login status changes,
 * and a press writes the opposite of what shows.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { getRegionCode } from '@/foundation/locale';
import { setRequestEmailPromotions } from '@/services/booking/commit-state-setters';
import { globalState } from '@/state/global-store';
import { selectRequestEmailPromotions } from '@/state/selectors/commit-state';
import { selectCountries } from '@/state/selectors/content';
import { selectUserEmailPrefSpecialOffers } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

export function usePromotionalUpdates() {
  const isUserLoggedIn = useAppSelector(tovoLoginStatus);
  const receivesOffers = useAppSelector(selectUserEmailPrefSpecialOffers);
  const optIn = useAppSelector(selectRequestEmailPromotions);
  // What shows must not change by itself, also when the countries arrive later.
  const [countryDefault] = useState(isCustomaryInUserRegion);
  // Only a missing answer falls back to the default. With a country default of true, an explicit
  // false stays false; || would tick the box again.
  const isChecked = optIn ?? countryDefault;

  // The booking carries an answer also when nothing is asked. That of a guest yields to the profile after a sign-in.
  const answer = useEffectEvent((isMember: boolean) => {
    // A guest's visible state becomes the answer: with none stored and a default of true, true is
    // written. For a member a true stays as it is, while false or nothing is replaced by the
    // profile's preference.
    if (!isMember) setRequestEmailPromotions(isChecked);
    else if (!optIn) setRequestEmailPromotions(receivesOffers);
  });
  useEffect(() => answer(isUserLoggedIn), [isUserLoggedIn]);

  return {
    isChecked,
    shouldShow: !isUserLoggedIn || !receivesOffers,
    onCheckboxPress: (): void => {
      // isChecked is the state before the press, so a ticked box reports 'optout'.
      const selectedValue = isChecked ? 'optout' : 'optin';
      trackActionForAdobe({
        action: isChecked
          ? AnalyticsAction.driverInfoPromotionalUpdatesOptOut
          : AnalyticsAction.driverInfoPromotionalUpdatesOptIn,
        value: { template: AnalyticsActionValues.driverInfoPromotionalUpdates, params: { selectedValue } },
      });
      setRequestEmailPromotions(!isChecked);
    },
  };
}

/** Whether the box is ticked beforehand there. */
function isCustomaryInUserRegion(): boolean {
  const region = getRegionCode();
  // With the countries not loaded yet, or the region not among them, nothing is found and the box
  // starts unticked.
  const country = selectCountries(globalState()).find(({ country_code }) => country_code === region);
  return country?.country_content?.default_email_opt_in ?? false;
}
