import type { Coordinate, Region } from './types';

/** Closer than this, a map shows hardly more than a roof. */
const SMALLEST_DELTA = 0.01;

/** The smallest region with all of these places in it; nothing without places. */
export function regionAround(coordinates: Coordinate[]): Region | undefined {
  if (coordinates.length === 0) return undefined;
  const [latitude, latitudeDelta] = middleAndSpan(coordinates.map(({ latitude }) => latitude));
  const [longitude, longitudeDelta] = middleAndSpan(coordinates.map(({ longitude }) => longitude));
  return { latitude, longitude, latitudeDelta, longitudeDelta };
}

export function isOneSpot({ latitudeDelta, longitudeDelta }: Region): boolean {
  return latitudeDelta <= SMALLEST_DELTA && longitudeDelta <= SMALLEST_DELTA;
}

function middleAndSpan(values: number[]): [number, number] {
  const least = Math.min(...values);
  const most = Math.max(...values);
  return [(least + most) / 2, Math.max(most - least, SMALLEST_DELTA)];
}
