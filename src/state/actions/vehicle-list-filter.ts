// Filled next.
import type { VehicleClass } from '@/client-library/records';
import { unfilled } from '@/foundation/unfilled';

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

export const createVehicleFilter: (classes: readonly VehicleClass[]) => void = unfilled();
export const applyVehicleFilters: (choice: VehicleChoice) => void = unfilled();
/** Only counts the classes that would be left and are not sold out. */
export const applyNextVehicleFilters: (choice: VehicleChoice) => void = unfilled();
export const cleanNextVehicleFilters: () => void = unfilled();
export const cleanAllVehicleFilters: () => void = unfilled();
