/*
 * Shows one saved card with its nickname and expiry date, a radio button that makes it the
 * preferred one, and ways to edit and delete it. Editing is tracked and leads to the web view
 * where the card is entered anew; deleting is left to the parent.
 */
import { AnalyticsAction, trackActionForAdobe } from '@/analytics';
import type { CardPaymentMethod } from '@/client-library/records';
import {
  CardDetails,
  formatExpireDate,
  maskCreditCardLabel,
  Nickname,
  PaymentMethodContainer,
} from '@/components/SavedPayments';
import { RouteConstants } from '@/foundation/constants';
import { tx } from '@/localization';
import { navigateTo } from '@/navigation';
import { usePaymentMethods } from '../payment-methods/usePaymentMethods';
import { CardSectionTestIds } from './styles';

interface CreditCardProps {
  card: CardPaymentMethod;
  onPressDelete: () => void;
}

export function CreditCard({ card, onPressDelete }: CreditCardProps) {
  // The nickname gets everything from the hook except the update of the preferred method, which
  // belongs to the radio button.
  const { handleUpdateToPreferred, ...editor } = usePaymentMethods(card.alias);
  const editCard = () => {
    trackActionForAdobe({ action: AnalyticsAction.paymentInfoEdit });
    // The web view finds the card by its instrument ID, not by the reference ID that deleting
    // uses.
    navigateTo({
      pathname: RouteConstants.editPaymentMethodsWebView,
      params: { paymentInstrumentId: card.payment_instrument_id },
    });
  };
  // A card without an expiry date is formatted from an empty string.
  const date = formatExpireDate(card.expiration_date ?? '');
  return (
    <PaymentMethodContainer
      name={maskCreditCardLabel(card)}
      selected={card.preferred}
      prefered={card.preferred}
      onPressRadio={() => void handleUpdateToPreferred(card)}
      goToEditPayment={editCard}
      onPressDelete={onPressDelete}
    >
      <Nickname method={card} editor={editor} testID={CardSectionTestIds.nicknameBtn} />
      <CardDetails card={card} expiry={tx('user_payment_card_expiration_date', null, { date }, true)} />
    </PaymentMethodContainer>
  );
}
