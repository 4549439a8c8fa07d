/*
 * Lays out the price of one class as rows for the time rates, savings, taxes, extras, mileage and
 * total, followed by a currency disclaimer. The lines come ready from getCostLines and nothing is
 * added up here; the section formats them and chooses between an amount and the word for included.
 * Most rows share one small component, while the total has its own markup because its amount is
 * larger and may be replaced by words. Presses on the taxes or an extra go back to the caller
 * through callbacks.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { AnalyticsState } from '@/analytics';
import { Amount } from '@/components/Amount';
import { CurrencyDisclaimer } from '@/components/RentalCost/CurrencyDisclaimer';
import type { Extra, MileageInfo, VehicleClassDetails } from '@/client-library/records';
import { Text, TextButton, TextButtonWithIcon } from '@/design-system';
import { Colors, IconSize } from '@/design-system/theme';
import { footnoteSuffix, formatPrice } from '@/foundation/texts';
import { usePricePageView } from '@/hooks/usePricePageView';
import { tx } from '@/localization';
import { ExtraStatus } from '@/state/constants/extras';
import { getTimeUnitKey } from '@/state/formatters/time-unit-key';
import { selectReturnLocationCurrency } from '@/state/selectors/reservation-session';
import { useAppSelector } from '@/state/use-app-selector';
import { getCostLines } from './cost-lines';
import { costSectionStyles as styles } from './styles';

interface CostSectionProps {
  carClassDetails: Partial<VehicleClassDetails>;
  handleNavigateTaxesAndFees: () => void;
  showExtraDetails: (extra: Extra) => void;
  /** The price is a secret of the contract. */
  shouldShowNetRate: boolean;
  /**
   * Has an effect only together with a foreign currency: the total then carries two marks instead
   * of one.
   */
  isMexicoLocation: boolean;
  testID?: string;
}

/** What the price of a class includes, line by line. */
export function CostSection({
  carClassDetails,
  handleNavigateTaxesAndFees,
  showExtraDetails,
  shouldShowNetRate,
  isMexicoLocation,
  testID,
}: CostSectionProps) {
  // The total row reads summary, while payLater feeds only the disclaimer, so the two can differ.
  // With 1234.50 for paying now and 99.00 for paying later, the row shows the first and the
  // disclaimer gets the second.
  const { rates, savings, extras, summary, payLater } = getCostLines(carClassDetails);
  // The taxes row compares the amount as text: exactly '0.00' shows as included, and anything
  // else, a missing value too, goes through formatPrice.
  const { estimated_total_view: total, estimated_total_taxes_and_fees_view: taxes } = summary;
  // Compares the currency of the return location with that of the total shown. Without a total the
  // result is true, unless the location's currency is undefined as well.
  const isForeignCurrency = useAppSelector(selectReturnLocationCurrency) !== total?.code;
  usePricePageView(AnalyticsState.vhclClassDetails, isForeignCurrency);
  // Taxes use the word bare; extras and mileage add the footnote mark to it.
  const included = tx('payment_line_item_included');
  return (
    <View testID={testID}>
      <Text variant="allCaps" accessibilityRole="header" flexStyle={styles.band}>
        {tx('car_class_details_whats_included_text').toUpperCase()}
      </Text>
      {rates.map(({ rate_quantity, rate_type, rate_amount_view, total_amount_view }, index) => {
        // The quantity picks the form of the unit: 2 with DAILY gives 'days' in the title. The
        // note asks for a quantity of 1 and gets 'day', as in '2 days $30.00* / day'.
        const unit = tx(getTimeUnitKey(rate_quantity, rate_type));
        const duration = String(rate_quantity);
        return (
          <CostRow
            key={index}
            title={tx('reservation_line_item_rental_duration_title', null, { duration, unit }, true)}
            note={`${formatPrice(rate_amount_view)} / ${tx(getTimeUnitKey(1, rate_type))}`}
            value={formatPrice(total_amount_view)}
          />
        );
      })}
      {savings.map(({ description, total_amount_view }, index) => (
        <CostRow key={index} title={description} value={formatPrice(total_amount_view)} />
      ))}
      <CostRow
        link={
          <TextButtonWithIcon
            title={tx('class_details_taxes_fees_summary_title')}
            textSize="body"
            underlined
            rightIconName="help"
            rightIconSize={IconSize.small}
            labelStyle={styles.linkText}
            style={styles.shrinking}
            onPress={handleNavigateTaxesAndFees}
          />
        }
        value={taxes?.amount === '0.00' ? included : formatPrice(taxes)}
      />
      {extras.map((extra, index) => {
        // A mandatory extra shows its amount and a label beside the name. Whatever other status
        // getCostLines lets through counts as included, so an extra that costs more must not
        // arrive here with another status.
        const isMandatory = extra.status === ExtraStatus.MANDATORY;
        return (
          <CostRow
            key={index}
            link={
              <>
                <TextButton
                  title={extra.name || extra.description}
                  textSize="body"
                  underlined
                  onPress={() => showExtraDetails(extra)}
                />
                {isMandatory && (
                  <Text variant="bodyDisclaimer" color={Colors.secondary7}>
                    {tx('payment_line_item_mandatory')}
                  </Text>
                )}
              </>
            }
            value={isMandatory ? formatPrice(extra.total_amount_view) : footnoteSuffix(included)}
          />
        );
      })}
      <MileageRow mileage={carClassDetails.mileage_info} value={footnoteSuffix(included)} />
      <View style={[styles.row, styles.total]}>
        <Text variant="bodyLgBold">{tx('car_class_details_estimated_total')}</Text>
        {shouldShowNetRate ? (
          <Text variant="headingLgBold">{tx('reservation_price_unavailable')}</Text>
        ) : (
          <Amount
            variant="headingLgBold"
            smallVariant="bodyLgBold"
            price={total}
            mark={isForeignCurrency && isMexicoLocation ? '**' : '*'}
          />
        )}
      </View>
      <CurrencyDisclaimer
        payLaterTotalPayment={payLater.estimated_total_payment}
        payLaterTotalView={payLater.estimated_total_view}
      />
    </View>
  );
}

