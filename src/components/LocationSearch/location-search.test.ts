/*
 * Checks the choice of a branch's icon and the test for nearness by plain calls, without a store
 * or a screen.
 */
import { getLocationSearchIconName, isLocationWithinWiggle } from './location-search';

// The second row has no icon for its type and gets the brand's logo, although its section alone
// would give "airport".
test.each([
  ['KOVARA', 'TRUCK', 'cities', 'truckLocation'],
  ['KOVARA', 'CITY', 'location_search_ariports', 'kovaraColoredLogo'],
  ['ZORVI', 'AIRPORT', 'location_search_ariports', 'zorviColoredLogo'],
  ['OTHER', 'CITY', 'location_search_ariports', 'airport'],
  ['OTHER', 'AIRPORT', 'location_search_cities', undefined],
])('a branch of %s, type %s, in the section %s has the icon %s', (brand, type, section, icon) => {
  expect(getLocationSearchIconName(section, brand, type)).toBe(icon);
});

// The comparison is strict: 1.5 - 1 is exactly 0.5, so a tolerance of 0.5 already says no.
test('places are near when neither coordinate is off by the tolerance', () => {
  const at = (latitude: number, longitude: number) => ({ latitude, longitude });
  expect([
    isLocationWithinWiggle(at(1, 0), at(1.25, 0), 0.5),
    isLocationWithinWiggle(at(1, 0), at(1.5, 0), 0.5),
    // On both sides of Greenwich.
    isLocationWithinWiggle(at(51, -0.1), at(51, 0.1), 0.06),
    isLocationWithinWiggle(undefined, at(1, 0)),
  ]).toEqual([true, false, false, false]);
});
