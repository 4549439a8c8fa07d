/*
 * Stretches the sandbox's answer for one country to a list of MANY branches, by repeating the
 * found ones in turn with ids, addresses, places and hours set anew.
 */
import { searchCalls } from '../sandbox/calls/search';
import type { Branch, LocationValidity } from '../src/client-library/records';
import { contextWith } from '../src/state/selectors/testing';

export const MANY = 500;

/** As many branches as a large country has. Every fifth is closed, and every fourth in the building of the one before. */
export function manyBranches(mark = ''): Branch[] {
  const context = { ...contextWith(), params: { country: 'GB' }, query: {} };
  // The answer must hold at least one branch: with none, reading the address below would throw.
  const found = searchCalls['GET search:country/{country}']?.answer(context) as Branch[];
  return Array.from({ length: MANY }, (_, index) => {
    const branch = found[index % found.length] as Branch;
    // Index 27 takes building 26, so both get one address and one place: latitude 50.01, longitude
    // 0.01.
    const building = index % 4 === 3 ? index - 1 : index;
    const validityType = index % 5 === 0 ? 'INVALID_ALL_DAY' : 'VALID';
    const validity: LocationValidity = { validityType, locationHours: { STANDARD: { hours: [] } } };
    return {
      ...branch,
      id: `${mark}${index}`,
      gps: { latitude: 50 + (building % 25) / 100, longitude: Math.floor(building / 25) / 100 },
      address: { ...branch.address, street_addresses: [`${building} Main Road`] },
      additional_data: { ...branch.additional_data, pickup_validity: validity },
    };
  });
}
