import { useState } from 'react';

import { RouteConstants } from '@/foundation/constants';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToScreen } from '@/navigation';
import { clearCheckInSession } from '@/services/booking/unfinished-flows';
import { retrieveReservation } from '@/services/calls/booking';
import { globalState } from '@/state/global-store';
import {
  selectConfirmationNumber,
  selectDebitCardAllowed,
  selectESignatureIsEligible,
  selectSessionCheckIn,
  selectTicketDriverDetails,
} from '@/state/selectors/check-in-session';
import { setIsYoungRenterFeeAlreadyInReservation } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * What the start of a check-in says of its ticket, and the way from there to the reservation. That way ends the check-in
 * first. From then on the screen keeps what it had: the reservation may not come, and the next try needs its names.
 */
export function useLeaveToReservation(underLoader: CallUnderLoader) {
  const present = {
    ...useAppSelector(selectTicketDriverDetails),
    confirmationNumber: useAppSelector(selectConfirmationNumber),
    isDebitCardAllowed: useAppSelector(selectDebitCardAllowed),
    scenario: useAppSelector(selectESignatureIsEligible),
  };
  const [kept, setKept] = useState<typeof present>();
  const ticket = kept ?? present;

  const leaveToReservation = () => {
    setKept(ticket);
    return underLoader(async () => {
      if (selectSessionCheckIn(globalState()).size > 0) await clearCheckInSession();
      const { confirmationNumber, firstName = '', lastName = '' } = ticket;
      await retrieveReservation({ confirmationNumber, firstName, lastName });
      return () => {
        setIsYoungRenterFeeAlreadyInReservation(false);
        dismissToScreen({
          pathname: RouteConstants.reservationConfirmation,
          // The confirmation of another booking can still be open.
          params: { lastScreen: RouteConstants.checkInStart, confirmationNumber },
        });
      };
    });
  };
  return { ticket, leaveToReservation };
}
