import { useFocusEffect, useIsFocused, useSegments } from 'expo-router';
import { useCallback, useEffect, useRef, type RefObject } from 'react';

import { resetFlowType } from '@/analytics';
import { cancelService, CancelServicesKey } from '@/foundation/cancel-registry';
import { onReturnOfNetwork, onReturnToApp } from '@/hooks/return-to-app';
import { useNextChance } from '@/hooks/useTryAgain';
import { getNetworkState } from '@/services/request';
import { renewSession } from '@/services/session';
import { key, type Selector } from '@/state/selecting';
import { selectMemberId } from '@/state/session-gate';
import { setIsFromAnotherRes } from '@/state/slices/booking';
import { setNavigationSource } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';
import { refreshBeside, refreshDashboard, refreshUnseen } from './refresh-dashboard';
import { refreshMemberTrips } from './refresh-member-trips';
import { useFirebaseAnalytics } from './useFirebaseAnalytics';

/** Loads the trips each time the dashboard comes into view, and when somebody else is there. */
export function useDashboardRefresh(): void {
  const memberId = useAppSelector(selectMemberId);
  const tripsAheadRef = useTripsAhead(memberId);
  useFirebaseAnalytics();
  useForgottenTrips();

  useFocusEffect(learnWhoIsHere);
  useNextChance(learnWhoIsHere);
  useFocusEffect(forgetOtherScreens);
  useFocusEffect(refreshOnceOnline);
  useFocusEffect(refreshOnReturn);
  useFocusEffect(
    useCallback(() => {
      if (tripsAheadRef.current) refreshBeside(tripsAheadRef.current);
      else refreshDashboard();
      tripsAheadRef.current = undefined;
      return () => {
        cancelService(memberId ? CancelServicesKey.upcomingTrip : CancelServicesKey.retrieveTrips);
        cancelService(CancelServicesKey.currentTrip);
      };
    }, [memberId, tripsAheadRef]),
  );
}

/**
 * Loads the trips of who has just signed in, while the questions after it still cover the dashboard. Empty again once
 * they go somewhere else: a booking can change their trips there.
 */
function useTripsAhead(memberId: string): RefObject<Promise<void> | undefined> {
  const trips = useRef<Promise<void>>(undefined);
  const isFocused = useIsFocused();
  const isAsked = useSegments()[0] === '(auth)';
  useEffect(() => {
    if (!isAsked || !memberId) return;
    const loading = refreshMemberTrips();
    trips.current = loading;
    // The dashboard asks once more, and tells when that fails too.
    loading.catch(() => {
      if (trips.current === loading) trips.current = undefined;
    });
  }, [isAsked, memberId]);
  useEffect(() => {
    if (!isAsked && !isFocused) trips.current = undefined;
  }, [isAsked, isFocused]);
  return trips;
}

const LISTS = [key('nuvi.tovo.trips.upcoming'), key('nuvi.tovo.trips.retrieve.upcoming')];
const selectAreTripsKnown: Selector<boolean> = state => LISTS.some(list => state.hasIn(list));

/** A booking can be cancelled late, when people are here already. Then all trips are forgotten, and come anew. */
function useForgottenTrips(): void {
  const areKnown = useAppSelector(selectAreTripsKnown);
  const wereKnown = useRef(areKnown);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (isFocused && wereKnown.current && !areKnown) refreshUnseen();
    wereKnown.current = areKnown;
  }, [areKnown, isFocused]);
}

/** Who comes here without a network, as after a flight, finds their trips as soon as it is back. */
function refreshOnceOnline(): () => void {
  const onArrival = getNetworkState();
  const refresh = async () => {
    const { isConnected, isInternetReachable } = await onArrival;
    if (!isConnected || !isInternetReachable) refreshDashboard();
  };
  return onReturnOfNetwork(() => void refresh());
}

/** After a start without an answer a member looks like a guest. */
const learnWhoIsHere = () => void renewSession();

/** What could be done about a trip yesterday may be over today, and others can have changed it. */
const refreshOnReturn = () => onReturnToApp(refreshUnseen);

/** What a booking or a search left behind has no meaning here. */
function forgetOtherScreens(): void {
  setIsFromAnotherRes(false);
  resetFlowType();
  setNavigationSource(null);
}
