import { useNavigation } from 'expo-router';
import { useRef, useState } from 'react';

import { trackActionForAdobe } from '@/analytics';
import { RouteConstants, type ModalId } from '@/foundation/constants';
import { useIsMounted } from '@/hooks/useIsMounted';
import { useOneAtATime } from '@/hooks/useOneAtATime';
import { dismissToDashboard, dismissToScreen } from '@/navigation';
import { holdWhileWaiting } from '@/navigation/back-key';
import { bookingOfTicket, ofBooking, ofCheckIn, openTicket } from '@/services/booking/own-records';
import { clearCheckInSession } from '@/services/booking/unfinished-flows';
import { postCheckInModifyAbort } from '@/services/calls/booking';
import { defaultCatcher } from '@/services/errors';
import { ensureOpen } from '@/services/own-record';
import { asyncHideModal, hideModalIfShown } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { isCheckInStartedWithDeeplink, selectShouldDismissToDashboard } from '@/state/selectors/app-ui';
import { selectCheckInTicketObject } from '@/state/selectors/check-in-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { setIsYoungRenterFeeAlreadyInReservation, setShouldDismissToDashboard } from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { useHoldRecords } from '@/hooks/held-records';
import { dropUnsentExtras } from '../../Extras/useExtrasCommit';
import { useIsModify } from '../../steps';

export interface ConfirmationModalTracking {
  trackAbandonAction?: string;
  trackResumeAction?: string;
}

/** The ways out of a check-in. No failed call stops them. */
export function useConfirmationModal({ trackAbandonAction, trackResumeAction }: ConfirmationModalTracking) {
  const isModify = useIsModify();
  const stack = useNavigation<CheckInNavigation>();
  const holdRecords = useHoldRecords();
  const isMounted = useIsMounted();
  /** By the back key. What was waited for ends with it, while the page still closes. */
  const hasGoneHome = useRef(false);
  const isHere = () => isMounted.current && !hasGoneHome.current;
  const booking = bookingOfTicket(useAppSelector(selectCheckInTicketObject));
  const [isLoading, setIsLoading] = useState(false);

  const leaveToDashboard = async () => {
    holdRecords();
    setShouldDismissToDashboard(false);
    await clearCheckInSession().catch(defaultCatcher('useConfirmationModal.clearCheckInSession'));
    if (isHere()) dismissToDashboard();
  };

  const returnToConfirmation = async (id: ModalId) => {
    if (isModify && ofCheckIn(booking).isOpen()) {
      await postCheckInModifyAbort().catch(defaultCatcher('useConfirmationModal.postCheckInModifyAbort'));
    }
    // The confirmation shows what the ticket says now, and can be that of another booking.
    const { confirmationNumber } = booking;
    let isOwn = true;
    try {
      // Who hasn't waited for this may have begun something else.
      if (isHere()) await openTicket(booking);
      if (isHere()) await ensureOpen(ofBooking(booking));
    } catch (failure) {
      defaultCatcher('useConfirmationModal.fetchCheckin')(failure);
      isOwn = selectReservationSession(globalState()).confirmationNumber === confirmationNumber;
    }
    if (!isHere()) return undefined;
    // The page would show that other one, and could cancel it.
    if (!isOwn) return leaveToDashboard();
    dismissToScreen({
      pathname: RouteConstants.reservationConfirmation,
      params: { confirmationNumber, isFromUpcoming: 'true' },
    });
    setIsLoading(false);
    return asyncHideModal(id);
  };

  const abandon = useOneAtATime(async (id: ModalId) => {
    if (trackAbandonAction) trackActionForAdobe({ action: trackAbandonAction });
    setIsLoading(true);
    const releaseBackKey = holdWhileWaiting(() => {
      hasGoneHome.current = true;
      dismissToDashboard();
    });
    setIsYoungRenterFeeAlreadyInReservation(false);
    // A late answer would bring back what was given up.
    dropUnsentExtras();

    const state = globalState();
    const isFromConfirmation =
      !isCheckInStartedWithDeeplink(state) &&
      !selectShouldDismissToDashboard(state) &&
      // Asked now: what lies below the check-in can have changed since it was opened.
      stack
        .getParent()
        ?.getState()
        ?.routes.some(({ name }) => name === RouteConstants.reservation);
    await (isFromConfirmation ? returnToConfirmation(id) : leaveToDashboard()).finally(releaseBackKey);
  });

  return {
    isLoading,
    onAbandonPress: (id: ModalId) => () => abandon(id),
    // Who is on the way out no longer stays.
    onClose: (id: ModalId) => () => {
      if (!isLoading) hideModalIfShown(id);
    },
    onResumePress: (id: ModalId) => () => {
      if (trackResumeAction) trackActionForAdobe({ action: trackResumeAction });
      hideModalIfShown(id);
    },
  };
}

interface CheckInNavigation {
  getParent(): { getState(): { routes: { name: string }[] } | undefined } | undefined;
}
