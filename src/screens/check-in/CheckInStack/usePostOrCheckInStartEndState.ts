import { useEffect } from 'react';

import { clearTicketPaymentInfo } from '@/services/booking/unfinished-flows';
import { globalState } from '@/state/global-store';
import {
  selectAvailablePaymentMethod,
  selectCheckInPaymentDetailsScreenData,
} from '@/state/selectors/check-in-session';
import { setCheckInErrorMessage, setPostOrCheckInFlowStart } from '@/state/slices/account';

/** Begins a check-in without the card of an earlier one. Once the stack that calls it is closed, none is under way. */
export function usePostOrCheckInStartEndState(): void {
  useEffect(() => {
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
  if (entered !== ofReservation) clearTicketPaymentInfo();
}
