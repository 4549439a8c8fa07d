/** Where the client library keeps each filter: of the booking's start, of the vehicle list, and of the branch search. */
export const Filters = {
  ldtVehicleFilter: 'ldt_vehicle_filter',
  vehicleSelectFilter: 'vehicle_select_filter',
  locationVehicleFilter: 'location_vehicle_filter',
} as const;

export type FilterStoreKey = (typeof Filters)[keyof typeof Filters];
