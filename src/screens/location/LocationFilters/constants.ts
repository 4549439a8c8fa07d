/*
 * Holds the test ids of the filters page and the table from which its checkboxes for kinds of
 * branches are drawn. The names in that table are tied by type to the boolean fields of the
 * filter's state, so a misspelt or removed field fails to compile.
 */
import type { IconName } from '@/design-system';
import type { TextKey } from '@/localization';
import type { LocationFilterUiState } from '@/state/app-ui-state';

export const LocationFiltersTestIds = {
  airportMapFilterId: 'airportMapFilterId',
  cityMapFilterId: 'cityMapFilterId',
  truckMapFilterId: 'truckMapFilterId',
  exoticMapFilterId: 'exoticMapFilterId',
  railMapFilterId: 'railMapFilterId',
  portMapFilterId: 'portMapFilterId',
} as const;
export const LocationVehicleAvailabiltySectionTestID = 'LocationVehicleAvailabiltySectionTestID';
export const FilterVehicleByClassSectionTestID = 'FilterVehicleByClassSectionTestID';
export const LocationFilterOneWayCheckbox = 'LocationFilterOneWayCheckbox';

/** What can be ticked. */
export type FilterTick = {
  /**
   * Gives a boolean field its own name and any other field never. Looking up all keys then leaves
   * a union of the boolean names: railSelected stays, while pickupDate, a text, drops out.
   */
  [Name in keyof LocationFilterUiState]: LocationFilterUiState[Name] extends boolean ? Name : never;
}[keyof LocationFilterUiState];

interface LocationType {
  name: FilterTick;
  title: TextKey;
  icon: IconName;
  testID: string;
}

/**
 * The order here is the order on the page. Availability can be ticked too, but has a section of
 * its own and so no entry.
 */
export const locationTypes: readonly LocationType[] = [
  {
    name: 'airportSelected',
    title: 'location_filter_airport_title',
    icon: 'airport',
    testID: LocationFiltersTestIds.airportMapFilterId,
  },
  {
    name: 'citySelected',
    title: 'location_filter_cities_title',
    icon: 'cityLocation',
    testID: LocationFiltersTestIds.cityMapFilterId,
  },
  {
    name: 'truckSelected',
    title: 'location_filter_truck_title',
    icon: 'truckLocation',
    testID: LocationFiltersTestIds.truckMapFilterId,
  },
  {
    name: 'exoticsSelected',
    title: 'location_filter_exotic_title',
    icon: 'exotics',
    testID: LocationFiltersTestIds.exoticMapFilterId,
  },
  {
    name: 'railSelected',
    title: 'location_filter_rail_station_title',
    icon: 'train',
    testID: LocationFiltersTestIds.railMapFilterId,
  },
  {
    name: 'portSelected',
    title: 'location_filter_port_of_call_title',
    icon: 'port3',
    testID: LocationFiltersTestIds.portMapFilterId,
  },
];
