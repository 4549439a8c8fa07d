/*
 * Prints the notes that explain the marks beside the amounts: the dagger for points, the text on
 * taxes and fees, and the currency conversion. The two pay-later totals come in as props, while
 * region, volatile currency and the prepay choice come from the session through the hook. Two
 * flags derived from these decide whether the conversion is mentioned.
 */
import { StyleSheet, View } from 'react-native';

import type { Money } from '@/client-library/records';
import { Text } from '@/design-system';
import { TextLink } from '@/design-system/components/text-link';
import { Padding, Spacing } from '@/design-system/theme';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { LabelledAmount } from './LabelledAmount';
import { TaxAndFeesDisclaimerLAC, TaxAndFeesDisclaimerRegular } from './TaxAndFeesDisclaimer';
import { useCurrencyDisclaimer } from './useCurrencyDisclaimer';

export interface CurrencyDisclaimerProps {
  testID?: string;
  /** The price holds days that are paid with points. */
  isRedeemingPoints?: boolean;
  /** The total for paying later, as it is shown. */
  payLaterTotalView: Money | undefined;
  /** The same total in the currency in which it is paid. */
  payLaterTotalPayment: Money | undefined;
}

/** Explains the marks on the amounts above it. */
export function CurrencyDisclaimer({
  testID,
  isRedeemingPoints = false,
  payLaterTotalView,
  payLaterTotalPayment,
}: CurrencyDisclaimerProps) {
  const { isLACRegion, hasVolatileCurrency, prepaySelected, showCurrencyConversionDetailModal } =
    useCurrencyDisclaimer();
  // Compares currency codes, not amounts: a view in GBP and a payment in EUR do not match. With
  // both totals missing, undefined equals undefined and counts as a match, so no conversion is
  // mentioned.
  const isMatchingCurrency = payLaterTotalPayment?.code === payLaterTotalView?.code;
  // Guards both the row with the payment amount and the note with the link, so the two appear
  // together or not at all.
  const isConverted = !isMatchingCurrency && !prepaySelected;
  const TaxAndFeesDisclaimer = isLACRegion ? TaxAndFeesDisclaimerLAC : TaxAndFeesDisclaimerRegular;
  return (
    <View style={styles.block} testID={testID}>
      {isConverted && (
        <LabelledAmount
          label={tx('car_class_details_transparency_total_new')}
          amount={formatPrice(payLaterTotalPayment, false)}
        />
      )}
      {isRedeemingPoints && <Text variant="bodyDisclaimer">†{tx('legal_redemption_disclaimer')}</Text>}
      <TaxAndFeesDisclaimer {...{ isMatchingCurrency, hasVolatileCurrency }} />
      {isConverted && (
        <Text variant="bodyDisclaimer">
          {tx('legal_converted_amounts_disclaimer')}{' '}
          <TextLink
            variant="bodyDisclaimerBold"
            text={tx('view_currency_conversion_details_link_text')}
            onClick={showCurrencyConversionDetailModal}
          />
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacing.nano, padding: Padding.xxSmall },
});
