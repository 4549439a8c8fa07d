import { Text } from '@/design-system';
import { tx, type TextKey } from '@/localization';

interface TaxAndFeesDisclaimerProps {
  /** The total is paid in the currency in which it is shown. */
  isMatchingCurrency: boolean;
  hasVolatileCurrency: boolean;
}

export const TaxAndFeesDisclaimerRegular = (props: TaxAndFeesDisclaimerProps) => (
  <Disclaimer textKey="rates_taxes_fees_disclaimer_regular" {...props} />
);

/** Branches in Latin America may ask for more coverage. */
export const TaxAndFeesDisclaimerLAC = (props: TaxAndFeesDisclaimerProps) => (
  <Disclaimer textKey="rates_taxes_fees_disclaimer_LAC" {...props} />
);

const Disclaimer = ({
  textKey,
  isMatchingCurrency,
  hasVolatileCurrency,
}: TaxAndFeesDisclaimerProps & { textKey: TextKey }) => (
  <Text variant="bodyDisclaimer">
    {tx(textKey)}{' '}
    {hasVolatileCurrency &&
      tx(isMatchingCurrency ? 'volatile_currency_message_same' : 'volatile_currency_message')}
  </Text>
);
