// Filled next.

/** In degrees. Texts become numbers in the given record. */
export interface Point {
  latitude: number | string;
  longitude: number | string;
}

/** A part of a map: its centre, height and width in degrees. */
export interface Region {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
}

export function getKilometersBetweenPoints(from: Point, to: Point): number;
export function getKilometersBetweenPoints() {
  return 0;
}

/** What lies around a point, 12 km each way when no distance is given. */
export function getRegionForCoordinates(point: Point, distance?: number | string): Region;
export function getRegionForCoordinates() {
  return { latitude: 0, longitude: 0, latitudeDelta: 0, longitudeDelta: 0 };
}

/** Half the diagonal, in kilometres. */
export function getSearchRadiusForRegion(region: Region): number;
export function getSearchRadiusForRegion() {
  return 0;
}
