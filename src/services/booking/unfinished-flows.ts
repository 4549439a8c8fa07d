import { setNuviState } from '@/client-library/actions/nuvi-state';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import {
  setCMFlowStart,
  setIsModifyReturn,
  setNewReturnDate,
  setNewReturnTime,
} from '@/state/slices/account';
import { modifyReturnDiscard } from '../calls/booking';

/** Gives up the change of a return, also when the server can't be told: otherwise the app would stay in it. */
export async function resetConfirmModify(): Promise<void> {
  try {
    await modifyReturnDiscard();
  } finally {
    setNewReturnDate('');
    setNewReturnTime('');
    setIsModifyReturn(false);
    setCMFlowStart(false);
  }
}

/** Forgets the card that was entered at a check-in. */
export function clearTicketPaymentInfo(): void {
  globalDispatch(setNuviState(key('nuvi.tovo.ticket.payment.card_details'), {}));
}