/**
 * A link wins over the title: when it is set, neither title nor note is shown.
 */
interface CostRowProps {
  title?: string;
  /** Goes on after the title, in small print. */
  note?: string;
  /** In place of the title: what leads to more about the line. */
  link?: ReactNode;
  /**
   * Shown as it is, so callers format the amount and add the footnote mark themselves.
   */
  value: string;
}

/**
 * The note is nested in the title's Text, so both wrap as one paragraph. An empty note adds
 * nothing, not even the blank before it.
 */
const CostRow = ({ title, note, link, value }: CostRowProps) => (
  <View style={styles.row}>
    {link ? (
      <View style={styles.link}>{link}</View>
    ) : (
      <Text flexStyle={styles.title}>
        {title}
        {Boolean(note) && <Text variant="bodyDisclaimer">{` ${note}`}</Text>}
      </Text>
    )}
    <Text textAlign="right" flexStyle={styles.value}>
      {value}
    </Text>
  </View>
);

/**
 * Unlimited mileage needs no note. Otherwise 200 free miles at a rate of 0.25 give the note '200
 * miles - $0.25* per miles', with the unit taken from the data unchanged.
 */
function MileageRow({ mileage, value }: { mileage: Partial<MileageInfo> | undefined; value: string }) {
  if (mileage?.unlimited_mileage) return <CostRow title={tx('car_class_mileage_unlimited')} value={value} />;
  // The defaults keep the word 'undefined' out of the note when the mileage info or one of these
  // two fields is absent.
  const { total_free_miles: free = '', distance_unit: unit = '', excess_mileage_rate_view } = mileage ?? {};
  const price = formatPrice(excess_mileage_rate_view);
  const additional = tx('price_section_mileage_price', null, { price, unit }, true);
  return (
    <CostRow
      title={tx('reservation_line_item_mileage_title')}
      note={`${free} ${unit} - ${additional}`}
      value={value}
    />
  );
}
