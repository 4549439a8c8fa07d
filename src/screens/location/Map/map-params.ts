import { isRecord, safeJSONParse } from '@/foundation/json';
import type { Coordinate } from '@/platform/map-view';

/** A place as the map's parameters name it. Its title is shown above the map. */
interface NamedPlace {
  title: string;
  latitude: string;
  longitude: string;
}

/** Nothing unless both are numbers of a place on earth. */
export function readCoordinates(latitude?: string, longitude?: string): Coordinate | undefined {
  const place = { latitude: toNumber(latitude), longitude: toNumber(longitude) };
  return Math.abs(place.latitude) <= 90 && Math.abs(place.longitude) <= 180 ? place : undefined;
}

const toNumber = (text?: string) => (text?.trim() ? Number(text) : Number.NaN);

/** Where the pick-up branch of a one-way trip is; nothing without coordinates. */
export function readPickupPlace(json = ''): NamedPlace | undefined {
  const value = safeJSONParse(json);
  if (!isRecord(value)) return undefined;
  const title = textOf(value.title);
  const latitude = textOf(value.latitude);
  const longitude = textOf(value.longitude);
  return readCoordinates(latitude, longitude) && { title, latitude, longitude };
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : '');
