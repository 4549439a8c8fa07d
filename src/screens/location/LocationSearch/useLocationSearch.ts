/*
 * Joins the typed search and the choosing of a place into the one object that the screen uses, and
 * adds the way back, the toast for a deal and the toggle for more branches. The text that
 * usePlaceSearch holds goes on to useChoosePlace, so the search has to be called first. Where both
 * hooks return a field of the same name, that of the choice wins, as it is spread last.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants, ToastIds } from '@/foundation/constants';
import { useLocalRouteParams } from '@/navigation';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { showToast } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectNavigationSource } from '@/state/selectors/app-ui';
import { setNavigationSource } from '@/state/slices/location';
import { leaveSearch } from './leave-search';
import { useChoosePlace } from './useChoosePlace';
import { usePlaceSearch } from './usePlaceSearch';

export function useLocationSearch() {
  const params = useLocalRouteParams<'locationSearch'>();
  const results = usePlaceSearch();
  const choice = useChoosePlace(results.search);
  const [showMoreLocations, setShowMoreLocations] = useState(false);

  // Sees the current params although the effect below has no dependencies, so the toast is tied to
  // mounting and not to later changes of the params.
  const tellOfDeal = useEffectEvent(() => {
    if (params.lastPage === RouteConstants.localDealsDetailsScreen) showToast(ToastIds.dealsApplied);
  });
  useEffect(() => tellOfDeal(), []);

  // The menu opens the search without saying what for. The details of a branch then offer no way to take it.
  useEffect(() => {
    if (!selectNavigationSource(globalState())) setNavigationSource('location_input');
  }, []);

  const handleNavigateBack = () => leaveSearch(params);
  useNativeBackHandler(false, () => {
    handleNavigateBack();
    return true;
  });

  return {
    ...results,
    ...choice,
    isOneWayReturn: params.isOneWay === 'true',
    handleNavigateBack,
    showMoreLocations,
    /** Of the branches for vans. */
    handleToggleMoreSection: () => {
      const { truckRentalShowLess, truckRentalShowMore } = AnalyticsAction;
      // Reports by the state before the flip: a press while the branches are shown sends
      // truckRentalShowLess, and then they close.
      trackActionForAdobe({ action: showMoreLocations ? truckRentalShowLess : truckRentalShowMore });
      setShowMoreLocations(!showMoreLocations);
    },
  };
}
