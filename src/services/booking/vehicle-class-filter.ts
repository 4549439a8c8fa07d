import {
  composeFiltersUiShape,
  setFiltersUiByKey,
  setNextFiltersUiByKey,
} from '@/client-library/actions/filters';
import type { FilterStoreKey } from '@/state/constants/filters';
import type { VehicleCategoryEntry } from '@/state/formatters/vehicle-categories';
import { globalDispatch, globalState } from '@/state/global-store';
import { selectChosenCarClasses, selectTickedCarClasses } from '@/state/selectors/content';

// The filter by sub-category, at the booking's start and in the search for branches

const keyPath = 'subcategory';

export function composeVehicleClassFilter(
  storeKey: FilterStoreKey,
  items: readonly VehicleCategoryEntry[],
): void {
  const filters = [{ category: 'Subcategory Name', keyPath }];
  globalDispatch(composeFiltersUiShape({ storeKey, items, filters }));
}

/** Gives the filter the classes of a country. What is chosen or ticked stays, as far as the country has it. */
export function renewVehicleClassFilter(
  storeKey: FilterStoreKey,
  items: readonly VehicleCategoryEntry[],
): void {
  // Not loaded yet: nobody's choice gets lost over that.
  if (items.length === 0) return;
  const state = globalState();
  const offered = new Set(items.map(({ subcategory }) => subcategory));
  const isOffered = (name: string) => offered.has(name);
  const chosen = selectChosenCarClasses(storeKey)(state).filter(isOffered);
  const ticked = selectTickedCarClasses(storeKey)(state).filter(isOffered);
  composeVehicleClassFilter(storeKey, items);
  setActiveVehicleClassFilters(storeKey, chosen);
  setPreviewVehicleClassFilters(storeKey, ticked);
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
