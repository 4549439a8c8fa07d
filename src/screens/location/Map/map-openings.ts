import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import { AnalyticsState, getProductsAndEventsForLocationSearch, trackStateForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { useOnGoBack } from '@/navigation/useOnGoBack';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { initialAppState } from '@/state/initial-app-state';
import {
  selectAlreadyDisplayedLocationFilterTooltip,
  selectLocLongName,
  selectSearchValue,
} from '@/state/selectors/app-ui';
import { selectMapCarClasses, type FoundBranch } from '@/state/selectors/filtered-locations';
import {
  setAlreadyDisplayedLocationFilterTooltip,
  setFilterLocations,
  setOneWayFilter,
} from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';

/** Sets the one-way filter anew whenever the map opens for pick-up or return. */
export function useOneWayFilterStart(
  isOneWayReturn: boolean,
  isTimedOneWay: boolean,
  hasReturnBranch: boolean,
): void {
  const start = useEffectEvent((isForReturn: boolean) =>
    setOneWayFilter(isTimedOneWay && (isForReturn || hasReturnBranch)),
  );
  useEffect(() => start(isOneWayReturn), [isOneWayReturn]);
}

/** The hint at the filters shows once in a run of the app, on a map around the user. */
export function useFilterTooltip(isAroundUser: boolean) {
  const [isVisible, setIsVisible] = useState(
    () => isAroundUser && !selectAlreadyDisplayedLocationFilterTooltip(globalState()),
  );
  useEffect(() => {
    if (isVisible) setAlreadyDisplayedLocationFilterTooltip(true);
  }, [isVisible]);
  return {
    isLocationFilterTooltipVisible: isVisible,
    onCloseLocationFilterTooltip: () => setIsVisible(false),
  };
}

/** Puts the filters back when the user goes back, not when a chosen branch leads on. */
export function useFilterReset(canReset: boolean): void {
  useOnGoBack(() => {
    if (canReset) setFilterLocations(initialAppState.locationFilter);
  });
}

/** Reports the results once in each focus, as soon as they are there. */
export function useResultsTracking(branches: FoundBranch[], hasSearched: boolean): void {
  const isShown = useIsFocused() && hasSearched;
  const track = useEffectEvent(() =>
    trackStateForAdobe({
      state: AnalyticsState.locationResults,
      optionalContext: {
        'location.number_of_locations': branches.length,
        'location.search_term': selectSearchValue(globalState()),
        'location.fullname': selectLocLongName(globalState()),
      },
      productsAndEvents: getProductsAndEventsForLocationSearch(branches),
    }),
  );
  useEffect(() => {
    if (isShown) track();
  }, [isShown]);
}

/** Tells, once in each focus, when the chosen vehicle classes leave no branch on the map. */
export function useNothingFoundModal(isNothingFound: boolean, isOneWayReturn: boolean): void {
  const hasClassFilter = useAppSelector(selectMapCarClasses(isOneWayReturn)).length > 0;
  const isToTell = useIsFocused() && isNothingFound && hasClassFilter;
  useEffect(() => {
    if (isToTell) showModal(ModalIds.noLocationsFoundModal);
  }, [isToTell]);
}
