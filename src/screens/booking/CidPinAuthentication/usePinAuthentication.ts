/*
 * Holds the PIN while it is typed, stores it on submit and starts the booking with it under the
 * loader. Success leads to the vehicle classes. A failure goes to onFailure, which answers the
 * codes it knows with a dialog or another step and hands the rest to the general handler.
 */
import { useState } from 'react';

import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import { RouteConstants } from '@/foundation/constants';
import { TOVOErrorCode } from '@/foundation/constants/error-codes';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { useOnGoBack } from '@/navigation/useOnGoBack';
import { showDialog } from '@/platform/dialogs';
import { isApiError } from '@/services/errors';
import { setCidAuthPin, unsetCidAuthPin } from '@/state/slices/booking';
import { askQuestionsOfAccount, returnToAskForTravelPurpose } from '../account-steps';
import { useStartBooking } from '../LDTScreen/start-booking';

/**
 * Both the maximum of the field and the minimum for submitting, so the two can't drift apart.
 */
export const PIN_LENGTH = 3;

export function usePinAuthentication() {
  const [pinValue, handleChangePin] = useState('');
  const underLoader = useCallUnderLoader();
  const startBooking = useStartBooking();
  // Whoever leaves by going back leaves no PIN behind in the booking.
  useOnGoBack(unsetCidAuthPin);

  const onSubmit = () =>
    underLoader(
      async whileHere => {
        trackActionForAdobe({ action: AnalyticsAction.cidPinAuthenticationSubmit });
        // startBooking isn't given the PIN, so it must be in the store before the call.
        setCidAuthPin(pinValue);
        await startBooking(whileHere);
        return () => navigateTo({ pathname: RouteConstants.vehicleClass });
      },
      { onFailure },
    );

  return {
    pinValue,
    handleChangePin,
    isSubmitDisabled: pinValue.length < PIN_LENGTH,
    onSubmit,
  };
}

function onFailure(failure: unknown, tell: (failure: unknown) => void): void {
  if (!isApiError(failure)) return tell(failure);
  switch (failure.code) {
    case TOVOErrorCode.TARQ_CONTRACT_PIN_INVALID:
      return showDialog({
        title: tx('alert_service_error_title'),
        message: failure.message,
        buttons: [{ text: tx('alert_service_error_okay') }],
      });
    case TOVOErrorCode.TARQ_RES_PRE_RATE_ADDITIONAL_FIELD_REQUIRED:
      return askQuestionsOfAccount();
    // The PIN is dropped before the way back to the travel purpose, so it has to be entered again
    // if it is still asked for.
    case TOVOErrorCode.TARQ_TRAVEL_PURPOSE_NOT_SPECIFIED:
      unsetCidAuthPin();
      return returnToAskForTravelPurpose();
    default:
      return tell(failure);
  }
}
