/*
 * Lists the fees of a class as rows and unfolds an explanation in HTML below them. What to show
 * comes from useTaxesAndFees; the screen decides only how an amount reads and how the parts are
 * spaced. The disclaimer about currencies stands between the rows and the button when at least one
 * fee is not included in the price.
 */
import { useWindowDimensions, View } from 'react-native';

import { CurrencyDisclaimer } from '@/components/RentalCost/CurrencyDisclaimer';
import { InfoRow, Screen, TextButton } from '@/design-system';
import { KWebView } from '@/design-system/components/html-view';
import { Padding, textStyles } from '@/design-system/theme';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import { PaymentLineItemStatus } from '@/state/constants/extras';
import { taxesAndFeesStyle as styles, taxesAndFeesTestIDs } from './styles';
import { useTaxesAndFees } from './useTaxesAndFees';

/** The fees in a price, one by one, and on request what taxes and fees are. */
export function TaxesAndFeesScreen() {
  // Without fees there are no rows, but the button for the explanation stays. A fee with status
  // INCLUDED shows a word instead of its amount. When the disclaimer is absent, the button takes
  // the extra top margin of styles.apart.
  const page = useTaxesAndFees();
  // The HTML needs its width in numbers. It is the window less the padding of styles.text on both
  // sides, so the two must change together.
  const { width } = useWindowDimensions();
  return (
    <Screen hasFields={false} testID={taxesAndFeesTestIDs.container}>
      <View style={styles.fees}>
        {page.fees?.map(({ description, status, total_amount_view }, index) => (
          <InfoRow
            key={index}
            leftText={description}
            rightText={
              status === PaymentLineItemStatus.INCLUDED
                ? tx('payment_line_item_included')
                : formatPrice(total_amount_view)
            }
            leftTextVariant="body"
            rightTextVariant="body"
            testID={taxesAndFeesTestIDs.fee}
          />
        ))}
      </View>
      {page.shouldDisplayDisclaimer && (
        <CurrencyDisclaimer
          payLaterTotalPayment={page.estimatedTotalPayment}
          payLaterTotalView={page.estimatedTotalView}
        />
      )}
      <TextButton
        title={tx('class_details_fees_learn_more')}
        textSize="small"
        underlined
        onPress={page.toggleWebview}
        style={[styles.learnMore, !page.shouldDisplayDisclaimer && styles.apart]}
        labelStyle={styles.learnMoreLabel}
        testID={taxesAndFeesTestIDs.learnMore}
      />
      {page.showTaxAndFees && (
        <View style={styles.text} testID={taxesAndFeesTestIDs.text}>
          <KWebView
            source={{ html: page.taxAndFeesDetails }}
            contentWidth={width - 2 * Padding.xxSmall}
            baseStyle={textStyles.body}
          />
        </View>
      )}
    </Screen>
  );
}
