import { useState } from 'react';

import { tellCardFailure, tellOnlyWhoWaits } from '@/components/SavedPayments';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { dismissToScreen } from '@/navigation';
import { startPaymentMethodSession } from '@/services/calls/payment';
import { addCardToProfile } from '@/services/payment-methods';
import { asyncHideModal, showModal } from '@/state/app-slices';
import { setCheckInErrorMessage } from '@/state/slices/account';

/** To the cards on the profile, wherever the new one was asked for. */
const onGoBack = () =>
  dismissToScreen({
    pathname: RouteConstants.profileScreen,
    params: { previousScreen: RouteConstants.addPaymentMethods },
  });

export function useAddPaymentMethodsScreen() {
  const [errorMessage, setErrorMessage] = useState('');
  const underLoader = useCallUnderLoader({ loader: ModalIds.addPaymentMethodLoading });

  const onError = (failure: unknown) =>
    tellCardFailure(failure, {
      errorModal: ModalIds.addPaymentMethodError,
      setErrorMessage,
      goBack: onGoBack,
    });

  return {
    startPaymentMethodSession: (firstName = '', lastName = '') =>
      startPaymentMethodSession(firstName, lastName, undefined, tellOnlyWhoWaits),
    onSuccess: (sessionId: string) =>
      underLoader(
        async () => {
          await addCardToProfile(sessionId);
          return onGoBack;
        },
        { onFailure: onError },
      ),
    onError,
    onDecline: () => showModal(ModalIds.addPaymentMethodError),
    onGoBack,
    errorMessage,
    onDismissErrorModal: async () => {
      await asyncHideModal(ModalIds.addPaymentMethodError);
      setErrorMessage('');
      // A refused card has left its text there, which would stop the next check-in.
      setCheckInErrorMessage('');
      onGoBack();
    },
  };
}
