/*
 * Sends the page view to analytics when the screen is in sight, the menu is closed and a load has
 * been seen and is over. One effect remembers the load in a ref, the other reports. A member with
 * a DNR error also gets a dialog, which is reported too.
 */
import { useIsFocused } from 'expo-router';
import { useDrawerStatus } from 'expo-router/drawer';
import { useEffect, useEffectEvent, useRef } from 'react';

import { AnalyticsState, trackActionForAdobe, trackStateForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { selectDNRError } from '@/state/selectors/profile-session';
import { MyRentalTabToggleOptions } from '../shared/myRentalDetailsConstants';

interface MyRentalsView {
  isLoading: boolean;
  isUpcoming: boolean;
  tripsLength: number;
  isLoggedIn: boolean;
  /** The tab that the way here asked for. */
  rentalType?: string;
}

/** Reports the page once its rentals are loaded, and tells members who may not rent that this is so. */
export function useTrackMyRentalsState(view: MyRentalsView): void {
  const { isLoading, isUpcoming } = view;
  const isFocused = useIsFocused();
  const menu = useDrawerStatus();
  const isInSight = isFocused && menu === 'closed';
  const hasLoaded = useRef(false);

  // As an effect event it reads the newest view without being a dependency: a changed number of
  // trips alone does not report the page again.
  const report = useEffectEvent((isUpcomingTab: boolean) => {
    const page = pageOf(view);
    trackStateForAdobe({
      state: 'custom',
      customState: isUpcomingTab ? page : AnalyticsState.lookUpPastRental,
    });

    const state = globalState();
    // The sign-out dialog is left in place if it is the one showing.
    if (!selectDNRError(state) || selectModalVisible(state) === ModalIds.signOut) return;
    showModal(ModalIds.myRentalsDnRError);
    trackStateForAdobe({ state: 'custom', customState: page + AnalyticsState.dnrModal });
    const tab = view.rentalType === MyRentalTabToggleOptions.past ? 'past' : 'upcoming';
    trackActionForAdobe({ action: `${tab} rentals:dnr error modal` });
  });

  useEffect(() => {
    // Without a load there is nothing new to report.
    if (!isFocused) hasLoaded.current = false;
    else if (isLoading) hasLoaded.current = true;
  }, [isFocused, isLoading]);
  // hasLoaded stays true until the screen loses focus, so a change of tab or closing the menu
  // reports again without another load.
  useEffect(() => {
    if (isInSight && !isLoading && hasLoaded.current) report(isUpcoming);
  }, [isInSight, isLoading, isUpcoming]);
}

function pageOf({ isLoggedIn, tripsLength }: MyRentalsView): string {
  if (isLoggedIn)
    return tripsLength > 0 ? AnalyticsState.upcomingRental : AnalyticsState.noTripsUpcomingRentals;
  return tripsLength > 0 ? AnalyticsState.myRentals : AnalyticsState.noTripsRentals;
}
