// Filled next.
import type {
  FilterDefinition,
  Reservation,
  SegmentDefinition,
  VehicleClass,
  VehicleFilter,
  VehicleFilterCode,
} from '../../records';
import type { Thunk } from '../../store/types';
import { pendingThunk } from '../pending';

/** A class to choose from; the one of the earlier booking is marked. */
export type ListedVehicleClass = VehicleClass & { previously_selected?: boolean };

/** Builds the filters of the vehicle classes in the booking. */
export function initVehicleSelectFilters(options?: {
  filter_codes?: VehicleFilterCode[];
  /** The code of the class to put first. */
  previously_selected?: string;
  segments?: SegmentDefinition[];
  show_unavailable?: boolean;
}): Thunk;
export function initVehicleSelectFilters() {
  return pendingThunk;
}

/** The classes in the order in which they are shown. */
export function getVehicleSelectCarClasses(
  reservation: Partial<Reservation> & {
    modification_constraints?: { original_car_class_unavailable?: boolean };
  },
  options?: { pull_to_top?: string; show_unavailable?: boolean },
): ListedVehicleClass[];
export function getVehicleSelectCarClasses() {
  return [];
}

/** One place for each code; it stays empty when the booking has no such filter. */
export function getVehicleSelectFiltersArr(
  filterCodes: readonly VehicleFilterCode[],
  filters: readonly VehicleFilter[],
): (FilterDefinition | undefined)[];
export function getVehicleSelectFiltersArr() {
  return [];
}
