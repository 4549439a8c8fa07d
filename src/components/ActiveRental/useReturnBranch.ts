import { useTryAgain } from '@/hooks/useTryAgain';
import { fetchLocationDetails } from '@/services/calls/booking';
import type { ActiveRentalSummary } from '@/state/selectors/trips';

/** Only a member's trip brings its branch along. The ticket that takes its place later on does not. */
export function useReturnBranch(rental: ActiveRentalSummary | undefined): void {
  const branchId = (!rental?.returnLocationIcon && rental?.returnLocationId) || '';
  // The rental can be read without it.
  useTryAgain(branchId, fetchLocationDetails, { isQuiet: true });
}
