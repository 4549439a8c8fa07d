/*
 * Commits the booking and then moves on to its confirmation. What is needed afterwards is read
 * from the store first, then the commit runs under the caller's loader, which also receives the
 * failures. After a success come the recent searches, the flag for an app rating, the navigation,
 * the clearing of what was booked, and the loading of the new session. After a failure none of
 * these steps run.
 */
import { useNavigation } from 'expo-router';
import { useState } from 'react';

import { confirmationOfShown, showConfirmation } from '@/components/BookingRoutes/booking-routes';
import { useRecentReservations } from '@/components/SearchActivity';
import { ModalIds } from '@/foundation/constants';
import { ErrorDisplayType } from '@/foundation/constants/error-codes';
import { kmLogError, LogType } from '@/foundation/log';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { commitBooking, makeCommitBody } from '@/services/booking/commit';
import { forgetBooked } from '@/services/booking/resets';
import { getCurrentSession } from '@/services/calls/session';
import { briefly } from '@/services/in-time';
import { hasRequestError, isApiError } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectLocationDetails } from '@/state/selectors/content';
import {
  selectDriverProfileInfo,
  selectInitiatePickupLocationId,
  selectModifyReservation,
} from '@/state/selectors/initiate';
import { selectContactInformation } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { setIsEligibleForAppRating } from '@/state/slices/booking';

/** Books what the screen shows, and leads to the confirmation. */
export function useBooking(underLoader: CallUnderLoader) {
  const navigation = useNavigation();
  const { handleRecentReservation } = useRecentReservations();
  const [isBookingLoading, setIsBookingLoading] = useState(false);

  const finishReservation = async (): Promise<void> => {
    // Read before the answer, which replaces what the page shows.
    const confirmation = confirmationOfShown();
    // Undefined when the details of the pick-up location are not in the store; the entry in the
    // recent searches is then skipped.
    const branches = bookedBranches();
    // Set once commitBooking has resolved. Failures go to onFailure, so this flag is what tells
    // the code after the loader how it ended.
    let isBooked = false;
    await underLoader(
      async () => {
        setIsBookingLoading(true);
        try {
          await commitBooking(makeCommitBody, isForProfile);
          isBooked = true;
        } finally {
          // Runs after a failure too, or the button would go on showing that it is loading.
          setIsBookingLoading(false);
        }
      },
      {
        // An API failure marked CALL_US opens the support modal with its own message. Every other
        // failure is passed on to the usual way of telling.
        onFailure: (failure, tell) => {
          if (!isApiError(failure) || failure.display_as !== ErrorDisplayType.CALL_US) return tell(failure);
          showModal(ModalIds.callSupport, failure.message);
        },
      },
    );
    if (!isBooked) return;

    if (branches) handleRecentReservation(...branches);
    // Route params are strings, so the comparison is with 'false'; a boolean would never match. A
    // changed booking does not make the renter eligible.
    if (confirmation.params.isModify === 'false') setIsEligibleForAppRating(true);
    showConfirmation(navigation, confirmation);
    forgetBooked();
    // Comes last, since the navigation is already under way and need not wait for this answer.
    await loadBookedSession();
  };

  return { isBookingLoading, finishReservation };
}

/** Of pick-up and, for a one-way rental, of the return. */
function bookedBranches() {
  // Read at the moment of the call and not through hooks, so it matches the store just before the
  // commit.
  const state = globalState();
  const pickup = selectLocationDetails(selectInitiatePickupLocationId(state) ?? '')(state);
  // The session may carry return details for a round trip as well, so the one-way flag decides
  // whether they are passed on.
  const { oneWayRental, returnLocationDetails } = selectReservationSession(state);
  return pickup && ([pickup, oneWayRental ? returnLocationDetails : undefined] as const);
}

/** Whether a member books with the address of the profile, which the server then keeps up to date. */
function isForProfile(): boolean {
  // Handed to commitBooking as a function, so the answer comes from the store at the time it is
  // called. A guest or a change of a booking gives false.
  const state = globalState();
  // The masked address is compared with the driver's email. Two missing addresses would be equal,
  // hence the separate test for undefined.
  const { maskedEmail } = selectContactInformation(state);
  return (
    tovoLoginStatus(state) &&
    !selectModifyReservation(state) &&
    maskedEmail !== undefined &&
    maskedEmail === selectDriverProfileInfo(state).email_address
  );
}

async function loadBookedSession(): Promise<void> {
  // The booking is already made at this point, so the network modal is suppressed. A missing
  // answer or one with a request error is just logged.
  const session = await briefly(getCurrentSession(true, { skipShowNetworkErrorModal: true }));
  if (!session || hasRequestError(session))
    kmLogError(LogType.Service, 'The session after a booking did not come');
}
