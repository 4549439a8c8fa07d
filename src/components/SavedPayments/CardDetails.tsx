/*
 * Draws a saved card as one row: a picture chosen by card_type, then two lines of text that take
 * the remaining width. The number is masked here, whereas the expiry arrives as finished text, so
 * its wording and any formatting are up to the caller.
 */
import { StyleSheet, View } from 'react-native';

import type { CardPaymentMethod } from '@/client-library/records';
import { Icon, Text } from '@/design-system';
import { IconSize, Spacing } from '@/design-system/theme';
import { getCreditCardImage } from '@/foundation/images';
import { maskCreditCardLabel } from './card-texts';

/** Brand and number of a card, and below them its expiry, as the screen writes it. */
export const CardDetails = ({ card, expiry }: { card: CardPaymentMethod; expiry: string }) => (
  <View style={styles.row}>
    <Icon name={getCreditCardImage(card.card_type)} size={IconSize.large} />
    <View style={styles.texts}>
      <Text>{maskCreditCardLabel(card)}</Text>
      <Text variant="bodySm">{expiry}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.nano },
  texts: { flex: 1 },
});
