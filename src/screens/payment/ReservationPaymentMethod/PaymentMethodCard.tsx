/*
 * Draws one saved card with its masked label, nickname and details. A press on the radio reports
 * the card's instrument id, and the edit action opens the edit page for the same id. This row
 * offers no delete button.
 */
import type { CardPaymentMethod } from '@/client-library/records';
import {
  CardDetails,
  maskCreditCardLabel,
  Nickname,
  PaymentMethodContainer,
  useNickname,
} from '@/components/SavedPayments';
import { ModalIds, RouteConstants } from '@/foundation/constants';
import { navigateTo } from '@/navigation';

interface PaymentMethodCardProps {
  selected: boolean;
  paymentMethod: CardPaymentMethod;
  /** Gets the id of the card's instrument. */
  onPressRadio: (id: string) => void;
}

/** A saved card to pay with. */
export function PaymentMethodCard({ selected, paymentMethod: card, onPressRadio }: PaymentMethodCardProps) {
  // The modal with this id is mounted by the reservation's payment screen, so using this row
  // elsewhere needs that modal there too.
  const editor = useNickname(card.alias, ModalIds.reservationPaymentMethodError);
  const { payment_instrument_id: paymentInstrumentId } = card;
  return (
    <PaymentMethodContainer
      name={maskCreditCardLabel(card)}
      selected={selected}
      prefered={card.preferred}
      expired={card.credit_card_expired}
      hasDeleteButton={false}
      onPressRadio={() => onPressRadio(paymentInstrumentId)}
      goToEditPayment={() =>
        navigateTo({ pathname: RouteConstants.editPaymentMethodsWebView, params: { paymentInstrumentId } })
      }
    >
      <Nickname method={card} editor={editor} />
      <CardDetails card={card} expiry={card.expiration_date ?? ''} />
    </PaymentMethodContainer>
  );
}
