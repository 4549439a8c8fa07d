import { useEffect, useEffectEvent, useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants, ToastIds } from '@/foundation/constants';
import { useLocalRouteParams } from '@/navigation';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { showToast } from '@/state/app-slices';
import { leaveSearch } from './leave-search';
import { useChoosePlace } from './useChoosePlace';
import { usePlaceSearch } from './usePlaceSearch';

export function useLocationSearch() {
  const params = useLocalRouteParams<'locationSearch'>();
  const results = usePlaceSearch();
  const choice = useChoosePlace(results.search);
  const [showMoreLocations, setShowMoreLocations] = useState(false);

  const tellOfDeal = useEffectEvent(() => {
    if (params.lastPage === RouteConstants.localDealsDetailsScreen) showToast(ToastIds.dealsApplied);
  });
  useEffect(() => tellOfDeal(), []);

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
      trackActionForAdobe({ action: showMoreLocations ? truckRentalShowLess : truckRentalShowMore });
      setShowMoreLocations(!showMoreLocations);
    },
  };
}
