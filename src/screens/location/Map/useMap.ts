/*
 * Puts together what the map screen shows and does. The route parameters give the centre, the
 * country and the side being chosen, and from these comes the key under which a search starts. The
 * search fills the store, and the lists, the selection and the modals are derived from what is
 * stored there. A pressed branch goes on to useChooseBranch, with the side and trip type worked
 * out here.
 */
import { useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { BrandCode, ExchangeType } from '@/client-library/records';
import { decodeString } from '@/design-system/components/leave-app-modal';
import { BrandConstants, ModalIds, RouteConstants } from '@/foundation/constants';
import { MapRouteType } from '@/hooks/map-route';
import { navigateTo, setRouteParams, useLocalRouteParams } from '@/navigation';
import { showModal } from '@/state/app-slices';
import { TripTypesList } from '@/state/constants/action-keys';
import { selectOneWayFilter, selectReservationTripType } from '@/state/selectors/app-ui';
import {
  selectCanFilterOneWay,
  selectFilteredLocations,
  selectHasFilterTimes,
  selectMapFilters,
  type FilteredLocations,
} from '@/state/selectors/filtered-locations';
import { selectInitiatePickupLocation, selectInitiateReturnLocation } from '@/state/selectors/initiate';
import { useAppSelector } from '@/state/use-app-selector';
import {
  useFilterReset,
  useFilterTooltip,
  useNothingFoundModal,
  useOneWayFilterStart,
  useResultsTracking,
} from './map-openings';
import { readCoordinates, readPickupPlace } from './map-params';
import { useBranchSearch } from './useBranchSearch';
import { useChooseBranch } from './useChooseBranch';
import { useStartCentre } from './useStartCentre';

/** Until the map has searched, the store holds the branches of another one. */
const none: FilteredLocations = { filteredLocations: [], moreLocations: [] };

export function useMap() {
  const params = useLocalRouteParams<'map'>();
  const { type, countryCode, isOneWay, oneWayPickupLocationData } = params;
  const title = decodeString(params.title ?? '');
  const isOneWayReturn = isOneWay === 'true';

  const pickup = useAppSelector(selectInitiatePickupLocation);
  const returning = useAppSelector(selectInitiateReturnLocation);
  const isOneWayTrip = useAppSelector(selectReservationTripType) === TripTypesList.ONE_WAY;
  // The selector stands before the condition so that its hook runs in every render. Behind the &&
  // it could be skipped, which breaks React's order of hooks.
  const isTimedOneWay = useAppSelector(selectHasFilterTimes) && isOneWayTrip;
  const hasReturnBranch = Boolean(returning.id);
  // On the map for the return the checkbox is not offered, whatever the filters say.
  const showOneWayCheckbox = useAppSelector(selectCanFilterOneWay) && !isOneWayReturn;
  const isOneWayFilterOn = useAppSelector(selectOneWayFilter);
  useOneWayFilterStart(isOneWayReturn, isTimedOneWay, hasReturnBranch);
  useFilterReset(params.canResetFilters === 'true');

  // Parameters that are no valid place arrive here as undefined. The search asks nothing while
  // isKnown is false.
  const { centre, isKnown: isReady } = useStartCentre(readCoordinates(params.latitude, params.longitude));
  // As text the key stays equal for equal places. The centre itself can be a new object in each
  // render, and comparing it by identity would start the search over each time.
  const startKey = JSON.stringify([centre, countryCode, oneWayPickupLocationData]);
  const search = useBranchSearch({ centre, countryCode, isOneWayReturn, startKey, isReady });

  const found = useAppSelector(selectFilteredLocations(isOneWayReturn));
  const { filteredLocations, moreLocations } = search.hasSearched ? found : none;
  const { vehicleAvailability } = useAppSelector(selectMapFilters(isOneWayReturn));
  // Adds those of the other branches that are still worth a pin. A closed one stays even if its
  // one-way trip is invalid. An open one stays only if the one-way trip is valid and
  // vehicleAvailability is off.
  const allLocations = [
    ...filteredLocations,
    ...moreLocations.filter(
      ({ isClosedAtPickup, isClosedAtReturn, isInvalidOneWay }) =>
        isClosedAtPickup || isClosedAtReturn || !(isInvalidOneWay || vehicleAvailability),
    ),
  ];
  useResultsTracking(filteredLocations, search.hasSearched);
  // An empty list means nothing while a question is open, so the modal waits until the search is
  // settled.
  useNothingFoundModal(search.isSettled && allLocations.length === 0, isOneWayReturn);

  const [selectedId, setSelectedId] = useState<string>();
  const [locationFromList, setLocationFromList] = useState('');
  const [selectedBrand, setSelectedBrand] = useState<BrandCode>(BrandConstants.pellmark);
  // A checkbox that is offered but not ticked means a round trip. As it is never offered on the
  // map for the return, becomesRoundTrip can only be true together with pick-up.
  const choice = useChooseBranch({
    side: isOneWayReturn ? 'return' : 'pickup',
    becomesRoundTrip: showOneWayCheckbox && !isOneWayFilterOn,
    // A branch without a brand counts as pellmark, the same brand that selectedBrand starts with.
    onPartner: (brand = BrandConstants.pellmark) => {
      setSelectedBrand(brand);
      showModal(ModalIds.mapOffBrand);
    },
  });

  // A new return branch is looked for on the search screen, while a new pick-up is chosen on this
  // same map with other parameters.
  const navigateToReturnLocationSearch = (side: ExchangeType) => {
    if (side === 'return') {
      const search = { lastPage: RouteConstants.ldtScreen, isOneWay: 'true' };
      return navigateTo({ pathname: RouteConstants.locationSearch, params: search });
    }
    // With a readable pick-up place the map moves there, and the country is set to undefined so
    // that the search goes by coordinates. Without one, only isOneWay changes and the map stays
    // where it is.
    const place = readPickupPlace(oneWayPickupLocationData);
    const start = place && { ...place, countryCode: undefined, oneWayPickupLocationData: undefined };
    return setRouteParams('map', { ...start, isOneWay: 'false' });
  };

  const isBackFromSearch = type === MapRouteType.selectedLocation;
  // The title names the place for the side chosen on this map, the booking names the other. On a
  // map for the return, the return label shows the title and the pick-up label the booked branch.
  // After selectedLocation both come from the booking.
  const nameOf = (isChosenHere: boolean, name = '') => (isChosenHere && !isBackFromSearch ? title : name);

  return {
    ...choice,
    ...useFilterTooltip(type === MapRouteType.nearbyLocations),
    ...search,
    title,
    centre,
    startKey,
    showUserLocation: params.showUserLocation === 'true' && !countryCode,
    isOneWayReturn,
    showOneWayCheckbox,
    filteredLocations,
    moreLocations,
    allLocations,
    /** Of the newest search: a branch that it has not found is no longer selected. */
    locationSelected: allLocations.find(({ id }) => id === selectedId),
    handleSelectLocation: setSelectedId,
    // Selection is held as an id, so clearing it leaves the lists untouched.
    clearLocationSelected: () => setSelectedId(undefined),
    locationFromList,
    setLocationFromList,
    selectedBrand,
    currentPickupLocationId: pickup.id ?? '',
    pickupLocationName: nameOf(!isOneWayReturn, pickup.name),
    returnLocationName: nameOf(isOneWayReturn, returning.name),
    navigateToReturnLocationSearch,
    onPressFilterButton: () => {
      trackActionForAdobe({ action: AnalyticsAction.locResultsOneWayCheckMark });
      navigateTo({ pathname: RouteConstants.locationFilters, params: { isOneWay } });
    },
    onPressAfterHoursAbout: () => {
      trackActionForAdobe({ action: AnalyticsAction.locationAfterHoursAbout });
      showModal(ModalIds.afterHoursInformation);
    },
    handleShowMapOneWayRentalInfo: () => {
      trackActionForAdobe({ action: AnalyticsAction.locResultsOneWayPolicy });
      showModal(ModalIds.mapOneWayRentalInfo);
    },
  };
}
