/*
 * Opens the map around the pickup or the return branch and carries the trip's dates, times and
 * vehicle classes over as the map's filters. All of it is read from the global store at the moment
 * of the press, so no hook is needed. The filters are written before the navigation, so the map
 * finds them when it opens.
 */
import type { ExchangeType } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import { mapPlaceOf, MapRouteType, updateFilterDatesAndTimes } from '@/hooks/map-route';
import { navigateTo } from '@/navigation';
import {
  cleanActiveVehicleClassFilters,
  renewVehicleClassFilter,
  setActiveVehicleClassFilters,
} from '@/services/booking/vehicle-class-filter';
import { TripTypesList } from '@/state/constants/action-keys';
import { Filters } from '@/state/constants/filters';
import { globalState } from '@/state/global-store';
import { selectReservationTripType } from '@/state/selectors/app-ui';
import {
  getCarClassCategoriesWithCountry,
  selectCheckIfFilterExists,
  selectLdtActiveCarClassFilters,
  selectLocationDetails,
} from '@/state/selectors/content';
import {
  selectInitiatePickupLocationId,
  selectInitiatePickupTime,
  selectInitiateReturnLocationId,
  selectInitiateReturnTime,
  selectPickupCountry,
} from '@/state/selectors/initiate';
import { setNavigationSource } from '@/state/slices/location';

/** Shows the branches around the one of a side, with what is known of the trip so far as their filter. */
export function openMapAround(side: ExchangeType): void {
  setNavigationSource('change_location');
  takeClassesOver();

  const state = globalState();
  const pickup = selectLocationDetails(selectInitiatePickupLocationId(state) ?? '')(state);
  const dropOff = selectLocationDetails(selectInitiateReturnLocationId(state) ?? '')(state);
  const branch = side === 'pickup' ? pickup : dropOff;
  // A branch that is not chosen, or whose details are not in the store, gives the map no place to
  // start from, so nothing opens.
  if (!branch) return;

  updateFilterDatesAndTimes();
  const isOneWay = selectReservationTripType(state) === TripTypesList.ONE_WAY;
  // Route params are texts, hence `String` and `JSON.stringify`. For a one-way trip, the return
  // side sends `isOneWay` as 'true' with the pickup place, and the pickup side sends 'false' with
  // that place too. A round trip opened from the pickup side sends no pickup place.
  navigateTo({
    pathname: RouteConstants.map,
    params: {
      ...mapPlaceOf(branch),
      type: MapRouteType.cityOrCountry,
      canResetFilters: 'true',
      isOneWay: String(isOneWay && side === 'return'),
      oneWayPickupLocationData:
        pickup && (isOneWay || side === 'return') ? JSON.stringify(mapPlaceOf(pickup)) : undefined,
    },
  });
}

/** The map can tell which branches have a class only once the times are known. */
function takeClassesOver(): void {
  const state = globalState();
  const hasTimes = selectInitiatePickupTime(state) && selectInitiateReturnTime(state);
  if (hasTimes && selectCheckIfFilterExists(Filters.ldtVehicleFilter)(state)) {
    // The map's list is first renewed for the pickup country, so that the choices set next belong
    // to the right classes.
    renewVehicleClassFilter(
      Filters.locationVehicleFilter,
      getCarClassCategoriesWithCountry(selectPickupCountry(state))(state),
    );
    setActiveVehicleClassFilters(Filters.locationVehicleFilter, selectLdtActiveCarClassFilters(state));
  } else {
    // Otherwise classes from an earlier visit would go on filtering the map.
    cleanActiveVehicleClassFilters(Filters.locationVehicleFilter);
  }
}
