/*
 * Opens a payment session for a saved card and, once the card page accepts the entry, ties the new
 * session to that payment method and goes back. Failures of opening and of saving are told in the
 * same way, while a declined card gets its own error text.
 */
import { useCardPage } from '@/components/CardPage';
import { tellCardFailure, tellOnlyWhoWaits } from '@/components/SavedPayments';
import { ModalIds } from '@/foundation/constants';
import { useCallUnderLoader } from '@/hooks/useCallUnderLoader';
import { tx } from '@/localization';
import { navigateBack, useLocalRouteParams } from '@/navigation';
import { startPaymentMethodSession } from '@/services/calls/payment';
import { changePaymentMethod } from '@/services/payment-methods';
import { showModal } from '@/state/app-slices';
import {
  selectPaymentMethodByInstrumentId,
  selectUserFirstAndLastName,
} from '@/state/selectors/profile-session';
import { useAppSelector } from '@/state/use-app-selector';

export function useEditPaymentMethodsWebView() {
  const { paymentInstrumentId = '' } = useLocalRouteParams<'editPaymentMethodsWebView'>();
  // The route knows the card by its instrument ID, but the change needs the reference ID. This
  // lookup leads from one to the other.
  const paymentMethod = useAppSelector(selectPaymentMethodByInstrumentId(paymentInstrumentId));
  const { userFirstName, userLastName } = useAppSelector(selectUserFirstAndLastName);
  const underLoader = useCallUnderLoader();

  const tell = (failure: unknown) => tellCardFailure(failure, navigateBack);
  const showError = (text: string) => showModal(ModalIds.defaultError, text);

  return useCardPage({
    openSession: () =>
      startPaymentMethodSession(userFirstName, userLastName, paymentInstrumentId, tellOnlyWhoWaits),
    // No page can also mean that nothing was thrown. There is no failure to explain then, so a
    // general error text is shown.
    onNoPage: failure => (failure === undefined ? showError(tx('alert_service_error_title')) : tell(failure)),
    onAccepted: sessionId =>
      underLoader(
        async () => {
          if (paymentMethod) {
            await changePaymentMethod(paymentMethod.payment_reference_id, { payment_session_id: sessionId });
          }
          // Handed back uncalled, so that the loader hook decides when to leave.
          return navigateBack;
        },
        { onFailure: tell },
      ),
    // A declined card only brings up the error and does not leave the page by itself.
    onDeclined: () => showError(tx('add_payment_error_text')),
  });
}
