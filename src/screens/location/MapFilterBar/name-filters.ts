import { tx } from '@/localization';
import type { LocationFilterUiState } from '@/state/app-ui-state';

interface ActiveFilters {
  filters: Partial<LocationFilterUiState>;
  /** Names of the chosen vehicle classes. */
  carClasses: string[];
  isOneWay: boolean;
  /** The map looks for the return branch of a one-way trip. */
  isOneWayReturn: boolean;
}

/** What the map's list is filtered by, besides dates and times. */
export function nameFilters({ filters, carClasses, isOneWay, isOneWayReturn }: ActiveFilters): string[] {
  const vehicles = carClasses.length;
  const texts = [
    filters.vehicleAvailability && 'location_filter_locations_with_availability_title',
    filters.airportSelected && 'location_filter_airport_title',
    filters.portSelected && 'location_filter_port_of_call_title',
    filters.railSelected && 'location_filter_rail_station_title',
    filters.citySelected && 'location_filter_cities_title',
    filters.truckSelected && 'location_filter_truck_title',
    filters.exoticsSelected && 'location_filter_exotic_title',
    isOneWay && isOneWayReturn && 'eligible_with_my_pickup_location_checkbox',
    isOneWay && !isOneWayReturn && 'return_different_location_checkbox',
  ] as const;
  return [
    ...(vehicles > 1 ? [tx('number_vehicle_classes_filter', null, { vehicles }, true)] : carClasses),
    ...texts.filter(text => text !== undefined && text !== false).map(text => tx(text)),
  ];
}
