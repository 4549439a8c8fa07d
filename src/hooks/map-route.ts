// Filled next.
/** How the map came to be opened: the value of its parameter `type`. */
export const MapRouteType = {
  nearbyLocations: 'nearbyLocations',
  cityOrCountry: 'cityOrCountry',
  selectedLocation: 'selectedLocation',
} as const;

export type MapRouteTypeName = keyof typeof MapRouteType;

/** Takes dates and times of the booking over into the filter of the map. */
export function updateFilterDatesAndTimes(): void {}
