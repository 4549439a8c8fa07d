/*
 * Reads the trip from the store and turns it into what the screen shows, together with the
 * handlers that switch between round trip and one-way. The branches, the hours and the trip type
 * live in the store, so each change made here comes back through the selectors. Effects that run
 * on focus correct the type of a trip taken over from elsewhere and report to analytics. The type
 * and the return branch have to agree: a switch of tab therefore also changes the return side, and
 * isComplete holds Continue back until both fit again.
 */
import { useIsFocused } from 'expo-router';
import { useEffect } from 'react';

import { AnalyticsAction, AnalyticsState, trackActionForAdobe, trackStateForAdobe } from '@/analytics';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { useSetReservationLocation } from '@/hooks/useSetReservationLocation';
import { clearReservationDateAndTime, clearReservationReturnLocation } from '@/services/booking/reservation';
import { cleanActiveVehicleClassFilters } from '@/services/booking/vehicle-class-filter';
import { TripTypesList, type TripType } from '@/state/constants/action-keys';
import { Filters } from '@/state/constants/filters';
import { globalState } from '@/state/global-store';
import { selectReservationTripType } from '@/state/selectors/app-ui';
import { selectIsOneWayUnavailable } from '@/state/selectors/commit-state';
import { selectLocationDetails, selectLocationName } from '@/state/selectors/content';
import {
  selectInitiatePickupLocation,
  selectInitiatePickupLocationId,
  selectInitiateReturnLocationId,
  selectPickupDateTimeStrings,
  selectReturnDateTimeStrings,
} from '@/state/selectors/initiate';
import { setIsOneWayUnavailable, setReservationTripType } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

/** From where to where the trip goes, and when. */
export function useTrip() {
  const isFocused = useIsFocused();
  const { setReservationLocation } = useSetReservationLocation();
  // A missing id becomes an empty string, which the checks below take to mean that no branch is
  // chosen.
  const pickupId = useAppSelector(selectInitiatePickupLocationId) ?? '';
  const returnId = useAppSelector(selectInitiateReturnLocationId) ?? '';
  const pickupLocationName = useAppSelector(selectLocationName(pickupId));
  const returnLocationName = useAppSelector(selectLocationName(returnId));
  const [pickupDate, pickupTime, rawPickupTime] = useAppSelector(selectPickupDateTimeStrings);
  const [returnDate, returnTime, rawReturnTime] = useAppSelector(selectReturnDateTimeStrings);
  const tripType = useAppSelector(selectReservationTripType) ?? TripTypesList.ROUND_TRIP;
  const isOneWay = tripType === TripTypesList.ONE_WAY;

  // An earlier trip that is booked again, or changed, can be a one-way one.
  useEffect(() => {
    // Goes one way only: equal or missing branches do not turn the type back, or a user who has
    // chosen one-way and not yet a return branch would lose the tab.
    if (isFocused && endsElsewhere()) setReservationTripType(TripTypesList.ONE_WAY);
  }, [isFocused]);

  // The mark belongs to one pair of branches, so the key is made of both ids: another branch at
  // either end clears it.
  useOnceInFocus(`${pickupId} ${returnId}`, () => setIsOneWayUnavailable(false));

  useEffect(() => {
    trackActionForAdobe({ action: AnalyticsAction[isOneWay ? 'ldtOneWayTab' : 'ldtRoundTripTab'] });
  }, [isOneWay]);

  useEffect(() => {
    if (isFocused && pickupId) trackStateForAdobe({ state: AnalyticsState.ldtScreen });
  }, [isFocused, pickupId]);

  const onChangeSelectedTripTab = (tab: TripType) => {
    // A second press must not cost the return branch.
    if (tab === tripType) return;
    // Dropped in both directions, so after any switch isComplete is false until the return hours
    // are chosen again.
    clearReservationDateAndTime('return');
    setReservationTripType(tab);
    if (tab === TripTypesList.ONE_WAY) {
      // One-way starts with no return branch, for the old one was just the pickup branch again.
      clearReservationReturnLocation();
      // Nobody can ask for classes on such a trip, nor take back what was asked before.
      cleanActiveVehicleClassFilters(Filters.ldtVehicleFilter);
      cleanActiveVehicleClassFilters(Filters.locationVehicleFilter);
    } else if (pickupId) {
      const state = globalState();
      // Takes the full record if it is loaded, else what the reservation itself knows of the
      // branch. The id is written last and so holds in both cases. Going from 1001 to 7001 and
      // then back to a round trip makes 1001 the return branch.
      const branch = selectLocationDetails(pickupId)(state) ?? selectInitiatePickupLocation(state);
      void setReservationLocation({ ...branch, id: pickupId }, 'return');
    }
  };

  return {
    locationId: pickupId,
    showReturnLocation: returnId !== '',
    /** Those whose records the screen needs. */
    branchIds: [pickupId, isOneWay ? returnId : ''].filter(Boolean),
    pickupLocationName,
    returnLocationName,
    formattedDateTimes: { pickupDate, pickupTime, returnDate, returnTime },
    hasPickupAndReturnTime: !!rawPickupTime && !!rawReturnTime,
    isComplete:
      [pickupDate, pickupTime, returnDate, returnTime].every(Boolean) &&
      pickupId !== '' &&
      // After a change to a round trip the old return branch stays until the hours of the new one are there.
      (isOneWay ? returnId !== '' : !returnId || returnId === pickupId),
    isOneWay,
    isOneWayUnavailable: useAppSelector(selectIsOneWayUnavailable),
    selectedTripTypeTab: tripType,
    onChangeSelectedTripTab,
    onChangeOneWayCheckbox: (isChecked: boolean) => {
      trackActionForAdobe({ action: AnalyticsAction.ldtDifferentReturn });
      onChangeSelectedTripTab(isChecked ? TripTypesList.ONE_WAY : TripTypesList.ROUND_TRIP);
    },
  };
}

/**
 * Reads the store directly, which lets the effect above depend on focus alone. From 1001 to 7001
 * gives true; 1001 with no return branch yet gives false, as nothing is known of the end.
 */
function endsElsewhere(): boolean {
  const state = globalState();
  const [pickupId, returnId] = [selectInitiatePickupLocationId, selectInitiateReturnLocationId].map(id =>
    id(state),
  );
  return !!pickupId && !!returnId && pickupId !== returnId;
}
