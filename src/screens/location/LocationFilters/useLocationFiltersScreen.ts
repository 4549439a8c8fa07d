/*
 * Drives the page of the map's filters: it reads the stored filter, keeps the ticks as local state
 * and hands the page its values and handlers. Dates, times and classes live in the store and
 * change there while the page is open, so the way back has to write the earlier ones again.
 * Applying writes the ticks and the one-way choice to the store and then leaves. Two helper hooks
 * look after the one-way tick and the vehicle classes, both depending on whether dates and times
 * are set.
 */
import { useEffect, useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { FeatureFlags, getBooleanFlag } from '@/foundation/feature-flags';
import { useTryAgain } from '@/hooks/useTryAgain';
import { dismissToScreen, navigateBack, navigateTo, useLocalRouteParams } from '@/navigation';
import {
  cleanActiveVehicleClassFilters,
  setActiveVehicleClassFilters,
} from '@/services/booking/vehicle-class-filter';
import { fetchVehiclesList } from '@/services/calls/booking';
import { hideModal, showModal } from '@/state/app-slices';
import { TripTypesList } from '@/state/constants/action-keys';
import { FilterCount } from '@/state/constants/booking';
import { Filters } from '@/state/constants/filters';
import { initialAppState } from '@/state/initial-app-state';
import {
  selectFilterPickupDateFormatted,
  selectFilterReturnDateFormatted,
  selectLocationFilters,
  selectOneWayFilter,
  selectReservationTripType,
} from '@/state/selectors/app-ui';
import { selectLocationActiveCarClassFilters } from '@/state/selectors/content';
import { selectHasFilterTimes } from '@/state/selectors/filtered-locations';
import {
  selectInitiatePickupLocation,
  selectInitiateReturnLocationId,
  selectPickupCountry,
} from '@/state/selectors/initiate';
import { setFilterLocations, setOneWayFilter } from '@/state/slices/location';
import { useAppSelector } from '@/state/use-app-selector';
import type { FilterTick } from './constants';
import { trackApplyFilters } from './track-apply-filters';

const classStore = Filters.locationVehicleFilter;

/** Ticks count once they are applied. Dates, times and classes are chosen on pages of their own, and count at once. */
export function useLocationFiltersScreen() {
  const isOneWayReturn = useLocalRouteParams<'locationFilters'>().isOneWay === 'true';
  // Initial values lie underneath, so a field that the stored filter lacks still has one.
  const stored = { ...initialAppState.locationFilter, ...useAppSelector(selectLocationFilters) };
  const classes = useAppSelector(selectLocationActiveCarClassFilters);
  const hasTimes = useAppSelector(selectHasFilterTimes);

  // What the way back restores.
  const [filtersBefore, setFiltersBefore] = useState(stored);
  const [classesBefore] = useState(classes);
  // The function runs on the first render alone. Ticks not yet applied therefore survive when a
  // new date or time changes the store.
  const [selected, setSelected] = useState<Record<FilterTick, boolean>>(() => ticksOf(stored));
  const flip = (name: FilterTick) => setSelected({ ...selected, [name]: !selected[name] });

  const oneWay = useOneWayFilter(isOneWayReturn, hasTimes);
  // An empty string means that no time is chosen. One missing time is enough to drop the classes.
  useVehicleClasses(stored.pickupTime !== '' && stored.returnTime !== '');

  return {
    ...oneWay,
    selected,
    isOneWayReturn,
    hasTimes,
    pickupDateString: useAppSelector(selectFilterPickupDateFormatted),
    pickupTimeString: stored.pickupTime,
    returnDateString: useAppSelector(selectFilterReturnDateFormatted),
    returnTimeString: stored.returnTime,
    totalSelected: classes.length,
    firstFilterName: classes.length === FilterCount.SINGLE_FILTER_COUNT ? classes[0] : undefined,
    currentPickupLocationName: useAppSelector(selectInitiatePickupLocation).name ?? '',
    isTruckMapFilterEnabled: getBooleanFlag(FeatureFlags.truckLocationMapFilter),
    toggleCheckbox: flip,
    // Without dates and times the tick stays as it was, and a modal tells what is needed.
    toggleAvailability: () => {
      if (!hasTimes) {
        trackActionForAdobe({ action: AnalyticsAction.locFilterDateTimeReq });
        showModal(ModalIds.requiredDateAndTimesForVehicleAvailability);
        return;
      }
      // `selected` still holds the state before this press, so a ticked box is reported as being
      // unticked.
      const { locFilterLocAvailCheck, locFilterLocAvailUncheck } = AnalyticsAction;
      trackActionForAdobe({
        action: selected.vehicleAvailability ? locFilterLocAvailUncheck : locFilterLocAvailCheck,
      });
      flip('vehicleAvailability');
    },
    onPressFilterVehicle: () => {
      if (!hasTimes) {
        showModal(ModalIds.requiredDateAndTimesForVehicleClass);
        return;
      }
      trackActionForAdobe({ action: AnalyticsAction.locFilterSearchByVehicle });
      navigateTo({
        pathname: RouteConstants.filtersVehicle,
        params: { previousScreen: RouteConstants.locationFilters },
      });
    },
    onClearVehicleClassFilter: () => cleanActiveVehicleClassFilters(classStore),
    applyFilters: () => {
      // The ticks lie over the stored filter, because the store doesn't have them yet.
      // Availability is left out of the report while the map looks for a return branch.
      trackApplyFilters({
        ...stored,
        ...selected,
        vehicleAvailability: selected.vehicleAvailability && !isOneWayReturn,
      });
      // `selected` holds no dates or times, since `ticksOf` took them out.
      setFilterLocations(selected);
      setOneWayFilter(oneWay.showLocalOneWayFilter);
      navigateBack();
    },
    onDisabledApply: () => {
      trackActionForAdobe({ action: AnalyticsAction.locFilterDateTimeReq });
      showModal(ModalIds.requiredDatesAndTimesForApply);
    },
    // Ticks were local and vanish with the page, but dates and classes already count. If the
    // pick-up date was changed from 1 to 5 July, this writes 1 July again.
    onPressBack: () => {
      setActiveVehicleClassFilters(classStore, classesBefore);
      setFilterLocations(filtersBefore);
      navigateBack();
    },
    onPressReset: () => {
      const { locationFilter } = initialAppState;
      cleanActiveVehicleClassFilters(classStore);
      setFilterLocations(locationFilter);
      // Without this the way back would bring the filter from before the reset into the store
      // again.
      setFiltersBefore(locationFilter);
      // The ticks were copied when the page opened, so a change of the store doesn't reach them.
      setSelected(ticksOf(locationFilter));
      trackActionForAdobe({ action: AnalyticsAction.locFilterReset });
    },
  };
}

/**
 * Takes the dates and times out and keeps the rest. A new field of the filter that isn't a tick
 * has to be named here as well, or it ends up in `selected`.
 */
const ticksOf = ({
  pickupDate: _1,
  returnDate: _2,
  pickupTime: _3,
  returnTime: _4,
  ...ticks
}: typeof initialAppState.locationFilter) => ticks;

/** Whether branches have to fit the other branch of a one-way trip. Nobody knows that without dates and times. */
function useOneWayFilter(isOneWayReturn: boolean, hasTimes: boolean) {
  const isOneWayTrip = useAppSelector(selectReservationTripType) === TripTypesList.ONE_WAY;
  const hasReturnBranch = Boolean(useAppSelector(selectInitiateReturnLocationId));
  // Two steps: `canAsk` lets the box be ticked, `canCount` lets the tick have an effect. A one-way
  // trip with times but no return branch can ask, yet it counts only while the map looks for that
  // return branch.
  const canAsk = isOneWayTrip && hasTimes;
  const canCount = canAsk && (hasReturnBranch || isOneWayReturn);
  // The stored choice is just the start. From then on the tick is local until `applyFilters`
  // stores it.
  const [isChecked, setIsChecked] = useState(useAppSelector(selectOneWayFilter));
  // It stays off when new dates are chosen.
  if (isChecked && !canCount) setIsChecked(false);

  // While a return branch is looked for, the box shows even without times, so that a press can
  // explain what is missing. `canCount` is checked again for the filter, as `isChecked` may still
  // hold the old tick in the pass that resets it.
  return {
    isOneWayTrip,
    showOneWayCheckbox: canCount || isOneWayReturn,
    showLocalOneWayFilter: isChecked && canCount,
    handleOneWayCheckbox: (wanted: boolean) => {
      if (canAsk) setIsChecked(wanted);
      else showModal(ModalIds.oneWayRequiredDateAndTimes);
    },
    onOneWayInfoIconPress: () => {
      trackActionForAdobe({ action: AnalyticsAction.locFilterLdtDropPolicy });
      showModal(ModalIds.locationFilterOneWayRentalInfo);
    },
    handleNavigateToLDT: () => {
      hideModal(ModalIds.locationFilterOneWayRentalInfo);
      dismissToScreen({ pathname: RouteConstants.ldtScreen });
    },
  };
}

/** Loads the classes for their page, and forgets the chosen ones when nobody can tell any more which branch has them. */
function useVehicleClasses(hasBothTimes: boolean) {
  const country = useAppSelector(selectPickupCountry);
  useTryAgain(country, fetchVehiclesList, { isQuiet: true });
  // Runs after the first render too, so opening the page without both times also clears the
  // classes. After that it runs when the answer changes, not on every render.
  useEffect(() => {
    if (!hasBothTimes) cleanActiveVehicleClassFilters(classStore);
  }, [hasBothTimes]);
}
