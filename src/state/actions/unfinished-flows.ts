import { setNuviState } from '@/client-library/actions/nuvi-state';
import { globalDispatch } from '@/foundation/global-store';
import { key } from '@/foundation/selecting';
import { modifyReturnDiscard } from '@/foundation/services/booking';
import { setCMFlowStart, setIsModifyReturn, setNewReturnDate, setNewReturnTime } from '../slices/account';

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
