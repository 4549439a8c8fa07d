/*
 * Runs the step where a renter agrees to a new return time and submits it. On the first render it
 * fixes the ticket number and return time from the store, and a submit commits exactly these. The
 * commit goes through useReturnStep, and only when it succeeds are the store's flags and isDone
 * set. A focus effect then leads to the dashboard, or back to the date step when the store's time
 * no longer matches.
 */
import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

import { ModalIds, RouteConstants } from '@/foundation/constants';
import { ErrorCode } from '@/foundation/constants/error-codes';
import { dismissToDashboard, dismissToScreen } from '@/navigation';
import { KNotification } from '@/notifications';
import { keepAgreedReturn } from '@/services/booking/agreed-return';
import { isLostAnswer } from '@/services/lost-answer';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import {
  selectRentalTicket,
  selectRentalTicketDetails,
  selectSessionRental,
} from '@/state/selectors/profile-session';
import {
  setAgreedReturn,
  setDisplayRedemptionCustomerModal,
  setIsReturnModified,
} from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { useReturnStep } from '../ModifyReturn/useReturnStep';
import { commitNewReturn } from './commit-new-return';

export function useModifyReturnSummary() {
  const submit = useReturnStep(ModalIds.modifyReturnSummaryContactUsModal, [ErrorCode.TOVO.PAYMENT_DECLINED]);
  /** What the renter agrees to. The store follows the server, which can forget it. */
  const [{ ticketNumber, newReturn }] = useState(() => {
    const ticket = selectRentalTicket(globalState());
    return { ticketNumber: ticket?.ticket_number ?? '', newReturn: ticket?.return_time ?? '' };
  });
  const [isDone, setIsDone] = useState(false);

  // Also for who was led away meanwhile and comes back: there is nothing left to agree to.
  useFocusEffect(
    useCallback(() => {
      // Read at the moment of focus and not subscribed to, so a change in the store doesn't by
      // itself move the renter away from an open screen.
      const { ticket_number, return_time } = selectRentalTicket(globalState()) ?? {};
      if (isDone) dismissToDashboard();
      // When another rental has taken its place, the stack leads home.
      else if (ticket_number === ticketNumber && return_time !== newReturn) backToDateStep();
    }, [isDone, newReturn, ticketNumber]),
  );

  const onSubmitChangesClicked = async (): Promise<void> => {
    // A failure ends in onFailure, so the awaited submit alone doesn't prove success. This flag
    // does.
    let isCommitted = false;
    await submit(
      async () => {
        await commitNewReturn(ticketNumber, newReturn);
        isCommitted = true;
      },
      {
        onFailure: (failure, tell) => {
          // Leads back before telling, so the message shows over the date step. With an unknown
          // outcome the screen stays, and the renter can press again.
          if (isLostAnswer(failure) && failure.outcome === 'not done') backToDateStep();
          tell(failure);
        },
      },
    );
    if (!isCommitted) return;
    void KNotification.takeBackTimes(ticketNumber);
    keepAgreedReturn();
    const { rental_duration_shortened: isShortened, ticket } = selectSessionRental(globalState());
    setDisplayRedemptionCustomerModal(Boolean(isShortened && ticket?.loyalty_redemption_customer));
    setAgreedReturn();
    setIsReturnModified(true);
    // Comes last, because it runs the focus effect again and that leaves the screen. The flags
    // above are set by then.
    setIsDone(true);
  };

  return {
    ...useAppSelector(selectRentalTicketDetails),
    onSubmitChangesClicked,
    handleTranslationLinkPressed: () => showModal(ModalIds.translationLinkModal),
    onPressInfo: () => showModal(ModalIds.confirmModifyPayInfo),
  };
}

const backToDateStep = () => dismissToScreen({ pathname: RouteConstants.modifyMyReturn });
