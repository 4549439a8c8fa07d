import { PaymentWebView } from '@/components/CardPage';
import { AfterReview } from '../AfterReview';
import { useResPaymentMethodWebview } from './useResPaymentMethodWebview';

/** The bank's page for the card that pays for a booking. */
export const ReservationPaymentMethodWebview = () => (
  <AfterReview>
    <CardPage />
  </AfterReview>
);

function CardPage() {
  const { uri, handleNavigationStateChange } = useResPaymentMethodWebview();
  return <PaymentWebView uri={uri} onNavigationStateChange={handleNavigationStateChange} />;
}
