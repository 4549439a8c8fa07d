import { useEffect, useState } from 'react';

import type { ModalId } from '@/foundation/constants';
import { dismissToDashboard } from '@/navigation';
import { onBackPress } from '@/platform/back-press';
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
    await giveUpFlows();
    await refreshSession();
    setIsLoading(false);
    setReservationFlowStart(false);
    setCMFlowStart(false);
    hideModalIfShown(id);
    dismissToDashboard();
  };

  return { isLoading, onModalDismiss };
}

async function giveUpFlows(): Promise<void> {
  try {
    await modifyReservationDiscard();
  } catch (error) {
    defaultCatcher('modifyReservationDiscard')(error);
    // The session is gone. What stayed here would slip into the next booking.
    reservationClean();
  }
  await resetConfirmModify().catch(defaultCatcher('resetConfirmModify'));
  clearTicketPaymentInfo();
}
