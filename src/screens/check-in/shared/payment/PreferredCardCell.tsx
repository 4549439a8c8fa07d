/*
 * Draws a saved card as a row with its picture, brand, last digits and expiry date, and optionally
 * a button to replace it. Parts of the card may be missing: the row then shows what it has instead
 * of failing. The button changes nothing itself, it only calls `onCardXPress`.
 */
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';

import type { PaymentDetail } from '@/client-library/records';
import { formatExpireDate } from '@/components/SavedPayments';
import { Icon, IconButton, Separator, Text } from '@/design-system';
import { BorderRadiuses, Colors, IconSize, Padding, Sizes, Spacing, Strokes } from '@/design-system/theme';
import { getCreditCardImage } from '@/foundation/images';
import { tx } from '@/localization';

interface PreferredCardCellProps {
  /**
   * Undefined counts as an empty card, which leaves the title and an expiry line without a date.
   */
  card: Partial<PaymentDetail> | undefined;
  /** Another card can take its place. True when absent. */
  isUpdatable?: boolean;
  /**
   * Can't fire when `isUpdatable` is false, since the button isn't rendered then.
   */
  onCardXPress: () => void;
  /**
   * Replaces the default style of the cell and isn't merged with it, so a caller that sets it also
   * has to set the gap.
   */
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The card on file. */
export function PreferredCardCell({
  card = {},
  isUpdatable = true,
  onCardXPress,
  style = styles.cell,
  testID,
}: PreferredCardCellProps) {
  // Without a type neither picture nor number shows, even if there are digits. The date falls back
  // to the server's own text when formatting gives nothing; "2030-05" reads "05/30".
  const { card_type: type, masked_number: lastFour = '', expiration_date: expiry = '' } = card;
  return (
    <View style={style} testID={testID}>
      <Text variant="bodySmBold">{tx('check_in_payment_saved_card_title')}</Text>
      <View style={styles.card}>
        {type && <Icon name={getCreditCardImage(type)} width={57} height={40} />}
        <View style={styles.texts}>
          {type && <Text variant="bodySmBold">{`${nameBrand(type)} •••• ${lastFour}`}</Text>}
          <Text variant="bodySm">
            {`${tx('standard_expiration_date')}: ${formatExpireDate(expiry) || expiry}`}
          </Text>
        </View>
        {isUpdatable && (
          <>
            <Separator style={styles.divider} />
            <IconButton
              name="x2"
              size={IconSize.large}
              color={Colors.primary1}
              viewStyle={styles.remove}
              buttonAccessibilityLabel={tx('check_in_payment_add_pay_method_cta')}
              onPress={onCardXPress}
            />
          </>
        )}
      </View>
    </View>
  );
}

/** The server knows more brands than the app has names for. */
function nameBrand(type: string): string {
  // Checks own keys only, so a type that equals an inherited name such as "toString" isn't taken
  // for a brand. "VISA" finds its translation key, while "JCB" gives false and is shown as it
  // came.
  const key = Object.hasOwn(brandNames, type) && brandNames[type as keyof typeof brandNames];
  return key ? tx(key) : type;
}

/**
 * The keys must equal the server's `card_type` exactly, case included, or the raw type shows.
 */
const brandNames = {
  VISA: 'user_payment_card_name_visa',
  AMERICAN_EXPRESS: 'user_payment_card_name_american_express',
  DISCOVER: 'user_payment_card_name_discover',
  EUROCARD: 'user_payment_card_name_euro_card',
  MASTERCARD: 'user_payment_card_name_mastercard',
} as const;

const styles = StyleSheet.create({
  cell: { gap: Spacing.nano },
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.nano,
    paddingLeft: Padding.xxxSmall,
    minHeight: Sizes.xxxLarge,
    borderRadius: BorderRadiuses.medium,
    backgroundColor: Colors.secondary3,
  },
  texts: { flex: 1, gap: Spacing.quark, paddingVertical: Padding.xxxSmall },
  divider: { width: Strokes.hairline, height: '90%', backgroundColor: Colors.secondary5 },
  remove: {
    minWidth: Sizes.xxLarge,
    minHeight: Sizes.xxLarge,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
