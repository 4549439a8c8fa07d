import type { RentalLocation } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import { mapPlaceOf, MapRouteType, updateFilterDatesAndTimes } from '@/hooks/map-route';
import { dismissToScreen, navigateBack, type RouteParams } from '@/navigation';
import { globalState } from '@/state/global-store';
import { selectInitiatePickupLocation, selectInitiateReturnLocation } from '@/state/selectors/initiate';
import { setDealSelected } from '@/state/slices/booking';

/** What the back icon and the phone's back key do. */
export function leaveSearch({ lastPage, isOneWay }: RouteParams<'locationSearch'>): void {
  if (lastPage !== RouteConstants.map) {
    // The deal was taken for a booking that now doesn't begin.
    if (lastPage === RouteConstants.localDealsDetailsScreen) setDealSelected();
    return navigateBack();
  }
  updateFilterDatesAndTimes();
  dismissToScreen({
    pathname: RouteConstants.map,
    params: {
      ...describePlace(selectInitiateReturnLocation(globalState())),
      type: MapRouteType.selectedLocation,
      canResetFilters: 'true',
      isOneWay,
      oneWayPickupLocationData: describePickup(isOneWay),
    },
  });
}

/** For a map that looks for a return branch: where the trip begins. */
export const describePickup = (isOneWay?: string): string | undefined =>
  isOneWay === 'true'
    ? JSON.stringify(describePlace(selectInitiatePickupLocation(globalState())))
    : undefined;

/** Until a branch is chosen there is no place. */
const describePlace = ({ address, gps }: Partial<RentalLocation>) =>
  address && gps ? mapPlaceOf({ address, gps }) : { title: '' };
