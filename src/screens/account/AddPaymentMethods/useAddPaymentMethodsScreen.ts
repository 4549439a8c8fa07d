/*
 * Supplies the handlers for entering a new card: they start a payment session, save the card that
 * comes out of it and tell what went wrong. Saving runs under the page's loader. A saved card and
 * a closed error both end on the profile screen.
 */
import { tellCardFailure, tellOnlyWhoWaits } from '@/components/SavedPayments';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { dismissToScreen } from '@/navigation';
import { startPaymentMethodSession } from '@/services/calls/payment';
import { addCardToProfile } from '@/services/payment-methods';
import { showModal } from '@/state/app-slices';
import { setCheckInErrorMessage } from '@/state/slices/account';

/** To the cards on the profile, wherever the new one was asked for. */
const onGoBack = () =>
  dismissToScreen({
    pathname: RouteConstants.profileScreen,
    params: { previousScreen: RouteConstants.addPaymentMethods },
  });

export function useAddPaymentMethodsScreen() {
  const underLoader = useCallUnderLoader({ loader: ModalIds.addPaymentMethodLoading });

  const onError = (failure: unknown) => tellCardFailure(failure, onGoBack);

  return {
    // The form may leave out the names; they then go to the service as empty strings.
    startPaymentMethodSession: (firstName = '', lastName = '') =>
      startPaymentMethodSession(firstName, lastName, undefined, tellOnlyWhoWaits),
    onSuccess: (sessionId: string) =>
      underLoader(
        async () => {
          // The way out is returned, not called, so leaving is left to underLoader. If
          // addCardToProfile rejects, this return is never reached.
          await addCardToProfile(sessionId);
          return onGoBack;
        },
        { onFailure: onError },
      ),
    onError,
    onDecline: () => showModal(ModalIds.defaultError, tx('add_payment_error_text')),
    onGoBack,
    onErrorClosed: () => {
      // A refused card has left its text there, which would stop the next check-in.
      setCheckInErrorMessage('');
      onGoBack();
    },
  };
}
