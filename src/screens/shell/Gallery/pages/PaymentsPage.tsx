import { ExpirePaymentTag, MaximumCreditCardsBanner, PreferredPaymentTag } from '@/components/SavedPayments';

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
