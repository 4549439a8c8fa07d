export { getLocationPin } from './get-location-pin';
export type { PinnedLocation } from './get-location-pin';
export { LocationTypes } from './location-types';
export { pins } from './pins';

/**
 * One fixed string, so it alone doesn't tell two pins apart.
 */
export const PinTestID = 'Pin';
