import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';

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
import type { CallOptions } from '@/services/request';
import { getSavedReservations } from '@/services/saved-reservations';
import { confirmGuest, renewSession } from '@/services/session';
import { untilAnswered } from '@/services/until-answered';
import { formatTrips } from '@/state/formatters/reservation';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { isCMStarted, selectIsAppOpenFromCMDeeplink } from '@/state/selectors/app-ui';
import { selectFetchingTovoSession } from '@/state/selectors/fetching-status';
import { selectLoyaltyNumber } from '@/state/selectors/loyalty';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { setIsAppOpenFromCMDeeplink } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * Loads the rentals each time the screen comes into view, when somebody signs in or out there, and when people come back:
 * the app asks for its session then. `isAsking`: the server still has to say which there are.
 */
export function useMyRentalsRefresh() {
  const [isAsking, setIsAsking] = useState(false);
  const refresh = useRef(() => {});
  const isLoggedIn = useAppSelector(tovoLoginStatus);
  const loyaltyNumber = useAppSelector(selectLoyaltyNumber);
  const savedNumber = useAppSelector(readSavedRentalNumber);
  const isSessionLoading = useAppSelector(selectFetchingTovoSession);

  const wasLoggedIn = useRef(isLoggedIn);
  useEffect(() => {
    if (isLoggedIn) forgetPastTripsOfGuest();
    // Whoever signs in below the rentals of a link wants to see all of theirs.
    if (isLoggedIn && !wasLoggedIn.current) setIsAppOpenFromCMDeeplink(false);
    wasLoggedIn.current = isLoggedIn;
  }, [isLoggedIn]);

  useFocusEffect(
    useCallback(() => {
      let round = new AbortController();
      // The server can keep silent, and answer the next question.
      if (isSessionLoading) void untilAnswered(learnWhoIsHere, round.signal);
      if (isSessionLoading) return () => round.abort();
      const ask = () => {
        round.abort();
        round = new AbortController();
        const { signal } = round;
        setIsAsking(true);
        const questions = refreshMyRentals({ isLoggedIn, loyaltyNumber, savedNumber }, signal);
        void Promise.allSettled(questions).then(() => signal.aborted || setIsAsking(false));
        // Nobody catches what the server refuses: so the handler of all such failures tells the user.
        void Promise.all(questions);
      };
      ask();
      refresh.current = ask;
      return () => round.abort();
    }, [isLoggedIn, loyaltyNumber, savedNumber, isSessionLoading]),
  );
  // An effect of its own: it must not cancel what a change of the values above has just begun.
  useFocusEffect(useCallback(() => () => tripCalls.forEach(cancelService), []));
  return { isAsking: isAsking || isSessionLoading, refresh: () => refresh.current() };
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

/** Asks for all of them, until there are answers. */
function refreshMyRentals({ isLoggedIn, loyaltyNumber }: Renter, signal: AbortSignal): Promise<unknown>[] {
  const state = globalState();
  // The rental of the link is in the session already, and it is the only one to show.
  if (selectIsAppOpenFromCMDeeplink(state)) {
    trackStateForAdobe({ state: AnalyticsState.myRentals });
    return [];
  }
  // Whoever changes a return works with the rentals that are loaded.
  if (isCMStarted(state)) return [];

  const ask = (question: (options?: CallOptions) => Promise<unknown>) => untilAnswered(question, signal);
  const quietly = () => {};
  // What the server refuses here, it refuses the next time too.
  const answers = [ask(findSavedRental).catch(quietly)];
  const saved = getSavedReservations();
  if (saved.length > 0) answers.push(ask(options => retrieveTrips(formatTrips(saved), options)));
  if (isLoggedIn) {
    answers.push(ask(options => getCurrentTrips(false, options)).catch(quietly));
    answers.push(ask(options => fetchAuthUpcomingReservations(undefined, options)));
    if (loyaltyNumber) answers.push(ask(options => fetchAuthPastTrips(loyaltyNumber, options)));
  } else {
    // After a start without a line, a member is taken for a guest.
    answers.push(ask(learnWhoIsHere));
  }
  return answers;
}

async function learnWhoIsHere(): Promise<void> {
  await renewSession();
  await confirmGuest();
}

/** The search for a receipt leaves its result where a member's own past trips belong. */
const forgetPastTripsOfGuest = () => void globalDispatch(deleteNuviState(key('nuvi.tovo.trips.past')));
