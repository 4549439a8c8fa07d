import { useFocusEffect } from 'expo-router';
import { useCallback } from 'react';

import { resetFlowType } from '@/analytics';
import { cancelService, CancelServicesKey } from '@/foundation/cancel-registry';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { setIsFromAnotherRes } from '@/state/slices/booking';
import { setNavigationSource } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';
import { refreshDashboard } from './refresh-dashboard';
import { useFirebaseAnalytics } from './useFirebaseAnalytics';

/** Loads the trips each time the dashboard comes into view, and when somebody signs in or out there. */
export function useDashboardRefresh(): void {
  const isSignedIn = useAppSelector(tovoLoginStatus);
  useFirebaseAnalytics();

  useFocusEffect(forgetOtherScreens);
  useFocusEffect(
    useCallback(() => {
      refreshDashboard();
      return () => {
        cancelService(isSignedIn ? CancelServicesKey.upcomingTrip : CancelServicesKey.retrieveTrips);
        cancelService(CancelServicesKey.currentTrip);
      };
    }, [isSignedIn]),
  );
}

/** What a booking or a search left behind has no meaning here. */
function forgetOtherScreens(): void {
  setIsFromAnotherRes(false);
  resetFlowType();
  setNavigationSource(null);
}
