import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useRef, useState } from 'react';

import { AnalyticsState, trackStateForAdobe } from '@/analytics';
import { deleteNuviState } from '@/client-library/actions/nuvi-state';
import type { RequestResult } from '@/client-library';
import type { CurrentTripsAnswer, UpcomingTrips } from '@/client-library/records';
import { isSuccess } from '@/client-library/request/is-success';
import { findSavedBookings } from '@/components/ActiveRental/find-saved-bookings';
import { findSavedRental } from '@/components/ActiveRental/find-saved-rental';
import { forgetOthers } from '@/components/ActiveRental/forget-others';
import { cancelService, CancelServicesKey } from '@/foundation/cancel-registry';
import { readSavedRentalNumber } from '@/foundation/saved-rentals';
import { onReturnOfNetwork, onReturnToApp } from '@/hooks/return-to-app';
import { fetchAuthPastTrips, fetchAuthUpcomingReservations, getCurrentTrips } from '@/services/calls/trips';
import type { CallOptions } from '@/services/request';
import { getSavedReservations } from '@/services/saved-reservations';
import { confirmGuest, renewSession } from '@/services/session';
import { runningCheck } from '@/services/session-check';
import { untilAnswered } from '@/services/until-answered';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { isCMStarted, selectIsAppOpenFromCMDeeplink } from '@/state/selectors/app-ui';
import { selectLoyaltyNumber } from '@/state/selectors/loyalty';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { setIsAppOpenFromCMDeeplink } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * Loads the rentals each time the screen comes into view, when somebody signs in or out there, and when people or the
 * network come back. `isAsking`: the server still has to say which there are.
 */
export function useMyRentalsRefresh() {
  const [isAsking, setIsAsking] = useState(false);
  const refresh = useRef(() => {});
  const isLoggedIn = useAppSelector(tovoLoginStatus);
  const loyaltyNumber = useAppSelector(selectLoyaltyNumber);
  const savedNumber = useAppSelector(readSavedRentalNumber);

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
      // The app first finds out who is there. Who is not signed in any more has other rentals to see.
      const askAnew = async () => {
        const { signal } = round;
        await runningCheck();
        if (!signal.aborted && tovoLoginStatus(globalState()) === isLoggedIn) ask();
      };
      const stops = [onReturnToApp, onReturnOfNetwork].map(watch => watch(() => void askAnew()));
      return () => {
        stops.forEach(stop => stop());
        round.abort();
      };
    }, [isLoggedIn, loyaltyNumber, savedNumber]),
  );
  // An effect of its own: it must not cancel what a change of the values above has just begun.
  useFocusEffect(useCallback(() => () => tripCalls.forEach(cancelService), []));
  return { isAsking, refresh: () => refresh.current() };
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

  const ask = <Answer>(question: (options?: CallOptions) => Promise<Answer>) =>
    untilAnswered(question, signal);
  const quietly = () => {};
  // What the server refuses here, it refuses the next time too.
  const answers: Promise<unknown>[] = [ask(findSavedRental).catch(quietly)];
  if (getSavedReservations().length > 0) answers.push(ask(findSavedBookings));
  if (isLoggedIn) {
    const current = ask(options => getCurrentTrips(false, options));
    const upcoming = ask(options => fetchAuthUpcomingReservations(undefined, options));
    answers.push(current.catch(quietly), upcoming);
    forgetGoneTrips(current, upcoming).catch(quietly);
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

/** Of a trip that this page loses nobody is reminded any more. */
async function forgetGoneTrips(
  current: Promise<RequestResult<CurrentTripsAnswer> | undefined>,
  upcoming: Promise<UpcomingTrips | undefined>,
): Promise<void> {
  const [rentals, bookings] = await Promise.all([current, upcoming]);
  if (rentals && isSuccess(rentals) && bookings) await forgetOthers(rentals, bookings);
}

/** The search for a receipt leaves its result where a member's own past trips belong. */
const forgetPastTripsOfGuest = () => void globalDispatch(deleteNuviState(key('nuvi.tovo.trips.past')));
