import { setNuviState } from '@/client-library/actions/nuvi-state';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { getPaymentCardDetails } from '../calls/check-in';
import { getCurrentSession } from '../calls/session';
import { defaultCatcher } from '../errors';
import { briefly } from '../in-time';
import { sendOnce } from '../lost-answer';
import { quietly } from '../request';

/** Puts the card that was entered in this session of the card page on the ticket of the check-in. */
export async function recordCheckInCard(sessionId: string): Promise<void> {
  const answer = await sendOnce({
    name: `check-in card ${sessionId}`,
    matter: 'booking',
    send: options => getPaymentCardDetails(sessionId, options),
    ask: options => getCurrentSession(true, options),
    isDone: ({ check_in }) => {
      const payment_detail = check_in?.available_payment_method?.payment_detail;
      if (payment_detail?.payment_session_id !== sessionId) return false;
      // The lost answer would have brought it, and told whether the card has failed its check.
      const card = { payment_detail, vri_failed: false };
      globalDispatch(setNuviState(key('nuvi.tovo.ticket.payment.card_details'), card));
      return true;
    },
  });
  if (!answer) return;
  // The answer brings the card alone. For the rest of the ticket nobody has to wait long.
  const { payment_detail } = answer;
  const available = { payment_detail, payment_method_from_profile: false };
  globalDispatch(setNuviState(key('nuvi.session.check_in.available_payment_method'), available));
  await briefly(getCurrentSession(true, quietly)).catch(defaultCatcher('the ticket with the new card'));
}
