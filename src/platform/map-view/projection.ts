import type { Coordinate, Region } from './types';

/** A place on the flat map: degrees to the east, and as many to the north as keep all angles true. */
export interface Point {
  x: number;
  y: number;
}

export interface Size {
  width: number;
  height: number;
}

/** What is in the middle of the map, and how many pixels a degree to the east takes. */
export interface Camera extends Point {
  scale: number;
}

const DEGREE = Math.PI / 180;

/** The flat map has no poles: they would be infinitely far away. */
const NORTH_END = 85;

export function toPoint({ latitude, longitude }: Coordinate): Point {
  const bounded = Math.max(-NORTH_END, Math.min(NORTH_END, latitude));
  return { x: longitude, y: Math.log(Math.tan((45 + bounded / 2) * DEGREE)) / DEGREE };
}

export function toCoordinate({ x, y }: Point): Coordinate {
  return { latitude: (2 * Math.atan(Math.exp(y * DEGREE))) / DEGREE - 90, longitude: x };
}

/** Shows the whole region, with more of the world where the map has another shape. */
export function cameraFor(region: Region, { width, height }: Size): Camera {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const top = toPoint({ latitude: latitude + latitudeDelta / 2, longitude });
  const bottom = toPoint({ latitude: latitude - latitudeDelta / 2, longitude });
  const scale = Math.min(width / longitudeDelta, height / (top.y - bottom.y));
  return { x: longitude, y: (top.y + bottom.y) / 2, scale };
}

/** What a map of this size shows. */
export function regionOf({ x, y, scale }: Camera, { width, height }: Size): Region {
  const top = toCoordinate({ x, y: y + height / scale / 2 });
  const bottom = toCoordinate({ x, y: y - height / scale / 2 });
  return {
    latitude: (top.latitude + bottom.latitude) / 2,
    longitude: x,
    latitudeDelta: top.latitude - bottom.latitude,
    longitudeDelta: width / scale,
  };
}
