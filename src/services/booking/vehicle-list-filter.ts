import {
  composeFiltersUiShape,
  setFiltersUiByKey,
  setNextFiltersUiByKey,
} from '@/client-library/actions/filters';
import type { FilterSelection, VehicleClass } from '@/client-library/records';
import { VehicleClassStatus } from '@/state/constants/booking';
import { Filters, vehicleFilterPaths as keyPaths } from '@/state/constants/filters';
import { globalDispatch } from '@/state/global-store';

/** As the first value of a choice: it restricts nothing. */
export const ALL_FILTER_VALUES = 'ALL_FILTER_VALUES';

/** What the user chose for the list of vehicle classes: filter codes, and true for unlimited mileage. */
export interface VehicleChoice {
  transmission?: readonly string[];
  passengers?: readonly string[];
  class?: readonly string[];
  drive?: readonly string[];
  fuel?: readonly string[];
  mileage?: readonly (boolean | typeof ALL_FILTER_VALUES)[];
}

export function createVehicleFilter(items: readonly VehicleClass[]): void {
  const filters = Object.entries(keyPaths).map(([category, keyPath]) => ({ category, keyPath }));
  globalDispatch(composeFiltersUiShape({ storeKey, items, filters }));
}

/** Classes that are sold out stay in the list. */
export function applyVehicleFilters(choice: VehicleChoice): void {
  globalDispatch(setFiltersUiByKey(storeKey, selectionsOf(choice)));
}

/** Only counts the classes that would be left and are not sold out. */
export function applyNextVehicleFilters(choice: VehicleChoice): void {
  const selections = [...selectionsOf(choice), { keyPath: keyPaths.status, values: bookable }];
  globalDispatch(setNextFiltersUiByKey(storeKey, selections));
}

export const cleanNextVehicleFilters = (): void => applyNextVehicleFilters({});
export const cleanAllVehicleFilters = (): void => applyVehicleFilters({});

const storeKey = Filters.vehicleSelectFilter;

const bookable = Object.values(VehicleClassStatus).filter(status => status !== VehicleClassStatus.SOLD_OUT);

function selectionsOf(choice: VehicleChoice): FilterSelection[] {
  const names = Object.keys(choice) as (keyof VehicleChoice)[];
  return names
    .map(name => ({ keyPath: keyPaths[name], values: choice[name] ?? [] }))
    .filter(({ values: [first] }) => first !== undefined && first !== ALL_FILTER_VALUES);
}
