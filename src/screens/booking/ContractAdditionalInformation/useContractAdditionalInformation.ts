/*
 * Collects the answers to the questions of an account in local state and stores them on submit.
 * The step in the route decides the rest: before prices the answers go into the reservation and
 * the booking is started again, while at the review they are committed and the screen closes.
 * Which questions are asked is settled once, when the screen opens.
 */
import { useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { ContractAdditionalInfoStepRouteParams, RouteConstants } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { navigateBack, navigateTo, useLocalRouteParams } from '@/navigation';
import { useOnGoBack } from '@/navigation/useOnGoBack';
import { clearCommittedAdditionalInfo, commitAdditionalInfo } from '@/services/booking/commit-state-setters';
import { clearResAdditionalInfo, setResAdditionalInfo } from '@/services/booking/reservation';
import { isApiError } from '@/services/errors';
import { globalState } from '@/state/global-store';
import {
  selectContractAdditionalInfo,
  selectContractNumber,
  selectSessionContractQuestions,
  type AnsweredContractField,
} from '@/state/selectors/contract';
import { selectSessionContractDetails } from '@/state/selectors/reservation-session';
import { returnToAskForTravelPurpose } from '../account-steps';
import { useStartBooking } from '../LDTScreen/start-booking';

/** The questions of an account: before prices are known those that decide about them, at the review all. */
export function useContractAdditionalInformation() {
  const isBeforeRates =
    useLocalRouteParams<'contractAdditionalInformation'>().step ===
    ContractAdditionalInfoStepRouteParams.PRE_RATE;
  // Created by a function so that the store is read on the first render alone. Later changes there
  // don't overwrite what has been typed.
  const [inputs, setInputs] = useState(() => createInputsForContractAdditionalInfo(isBeforeRates));
  const underLoader = useCallUnderLoader();
  const startBooking = useStartBooking();

  // Going back before prices are known discards the stored answers. At the review nothing needs
  // undoing, as typed answers stay in this hook until submit.
  useOnGoBack(() => {
    if (!isBeforeRates) return;
    clearCommittedAdditionalInfo();
    clearResAdditionalInfo();
  });

  // Unanswered questions are sent along with an empty value.
  const listAnswers = () => inputs.map(({ id, sequence, value = '' }) => ({ id, sequence, value }));
  const track = () => trackActionForAdobe({ action: AnalyticsAction.contractAdditionalInformationSubmit });

  const startAgain = () =>
    underLoader(
      async whileHere => {
        track();
        // The answers must be in the reservation before the booking starts, as startBooking
        // doesn't receive them.
        listAnswers().forEach(setResAdditionalInfo);
        await startBooking(whileHere);
        return () => navigateTo({ pathname: RouteConstants.vehicleClass });
      },
      { onFailure },
    );

  const goBackToReview = () => {
    track();
    listAnswers().forEach(commitAdditionalInfo);
    navigateBack();
  };

  // An answer of mere spaces counts as none for a required question, while optional ones may stay
  // empty.
  return {
    inputs,
    onChangeInput: (index: number, value: string) =>
      setInputs(all => all.map((input, position) => (position === index ? { ...input, value } : input))),
    isSubmitDisabled: inputs.some(({ required, value }) => required && !value?.trim()),
    onSubmit: isBeforeRates ? startAgain : goBackToReview,
  };
}

function createInputsForContractAdditionalInfo(isBeforeRates: boolean): AnsweredContractField[] {
  const state = globalState();
  const sessionNumber = selectSessionContractDetails(state)?.contract_number;
  // Before prices are known, the session can still hold a reservation with another code.
  const isSessionCurrent = !isBeforeRates || (selectContractNumber(state) || sessionNumber) === sessionNumber;
  const ofSession = isSessionCurrent ? selectSessionContractQuestions(state) : [];
  // The contract's own list steps in when the session is outdated or has no questions.
  const questions = ofSession.length > 0 ? ofSession : selectContractAdditionalInfo(state);
  return questions.filter(({ validate_additional_info }) => !isBeforeRates || validate_additional_info);
}

function onFailure(failure: unknown, tell: (failure: unknown) => void): void {
  // A failure of another kind makes this false, which matches no case and ends in the default.
  switch (isApiError(failure) && failure.code) {
    // Whether the PIN is lacking or wrong, it is entered on its own screen.
    case TOVOErrorCode.TARQ_CONTRACT_PIN_REQUIRED:
    case TOVOErrorCode.TARQ_CONTRACT_PIN_INVALID:
      return navigateTo({ pathname: RouteConstants.cidPinAuthentication });
    case TOVOErrorCode.TARQ_TRAVEL_PURPOSE_NOT_SPECIFIED:
      return returnToAskForTravelPurpose();
    default:
      return tell(failure);
  }
}
