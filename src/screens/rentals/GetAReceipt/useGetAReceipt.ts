/*
 * Holds the state of the receipt search and runs it. A search ends in one of three ways: an empty
 * result raises a flag that swaps the view, found trips lead to another page, and a failure is
 * handed to useTellFailure. The trips are not passed on in the route.
 */
import { useNavigation } from 'expo-router';
import { useEffect, useState } from 'react';

import {
  AnalyticsAction,
  AnalyticsActionValues,
  AnalyticsState,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { isEmailDue } from '@/hooks/profile-lock';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { useTellFailure } from '@/hooks/useTellFailure';
import { navigateTo } from '@/navigation';
import { fetchUnauthPastTrips } from '@/services/calls/trips';
import { showModal } from '@/state/app-slices';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';

export function useGetAReceipt() {
  const [lastName, setLastName] = useState('');
  const [driversLicense, setDriversLicense] = useState('');
  const [hasNoPastTrips, setHasNoPastTrips] = useState(false);
  const [isLoading, setIsLoading] = useState(false);
  const { shouldUpdateEmail } = useAppSelector(selectContactInformation);
  const screen = useNavigation();
  const tellFailure = useTellFailure();

  // Whether the email is due is asked when the callback runs, not when the hook renders.
  useOnceInFocus(String(shouldUpdateEmail), () => {
    if (isEmailDue()) showModal(ModalIds.dupeEmailReceipt);
  });
  // Runs on mount and whenever the flag flips. An empty result is thus reported as a state of its
  // own, the page name plus '/no_result', and the return to the form reports the plain page again.
  useEffect(() => {
    const page = AnalyticsState.getReceipt;
    trackStateForAdobe({ state: 'custom', customState: hasNoPastTrips ? `${page}/no_result` : page });
  }, [hasNoPastTrips]);

  return {
    lastName,
    setLastName,
    driversLicense,
    setDriversLicense,
    hasNoPastTrips,
    isLoading,
    shouldDisableCta: !lastName || !driversLicense || isLoading,

    handleSearch: useOneAtATime(async () => {
      // Reported before the request, so searches that fail are counted too.
      trackActionForAdobe({
        action: AnalyticsAction.getReceiptSearch,
        value: { template: AnalyticsActionValues.getReceiptSearch },
      });
      setIsLoading(true);
      try {
        const { trip_summaries } = await fetchUnauthPastTrips({ lastName, driversLicense });
        // A missing list counts like an empty one.
        if (!trip_summaries?.length) setHasNoPastTrips(true);
        // Who has gone to sign in meanwhile stays there.
        else if (screen.isFocused()) navigateTo({ pathname: RouteConstants.lookUpPastRental });
      } catch (failure) {
        tellFailure(failure);
      } finally {
        // Runs after a result, an empty answer and a failure alike; otherwise the search button
        // would stay disabled.
        setIsLoading(false);
      }
    }),
    handleReturnToSearch: () => {
      trackActionForAdobe({
        action: AnalyticsAction.getReceiptNRSearch,
        value: { template: AnalyticsActionValues.getReceiptNRSearch },
      });
      setHasNoPastTrips(false);
    },
  };
}
