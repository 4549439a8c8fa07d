import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';

import { AnalyticsAction, AnalyticsEvent, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants, ToastIds, type ModalId } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { useCallUnderLoader, type NextStep } from '@/hooks/useCallUnderLoader';
import { navigateTo } from '@/navigation';
import { holdWhileWaiting } from '@/navigation/back-key';
import { KNotification } from '@/notifications';
import { cancelCheckedIn } from '@/services/booking/cancel-checked-in';
import { startCheckInChange } from '@/services/booking/check-in-commit';
import { bookingOfTicket, openTicket } from '@/services/booking/own-records';
import { getProfile } from '@/services/calls/profile';
import { defaultCatcher, isApiError, tellFailure } from '@/services/errors';
import { hideModalIfShown, showModal } from '@/state/app-slices';
import { selectCheckInTicketObject } from '@/state/selectors/check-in-session';
import { setInitiatedByDeeplink, setShouldDismissToDashboard } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { leaveCancelled } from './leave-cancelled';

/** What can still be done with a booking that is checked in. What it gives to do tells of its failures itself. */
export function usePostCheckInModifyCancel(
  /** Runs once the booking is cancelled, while the screen still shows it. */
  onCancelled?: () => void,
) {
  const screen = useNavigation<{ isFocused(): boolean }>();
  const underLoader = useCallUnderLoader();
  // As the page shows it: the server can have another one open.
  const ticket = useAppSelector(selectCheckInTicketObject);
  const lastCode = useRef<string>(undefined);
  const running = useRef<ModalId>(undefined);
  const [busyQuestion, setBusyQuestion] = useState<ModalId>();

  const tell = (failure: unknown) => {
    lastCode.current = isApiError(failure) ? failure.code : undefined;
    tellFailure(failure);
  };

  const setRunning = (id?: ModalId) => {
    running.current = id;
    setBusyQuestion(id);
  };

  /** The button in the modal turns meanwhile. It would take more presses, and the back key would close the screen. */
  const behindModal = async (id: ModalId, task: () => Promise<NextStep>) => {
    if (running.current) return;
    setRunning(id);
    const close = () => {
      // Who had waited long can have answered the other question since.
      if (running.current === id) setRunning();
      hideModalIfShown(id);
    };
    const releaseBackKey = holdWhileWaiting(close);
    const next = await task().catch((failure: unknown) => () => tell(failure));
    releaseBackKey();
    close();
    // A link can have led away.
    if (screen.isFocused()) next();
  };

  const askUnderLoader = async <Answer>(question: Promise<Answer>): Promise<Answer> => {
    await underLoader(async () => {
      await question.catch(() => undefined);
    });
    return question;
  };

  const cancel = async (): Promise<NextStep> => {
    const car = await cancelCheckedIn(ticket, askUnderLoader);
    onCancelled?.();
    void KNotification.takeBackReminders(ticket?.confirmation_number ?? '');
    // The points that paid for it have come back.
    if (car?.redemption_day_count ?? car?.loyalty_points_used) {
      const quietly = { skipShowNetworkErrorModal: true };
      await getProfile(quietly).catch(defaultCatcher('getProfile after a cancellation'));
    }
    return () => {
      setShouldDismissToDashboard(false);
      leaveCancelled(ToastIds.postCheckInReservationCancelled);
    };
  };

  return {
    /** The question that was answered with yes, until that is done. */
    busyQuestion,

    postCheckInModify: () =>
      behindModal(ModalIds.postCheckInModify, async () => {
        trackActionForAdobe({
          action: AnalyticsAction.confirmationModifyModalModifyRes,
          productsAndEvents: { events: [AnalyticsEvent.event153] },
        });
        await startCheckInChange(bookingOfTicket(ticket));
        // A check-in that was begun by a link, or is done, leads home. This one begins here.
        setInitiatedByDeeplink(false);
        setShouldDismissToDashboard(false);
        return () => navigateTo({ pathname: RouteConstants.postCheckInHeadStart });
      }),

    postCheckInCancel: () =>
      behindModal(ModalIds.postCheckInCancel, async () => {
        trackActionForAdobe({
          action: AnalyticsAction.confirmationCancelModalCancelRes,
          productsAndEvents: { events: [AnalyticsEvent.event152] },
        });
        return cancel().catch((failure: unknown) => {
          if (!isApiError(failure) || failure.code !== TOVOErrorCode.PV_RESERVATION_CANNOT_BE_CANCELLED) {
            throw failure;
          }
          return () => showModal(ModalIds.checkedInReservationCannotBeCancelledModal);
        });
      }),

    /** For `onErrorClosed`: after one error of the server the ticket no longer says what is allowed. */
    refetchTicket: async () => {
      if (lastCode.current !== TOVOErrorCode.CHECK_IN_RESERVATION_CANCEL_ERROR) return;
      await underLoader(
        async () => {
          await openTicket(bookingOfTicket(ticket));
        },
        { onFailure: tell },
      );
    },
  };
}
