import { isNonEmptyObject } from '@/client-library/utils/records';
import { globalState } from '@/state/global-store';
import { selectLocationDetails, selectLocationHours } from '@/state/selectors/content';
import { fetchLocationDetails, fetchLocationHours } from '../calls/booking';
import { defaultCatcher } from '../errors';
import type { CallOptions } from '../request';

export const hasHours = (branchId: string): boolean =>
  isNonEmptyObject(selectLocationHours(branchId)(globalState()));

/** Asks for what is not known yet of these branches: their records and their opening hours. */
export const fetchMissingOfBranches = (branchIds: readonly string[], options?: CallOptions) => [
  ...branchIds
    .filter(id => !selectLocationDetails(id)(globalState()))
    .map(id => fetchLocationDetails(id, options)),
  ...branchIds.filter(id => !hasHours(id)).map(id => fetchLocationHours(id, options)),
];

/** The same behind the page, where nobody hears of a failure. */
export function fetchMissingQuietly(branchIds: readonly string[]): void {
  for (const call of fetchMissingOfBranches(branchIds, { skipShowNetworkErrorModal: true })) {
    call.catch(defaultCatcher('what is missing of a branch'));
  }
}
