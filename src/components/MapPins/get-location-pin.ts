/*
 * Picks the image of a branch's pin by putting together a key of the pins table from a size, a
 * family and a state. The brand decides the family before the type does, and the flags of the
 * location decide the state. The size follows from the selection and, for a pin that isn't
 * selected, from the state.
 */
import type { ImageRequireSource } from 'react-native';

import { BrandConstants } from '@/foundation/constants';
import { LocationTypes } from './location-types';
import { pins } from './pins';

/** What the map knows of a branch at the times of the search. */
export interface PinnedLocation {
  isClosedAtPickup?: boolean;
  isClosedAtReturn?: boolean;
  isSoldOut?: boolean;
  additional_data?: { dropoff_validity?: { validityType?: string } };
}

interface PinOptions {
  isSelected: boolean;
  location: PinnedLocation;
}

/** The pin of a branch on the map. Those of the other brands show their brand, whatever their type. */
export function getLocationPin(
  locationType: string | undefined,
  brand: string | undefined,
  { isSelected, location }: PinOptions,
): ImageRequireSource {
  const family = familyOf(locationType, brand);
  const state = stateOf(location);
  if (isSelected) return pins[`large${family}${state}`];
  // An unselected airport branch of KOVARA that is sold out gets "smallAirportSoldOut".
  return state === 'SoldOut' ? pins[`small${family}${state}`] : pins[`medium${family}${state}`];
}

/**
 * Each name is the middle of keys in pins, so a new one needs its images there.
 */
type Family =
  | 'Airport'
  | 'Port'
  | 'Train'
  | 'Exotics'
  | 'Truck'
  | 'Favorite'
  | 'Kovara'
  | 'Zorvi'
  | 'Pellmark';

const familiesOfTypes: Partial<Record<string, Family>> = {
  [LocationTypes.AIRPORT]: 'Airport',
  [LocationTypes.PORT_OF_CALL]: 'Port',
  [LocationTypes.RAIL]: 'Train',
  [LocationTypes.EXOTICS]: 'Exotics',
  [LocationTypes.TRUCK]: 'Truck',
  [LocationTypes.FAVORITE]: 'Favorite',
};

/**
 * Only the type is compared without regard to case: "airport" finds its family, but a brand
 * "zorvi" falls through to the type.
 */
function familyOf(locationType = '', brand?: string): Family {
  if (brand === BrandConstants.zorvi) return 'Zorvi';
  if (brand === BrandConstants.pellmark) return 'Pellmark';
  return familiesOfTypes[locationType.toUpperCase()] ?? 'Kovara';
}

/**
 * Closed outranks sold out. A branch closed at return that takes cars after hours doesn't count as
 * closed, so isSoldOut decides.
 */
function stateOf({ isClosedAtPickup, isClosedAtReturn, isSoldOut, additional_data }: PinnedLocation) {
  const takesCarsBack = additional_data?.dropoff_validity?.validityType === 'VALID_AFTER_HOURS';
  if (isClosedAtPickup || (isClosedAtReturn && !takesCarsBack)) return 'Closed';
  return isSoldOut ? 'SoldOut' : '';
}
