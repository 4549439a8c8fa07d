/*
 * Decides whether the phone's list of saved reservations holds the booking in sight, and keeps a
 * checkbox in step with it. The tick is worked out once, from ownership, the saved list and the
 * opt-in, and is then changed only by the checkbox or by keepFromNowOn, which write the list as
 * well. A booking on the member's own profile gets no checkbox.
 */
import { useEffect, useEffectEvent, useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds } from '@/foundation/constants';
import { getStorageBoolean, getStorageString, setStorageBoolean } from '@/foundation/storage';
import { useSaveLocallyCheckBox } from '@/hooks/useSaveLocallyCheckBox';
import { isReservationSaved, removeSavedReservations, saveReservation } from '@/services/saved-reservations';
import { hideModalIfShown, showModal } from '@/state/app-slices';
import { selectCheckedInAwarePickReturnTimes } from '@/state/selectors/checked-in-aware';
import { selectLoyaltyNumber } from '@/state/selectors/loyalty';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/**
 * An empty string under this key means that the question may be asked; anything else stops it.
 */
const NEVER_ASK = 'neverAskToSaveReservationAgain';
/**
 * Counts for guests only: a signed-in member's tick does not look at it.
 */
const OPTED_IN = 'hasOptedInSaveReservation';

/** Whether the phone keeps the booking, for those who have no profile that does. */
export function useKeptReservation() {
  const { confirmationNumber = '', driverInfo, profileDetails } = useAppSelector(selectReservationSession);
  const { pickUpTimeUtc = '' } = useAppSelector(selectCheckedInAwarePickReturnTimes);
  const isSignedIn = useAppSelector(tovoLoginStatus);
  const loyaltyNumber = useAppSelector(selectLoyaltyNumber);
  // Without the check for an empty number, a signed-in user who has none would own a booking whose
  // loyalty number is empty too.
  const isOwn =
    isSignedIn && loyaltyNumber !== '' && profileDetails?.loyalty_data.loyalty_number === loyaltyNumber;
  const reservation = {
    confirmationNumber,
    firstName: driverInfo.first_name ?? '',
    lastName: driverInfo.last_name ?? '',
    pickUpTimeUtc,
  };

  // The function runs on the first render only. A later change of login or booking does not move
  // the tick.
  const [isKept, setIsKept] = useState(
    () =>
      !isOwn &&
      (isReservationSaved(confirmationNumber) || (!isSignedIn && getStorageBoolean(OPTED_IN) === true)),
  );
  // A tick that comes from the opt-in has no entry in the list yet, and an entry from earlier can
  // hold an old name or pick-up time. Saving on mount settles both.
  const renew = useEffectEvent(() => {
    if (isKept) saveReservation(reservation);
  });
  useEffect(() => renew(), []);

  const neverAskAgain = useSaveLocallyCheckBox({ storageKey: NEVER_ASK, valueToBeSaved: true });
  // Both answers to the question close it through here, so a tick at never asking again counts
  // with either of them.
  const closeQuestion = () => {
    hideModalIfShown(ModalIds.confirmSaveReservation);
    neverAskAgain.handleSaveLocally();
  };

  return {
    shouldShowSaveResCheckbox: !isOwn,
    checkBoxStatus: isKept ? 'checked' : 'unchecked',
    handleSwitchCheckBoxStatus: () => {
      if (isKept) removeSavedReservations([confirmationNumber]);
      else saveReservation(reservation);
      // isKept is still the value from before the press. If it was true, the booking has just been
      // removed, and the action for unsaving is the one to send.
      trackActionForAdobe({
        action: isKept ? AnalyticsAction.resConfirmUnSaveCheckBox : AnalyticsAction.resConfirmSaveCheckBox,
      });
      setIsKept(!isKept);
    },
    showSaveReservationInfoModal: () => {
      trackActionForAdobe({ action: AnalyticsAction.resConfirmSaveTooltip });
      showModal(ModalIds.saveReservationInfo);
    },
    handleGotItPress: () => {
      trackActionForAdobe({ action: AnalyticsAction.resConfirmTooltipGotIt });
      hideModalIfShown(ModalIds.saveReservationInfo);
    },

    /** Whether a guest would leave without the booking, and may be asked. */
    shouldAskToKeep: () => !isSignedIn && !isKept && getStorageString(NEVER_ASK) === '',
    modalCheckBoxStatus: neverAskAgain.checkStatus,
    handleModalCheckBoxStatus: neverAskAgain.handleSwitchCheckStatus,
    /** From now on bookings are kept without a question. */
    keepFromNowOn: () => {
      closeQuestion();
      // The opt-in is read only on a first render, so the current booking has to be ticked and
      // saved here as well.
      setIsKept(true);
      saveReservation(reservation);
      setStorageBoolean(OPTED_IN, true);
    },
    keepNothing: closeQuestion,
    /** The booking is no more. Members keep their list: it can hold trips of others. */
    forgetCancelled: () => {
      if (!isSignedIn) removeSavedReservations([confirmationNumber]);
    },
  } as const;
}
