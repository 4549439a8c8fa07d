/** What a branch on the map is: its own type, as the location search spells it, or a favourite of the user's. */
export const LocationTypes = {
  AIRPORT: 'AIRPORT',
  CITY: 'CITY',
  PORT_OF_CALL: 'PORT_OF_CALL',
  EXOTICS: 'EXOTICS',
  RAIL: 'RAIL',
  FAVORITE: 'FAVORITE',
  TRUCK: 'TRUCK',
} as const;
