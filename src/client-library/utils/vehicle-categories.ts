// Filled next.
import type { VehicleCategory } from '../records';

/** A vehicle in one of its sub-categories. */
export interface VehicleCategoryEntry {
  code: string;
  category: { code: string; name: string; weight?: number };
  sub_category: { code?: string; name: string; weight?: number; name_en?: string };
}

export function reshapeVehicleCategoriesData(vehicles: readonly VehicleCategory[]): VehicleCategoryEntry[];
export function reshapeVehicleCategoriesData(vehicles: undefined): undefined;
export function reshapeVehicleCategoriesData(): VehicleCategoryEntry[] | undefined {
  return undefined;
}

/** Joins records of two lists by `code`. Those without a partner are left out; the first list wins. */
export function mergeVehicleData<Primary extends { code: string }, Secondary extends { code: string }>(
  primary: readonly Primary[],
  secondary: readonly Secondary[],
): (Omit<Secondary, keyof Primary> & Primary)[];
export function mergeVehicleData() {
  return [];
}
