/*
 * Gives back a function that puts a branch into the booking, as its pick-up or its return, and
 * then leads on to the next step. A branch of another brand goes to onPartner instead, unless it
 * is the booked one already. The rest runs under the loader: the record is fetched, then class
 * filters, trip type, location and times are written, in that order. The step to the next page
 * comes back as a function and is not taken here.
 */
import { useNavigation } from 'expo-router';

import type { Branch, RentalLocation } from '@/client-library/records';
import { navigateToLdt } from '@/components/BookingRoutes/booking-routes';
import { BrandConstants, RouteConstants } from '@/foundation/constants';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useSetReservationLocation } from '@/hooks/useSetReservationLocation';
import { fetchBranchToBook } from '@/services/booking/branch-records';
import { replaceReservationTimes } from '@/services/booking/reservation';
import {
  cleanActiveVehicleClassFilters,
  setActiveVehicleClassFilters,
} from '@/services/booking/vehicle-class-filter';
import { cleanAllVehicleFilters } from '@/services/booking/vehicle-list-filter';
import { TripTypesList } from '@/state/constants/action-keys';
import { Filters } from '@/state/constants/filters';
import { selectLocationFilters, selectOneWayFilter } from '@/state/selectors/app-ui';
import { selectCanFilterOneWay, selectMapCarClasses } from '@/state/selectors/filtered-locations';
import { selectInitiatePickupLocationId, selectInitiateReturnLocationId } from '@/state/selectors/initiate';
import { setReservationTripType } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

interface Choice {
  isFromMap: boolean;
  /**
   * Decides which booked id the branch is compared with, and whether it is written as the return
   * or as the pick-up.
   */
  isOneWayReturn: boolean;
  underLoader: CallUnderLoader;
  /** Branches of partners are booked elsewhere. */
  onPartner: (brand: Branch['brand']) => void;
}

/** Takes the branch for the booking, with what the map's filter asks for when it was found there. */
export function useSelectLocation({ isFromMap, isOneWayReturn, underLoader, onPartner }: Choice) {
  const navigation = useNavigation();
  const { setReservationLocation } = useSetReservationLocation();
  const filter = useAppSelector(selectLocationFilters);
  const carClasses = useAppSelector(selectMapCarClasses(isOneWayReturn));
  const currentId = useAppSelector(
    isOneWayReturn ? selectInitiateReturnLocationId : selectInitiatePickupLocationId,
  );
  const canFilterOneWay = useAppSelector(selectCanFilterOneWay);
  const isOneWayFilterOn = useAppSelector(selectOneWayFilter);
  // The branch was picked on the map as a pick-up, and the one-way filter could have been ticked
  // but was not. The trip then ends where it starts.
  const becomesRoundTrip = isFromMap && !isOneWayReturn && canFilterOneWay && !isOneWayFilterOn;

  const updateTripType = async (branch: RentalLocation): Promise<void> => {
    if (!becomesRoundTrip) return;
    setReservationTripType(TripTypesList.ROUND_TRIP);
    // The pick-up branch is written as the return too, so a return left from an earlier one-way
    // choice does not survive.
    await setReservationLocation(branch, 'return');
  };

  const updateDatesAndTimes = (): void => {
    // These dates and times belong to the map's filter. A branch found in another way leaves those
    // of the booking alone.
    if (!isFromMap) return;
    replaceReservationTimes('pickup', { date: filter.pickupDate, time: filter.pickupTime });
    replaceReservationTimes('return', { date: filter.returnDate, time: filter.returnTime });
  };

  const updateClassFilters = (): void => {
    // The classes looked for on the map carry over to the vehicle list. Without the map, earlier
    // class and vehicle filters are dropped, so they cannot narrow the list for the new branch.
    if (isFromMap) return setActiveVehicleClassFilters(Filters.ldtVehicleFilter, carClasses);
    cleanActiveVehicleClassFilters(Filters.ldtVehicleFilter);
    cleanAllVehicleFilters();
  };

  return async (branch: Branch): Promise<void> => {
    const isCurrent = branch.id === currentId;
    // The branch that is booked already gets past this check whatever its brand.
    if (!isCurrent && branch.brand !== BrandConstants.kovara) return onPartner(branch.brand);

    return underLoader(
      async whileHere => {
        // The booked branch needs no fetch and keeps the class filters. Its trip type and times
        // may still change, as the map's filter can differ from the booking.
        if (isCurrent) {
          await updateTripType(branch);
        } else {
          // This stands before all the writes: if it rejects, none of them run and the booking
          // stays as it was. The country code goes along for a pick-up only.
          const { location } = await whileHere(
            fetchBranchToBook(branch.id, isOneWayReturn ? undefined : branch.address?.country_code),
          );
          updateClassFilters();
          await updateTripType(location);
          await setReservationLocation(location, isOneWayReturn ? 'return' : 'pickup');
        }
        updateDatesAndTimes();
        return () => navigateToLdt(navigation, RouteConstants.locationDetails);
      },
      { log: 'handleCTA :: fetchLocationDetails' },
    );
  };
}
