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

const EARTH_RADIUS = 6371;
const DEGREES_PER_KILOMETER = 0.008999280057595392;

const toRadians = (degrees: number) => (degrees * Math.PI) / 180;

/** By the haversine formula, on a round earth. */
export function getKilometersBetweenPoints(from: Point, to: Point): number {
  const a = withNumbers(from);
  const b = withNumbers(to);
  const height = Math.sin(toRadians(b.latitude - a.latitude) / 2) ** 2;
  const width = Math.sin(toRadians(b.longitude - a.longitude) / 2) ** 2;
  const h = height + Math.cos(toRadians(a.latitude)) * Math.cos(toRadians(b.latitude)) * width;
  return EARTH_RADIUS * 2 * Math.atan2(Math.sqrt(h), Math.sqrt(1 - h));
}

/** What lies around a point, 12 km each way when no distance is given. Only whole kilometres count. */
export function getRegionForCoordinates(point: Point, distance: number | string = 12): Region {
  const { latitude, longitude } = withNumbers(point);
  const height = 2 * Math.trunc(Number(distance)) * DEGREES_PER_KILOMETER;
  return {
    latitude,
    longitude,
    latitudeDelta: Math.abs(height),
    longitudeDelta: Math.abs(height * Math.cos(toRadians(latitude))),
  };
}

/** Half the diagonal, in kilometres. */
export function getSearchRadiusForRegion(region: Region): number {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const height = getKilometersBetweenPoints(
    { latitude: latitude - latitudeDelta / 2, longitude },
    { latitude: latitude + latitudeDelta / 2, longitude },
  );
  const width = getKilometersBetweenPoints(
    { latitude, longitude: longitude - longitudeDelta / 2 },
    { latitude, longitude: longitude + longitudeDelta / 2 },
  );
  return Math.hypot(height, width) / 2;
}

const withNumbers = (point: Point) =>
  Object.assign(point, { latitude: Number(point.latitude), longitude: Number(point.longitude) });
