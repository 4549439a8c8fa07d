import { PaymentWebView } from '@/components/CardPage';
import { useResPaymentMethodWebview } from './useResPaymentMethodWebview';

/** The bank's page for the card that pays for a booking. */
export function ReservationPaymentMethodWebview() {
  const { uri, handleNavigationStateChange } = useResPaymentMethodWebview();
  return <PaymentWebView uri={uri} onNavigationStateChange={handleNavigationStateChange} />;
}
