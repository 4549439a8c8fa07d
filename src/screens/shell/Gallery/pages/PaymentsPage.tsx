/*
 * Draws the payment tags, with the expiry tag both before and after expiry, and the card limit
 * banner. The isExpired flag is set by hand, not worked out from the date.
 */
import { PreferredPaymentTag } from '@/components/SavedPayments';
import { MaximumCreditCardsBanner } from '@/screens/account/payment-methods/MaximumCreditCardsBanner';
import { ExpirePaymentTag } from '@/screens/account/PaymentOptionsSection/ExpirePaymentTag';
import { Section } from '../Section';

export function PaymentsPage() {
  return (
    <>
      <Section title="Tags">
        <PreferredPaymentTag />
        <ExpirePaymentTag isExpired={false} date="2027-05" />
        <ExpirePaymentTag isExpired date="2025-01" />
      </Section>
      <MaximumCreditCardsBanner maxCards={4} />
    </>
  );
}
