/*
 * Checks the projection by going there and back: a region through a camera to the region shown,
 * and a coordinate through a flat point to a coordinate.
 */
import { cameraFor, regionOf, toCoordinate, toPoint } from './projection';
import type { Region } from './types';

const size = { width: 400, height: 600 };

const edges = ({ latitude, longitude, latitudeDelta, longitudeDelta }: Region) => ({
  north: latitude + latitudeDelta / 2,
  south: latitude - latitudeDelta / 2,
  east: longitude + longitudeDelta / 2,
  west: longitude - longitudeDelta / 2,
});

test.each([
  ['wide', { latitude: 51.5, longitude: -0.1, latitudeDelta: 0.1, longitudeDelta: 0.3 }],
  ['high', { latitude: -37.8, longitude: 145, latitudeDelta: 2, longitudeDelta: 0.5 }],
  ['large', { latitude: 40, longitude: -100, latitudeDelta: 25, longitudeDelta: 60 }],
])('a %s region shows whole, as large as it can', (_case, region) => {
  const shown = edges(regionOf(cameraFor(region, size), size));
  const wanted = edges(region);
  // How far the map reaches beyond the wanted region on each side; a negative number would mean
  // that the side is cut off.
  const spare = {
    north: shown.north - wanted.north,
    south: wanted.south - shown.south,
    east: shown.east - wanted.east,
    west: wanted.west - shown.west,
  };
  // A minimum of zero proves both halves of the claim: nothing is cut off, and at least one side
  // fits exactly.
  expect(Math.min(...Object.values(spare))).toBeCloseTo(0, 8);
  expect(spare.east).toBeCloseTo(spare.west, 8);
});

test('finds a place again, and the way to it at its true angle', () => {
  const london = { latitude: 51.5, longitude: -0.1 };
  const back = toCoordinate(toPoint(london));
  expect(back.latitude).toBeCloseTo(london.latitude, 10);
  expect(back.longitude).toBe(london.longitude);

  // One degree to the north of London is as long as 1.61 degrees to the east.
  expect(toPoint({ ...london, latitude: 52 }).y - toPoint({ ...london, latitude: 51 }).y).toBeCloseTo(
    1.61,
    2,
  );
});
