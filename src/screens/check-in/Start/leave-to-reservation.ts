/*
 * Ends the open check-in, if there is one, fetches the reservation and then returns to its
 * confirmation screen. Both calls run inside the task given to the loader. The fee flag and the
 * navigation wait in the function that the task returns, so a call that throws leaves both as they
 * were.
 */
import { RouteConstants } from '@/foundation/constants';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToScreen } from '@/navigation';
import type { KnownBooking } from '@/services/booking/own-records';
import { clearCheckInSession } from '@/services/booking/unfinished-flows';
import { retrieveReservation } from '@/services/calls/booking';
import { globalState } from '@/state/global-store';
import { selectSessionCheckIn } from '@/state/selectors/check-in-session';
import { setIsYoungRenterFeeAlreadyInReservation } from '@/state/slices/account';

/** The way from the start of a check-in to its reservation, which ends the check-in. */
export const leaveToReservation = (booking: KnownBooking, underLoader: CallUnderLoader): Promise<void> =>
  underLoader(async () => {
    // Read from the store when the task runs. A session of size 0 has nothing to end, so the
    // request is left out.
    if (selectSessionCheckIn(globalState()).size > 0) await clearCheckInSession();
    await retrieveReservation(booking);
    return () => {
      // The start of the check-in sets this flag from the fee on its ticket, so it is taken back
      // here.
      setIsYoungRenterFeeAlreadyInReservation(false);
      dismissToScreen({
        pathname: RouteConstants.reservationConfirmation,
        // The confirmation of another booking can still be open.
        params: {
          lastScreen: RouteConstants.checkInStart,
          confirmationNumber: booking.confirmationNumber,
          isFromUpcoming: 'true',
        },
      });
    };
  });
