/*
 * Runs the continue button: it checks the renter, writes the discount code into the booking, asks
 * for the preferred classes, starts the booking and opens the vehicle classes. The order matters,
 * because the server judges the booking with the code already in it. An obstacle that is found on
 * the way ends the run with a modal. Failures go to `handleServiceFailed`, except a one-way trip
 * without cars, which first needs another question to the server. After a sign-in the run is
 * repeated with the code applied before.
 */
import { useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ModalIds, RouteConstants, type ModalId } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { useOnceInFocus } from '@/hooks/useOnceInFocus';
import { navigateTo, setRouteParams, useLocalRouteParams } from '@/navigation';
import { isApiError, isNetworkFailure, tellFailure } from '@/services/errors';
import { showModal } from '@/state/app-slices';
import { TripTypesList } from '@/state/constants/action-keys';
import { FilterCount } from '@/state/constants/booking';
import { globalState } from '@/state/global-store';
import { selectReservationTripType } from '@/state/selectors/app-ui';
import { selectLdtActiveCarClassFilters } from '@/state/selectors/content';
import { selectDNRError } from '@/state/selectors/profile-session';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';
import { setIsOneWayUnavailable } from '@/state/slices/booking';
import { askQuestionsOfAccount } from '../account-steps';
import { askForClasses, changeEnded, useStartBooking } from './start-booking';
import type { useContractCode } from './useContractCode';

/** The run behind the screen's button. What the server refuses leads to the page or the modal where that can be mended. */
export function useContinue(contract: ReturnType<typeof useContractCode>) {
  const underLoader = useCallUnderLoader({ loader: ModalIds.fullScreenKLoaderModal });
  // The warning holds up one press only. Once it was shown, the next press goes on to the server.
  const [isWarned, setIsWarned] = useState(false);
  const startBooking = useStartBooking();

  /** Whoever has just changed the code hands the new one over: this drawing still knows the old one. */
  const onContinueClicked = (code = contract.chosenCode) =>
    underLoader(
      async whileHere => {
        trackActionForAdobe({ action: AnalyticsAction.ldtDateTimeContinue });
        if (!isWarned && mayNotRent()) {
          setIsWarned(true);
          return () => showModal(ModalIds.ldtDnrError);
        }
        try {
          // Must come before the booking starts. It also loads the contract's details, so a
          // refused code already fails here.
          await whileHere(contract.applyCode(code));
          // Without preferred classes the server isn't asked, and `startBooking` follows at once.
          const obstacle = prefersClasses() && (await whileHere(findObstacle()));
          if (obstacle) return () => showModal(obstacle);
          await whileHere(startBooking(whileHere));
        } catch (failure) {
          // Errors of all three steps above arrive here. All but the one-way case are thrown on to
          // `handleServiceFailed`.
          if (!isOneWayWithoutCars(failure)) throw failure;
          // Asks as if the car came back to the pickup branch. Say a trip from A to B was refused:
          // if A to A has no cars either, A is sold out; if it has some, only the pair is
          // impossible.
          const { hasNoCars } = await whileHere(askForClasses('pickup'));
          return hasNoCars ? () => showModal(ModalIds.ldtSoldOutLocationModal) : refuseOneWay;
        }
        return () => navigateTo({ pathname: RouteConstants.vehicleClass });
      },
      { onFailure: handleServiceFailed },
    );

  const handleServiceFailed = (failure: unknown) => {
    // The app tells by itself that there is no network.
    if (isNetworkFailure(failure)) return;
    // Compared by identity: `changeEnded` is a copy of its own, so another expired session with
    // the same content does not match.
    if (failure === changeEnded) return tellFailure(failure);
    // A failure that is no API error matches no case below and ends in the default modal.
    const { code, message } = isApiError(failure) ? failure : { code: '', message: '' };
    switch (code) {
      case TOVOErrorCode.ONE_WAY_UNAVAILABLE:
        return refuseOneWay();
      case TOVOErrorCode.TARQ_RES_PRE_RATE_ADDITIONAL_FIELD_REQUIRED:
        return askQuestionsOfAccount();
      case TOVOErrorCode.TARQ_CONTRACT_PIN_INVALID:
      case TOVOErrorCode.TARQ_CONTRACT_PIN_REQUIRED:
        return navigateTo({ pathname: RouteConstants.cidPinAuthentication });
      case TOVOErrorCode.TARQ_LOGIN_SYSTEM_ERROR:
        return navigateTo({
          pathname: RouteConstants.authSignIn,
          params: { lastPage: RouteConstants.ldtScreen },
        });
      case TOVOErrorCode.TARQ_BUSINESS_LEISURE_CONTRACT_NOT_ON_PROFILE:
      case TOVOErrorCode.TARQ_CONTRACT_NOT_ON_PROFILE:
        // No `return` here, so the modal below still opens. The account is switched off first, and
        // the next run takes a deal or the typed code instead.
        contract.setUseCID(false);
    }
    showModal(modals[code] ?? ModalIds.defaultError, message);
  };

  const { successfullSignIn } = useLocalRouteParams<'ldtScreen'>();
  // The code that only members may use is tried again.
  useOnceInFocus(String(successfullSignIn), () => {
    // The code last written into the booking, not the current choice, which may have changed with
    // the sign-in.
    const { appliedContractCode: code, contractNumber, setUseCID } = contract;
    if (successfullSignIn !== 'true' || !code) return;
    // Cleared at once, so that a later return to this page doesn't start the booking again.
    setRouteParams(RouteConstants.ldtScreen, { successfullSignIn: undefined });
    // The code turns out to be the member's own account, so the page shows it as that.
    if (code === contractNumber) setUseCID(true);
    // The code is passed along because `setUseCID` takes effect only with the next drawing, and
    // `chosenCode` is still the old one.
    void onContinueClicked(code);
  });

  return { onContinueClicked };
}

