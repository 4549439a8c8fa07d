import { isNonEmptyObject } from '@/client-library/utils/records';
import { addToDate, getPhoneClock } from '@/foundation/dates';
import { globalState } from '@/state/global-store';
import {
  getCarClassCategoriesWithCountry,
  selectLocationDetails,
  selectLocationHours,
} from '@/state/selectors/content';
import { fetchLocationDetails, fetchLocationHours, fetchVehiclesList } from '../calls/booking';
import { defaultCatcher } from '../errors';
import { briefly } from '../in-time';
import { quietly, type CallOptions } from '../request';

export const hasHours = (branchId: string): boolean =>
  isNonEmptyObject(selectLocationHours(branchId)(globalState()));

/** Whether the hours reach about as far as the calendar. */
export function hasHoursOfYear(branchId: string): boolean {
  const farAhead = addToDate(getPhoneClock(), { amount: 11, unit: 'month' }).format('YYYY-MM-DD');
  return Object.keys(selectLocationHours(branchId)(globalState())).some(date => date > farAhead);
}

export const areClassesListed = (country: string): boolean =>
  getCarClassCategoriesWithCountry(country)(globalState()).length > 0;

/**
 * The record of a branch that is taken for a booking. What the booking's first page asks for comes along with it, unless
 * it takes long: the hours, and the classes of `country` where the trip begins. That page asks again for what is missing.
 */
export async function fetchBranchToBook(id: string, country?: string) {
  const beside: Promise<unknown>[] = [
    fetchLocationHours(id, quietly),
    ...(country && !areClassesListed(country) ? [fetchVehiclesList(country, quietly)] : []),
  ];
  const [answer] = await Promise.all([
    fetchLocationDetails(id),
    // The log has each failed call already.
    ...beside.map(call => briefly(call).catch(() => undefined)),
  ]);
  return answer;
}

/** Asks for what is not known yet of these branches: their records, and the opening hours if they come soon. */
export const fetchMissingOfBranches = (branchIds: readonly string[], options?: CallOptions) => [
  ...branchIds
    .filter(id => !selectLocationDetails(id)(globalState()))
    .map(id => fetchLocationDetails(id, options)),
  ...branchIds.filter(id => !hasHours(id)).map(id => briefly(fetchLocationHours(id, options))),
];

/** The same behind the page, where nobody hears of a failure. */
export function fetchMissingQuietly(branchIds: readonly string[]): void {
  for (const call of fetchMissingOfBranches(branchIds, quietly)) {
    call.catch(defaultCatcher('what is missing of a branch'));
  }
}
