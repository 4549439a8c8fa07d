import { useEffect, useEffectEvent } from 'react';

import { setDashboardActiveRentalTicketNumber } from '@/foundation/app-slices';
import { getSavedRentalDetail } from '@/foundation/saved-rentals';
import { fetchLocationDetails } from '@/foundation/services/booking';
import { useAppSelector } from '@/foundation/use-app-selector';
import { selectDashboardManualLoadingOverride } from '@/state/selectors/app-ui';
import { tovoDashboardFetchingStatus } from '@/state/selectors/fetching-status';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectActiveRental } from '@/state/selectors/trips';

/** Whether the trips are being loaded, and the number of the rental under way. */
export function useRentalInfo() {
  const areTripsLoading = useAppSelector(tovoDashboardFetchingStatus);
  const isHeldLoading = useAppSelector(selectDashboardManualLoadingOverride);
  const isLoggedIn = useAppSelector(tovoLoginStatus);
  const savedNumber = useAppSelector(readSavedNumber);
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

/** Asked like a selector: the encrypted storage tells nobody of a change, but the state changes soon after it. */
const readSavedNumber = (): string => getSavedRentalDetail()?.confirmationNumber ?? '';
