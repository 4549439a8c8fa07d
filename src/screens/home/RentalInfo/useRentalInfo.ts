import { useEffect, useEffectEvent } from 'react';

import { readSavedRentalNumber } from '@/foundation/saved-rentals';
import { fetchLocationDetails } from '@/services/calls/booking';
import { setDashboardActiveRentalTicketNumber } from '@/state/app-slices';
import { selectDashboardManualLoadingOverride } from '@/state/selectors/app-ui';
import { tovoDashboardFetchingStatus } from '@/state/selectors/fetching-status';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectActiveRental } from '@/state/selectors/trips';
import { useAppSelector } from '@/state/use-app-selector';

/** Whether the trips are being loaded, and the number of the rental under way. */
export function useRentalInfo() {
  const areTripsLoading = useAppSelector(tovoDashboardFetchingStatus);
  const isHeldLoading = useAppSelector(selectDashboardManualLoadingOverride);
  const isLoggedIn = useAppSelector(tovoLoginStatus);
  const savedNumber = useAppSelector(readSavedRentalNumber);
  const { ticketNumber, returnLocationId } = useAppSelector(
    selectActiveRental(isLoggedIn ? '' : savedNumber),
  );

  useEffect(() => {
    setDashboardActiveRentalTicketNumber(ticketNumber);
  }, [ticketNumber]);

  // A guest's rental knows its return branch by number and name only.
  const isGuestWithReturn = !isLoggedIn && returnLocationId !== '';
  const loadReturnBranch = useEffectEvent(() => void fetchLocationDetails(returnLocationId));
  useEffect(() => {
    if (isGuestWithReturn) loadReturnBranch();
  }, [isGuestWithReturn]);

  return {
    isLoading: areTripsLoading || isHeldLoading,
    isLoggedIn,
    rentalAgreement: ticketNumber,
    displayActiveRental: ticketNumber !== '',
  };
}
