/*
 * Keeps two sets of choices apart: the applied ones, and the next ones that the user is ticking.
 * On opening, the applied set is copied into the next one; ticks change only the next set, and the
 * button copies it back and returns to the list of vehicles. The sort order follows the same path
 * with its own pair of values. Leaving without the button therefore leaves the applied set alone.
 */
import { useEffectEvent, useLayoutEffect } from 'react';

import { AnalyticsAction, AnalyticsActionValues, trackActionForAdobe } from '@/analytics';
import { useHeaderButtons } from '@/components/ReservationHeader/useHeaderButtons';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { dismissToScreen } from '@/navigation';
import {
  applyNextVehicleFilters,
  applyVehicleFilters,
  cleanNextVehicleFilters,
} from '@/services/booking/vehicle-list-filter';
import { MileageFilter, VehicleSortingOptions, type VehicleSortingOption } from '@/state/constants/booking';
import { globalState } from '@/state/global-store';
import { selectVehicleSortingOption, selectVehicleUISortingOption } from '@/state/selectors/commit-state';
import {
  selectFiltersVehicleList,
  selectVehicleFilters,
  type VehicleFilterOption,
  type VehicleFilterValues,
} from '@/state/selectors/vehicle-filters';
import { setMileageFilters, setSortingOption, setUISortingOption } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

/** What is ticked is counted at once, and applied only by the button. */
export function useVehicleFilters() {
  const filters = useAppSelector(selectVehicleFilters);
  const applied = useAppSelector(selectFiltersVehicleList);
  const appliedOrder = useAppSelector(selectVehicleSortingOption);
  const order = useAppSelector(selectVehicleUISortingOption);

  // The effect event reads the applied filters without making them a dependency. The copy is made
  // once on mounting, so a later change of the applied set does not overwrite the ticks.
  const tickApplied = useEffectEvent(() => applyNextVehicleFilters(applied));
  // Before the first paint, or the button would say for a moment that no car is left.
  useLayoutEffect(() => tickApplied(), []);
  // The order is copied again whenever the applied one changes. With none applied, the order on
  // the page is left as it is.
  useLayoutEffect(() => {
    if (appliedOrder) setUISortingOption(appliedOrder);
  }, [appliedOrder]);

  // Resets only what is on the page. The list keeps its filters and order until the button is
  // pressed.
  useHeaderButtons({ onRight: reset });

  const updateSortingOptions = (next: VehicleSortingOption) => {
    // A press on the order that is already selected is neither tracked nor stored.
    if (next === order) return;
    track(orders[next].tracked);
    setUISortingOption(next);
  };

  const goBackToVehicleSelect = () => {
    const { selectedFilters } = filters;
    if (order) setSortingOption(order);
    // Mileage is stored on its own as well as with the other filters. Both calls take it from the
    // same selection, so they agree.
    setMileageFilters(selectedFilters.mileage);
    applyVehicleFilters(selectedFilters);
    dismissToScreen({ pathname: RouteConstants.vehicleClass });
    trackActionForAdobe({
      action: AnalyticsAction.vhclClassFilters,
      value: AnalyticsActionValues.vhclClassFilters,
    });
  };

  // The single chosen number of passengers is wrapped in a list, because the groups expect one.
  // Just that box is ticked, though the filter itself may hold several values.
  return {
    ...filters,
    selectedPassengers: filters.selectedPassengers ? [filters.selectedPassengers.value] : [],
    setTransmission: toggleIn('transmission'),
    setVehicleTypes: toggleIn('class'),
    setFuelTypes: toggleIn('fuel'),
    setDriveTypes: toggleIn('drive'),
    setMileageTypes,
    setPassengers,
    goBackToVehicleSelect,
    radioButtons: Object.values(VehicleSortingOptions).map(id => ({
      id,
      title: tx(orders[id].title),
      status: id === order ? ('selected' as const) : ('unselected' as const),
      onPress: () => updateSortingOptions(id),
    })),
  };
}

function reset(): void {
  cleanNextVehicleFilters();
  setUISortingOption(VehicleSortingOptions.FEATURED);
}

/**
 * The keys have to match the values of VehicleSortingOptions, because the radio buttons look up
 * their titles here by id.
 */
const orders = {
  FEATURED: { title: 'car_select_filter_sort_featured', tracked: 'featured' },
  PRICE_LOW_TO_HIGH: { title: 'car_select_filter_sort_low', tracked: 'price:low to high' },
  PRICE_HIGH_TO_LOW: { title: 'car_select_filter_sort_high', tracked: 'price:high to low' },
} as const;

const track = (choice: string) =>
  trackActionForAdobe({
    action: AnalyticsAction.carClassFilter,
    value: `car class filter:${choice.toLowerCase()}`,
  });

// Each press starts from the latest choice, which can be newer than the drawn one.
const latest = () => selectVehicleFilters(globalState());

function choose<Category extends keyof VehicleFilterValues>(
  category: Category,
  values: VehicleFilterValues[Category],
) {
  // The other categories are copied from the latest choice, so two quick presses in different
  // groups both count.
  applyNextVehicleFilters({ ...latest().selectedFilters, [category]: values });
}

/**
 * Called in three stages: with the category once, with the option while drawing, and with nothing
 * on the press. The selection is read in the last stage. Mileage is left out because its values
 * are booleans, not the strings of the options.
 */
const toggleIn =
  (category: Exclude<keyof VehicleFilterValues, 'mileage'>) =>
  ({ label, value }: VehicleFilterOption) =>
  () =>
    choose(category, toggle(latest().selectedFilters[category], value, label));

/**
 * The unlimited option toggles true and any other mileage option toggles false, so both can be in
 * the list at once.
 */
const setMileageTypes =
  ({ label, value }: VehicleFilterOption) =>
  () =>
    choose('mileage', toggle(latest().selectedFilters.mileage, value === MileageFilter.UNLIMITED, label));

/** So many passengers or more. */
const setPassengers =
  ({ label, value }: VehicleFilterOption) =>
  () => {
    // With options 2, 4, 5 and 7, a press on 5 stores 5 and 7. A press on 4 then replaces them
    // with 4, 5 and 7, and a second press on 4 clears the filter.
    const { passengers, selectedPassengers } = latest();
    if (selectedPassengers?.value === value) return choose('passengers', []);
    track(label);
    const values = passengers.map(option => option.value);
    choose(
      'passengers',
      values.filter(seats => Number.parseInt(seats) >= Number.parseInt(value)),
    );
  };

/**
 * Gives a new list and leaves the old one untouched. Only adding a value is tracked, not taking it
 * away.
 */
function toggle<Value>(values: readonly Value[], value: Value, label: string): Value[] {
  if (values.includes(value)) return values.filter(each => each !== value);
  track(label);
  return [...values, value];
}
