import { StyleSheet, View } from 'react-native';

import { formatExpireDate } from '@/components/SavedPayments/card-texts';
import { Icon, Text } from '@/design-system';
import { Colors, IconSize, Spacing } from '@/design-system/theme';
import { tx } from '@/localization';

interface ExpirePaymentTagProps {
  /** What the server says of the card, whatever the date. */
  isExpired: boolean;
  /** "2027-05". Without one there is no tag. */
  date: string;
}

/** "Expires" above the month, at the right edge of a card's row. */
export function ExpirePaymentTag({ isExpired, date }: ExpirePaymentTagProps) {
  const month = formatExpireDate(date);
  if (!month) return null;

  const key = isExpired ? 'profile_payment_options_expired_text' : 'profile_payment_options_expires_text';
  // In some languages words follow the date.
  const withoutDate = tx(key, null, { date: '' }, true).replace('  ', ' ').trim();
  const variant = isExpired ? 'bodySmBold' : 'bodySm';
  return (
    <View accessible accessibilityLabel={tx(key, null, { date: month }, true)} style={styles.tag}>
      <View style={styles.row}>
        {isExpired && <Icon name="caution2" size={IconSize.small} color={Colors.utilityError} />}
        <Text variant={variant} textAlign="right" flexStyle={styles.label}>
          {withoutDate}
        </Text>
      </View>
      <Text variant={variant} textAlign="right">
        {month}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  tag: { alignItems: 'flex-end' },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacing.quark },
  label: { flexShrink: 1 },
});
