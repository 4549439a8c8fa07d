/*
 * Ends the card list with a banner, an add button or nothing, depending on the number of cards and
 * on whether cards can be added.
 */
import { Button } from '@/design-system';
import { tx } from '@/localization';
import { MAX_CREDIT_CARDS } from '@/state/constants/payment';
import { MaximumCreditCardsBanner } from '../payment-methods/MaximumCreditCardsBanner';
import { PaymentOptionsTestIds } from './styles';

interface CreditCardFooterProps {
  cardCount: number;
  shouldAddPayment: boolean;
  onPressAddPaymentMethods: () => void;
}

export function CreditCardFooter({
  cardCount,
  shouldAddPayment,
  onPressAddPaymentMethods,
}: CreditCardFooterProps) {
  // Checked before shouldAddPayment, so a full list shows the banner even where adding is not
  // offered. At the limit the add button is gone.
  if (cardCount >= MAX_CREDIT_CARDS) return <MaximumCreditCardsBanner maxCards={MAX_CREDIT_CARDS} />;
  if (!shouldAddPayment) return null;
  return (
    <Button
      variant="secondary"
      width="100%"
      label={tx('profile_add_credit_card_button')}
      onPress={onPressAddPaymentMethods}
      testID={PaymentOptionsTestIds.addCardButton}
    />
  );
}
