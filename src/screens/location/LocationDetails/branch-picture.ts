/*
 * Works out what the map picture of a branch needs: the address to load it from and the name of
 * the pin's icon. Both functions only read the branch they are given and change nothing.
 */
import type { Branch } from '@/client-library/records';
import type { IconName } from '@/design-system';
import { BrandConstants, mapStaticPrefix } from '@/foundation/constants';
import { getStaticMapApiKey } from '@/notifications';
import { LocationTypesForMapPin } from '@/state/constants/booking';

/**
 * Shared by the requested size and the styles of the view, so that picture and frame agree.
 */
export const MAP_HEIGHT = 120;

/** The address of a picture of the map around the branch, as wide as the screen. */
export function getStaticMapUrl({ gps }: Partial<Branch>, screenWidth: number): string {
  if (!gps) return '';
  // Rounded to whole pixels: a width of 411.4 gives 411x120.
  const size = `${Math.round(screenWidth)}x${MAP_HEIGHT}`;
  const center = `${gps.latitude},${gps.longitude}`;
  return `${mapStaticPrefix}?size=${size}&center=${center}&zoom=13&key=${getStaticMapApiKey()}`;
}

/** What the pin of the branch shows. */
export function getLocationTypeForMapIcon(
  { brand, location_type, indicators }: Pick<Branch, 'brand' | 'location_type' | 'indicators'>,
  isFavorite: boolean,
): IconName {
  // The first match wins. A favourite at an airport shows star1, and a branch of either brand
  // below shows its brand even at an airport.
  if (isFavorite) return 'star1';
  if (brand === BrandConstants.pellmark) return 'brandPellmark';
  if (brand === BrandConstants.zorvi) return 'brandZorvi';
  if (location_type === LocationTypesForMapPin.AIRPORT) return 'airport';
  if (indicators?.[0]?.code === LocationTypesForMapPin.EXOTICS) return 'exotics';
  return iconsOfTypes[location_type] ?? 'city';
}

const iconsOfTypes: Partial<Record<string, IconName>> = {
  [LocationTypesForMapPin.CITY]: 'klogo',
  [LocationTypesForMapPin.PORT_OF_CALL]: 'port3',
  [LocationTypesForMapPin.RAIL]: 'train',
  [LocationTypesForMapPin.TRUCK]: 'truckLocation',
};
