/*
 * Drives the start of a check-in: it gathers the booking and the driver from the store, opens the
 * check-in when continue is pressed, and goes on to the step that firstStep picks. The calls run
 * one by one in a task under the loader, and the task returns its navigation as a function.
 * Mounting resets flags in the account state, and gaining focus reports the screen to analytics.
 * The way out to change or cancel leads through a modal, then either back or through
 * leaveToReservation, which ends the check-in.
 */
import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';

import {
  AnalyticsAction,
  AnalyticsState,
  BaseContext,
  trackActionForAdobe,
  trackStateForAdobe,
} from '@/analytics';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { useTryAgain } from '@/hooks/useTryAgain';
import { navigateTo, useLocalRouteParams } from '@/navigation';
import { useNativeBackHandler } from '@/navigation/useNativeBackHandler';
import { useNavigateBackOnce } from '@/navigation/useNavigateBackOnce';
import { bookingOfTicket, ofCheckIn } from '@/services/booking/own-records';
import { commitCheckinDriverDetails, initiateCheckin } from '@/services/calls/check-in';
import { getCountryStatesOrProvinces } from '@/services/calls/content';
import { hideModal, showModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import {
  selectCheckInStartDriverInfo,
  selectCheckInTicketObject,
  selectCIPTPolicy,
  selectDebitCardAllowed,
  selectESignatureIsEligible,
  selectLastNameMatchDriverInfoPRAX,
  selectYoungRenterFee,
} from '@/state/selectors/check-in-session';
import {
  setInitiatedByDeeplink,
  setIsYoungRenterFeeAlreadyInReservation,
  setShouldDismissToDashboard,
} from '@/state/slices/account';
import { useAppSelector } from '@/state/use-app-selector';
import { useCheckInDriverAssociate } from '../shared/driver/useCheckInDriverAssociate';
import { expiredLicenceModals, tellRefusal } from '../shared/refusal-modals';
import { findTicketMessage } from '../shared/ticket-messages';
import { useStepCall } from '../shared/useStepCall';
import { firstStep } from './first-step';
import { leaveToReservation } from './leave-to-reservation';

export function useCheckInStart() {
  // Whoever comes back from a later step brings no parameters.
  const { lastPage } = useLocalRouteParams<'checkInStart'>();
  // State keeps the value of the first render. Read anew after a return from a later step,
  // lastPage would be missing, and the modal's continue would switch from going back to ending the
  // check-in.
  const [isFromConfirmation] = useState(lastPage === RouteConstants.reservationConfirmation);
  useCleanStart(isFromConfirmation);

  const navigateBack = useNavigateBackOnce();
  const underLoader = useStepCall();
  const booking = bookingOfTicket(useAppSelector(selectCheckInTicketObject));

  const { licenseProfile, address: addressOnFile } = useAppSelector(selectCheckInStartDriverInfo);
  const member = useAppSelector(selectLastNameMatchDriverInfoPRAX);
  // The data on file wins, and the member's profile fills in where that is null or undefined.
  // Licence and address are chosen separately, so one can come from the file and the other from
  // the member.
  const licence = licenseProfile ?? member?.license_profile;
  const address = addressOnFile ?? member?.address_profile;
  const { handleDriverAssociate } = useCheckInDriverAssociate();

  // Fixed at the first render, so an answer that changes the address in the store does not change
  // what useTryAgain is given.
  const [country] = useState(address?.country_code);
  const onFocus = useEffectEvent(() => {
    trackStateForAdobe({
      state: AnalyticsState.checkInStart,
      optionalContext: { 'frictionless.checkin_start': true, [BaseContext.processName]: 'check in' },
    });
  });
  const isFocused = useIsFocused();
  // Reports at the mount if the screen has focus, and again when focus returns, as after a later
  // step. Losing focus reports nothing.
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);

  // For a later step, where their field waits if need be.
  useTryAgain(country, getCountryStatesOrProvinces, { isQuiet: true });

  // The answers change the ticket. What is known of the driver counts as it was at the press.
  const handleContinueButton = () =>
    underLoader(
      async whileHere => {
        // The order matters: the check-in is opened, then the member is associated with it, then
        // the licence is confirmed. If one of these throws, the later ones are not made and there
        // is no navigation to run.
        const opened = await whileHere(initiateCheckin({ of: ofCheckIn(booking) }));
        const associated = await whileHere(handleDriverAssociate());
        // Either answer can carry the message. The association may give no answer, which the check
        // on answer passes over.
        const isIdMissing = [opened, associated].some(
          answer => answer && findTicketMessage(answer, TOVOErrorCode.TOVO_NATIONAL_ID_MISSING),
        );
        // With an ID missing nothing is confirmed here. If the address is known too, firstStep
        // then leads to confirmDriverDetails with isMissingSecondaryLegalId "true". An expired
        // licence is still sent.
        if (licence && !isIdMissing) {
          await whileHere(commitCheckinDriverDetails({ drivers_license: licence }));
        }
        // This does not choose the step, it only travels along as a parameter. A licence whose own
        // expired is false, with the address known and no ID missing, goes to headStart even when
        // this is true.
        const isLicenceReportedExpired = !!findTicketMessage(
          opened,
          TOVOErrorCode.TOVO_PROFILE_LICENSE_IS_EXPIRED,
        );
        return () => navigateTo(firstStep({ licence, address, isIdMissing, isLicenceReportedExpired }));
      },
      {
        log: 'Error initiating checkin',
        onFailure: failure => tellRefusal(failure, expiredLicenceModals),
      },
    );

  // Returning true marks the back press as handled, so the modal opens and the screen stays.
  useNativeBackHandler(true, () => {
    showModal(ModalIds.checkInCloseStart);
    return true;
  });

  return {
    firstName: booking.firstName,
    debitCardAllowed: useAppSelector(selectDebitCardAllowed),
    eSignatureEligible: useAppSelector(selectESignatureIsEligible) === 'Digital signature',
    terms: useAppSelector(selectCIPTPolicy)[0]?.policy_text ?? '',
    handleContinueButton,
    showTermsModal: () => showModal(ModalIds.uciTermsModal),
    // Goes to the same step as firstStep can, but without a word on a missing ID.
    onExpiredDlModalAcknowledge: () => {
      hideModal(ModalIds.checkInExpiredDL);
      navigateTo({ pathname: RouteConstants.confirmDriverDetails, params: { fromDlExpiryModal: 'true' } });
    },
    handleModifyCancel: () => {
      trackActionForAdobe({ action: AnalyticsAction.modifyOrCancelRes });
      showModal(ModalIds.checkInModifyCancelModal);
    },
    handleCloseModifyModal: () => hideModal(ModalIds.checkInModifyCancelModal),
    handleContinueModifyModal: isFromConfirmation
      ? navigateBack
      : () => leaveToReservation(booking, underLoader),
  };
}

/** Notes what the check-in begins with, and forgets what an earlier one has left. */
function useCleanStart(isFromConfirmation: boolean): void {
  // As an effect event it can read isFromConfirmation without being a dependency, so the effect
  // below keeps its empty list and runs at the mount.
  const begin = useEffectEvent(() => {
    // Young drivers hear only of a fee that comes later.
    setIsYoungRenterFeeAlreadyInReservation(!!selectYoungRenterFee(globalState())?.description);
    setShouldDismissToDashboard(false);
    // Coming from anywhere else leaves the deeplink mark as it is.
    if (isFromConfirmation) setInitiatedByDeeplink(false);
  });
  useEffect(() => begin(), []);
}
