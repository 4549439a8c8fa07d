import { PaymentWebView } from '@/components/CardPage';
import { tx } from '@/localization';
import { useEditPaymentMethodsWebView } from './useEditPaymentMethodsWebView';

/** The page on which a member enters a saved card anew. */
export function EditPaymentMethodsWebView() {
  const { uri, handleNavigationStateChange, goBack, errorMessage, onDismissErrorModal, onBeforeUnload } =
    useEditPaymentMethodsWebView();
  return (
    <PaymentWebView
      title={tx('profile_payment_options_credit_card_edit_title')}
      uri={uri}
      onNavigationStateChange={handleNavigationStateChange}
      onBeforeUnload={onBeforeUnload}
      goBack={goBack}
      errorMessage={errorMessage}
      onDismissErrorModal={() => void onDismissErrorModal()}
    />
  );
}
