/*
 * Handles leaving the confirmation screen and cancelling the booking. Leaving clears the check-in
 * session under the loader, resets the reservation and then either navigates or shows the modal
 * that asks whether to keep the booking; the two modal handlers complete that departure. Both ways
 * to cancel end in onCancelled, whose mark sends a later return to this screen on to the
 * dashboard. On mount the hook also opens the booking on the server if it is not open yet.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useRef } from 'react';

import { AnalyticsAction, AnalyticsState, BaseContext, trackActionForAdobe } from '@/analytics';
import { leaveCancelled, usePostCheckInModifyCancel } from '@/components/PostCheckIn';
import { useHeaderButtons } from '@/components/ReservationHeader/useHeaderButtons';
import { ModalIds, RouteConstants, ToastIds } from '@/foundation/constants';
import { useHoldRecords } from '@/hooks/held-records';
import type { CallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToDashboard, navigateBack, useLocalRouteParams } from '@/navigation';
import { KNotification } from '@/notifications';
import { cancelBooking } from '@/services/booking/cancel';
import { ofBooking } from '@/services/booking/own-records';
import { reservationClean } from '@/services/booking/resets';
import { clearCheckInSession } from '@/services/booking/unfinished-flows';
import { defaultCatcher, tellFailure } from '@/services/errors';
import { ensureOpen } from '@/services/own-record';
import { showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { setReservationFlowStart } from '@/state/slices/booking';
import { useBookingInSight } from './useBookingInSight';
import type { useKeptReservation } from './useKeptReservation';

/** The ways out of the screen: home or back, and the cancellation. */
export function useEnds(underLoader: CallUnderLoader, kept: ReturnType<typeof useKeptReservation>) {
  const { lastScreen } = useLocalRouteParams<'reservationConfirmation'>();
  const booking = useBookingInSight();
  const holdRecords = useHoldRecords();
  const isFocused = useIsFocused();
  // Outlives the press that set it: when the modal comes in between, navigateToDashboardOrBack
  // reads it only after the answer.
  const goesHome = useRef(false);
  const isCancelled = useRef(false);

  const navigateToDashboardOrBack = () => {
    // Someone who came from the look-up screen goes back there by the header button, which passes
    // no argument. handleNavigation(true) leads to the dashboard even from there.
    if (lastScreen === RouteConstants.lookUpUpcomingRental && !goesHome.current) navigateBack();
    else dismissToDashboard();
  };

  const handleNavigation = (returnToDashboard = false) => {
    goesHome.current = returnToDashboard;
    return underLoader(async () => {
      holdRecords();
      // Nobody is kept here by a missing network, nor told of it.
      await clearCheckInSession({ skipShowNetworkErrorModal: true }).catch(
        defaultCatcher('Error clearing check in'),
      );
      return () => {
        reservationClean();
        // Sign-in and tick are those of the render that made this handler, so the reset one line
        // earlier does not change them. Only the never-ask entry is read from storage at this
        // moment.
        if (kept.shouldAskToKeep()) showModal(ModalIds.confirmSaveReservation);
        else navigateToDashboardOrBack();
      };
    });
  };

  useHeaderButtons({ onRight: () => handleNavigation() });

  const comeBack = useEffectEvent(() => {
    // A link had led away before the answer came.
    if (isCancelled.current) return dismissToDashboard();
    // A change that was given up is over. Else the app would miss its session later on.
    setReservationFlowStart(false);
  });
  // Runs on the first mount too if the screen has focus, and again at each return to it. comeBack
  // is an effect event, so it sees current values without being a dependency.
  useEffect(() => {
    if (isFocused) comeBack();
  }, [isFocused]);

  // After a reload the ticket of a check-in is missing.
  const loadMissing = useEffectEvent(() => {
    const record = ofBooking(booking);
    if (record.isOpen()) return;
    void underLoader(
      async () => {
        // The braces drop the result, so the loader gets no step to run afterwards, unlike in
        // handleNavigation.
        await ensureOpen(record);
      },
      { mayLeave: true },
    );
  });
  useEffect(() => loadMissing(), []);

  // Shared by the cancellation below and the one after check-in, so both set the mark and take the
  // booking off a guest's phone.
  const onCancelled = () => {
    isCancelled.current = true;
    kept.forgetCancelled();
  };
  const checkedIn = usePostCheckInModifyCancel(onCancelled);

  return {
    ...checkedIn,
    handleNavigation,
    handleCancelReservation: () => {
      // Has to be read before cancelBooking, because leaveCancelled is given the state from before
      // the cancellation.
      const before = globalState();
      return underLoader(
        async () => {
          trackActionForAdobe({
            action: AnalyticsAction.confirmationModifyResModalCancelTap,
            optionalContext: { [BaseContext.screenName]: AnalyticsState.reservationConfirmation },
          });
          await cancelBooking(booking);
          // Reached only once cancelBooking has resolved. If it fails, the booking is neither
          // marked nor forgotten, its reminders stay, and the user does not leave.
          onCancelled();
          // Not awaited: leaving does not depend on the reminders being gone.
          void KNotification.takeBackReminders(booking.confirmationNumber);
          return () => leaveCancelled(ToastIds.reservationCancelled, before);
        },
        {
          onFailure: failure => tellFailure(failure, ModalIds.reservationCancellationErrorModal),
        },
      );
    },
    // This and the next handler answer the modal that handleNavigation showed. The question is
    // settled first, then the user leaves in the direction that press had asked for.
    handleConfirmSaveReservation: () => {
      kept.keepFromNowOn();
      navigateToDashboardOrBack();
    },
    handleCloseConfirmationModal: () => {
      kept.keepNothing();
      navigateToDashboardOrBack();
    },
  };
}
