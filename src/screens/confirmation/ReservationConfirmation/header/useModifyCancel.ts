/*
 * Works out whether the booking in sight may still be changed or cancelled, and supplies a handler
 * for the allowed and the refused case of each. A checked-in booking is sent to its own questions
 * first. Changing then starts at once or after a modal for prepaid bookings, while cancelling
 * loads the booking anew before it picks the question to ask.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { askToCancelCheckedIn, askToModifyCheckedIn } from '@/components/PostCheckIn';
import { ModalIds } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx, type TextKey } from '@/localization';
import { retrieveReservation } from '@/services/calls/booking';
import { tellFailure } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { ChargeTypeConsts } from '@/state/constants/booking';
import { globalState } from '@/state/global-store';
import { selectBlockModifyCancel } from '@/state/selectors/app-ui';
import { selectIsReservationCheckedIn, selectReservationEligibility } from '@/state/selectors/commit-state';
import {
  selectReservationChargeType,
  selectSessionPrepaySelected,
} from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { startModification } from '../modification';
import { useBookingInSight } from '../useBookingInSight';

/** What may still be done with the booking, and what the buttons for it do. */
export function useModifyCancel() {
  const underLoader = useCallUnderLoader();
  const isCheckedIn = useAppSelector(selectIsReservationCheckedIn);
  const isPrepaySelected = useAppSelector(selectSessionPrepaySelected);
  const { modify, cancel } = useAppSelector(selectReservationEligibility);
  const booking = useBookingInSight();
  // The state is compared with this booking's confirmation number, so a block set for another
  // booking leaves these buttons alone.
  const isBlocked = useAppSelector(selectBlockModifyCancel) === booking.confirmationNumber;

  return {
    canModify: modify.allowed && !isBlocked,
    canCancel: cancel.allowed && !isBlocked,
    onDisabledModifyPress: () => adviseToCall('kcars_reservation_modify_call_prompt_message'),
    onDisabledCancelPress: adviseToCallAboutCancelling,

    // The check-in test comes first and returns before the tap is reported. A prepaid booking only
    // gets its modal here, and the change waits for the answer; any other starts its change right
    // away.
    onModifyPress: () => {
      if (isCheckedIn) return askToModifyCheckedIn();
      trackActionForAdobe({ action: AnalyticsAction.resConfirmModifyRental });
      if (isPrepaySelected) showModal(ModalIds.prepayModifyConfirmation);
      else void startModification(booking, underLoader);
    },

    onCancelPress: () => {
      if (isCheckedIn) return askToCancelCheckedIn();
      trackActionForAdobe({ action: AnalyticsAction.resConfirmCancelRental });
      void underLoader(
        async () => {
          // What it costs can have changed, as when it was paid on the website.
          await retrieveReservation(booking);
          // Handed back uncalled, which leaves it to underLoader to run. If the load fails,
          // tellFailure gets the error along with the modal meant for cancelling.
          return askToCancel;
        },
        { onFailure: failure => tellFailure(failure, ModalIds.reservationCancellationErrorModal) },
      );
    },
  };
}

/**
 * Reads the global state afresh, because the values in the hook date from a render before the
 * booking was loaded again. If cancelling was allowed at the press but is refused after the load,
 * the guest is advised to call and is not asked to confirm.
 */
function askToCancel(): void {
  const state = globalState();
  if (!selectReservationEligibility(state).cancel.allowed) adviseToCallAboutCancelling();
  else if (selectIsReservationCheckedIn(state)) askToCancelCheckedIn();
  else {
    // Only PREPAY leads to the modal with fee and refund; every other charge type gets the plain
    // question.
    const isPaid = selectReservationChargeType(state) === ChargeTypeConsts.PREPAY;
    showModal(isPaid ? ModalIds.confirmCancelPrepay : ModalIds.cancelReservation);
  }
}

const adviseToCallAboutCancelling = () => adviseToCall('reservation_cancel_call_prompt_message');

/**
 * The modal receives finished text, so the key is translated here, at the moment of the press.
 */
const adviseToCall = (text: TextKey) => showModal(ModalIds.callSupport, tx(text));
