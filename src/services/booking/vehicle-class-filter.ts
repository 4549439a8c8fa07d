import {
  composeFiltersUiShape,
  setFiltersUiByKey,
  setNextFiltersUiByKey,
} from '@/client-library/actions/filters';
import type { FilterStoreKey } from '@/state/constants/filters';
import type { VehicleCategoryEntry } from '@/state/formatters/vehicle-categories';
import { globalDispatch } from '@/state/global-store';

// The filter by sub-category, at the booking's start and in the search for branches

const keyPath = 'subcategory';

export function composeVehicleClassFilter(
  storeKey: FilterStoreKey,
  items: readonly VehicleCategoryEntry[],
): void {
  const filters = [{ category: 'Subcategory Name', keyPath }];
  globalDispatch(composeFiltersUiShape({ storeKey, items, filters }));
}

export function setActiveVehicleClassFilters(storeKey: FilterStoreKey, values: readonly string[]): void {
  globalDispatch(setFiltersUiByKey(storeKey, [{ keyPath, values }]));
}

export const cleanActiveVehicleClassFilters = (storeKey: FilterStoreKey): void =>
  setActiveVehicleClassFilters(storeKey, []);

/** What the user is trying out: it only counts what would be left. */
export function setPreviewVehicleClassFilters(storeKey: FilterStoreKey, values: readonly string[]): void {
  globalDispatch(setNextFiltersUiByKey(storeKey, [{ keyPath, values }]));
}

export const cleanPreviewVehicleClassFilters = (storeKey: FilterStoreKey): void =>
  setPreviewVehicleClassFilters(storeKey, []);
