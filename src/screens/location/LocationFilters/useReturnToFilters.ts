import { useNavigation } from 'expo-router';

import { RouteConstants } from '@/foundation/constants';
import { dismissToScreen, resetStack, useLocalRouteParams } from '@/navigation';

/** For the pages that choose a date or time: nothing but the filters stays open, so all ways back lead to the map. */
export function useReturnToFilters() {
  const navigation = useNavigation();
  const params = useLocalRouteParams<'locationFilters/calendar' | 'locationFilters/filtersTimePicker'>();
  return () => {
    // What was ticked there has to stay.
    const areOpen = navigation.getState()?.routes.some(({ name }) => name === 'index');
    if (areOpen) dismissToScreen({ pathname: RouteConstants.locationFilters, params });
    else resetStack(navigation, [{ pathname: 'index', params }]);
  };
}
