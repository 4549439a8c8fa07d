/*
 * Picks the branch for one side of the trip from the store, fills in its details where the booking
 * lacks them, and returns what the row shows together with the way to the search.
 */
import { RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';
import { getLocationIcon } from '@/state/formatters/location-icon';
import { selectLocationDetails } from '@/state/selectors/content';
import { selectInitiatePickupLocation, selectInitiateReturnLocation } from '@/state/selectors/initiate';
import { setNavigationSource } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';

/** The branch of the pick-up, or where a one-way trip ends. */
export function useLDTLocationSection(isOneWay: boolean) {
  // One hook call with either selector, so the number of hooks stays the same when isOneWay
  // changes.
  const chosen = useAppSelector(isOneWay ? selectInitiateReturnLocation : selectInitiatePickupLocation);
  // Runs even when the choice has a name or no id, since hooks may not be skipped. The details
  // count only when the name is missing, and then replace the whole record, so name and icon come
  // from one source.
  const loaded = useAppSelector(selectLocationDetails(chosen.id ?? ''));
  // A reservation that is being changed names its branches by their ids only.
  const { name, indicators, location_type } = chosen.name ? chosen : (loaded ?? chosen);

  const navigateToLocationSearch = () => {
    // Set before the navigation, so that the source is in place when the search opens.
    setNavigationSource('change_location');
    navigateTo({
      pathname: RouteConstants.locationSearch,
      params: { lastPage: RouteConstants.ldtScreen, isOneWay: String(isOneWay) },
    });
  };

  return {
    locationName: name,
    locationType: getLocationIcon({ indicator: indicators?.[0]?.code, locationDetailsType: location_type }),
    navigateToLocationSearch,
  };
}
