/*
 * Shows saved cards as a titled list of radio cards. It keeps no state of its own: the caller
 * passes the selected id in, and a press hands the pressed card's id back.
 */
import type { CardPaymentMethod } from '@/client-library/records';
import { SectionContainer } from '@/design-system/components/sections';
import { tx } from '@/localization';
import { PaymentMethodCard } from './PaymentMethodCard';

interface CreditCardListProps {
  testID?: string;
  creditCards: CardPaymentMethod[];
  /** The id of the chosen card's instrument. */
  selectedPaymentId?: string;
  handlePaymentSelection: (id: string) => void;
}

/**
 * Rows are keyed by the reference id, but selection compares and reports the instrument id.
 */
export const CreditCardList = ({
  testID,
  creditCards,
  selectedPaymentId,
  handlePaymentSelection,
}: CreditCardListProps) => (
  <SectionContainer title={tx('profile_payment_credit_cards_header')} testId={testID}>
    {creditCards.map(card => (
      <PaymentMethodCard
        key={card.payment_reference_id}
        selected={card.payment_instrument_id === selectedPaymentId}
        paymentMethod={card}
        onPressRadio={handlePaymentSelection}
      />
    ))}
  </SectionContainer>
);
