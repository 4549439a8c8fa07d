/*
 * Draws one payment card as a row: its picture, masked number and expiry, with an info button at
 * the end. The card's parts form one accessible element, so a screen reader reads them together,
 * while the button stays a separate target.
 */
import { View } from 'react-native';

import { Icon, IconButton, Text } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { getCreditCardImage } from '@/foundation/images';
import { getMaskedCharacters } from '@/foundation/texts';
import { tx } from '@/localization';
import type { ChargedCard } from './ChargeSummary';
import { styles } from './styles';

interface PaymentCardTileProps {
  cardDetails: ChargedCard;
  onPressInfo: () => void;
}

const HIDDEN_DIGITS = 12;

/** The card that pays, and how to pay by another one. */
export function PaymentCardTile({ cardDetails: card, onPressInfo }: PaymentCardTileProps) {
  // Missing parts are dropped before joining: 5 and 2027 give "5/2027", a month alone gives "5",
  // and neither gives an empty string, which hides the expiry text below.
  const date = [card.expiration_month, card.expiration_year].filter(Boolean).join('/');
  return (
    <View style={styles.card}>
      <View accessible style={styles.cardTexts}>
        <Icon name={getCreditCardImage(card.card_type)} size={IconSize.xLarge} />
        <Text>{getMaskedCharacters(HIDDEN_DIGITS) + (card.last_four_digits ?? '')}</Text>
        {!!date && (
          <Text>{tx('profile_payment_options_expires_text', 'Expires #{date}', { date }, true)}</Text>
        )}
      </View>
      <IconButton
        name="info"
        size={IconSize.small}
        color={Colors.primary1}
        buttonAccessibilityLabel={tx('on_rent_payment_tooltip_modal_header')}
        viewStyle={styles.info}
        onPress={onPressInfo}
      />
    </View>
  );
}
