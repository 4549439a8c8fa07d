/*
 * Takes a pressed branch into the booking, or opens its details. Both ways run under the loader:
 * they fetch first and then hand back the navigation as a function. The booking writes to the
 * shared reservation only after its fetch has succeeded, and in a fixed order: trip type, branch,
 * times, vehicle classes. Branches of other brands leave before that through onPartner.
 */
import { useNavigation } from 'expo-router';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { ExchangeType } from '@/client-library/records';
import { navigateToLdt } from '@/components/BookingRoutes/booking-routes';
import { BrandConstants, RouteConstants } from '@/foundation/constants';
import { removeLocationIdSuffix } from '@/foundation/locale';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useSetReservationLocation } from '@/hooks/useSetReservationLocation';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import { fetchBranchToBook } from '@/services/booking/branch-records';
import { replaceReservationTimes } from '@/services/booking/reservation';
import { setActiveVehicleClassFilters } from '@/services/booking/vehicle-class-filter';
import { fetchLocationDetails } from '@/services/calls/booking';
import { TripTypesList } from '@/state/constants/action-keys';
import { Filters } from '@/state/constants/filters';
import { selectLocationFilters } from '@/state/selectors/app-ui';
import { selectMapCarClasses, type FoundBranch } from '@/state/selectors/filtered-locations';
import { setReservationTripType } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';
import { useRememberBranch } from '../useRememberBranch';

interface Choice {
  side: ExchangeType;
  /** The user wants to return the car where it is picked up, though the trip was one-way. */
  becomesRoundTrip: boolean;
  /** Branches of partners are booked elsewhere. */
  onPartner: (brand: FoundBranch['brand']) => void;
}

/** What becomes of a branch on the map: it is taken for the booking, or its details open. */
export function useChooseBranch({ side, becomesRoundTrip, onPartner }: Choice) {
  const navigation = useNavigation();
  const { isOneWay } = useLocalRouteParams<'map'>();
  const filters = useAppSelector(selectLocationFilters);
  const carClasses = useAppSelector(selectMapCarClasses(side === 'return'));
  const rememberBranch = useRememberBranch();
  const { setReservationLocation } = useSetReservationLocation();
  const underLoader = useCallUnderLoader();

  const handleOnLocationPress = (branch: FoundBranch): void => {
    trackActionForAdobe({ action: AnalyticsAction.locResultsMapIconLocSelect });
    // Stands before the brand check, so that branches of partners are remembered too.
    rememberBranch(branch);
    // A branch without a brand goes this way as well, and onPartner then receives undefined.
    if (branch.brand !== BrandConstants.kovara) return onPartner(branch.brand);

    void underLoader(
      async whileHere => {
        // The country is given for a pick-up only. It is also undefined when the branch has no
        // address.
        const country = side === 'return' ? undefined : branch.address?.country_code;
        // If this fails, the booking stays as it was, since nothing has been written yet. The
        // suffix is cut from the id before the request.
        const { location } = await whileHere(fetchBranchToBook(removeLocationIdSuffix(branch.id), country));
        // From here on everything is written, so that branch and times of the booking belong together.
        if (becomesRoundTrip) {
          // For a round trip the branch is set as the return here and for its own side below. A
          // press on 1003 for pick-up thus turns a trip from 1001 to 1002 into one from 1003 to
          // 1003.
          setReservationTripType(TripTypesList.ROUND_TRIP);
          await setReservationLocation(location, 'return');
        }
        await setReservationLocation(location, side, false);
        // These are the filters of the render in which the branch was pressed. A change made
        // during the fetch does not reach this booking.
        const { pickupDate, pickupTime, returnDate, returnTime } = filters;
        // A closed branch gets an empty object, so the time of the filter is not booked for a side
        // on which it cannot be used. The other side keeps its time.
        replaceReservationTimes(
          'pickup',
          branch.isClosedAtPickup ? {} : { date: pickupDate, time: pickupTime },
        );
        replaceReservationTimes(
          'return',
          branch.isClosedAtReturn ? {} : { date: returnDate, time: returnTime },
        );
        setActiveVehicleClassFilters(Filters.ldtVehicleFilter, carClasses);
        // Returned rather than called, so that the navigation comes after all writes.
        return () => navigateToLdt(navigation, RouteConstants.map);
      },
      { log: 'Something went wrong while trying to handle location press' },
    );
  };

  const navigateToLocationDetails = (branch: FoundBranch): void => {
    trackActionForAdobe({ action: AnalyticsAction.locResultsMapIconLocSelect });
    const locationId = removeLocationIdSuffix(branch.id);
    const { pickup_validity, dropoff_validity } = branch.additional_data ?? {};
    void underLoader(
      async whileHere => {
        // Only success matters here: the result is not used, but a failure keeps the details from
        // opening.
        await whileHere(fetchLocationDetails(locationId));
        // Route parameters travel as text. A missing flag therefore becomes 'false', and a
        // validity goes as JSON or stays undefined when the branch has none.
        const params = {
          locationId,
          isSoldOut: String(branch.isSoldOut ?? false),
          isClosedAtPickup: String(branch.isClosedAtPickup ?? false),
          isClosedAtReturn: String(branch.isClosedAtReturn ?? false),
          isInvalidOneWay: String(branch.isInvalidOneWay ?? false),
          pickupValidity: pickup_validity && JSON.stringify(pickup_validity),
          dropoffValidity: dropoff_validity && JSON.stringify(dropoff_validity),
          isOneWay,
          lastScreen: RouteConstants.map,
        };
        return () => navigateTo({ pathname: RouteConstants.locationDetails, params });
      },
      { log: 'Something went wrong while trying navigate to location details' },
    );
  };

  return { handleOnLocationPress, navigateToLocationDetails };
}
