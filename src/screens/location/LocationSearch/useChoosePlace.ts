/*
 * Decides what follows a press on a row. A branch is first noted in the name, the filters, the
 * analytics and the memory; then it is recognised as the current one, stopped by the partner
 * modal, or fetched and put into the booking. A city or a country leaves the booking alone and
 * opens the map through route parameters. The `isOneWay` parameter settles which end of the trip
 * is read and written.
 */
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { AnalyticsAction, ReservationContext, trackActionForAdobe } from '@/analytics';
import type { BrandCode } from '@/client-library/records';
import { navigateToLdt } from '@/components/BookingRoutes/booking-routes';
import { encodeString } from '@/design-system/components/leave-app-modal';
import { BrandConstants, ModalIds, RouteConstants } from '@/foundation/constants';
import { MapRouteType, updateFilterDatesAndTimes } from '@/hooks/map-route';
import type { RecentLocation } from '@/hooks/search-activity';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useSetReservationLocation } from '@/hooks/useSetReservationLocation';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import { fetchBranchToBook } from '@/services/booking/branch-records';
import { cleanActiveVehicleClassFilters } from '@/services/booking/vehicle-class-filter';
import { cleanAllVehicleFilters } from '@/services/booking/vehicle-list-filter';
import { showModal } from '@/state/app-slices';
import { Filters } from '@/state/constants/filters';
import { initialAppState } from '@/state/initial-app-state';
import { selectInitiatePickupLocation, selectInitiateReturnLocation } from '@/state/selectors/initiate';
import { setLocLongName } from '@/state/slices/booking';
import { setFilterLocations } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';
import { useRememberBranch } from '../useRememberBranch';
import { describePickup } from './leave-search';

/** A city has a place on the map, a country only its code. */
export interface PlaceOnMap {
  gps?: { latitude: number; longitude: number };
  countryCode?: string;
}

/** What becomes of a row: a branch is taken for the booking, a city or a country opens the map. */
export function useChoosePlace(search: string) {
  const navigation = useNavigation();
  const { isOneWay } = useLocalRouteParams<'locationSearch'>();
  const isOneWayReturn = isOneWay === 'true';
  // The branch already at this end of the trip, needed only to notice that it was chosen again.
  const { id: currentId } = useAppSelector(
    isOneWayReturn ? selectInitiateReturnLocation : selectInitiatePickupLocation,
  );
  const rememberBranch = useRememberBranch();
  const { setReservationLocation } = useSetReservationLocation();
  const underLoader = useCallUnderLoader();
  // The state needs some brand from the start; `isOfPartner` sets the real one before it shows the
  // modal.
  const [selectedBrand, setSelectedBrand] = useState<BrandCode>(BrandConstants.pellmark);

  /** Branches of partners are booked elsewhere. */
  const isOfPartner = (brand?: BrandCode): boolean => {
    // Answers and acts: on true the modal has been requested, and the caller must stop. A missing
    // brand counts as no partner.
    if (!brand || brand === BrandConstants.kovara) return false;
    setSelectedBrand(brand);
    showModal(ModalIds.offBrandAlert);
    return true;
  };

  // The notes are taken before the outcome is known, so a partner's branch is remembered and
  // tracked too, although it isn't booked here.
  const handleOnSelectPress = async (branch: RecentLocation, sectionTitle?: string): Promise<void> => {
    const { id, name = '', brand } = branch;
    setLocLongName(name);
    cleanFilters();
    trackChoice(branch, search);
    rememberBranch(branch, sectionTitle);

    // Choosing the current branch again needs no fetch and leaves the booking as it is. This comes
    // before the partner check, so no modal appears for it.
    if (id === currentId) return navigateToLdt(navigation, RouteConstants.locationSearch);
    if (isOfPartner(brand)) return undefined;
    // The booking changes only after the fetch has resolved. Navigation is returned as a function,
    // not done here, so it can't start before the location is set.
    return underLoader(async whileHere => {
      // The country code goes along only for a pickup.
      const { location } = await whileHere(
        fetchBranchToBook(id, isOneWayReturn ? undefined : branch.address?.country_code),
      );
      cleanActiveVehicleClassFilters(Filters.ldtVehicleFilter);
      cleanAllVehicleFilters();
      await setReservationLocation(location, isOneWayReturn ? 'return' : 'pickup');
      return () => navigateToLdt(navigation, RouteConstants.locationSearch);
    });
  };

  // Here the partner check comes first, so a partner's city leaves name and filters untouched.
  // Route parameters are strings: a latitude of 51.5 goes out as "51.5". A country has no
  // coordinates, so both stay undefined and its code does the work.
  const handleCardPress = (brand?: BrandCode, name = '', { gps, countryCode }: PlaceOnMap = {}): void => {
    if (isOfPartner(brand)) return;
    setLocLongName(name);
    cleanFilters();
    updateFilterDatesAndTimes();
    navigateTo({
      pathname: RouteConstants.map,
      params: {
        title: encodeString(name),
        type: MapRouteType.cityOrCountry,
        latitude: gps?.latitude.toString(),
        longitude: gps?.longitude.toString(),
        countryCode,
        canResetFilters: 'true',
        isOneWay,
        oneWayPickupLocationData: describePickup(isOneWay),
      },
    });
  };

  // Takes the id while rendering and navigates only when the returned function is called.
  const handleNavigateToLocationDetails = (locationId: string) => () =>
    navigateTo({
      pathname: RouteConstants.locationDetails,
      params: { locationId, isOneWay, lastScreen: RouteConstants.locationSearch },
    });

  return { selectedBrand, handleOnSelectPress, handleCardPress, handleNavigateToLocationDetails };
}

/**
 * Runs for branches and places alike, so filters set for an earlier place don't carry over to the
 * new one.
 */
function cleanFilters(): void {
  setFilterLocations(initialAppState.locationFilter);
  cleanActiveVehicleClassFilters(Filters.locationVehicleFilter);
  cleanActiveVehicleClassFilters(Filters.ldtVehicleFilter);
}

/**
 * A type of "AIRPORT" is reported as "airport", both after the action and on its own. Spreading an
 * empty search text adds nothing, so a branch picked from the remembered ones without typing has
 * no search term.
 */
function trackChoice({ name, location_type }: RecentLocation, search: string): void {
  const action = AnalyticsAction.locationDropdownSelect;
  const type = location_type?.toLowerCase();
  trackActionForAdobe({
    action,
    value: `${action}:${type}`,
    optionalContext: {
      'location.fullname': name,
      [ReservationContext.locationType]: type,
      ...(search && { 'location.search_term': search }),
    },
  });
}