/**
 * Codes that are not listed fall back to the default error modal, with the server's message.
 */
const modals: Partial<Record<string, ModalId>> = {
  [TOVOErrorCode.VEHICLE_UNAVAILABLE]: ModalIds.ldtSoldOutLocationModal,
  [TOVOErrorCode.TARQ_TRAVEL_PURPOSE_NOT_SPECIFIED]: ModalIds.ldtTravelPurposeModal,
  [TOVOErrorCode.TARQ_BUSINESS_LEISURE_CONTRACT_NOT_ON_PROFILE]: ModalIds.accountNotAttachedError,
  [TOVOErrorCode.TARQ_CONTRACT_NOT_ON_PROFILE]: ModalIds.accountNotAttachedError,
  [TOVOErrorCode.TARQ_ACCOUNT_INVALID_CONTRACT]: ModalIds.ldtAgeOrPromoCodeErrorModal,
  [TOVOErrorCode.MIN_AGE_REQUIREMENT]: ModalIds.ldtAgeOrPromoCodeErrorModal,
};

/**
 * Applies to signed-in members only; guests pass without the warning.
 */
const mayNotRent = () => tovoLoginStatus(globalState()) && selectDNRError(globalState());

const prefersClasses = () =>
  selectLdtActiveCarClassFilters(globalState()).length > FilterCount.ZERO_FILTER_COUNT;

/** What tells that the preferred classes can't be had, if they can't. */
async function findObstacle(): Promise<ModalId | undefined> {
  // The real pair of branches is asked about here, unlike after a one-way refusal.
  const { isSoldOut, hasPreferredClass } = await askForClasses('return');
  // Comes first, since a sold-out area has no preferred class either and would otherwise be
  // reported as a matter of classes.
  if (isSoldOut) return ModalIds.ldtSoldOutLocationModal;
  return hasPreferredClass ? undefined : ModalIds.ldtVehicleClassNotAvailableModal;
}

/** Then either the branch has no cars at all, or none that may go to the other one. */
const isOneWayWithoutCars = (failure: unknown) =>
  isApiError(failure) &&
  failure.code === TOVOErrorCode.VEHICLE_UNAVAILABLE &&
  selectReservationTripType(globalState()) === TripTypesList.ONE_WAY;

function refuseOneWay(): void {
  // The flag stays in the booking slice after the modal is closed, so the page can go on showing
  // that the pair is impossible.
  setIsOneWayUnavailable(true);
  showModal(ModalIds.oneWayInvalidCombination);
}
