import { useEffect } from 'react';

import { clearTicketPaymentInfo } from '@/services/booking/unfinished-flows';
import { globalState } from '@/state/global-store';
import {
  selectAvailablePaymentMethod,
  selectCheckInPaymentDetailsScreenData,
} from '@/state/selectors/check-in-session';
import { setCheckInErrorMessage, setPostOrCheckInFlowStart } from '@/state/slices/account';

/** Tells the app that a check-in is open, as long as the stack that calls it is. */
export function usePostOrCheckInStartEndState(): void {
  useEffect(() => {
    setPostOrCheckInFlowStart(true);
    forgetEarlierCard();
    return () => setPostOrCheckInFlowStart(false);
  }, []);
}

/** A card that was entered for another reservation must not pay for this one. */
function forgetEarlierCard(): void {
  setCheckInErrorMessage('');
  const state = globalState();
  const { selectedCard } = selectCheckInPaymentDetailsScreenData(state);
  const entered = selectedCard?.payment_detail?.payment_reference_id;
  const ofReservation = selectAvailablePaymentMethod(state)?.payment_detail.payment_reference_id;
  if (!entered || entered !== ofReservation) clearTicketPaymentInfo();
}
