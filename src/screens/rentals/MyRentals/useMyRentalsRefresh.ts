import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect } from 'react';

import { AnalyticsState, trackStateForAdobe } from '@/analytics';
import { deleteNuviState } from '@/client-library/actions/nuvi-state';
import { findSavedRental } from '@/components/ActiveRental/find-saved-rental';
import { cancelService, CancelServicesKey } from '@/foundation/cancel-registry';
import { readSavedRentalNumber } from '@/foundation/saved-rentals';
import {
  fetchAuthPastTrips,
  fetchAuthUpcomingReservations,
  getCurrentTrips,
  retrieveTrips,
} from '@/services/calls/trips';
import { getSavedReservations } from '@/services/saved-reservations';
import { formatTrips } from '@/state/formatters/reservation';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { isCMStarted, selectIsAppOpenFromCMDeeplink } from '@/state/selectors/app-ui';
import { selectFetchingTovoSession } from '@/state/selectors/fetching-status';
import { selectLoyaltyNumber } from '@/state/selectors/loyalty';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';

/** Loads the rentals each time the screen comes into view, and when somebody signs in or out there. */
export function useMyRentalsRefresh(): void {
  const isLoggedIn = useAppSelector(tovoLoginStatus);
  const loyaltyNumber = useAppSelector(selectLoyaltyNumber);
  const savedNumber = useAppSelector(readSavedRentalNumber);
  const isSessionLoading = useAppSelector(selectFetchingTovoSession);

  useEffect(() => {
    if (isLoggedIn) forgetPastTripsOfGuest();
  }, [isLoggedIn]);

  useFocusEffect(
    useCallback(() => {
      if (!isSessionLoading) refreshMyRentals({ isLoggedIn, loyaltyNumber, savedNumber });
    }, [isLoggedIn, loyaltyNumber, savedNumber, isSessionLoading]),
  );
  // An effect of its own: it must not cancel what a change of the values above has just begun.
  useFocusEffect(useCallback(() => () => tripCalls.forEach(cancelService), []));
}

const tripCalls = [
  CancelServicesKey.pastTrip,
  CancelServicesKey.upcomingTrip,
  CancelServicesKey.currentTrip,
  CancelServicesKey.searchByRentalAgreementNumber,
  CancelServicesKey.retrieveTrips,
];

/** Whose rentals these are. Each change loads them anew. */
interface Renter {
  isLoggedIn: boolean;
  loyaltyNumber: string;
  /** Of the rental that the phone keeps. */
  savedNumber: string;
}

/** Nobody waits for these calls. What the server says to them, the handler of all such failures tells the user. */
function refreshMyRentals({ isLoggedIn, loyaltyNumber }: Renter): void {
  const state = globalState();
  // The rental of the link is in the session already, and it is the only one to show.
  if (selectIsAppOpenFromCMDeeplink(state)) return trackStateForAdobe({ state: AnalyticsState.myRentals });
  // Whoever changes a return works with the rentals that are loaded.
  if (isCMStarted(state)) return;

  const saved = getSavedReservations();
  if (saved.length > 0) void retrieveTrips(formatTrips(saved));
  // What it can't find out now, it finds out the next time.
  findSavedRental().catch(() => {});
  if (!isLoggedIn) return;
  void getCurrentTrips();
  void fetchAuthUpcomingReservations();
  if (loyaltyNumber) void fetchAuthPastTrips(loyaltyNumber);
}

/** The search for a receipt leaves its result where a member's own past trips belong. */
const forgetPastTripsOfGuest = () => void globalDispatch(deleteNuviState(key('nuvi.tovo.trips.past')));
