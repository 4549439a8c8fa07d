/** Where the client library keeps each filter: of the booking's start, of the vehicle list, and of the branch search. */
export const Filters = {
  ldtVehicleFilter: 'ldt_vehicle_filter',
  vehicleSelectFilter: 'vehicle_select_filter',
  locationVehicleFilter: 'location_vehicle_filter',
} as const;

export type FilterStoreKey = (typeof Filters)[keyof typeof Filters];

/** Where a vehicle class holds what the list of classes can be filtered by. */
export const vehicleFilterPaths = {
  transmission: 'filters.TRANSMISSION.filter_code',
  passengers: 'filters.PASSENGERS.filter_code',
  class: 'filters.CLASS.filter_code',
  drive: 'filters.DRIVE.filter_code',
  fuel: 'filters.FUEL.filter_code',
  mileage: 'mileage_info.unlimited_mileage',
  status: 'status',
} as const;
