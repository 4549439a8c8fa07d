/*
 * Gathers what the page of a branch shows and does. The route gives the id and what the opener
 * knew, three loads fill the store, and the branch is read back from there, so it can be undefined
 * on the first renders. The main button either hands the branch to useSelectLocation or, when it
 * hasn't come, loads it again. The closed flags decide whether that button is disabled, and are
 * also passed on for the pin and the banner.
 */
import { useState } from 'react';
import { useWindowDimensions } from 'react-native';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { BrandCode } from '@/client-library/records';
import { BrandConstants, ModalIds } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useFavorites } from '@/hooks/useFavorites';
import { useTryAgain } from '@/hooks/useTryAgain';
import { tx, type TextKey } from '@/localization';
import { useLocalRouteParams } from '@/navigation';
import { openMap } from '@/notifications';
import { fetchLocationDetails, fetchLocationHours, fetchVehiclesList } from '@/services/calls/booking';
import { showModal } from '@/state/app-slices';
import type { NavigationSource } from '@/state/app-ui-state';
import { selectNavigationSource, selectOneWayFilter } from '@/state/selectors/app-ui';
import { selectLocationDetails } from '@/state/selectors/content';
import { useAppSelector } from '@/state/use-app-selector';
import { getLocationTypeForMapIcon, getStaticMapUrl } from './branch-picture';
import { readDetailsParams } from './details-params';
import { useSelectLocation } from './useSelectLocation';

/** Only those who look for a branch are offered to take it. */
const labels: Partial<Record<NavigationSource, TextKey>> = {
  lookup: 'location_details_start_reservation_title',
  location_input: 'location_details_select_location_title',
  change_location: 'location_details_select_location_title',
  deals: 'location_details_select_location_title',
};

/** Pick-up service. */
const FETCHES_RENTERS = 'DSR';

export function useLocationDetails() {
  const params = useLocalRouteParams<'locationDetails'>();
  const { locationId = '' } = params;
  // What remains in situation are the flags that the page judges the button by.
  const { isFromMap, isOneWayReturn, validities, ...situation } = readDetailsParams(params);
  const { isClosedAtPickup, isClosedAtReturn, isSoldOut, isInvalidOneWay } = situation;
  const locationDetails = useAppSelector(selectLocationDetails(locationId));
  const { width } = useWindowDimensions();
  const { isFavorite } = useFavorites();

  const underLoader = useCallUnderLoader();
  // The only one of the three loads with a loader, because the page has little to show without the
  // branch; the other two run in the background.
  useTryAgain(locationId, fetchLocationDetails, { hasLoader: true });
  // What the next steps of a booking need: the hours for the calendar, the cars of the country for the filter.
  useTryAgain(locationId, fetchLocationHours);
  // The country is known only once the branch is in the store, so this load follows the first one.
  useTryAgain(locationDetails?.address?.country_code, fetchVehiclesList);

  const [selectedBrand, setSelectedBrand] = useState<BrandCode>(BrandConstants.pellmark);
  const selectLocation = useSelectLocation({
    isFromMap,
    isOneWayReturn,
    underLoader,
    // Called for a branch that can't be booked here. The brand is set before the modal opens, and
    // a missing one counts as zorvi.
    onPartner: (brand = BrandConstants.zorvi) => {
      setSelectedBrand(brand);
      trackActionForAdobe({
        action:
          brand === BrandConstants.pellmark
            ? AnalyticsAction.locationDetailsPellmarkCTA
            : AnalyticsAction.locationDetailsZorviCTA,
      });
      showModal(ModalIds.locationDetailsOffBrand);
    },
  });

  const source = useAppSelector(selectNavigationSource);
  // Undefined without a source or for one that labels doesn't list, and then there is no label for
  // the button.
  const label = source && labels[source];
  // While the map looks for one-way trips, its search has judged the other side at another branch.
  const isOneWayFilterOn = useAppSelector(selectOneWayFilter);
  // The end of the trip that this branch would serve. With the filter on, a branch chosen for the
  // return and closed only at pick-up stays available; with the filter off, the same flags disable
  // the button.
  const isClosedThere = isOneWayReturn ? isClosedAtReturn : isClosedAtPickup;
  const isClosed = isOneWayFilterOn ? isClosedThere : isClosedAtPickup || isClosedAtReturn;

  return {
    locationDetails,
    selectLocationLabel: label && tx(label),
    shouldDisableSelectLocationCta: isSoldOut || isInvalidOneWay || isClosed,
    // A press does one of the two, never both: after loading the branch again, the user has to
    // press once more to take it. Without an id there is nothing to load and nothing happens.
    handleCTA: () => {
      if (locationDetails) return selectLocation(locationDetails);
      // Without a network nothing has come. The press tries again.
      return locationId
        ? underLoader(async () => void (await fetchLocationDetails(locationId)), { mayLeave: true })
        : undefined;
    },
    staticMapUrl: locationDetails ? getStaticMapUrl(locationDetails, width) : '',
    mapIconName: locationDetails
      ? getLocationTypeForMapIcon(locationDetails, isFavorite(locationDetails.id))
      : 'city',
    shouldShowNeedPickup: !!locationDetails?.available_business_types?.some(
      ({ code }) => code === FETCHES_RENTERS,
    ),
    selectedBrand,
    isClosedAtPickup,
    isClosedAtReturn,
    /** For the banner, when the map has passed on what its search says. */
    spatialLocation: validities && { additional_data: validities, isClosedAtPickup, isClosedAtReturn },
    // Does nothing until the branch has come. The map app opens on its own, and nobody waits for
    // the result.
    openMapOfBranch: () => {
      if (!locationDetails) return;
      const { gps, name, address } = locationDetails;
      void openMap({ latitude: gps?.latitude ?? 0, longitude: gps?.longitude ?? 0, name, address });
    },
  };
}
