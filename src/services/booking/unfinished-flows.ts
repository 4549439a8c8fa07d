import { setNuviState } from '@/client-library/actions/nuvi-state';
import { globalDispatch, globalState } from '@/state/global-store';
import { key } from '@/state/selecting';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import {
  setBlockModifyCancel,
  setCMFlowStart,
  setInitiatedByDeeplink,
  setIsModifyReturn,
  setNewReturnDate,
  setNewReturnTime,
} from '@/state/slices/account';
import { modifyReturnDiscard } from '../calls/booking';
import { clearCurrentTicketSession } from '../calls/check-in';
import type { CallOptions } from '../request';
import { refreshSession } from '../session';
import { inTurn } from '../turns';

/** Gives up the change of a return. The app does not wait for the server: otherwise the old date would meet the next change. */
export async function resetConfirmModify(): Promise<void> {
  forgetNewReturn();
  await modifyReturnDiscard();
}

/** The calendar is that of a booking again, whatever the server still knows. */
export function forgetNewReturn(): void {
  setNewReturnDate('');
  setNewReturnTime('');
  setIsModifyReturn(false);
  setCMFlowStart(false);
}

/** Forgets the card that was entered at a check-in. */
export function clearTicketPaymentInfo(): void {
  globalDispatch(setNuviState(key('nuvi.tovo.ticket.payment.card_details'), {}));
}

/**
 * Ends the check-in, at the server first: when that refuses, nothing is forgotten here either. Guests begin anew, before
 * anything else begins.
 */
export async function clearCheckInSession(options?: CallOptions): Promise<void> {
  const isGuest = () => !tovoLoginStatus(globalState());
  const end = async (part: CallOptions) => {
    await clearCurrentTicketSession(part);
    clearTicketPaymentInfo();
    setInitiatedByDeeplink(false);
    setBlockModifyCancel('');
    // Somebody may have signed in meanwhile.
    if (isGuest()) await refreshSession(part);
  };
  await inTurn(isGuest() ? 'session' : 'booking', end, options);
}
