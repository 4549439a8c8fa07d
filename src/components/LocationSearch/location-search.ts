import type { IconName } from '@/design-system';
import { BrandConstants } from '@/foundation/constants';
import { getStorageBoolean } from '@/foundation/storage';
import type { Coordinate } from '@/platform/map-view';
import { LocationTypes } from '../MapPins/location-types';

/** The sections of a search's result: but for the one without a title, the keys of their titles. */
export const LocationSearchKey = {
  // The dictionaries spell it like this, and phones have it stored.
  airports: 'location_search_ariports',
  exotics: 'location_search_exotics',
  portsOfCall: 'location_search_ports',
  railStations: 'location_search_trains',
  countries: 'location_search_countries',
  cities: 'location_search_cities',
  branches: 'branches',
  trucks: 'location_search_truck_rental',
} as const;

/** How many branches for vans the search shows until the user asks for more. */
export const maxLocationShown = 3;

const iconsOfOwnBranches: Partial<Record<string, IconName>> = {
  [LocationTypes.AIRPORT]: 'airport',
  [LocationTypes.PORT_OF_CALL]: 'port4',
  [LocationTypes.RAIL]: 'train',
  [LocationTypes.EXOTICS]: 'exotics',
  [LocationTypes.TRUCK]: 'truckLocation',
};

const iconsOfSections: Partial<Record<string, IconName>> = {
  [LocationSearchKey.airports]: 'airport',
  [LocationSearchKey.railStations]: 'train',
  [LocationSearchKey.portsOfCall]: 'port4',
  [LocationSearchKey.exotics]: 'exotics',
};

/** The icon of a branch in a list. One of a brand that the app doesn't know gets that of its section, if it has one. */
export function getLocationSearchIconName(
  sectionKey?: string,
  brand?: string,
  locationType = '',
): IconName | undefined {
  switch (brand) {
    case BrandConstants.kovara:
      return iconsOfOwnBranches[locationType] ?? 'kovaraColoredLogo';
    case BrandConstants.zorvi:
      return 'zorviColoredLogo';
    case BrandConstants.pellmark:
      return 'pellmarkColoredLogo';
    default:
      return iconsOfSections[sectionKey ?? ''];
  }
}

/** Whether two places are so near to each other, in degrees, that a search around the second finds nothing new. */
export function isLocationWithinWiggle(current?: Coordinate, next?: Coordinate, tolerance = 0.05): boolean {
  if (!current || !next) return false;
  return (
    Math.abs(current.latitude - next.latitude) < tolerance &&
    Math.abs(current.longitude - next.longitude) < tolerance
  );
}

/** For developers: the search lists every branch for vans three times, so that there is more to show. */
export const isFakeShowMoreTruckLocation = (): boolean =>
  getStorageBoolean('isFakeShowMoreTruckLocations') ?? false;
