import { useEffect, useState } from 'react';

import type { ModalId } from '@/foundation/constants';
import { leaveOnlyDashboard } from '@/navigation';
import { onBackPress } from '@/platform/back-press';
import { isDoneAlready, isHeldBack } from '@/services/in-doubt';
import { modifyReservationDiscard, reservationClean } from '@/services/booking/resets';
import { clearTicketPaymentInfo, resetConfirmModify } from '@/services/booking/unfinished-flows';
import { defaultCatcher } from '@/services/errors';
import { refreshSession } from '@/services/session';
import { hideModalIfShown } from '@/state/app-slices';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { setCMFlowStart } from '@/state/slices/account';
import { setReservationFlowStart } from '@/state/slices/booking';
import { useAppSelector } from '@/state/use-app-selector';

/** Gives up what was under way and returns to the dashboard. There is no other way out. */
export function useSessionTimeoutModal(id: ModalId) {
  const [isLoading, setIsLoading] = useState(false);

  const isVisible = useAppSelector(selectModalVisible) === id;
  useEffect(() => (isVisible ? onBackPress(() => true) : undefined), [isVisible]);

  const onModalDismiss = async () => {
    if (isLoading) return;
    setIsLoading(true);
    const failure = await giveUpFlows();
    const isBooked = isDoneAlready(failure);
    // While a booking is in doubt the session stays too.
    if (!isBooked && !isHeldBack(failure)) await refreshSession();
    setIsLoading(false);
    setReservationFlowStart(false);
    setCMFlowStart(false);
    hideModalIfShown(id);
    // Nobody may come back into what is over. Of a booking that was in doubt the confirmation shows now.
    if (!isBooked) leaveOnlyDashboard();
  };

  return { isLoading, onModalDismiss };
}

/** Gives what the server has answered in place of giving up the booking. */
async function giveUpFlows(): Promise<unknown> {
  let failure: unknown;
  try {
    await modifyReservationDiscard();
  } catch (error) {
    defaultCatcher('modifyReservationDiscard')(error);
    failure = error;
    // The session is gone. What stayed here would slip into the next booking.
    reservationClean();
  }
  await resetConfirmModify().catch(defaultCatcher('resetConfirmModify'));
  clearTicketPaymentInfo();
  return failure;
}
