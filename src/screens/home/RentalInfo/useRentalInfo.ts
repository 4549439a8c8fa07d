import { useEffect } from 'react';

import { readSavedRentalNumber } from '@/foundation/saved-rentals';
import { useTryAgain } from '@/hooks/useTryAgain';
import { fetchLocationDetails } from '@/services/calls/booking';
import { setDashboardActiveRentalTicketNumber } from '@/state/app-slices';
import { selectDashboardManualLoadingOverride } from '@/state/selectors/app-ui';
import { tovoDashboardFetchingStatus } from '@/state/selectors/fetching-status';
import { selectRentalTicket } from '@/state/selectors/profile-session';
import { selectActiveRental } from '@/state/selectors/trips';
import { selectCurrentSummaries } from '@/state/selectors/active-rental';
import { selectHasMember } from '@/state/session-gate';
import { useAppSelector } from '@/state/use-app-selector';

const noRental = { ticketNumber: '', returnLocationId: '' };

/** Whether the trips are being loaded, and the number of the rental under way. */
export function useRentalInfo() {
  const areTripsLoading = useAppSelector(tovoDashboardFetchingStatus);
  const isHeldLoading = useAppSelector(selectDashboardManualLoadingOverride);
  const isLoggedIn = useAppSelector(selectHasMember);
  const savedNumber = useAppSelector(readSavedRentalNumber);
  const isTicketOpen = useAppSelector(selectRentalTicket) !== undefined;
  const rental = useAppSelector(selectActiveRental(isLoggedIn || isTicketOpen ? '' : savedNumber));
  const ownTrips = useAppSelector(selectCurrentSummaries);
  // A link also opens rentals of others. A member's home is for their own; a guest has no other way back to the rental.
  const isForeign =
    isLoggedIn &&
    rental.hasTicket &&
    !ownTrips.some(trip => trip.rental_agreement_number === rental.ticketNumber);
  const { ticketNumber, returnLocationId } = isForeign ? noRental : rental;

  useEffect(() => {
    setDashboardActiveRentalTicketNumber(ticketNumber);
  }, [ticketNumber]);

  // A guest's rental knows its return branch by number and name only.
  useTryAgain(isLoggedIn ? '' : returnLocationId, fetchLocationDetails, { isQuiet: true });

  return {
    isLoading: areTripsLoading || isHeldLoading,
    isLoggedIn,
    rentalAgreement: ticketNumber,
    displayActiveRental: ticketNumber !== '',
  };
}
