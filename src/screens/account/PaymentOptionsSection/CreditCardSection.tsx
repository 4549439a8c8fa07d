/*
 * Draws the member's cards in the order given, under a heading, and ends with CreditCardFooter. It
 * holds no state: the lists and flags come from the parent, and the press handler is passed on to
 * the footer. A short notice stands in for the cards when only other payment methods exist.
 */
import { View } from 'react-native';

import type { CardPaymentMethod } from '@/client-library/records';
import { maskCreditCardNumber, PreferredPaymentTag } from '@/components/SavedPayments';
import { Icon, Text } from '@/design-system';
import { IconSize, useTextSize } from '@/design-system/theme';
import { getCreditCardImage } from '@/foundation/images';
import { tx } from '@/localization';
import { CreditCardFooter } from './CreditCardFooter';
import { ExpirePaymentTag } from './ExpirePaymentTag';
import { styles } from './styles';

interface CreditCardSectionProps {
  creditCards: CardPaymentMethod[];
  hasPaymentMethods: boolean;
  shouldAddPayment: boolean;
  onPressAddPaymentMethods: () => void;
}

export function CreditCardSection({
  creditCards,
  hasPaymentMethods,
  shouldAddPayment,
  onPressAddPaymentMethods,
}: CreditCardSectionProps) {
  // With large text the row may wrap and the middle block asks for 75% of the width, so the expiry
  // tag can move below it.
  const { isTextLarge } = useTextSize();
  // Without any payment method the parent already says so, and a second notice would repeat it.
  // One billing number and no card, where adding is allowed, gives heading and notice; no methods
  // at all gives neither.
  const missesCards = creditCards.length === 0 && hasPaymentMethods && shouldAddPayment;
  return (
    <View style={styles.list}>
      {(creditCards.length > 0 || missesCards) && (
        <Text variant="allCaps" accessibilityRole="header">
          {tx('profile_payment_credit_cards_header')}
        </Text>
      )}
      {missesCards && <Text>{tx('profile_payment_options_no_credit_card_text')}</Text>}
      {creditCards.map(card => (
        <View key={card.payment_reference_id} style={[styles.row, isTextLarge && styles.wrapping]}>
          <Icon name={getCreditCardImage(card.card_type)} size={IconSize.xLarge} />
          <View style={[styles.fill, isTextLarge && styles.wide]}>
            <Text>
              {[maskCreditCardNumber(card.masked_number ?? ''), card.alias].filter(Boolean).join(' ')}
            </Text>
            {card.preferred && <PreferredPaymentTag />}
          </View>
          <ExpirePaymentTag isExpired={card.credit_card_expired ?? false} date={card.expiration_date ?? ''} />
        </View>
      ))}
      <CreditCardFooter
        cardCount={creditCards.length}
        shouldAddPayment={shouldAddPayment}
        onPressAddPaymentMethods={onPressAddPaymentMethods}
      />
    </View>
  );
}
