/*
 * Shows the web page for entering a saved card anew, with the address and the navigation handler
 * taken from its hook. When the page unloads, a loader goes up to cover the wait until the screen
 * is left.
 */
import { PaymentWebView } from '@/components/CardPage';
import { ModalIds } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateBack } from '@/navigation';
import { showLoaderToLeave } from '@/state/app-slices';
import { useEditPaymentMethodsWebView } from './useEditPaymentMethodsWebView';

/** The page on which a member enters a saved card anew. */
export function EditPaymentMethodsWebView() {
  const { uri, handleNavigationStateChange } = useEditPaymentMethodsWebView();
  return (
    <PaymentWebView
      title={tx('profile_payment_options_credit_card_edit_title')}
      uri={uri}
      onNavigationStateChange={handleNavigationStateChange}
      onBeforeUnload={() => showLoaderToLeave(ModalIds.loadingModal)}
      goBack={navigateBack}
    />
  );
}
