/*
 * Lays out the price of a rental as a column: mileage, an optional callout, sections for rental,
 * adjustments, extras and taxes, then the total, tour billing and the notes. useRentalCost picks
 * the rate and prepares the amounts and flags, the functions in cost-lines turn payment lines into
 * texts, and RentalCostItem draws them. Presses on an extra, on the tax link or on the payment
 * switch call handlers from the props or from usePrepaySwitchBanner.
 */
import { View } from 'react-native';

import type { Extra, PaymentLine } from '@/client-library/records';
import { Text, TextButtonWithIcon } from '@/design-system';
import { ArrowView } from '@/design-system/components/arrow-view';
import { ReservationSection } from '@/design-system/components/sections';
import { Colors } from '@/design-system/theme';
import { formatPrice } from '@/foundation/texts';
import { tx } from '@/localization';
import type { FormattedExtras } from '@/state/formatters/reservation';
import { Amount } from '../Amount';
import { usePrepaySwitchBanner } from '../Prepay/usePrepaySwitchBanner';
import { adjustmentLine, extraLine, feeLine, rentalLine } from './cost-lines';
import { CurrencyDisclaimer } from './CurrencyDisclaimer';
import { LabelledAmount } from './LabelledAmount';
import { PrepaySwitchCta } from './PrepaySwitchCta';
import { RentalCostItem } from './RentalCostItem';
import { RentalCostSection } from './RentalCostSection';
import { RentalCostTestIDs, styles } from './styles';
import { TourOperatorBillingSection } from './TourOperatorBillingSection';
import { useRentalCost, type PricedClass, type RentalCostSource } from './useRentalCost';

export interface RentalCostProps extends RentalCostSource {
  /** Offers the other way to pay under the total. */
  hasPrepay?: boolean;
  /**
   * The extras by group, in which a payment line finds its extra by code.
   */
  extras: FormattedExtras;
  showExtrasModal: () => void;
  updateExtrasModalContent: (title: string, body: string) => void;
  handleNavigateToTaxAndFees: () => void;
  /**
   * Not enough for the callout by itself: the class must also have a rate title.
   */
  isPromotionApplicable?: boolean;
}

/** What the rental costs, line by line. */
export function RentalCost({
  chargeType,
  hasPrepay = false,
  carClassDetails,
  extras,
  screenName,
  showExtrasModal,
  updateExtrasModalContent,
  handleNavigateToTaxAndFees,
  isPromotionApplicable = false,
}: RentalCostProps) {
  const cost = useRentalCost({ chargeType, carClassDetails, screenName });
  // Called even when hasPrepay is off, as hooks must run in the same order on each render; its
  // results then go unused.
  const { differenceAmount, paylaterTotalAmount, onPressSwitchBanner } =
    usePrepaySwitchBanner(carClassDetails);
  const redeemed = { days: cost.carClassRedemptionDayCount, pointsPerDay: cost.redemptionPoints };
  // Shared by the four sections, so one missing total opens them together and hides the totals of
  // the other three as well.
  const section = { screenName, expandMode: cost.hasMissingTotals };
  const included = tx('payment_line_item_included');

  // The content is handed over before the modal is shown, so that it does not open with the texts
  // of the extra pressed before.
  const explain = ({ name, detailed_description }: Extra) => {
    updateExtrasModalContent(name, detailed_description);
    showExtrasModal();
  };
  // The group names the catalogue to search and not the kind of line: coverage lines are looked up
  // under insurance. It also goes into the key, which gives equipment0 or fuel0.
  const extraItems = (lines: readonly PaymentLine[], group: keyof FormattedExtras) =>
    lines.map((line, index) => {
      const { extra, ...texts } = extraLine(line, extras[group].all);
      // A line whose code matches no extra gets no handler, and its title is then plain text
      // instead of a link.
      return <RentalCostItem key={group + index} {...texts} onPress={extra && (() => explain(extra))} />;
    });

  // The conditions differ by section: an empty list of rental lines still draws the rental
  // section, while adjustments and extras need at least one line. Taxes have no condition, so the
  // link to learn more keeps its place even without fees. The notes at the end receive the
  // pay-later totals whichever way to pay is chosen.
  return (
    <ReservationSection title={tx('price_section_title_rental_cost')}>
      <Mileage info={cost.mileageInfo} />
      {isPromotionApplicable && Boolean(cost.rateTitle) && <RateCallout title={cost.rateTitle} />}
      {cost.rentalFees && (
        <RentalCostSection
          {...section}
          title={tx('price_section_title_rental')}
          priceTotal={formatPrice(cost.estimatedVehicleCharges, false)}
        >
          {cost.rentalFees.map((line, index) => (
            <RentalCostItem key={index} {...rentalLine(line)} />
          ))}
        </RentalCostSection>
      )}
      {cost.adjustments.length > 0 && (
        <RentalCostSection
          {...section}
          title={tx('price_section_title_adjustments')}
          priceTotal={formatPrice(cost.estimatedTotalSavings, false)}
        >
          {cost.adjustments.map((line, index) => (
            <RentalCostItem key={index} {...adjustmentLine(line, redeemed)} />
          ))}
        </RentalCostSection>
      )}
      {cost.isExtraAvailable && (
        <RentalCostSection
          {...section}
          title={tx('price_section_title_extras')}
          priceTotal={cost.isAllExtraIncluded ? included : formatPrice(cost.estimatedTotalExtras, false)}
          hasDisclaimer={!cost.isAllExtraIncluded}
        >
          {extraItems(cost.extraEquipments, 'equipment')}
          {extraItems(cost.extraCoverages, 'insurance')}
          {extraItems(cost.extraFuel, 'fuel')}
        </RentalCostSection>
      )}
      {cost.shouldShowTourSummary && (
        <View style={styles.amounts}>
          <LabelledAmount label={tx('class_details_taxes_fees_summary_title')} amount={included} />
        </View>
      )}
      <RentalCostSection
        {...section}
        title={tx('rental_receipt_taxesfess_section_title')}
        priceTotal={cost.isAllFeesIncluded ? included : formatPrice(cost.estimatedTotalTaxesAndFees, false)}
        hasDisclaimer={!cost.isAllFeesIncluded}
      >
        {cost.fees.map((line, index) => (
          <RentalCostItem key={index} {...feeLine(line)} />
        ))}
        <TextButtonWithIcon
          title={tx('class_details_fees_learn_more')}
          textSize="small"
          underlined
          rightIconName="chevronRight"
          labelStyle={styles.learnMoreText}
          style={styles.learnMore}
          testID={RentalCostTestIDs.learnMore}
          onPress={handleNavigateToTaxAndFees}
        />
      </RentalCostSection>
      {cost.estimatedTotal && (
        <>
          <EstimatedTotal cost={cost} />
          {hasPrepay && !cost.shouldDisplayNetRate && (
            <PrepaySwitchCta
              chargeType={chargeType}
              diffAmount={differenceAmount}
              paylaterTotalAmount={paylaterTotalAmount}
              onPress={onPressSwitchBanner}
            />
          )}
        </>
      )}
      {cost.shouldShowTourOperatorBilling && (
        <TourOperatorBillingSection
          testID={RentalCostTestIDs.tourOperator}
          contractName={cost.contractName}
          exclusiveRateAmount={cost.formattedExclusiveCharge}
        />
      )}
      <CurrencyDisclaimer
        isRedeemingPoints={cost.isRedeemingPoints}
        payLaterTotalView={cost.paylaterEstimatedTotalView}
        payLaterTotalPayment={cost.paylaterEstimatedTotalPayment}
      />
    </ReservationSection>
  );
}

function Mileage({ info }: { info: PricedClass['mileage_info'] }) {
  // Without mileage info the fields are undefined, and the branch for limited mileage is taken.
  const { unlimited_mileage, total_free_miles, excess_mileage_rate_view, distance_unit } = info ?? {};
  // Unlimited mileage yields one text, otherwise two: the miles included and the price beyond
  // them. Zero free miles are kept as "0", since ?? replaces just null and undefined.
  const texts = unlimited_mileage
    ? [tx('price_section_mileage_unlimited')]
    : [
        tx('price_section_mileage_included', null, { miles: String(total_free_miles ?? '') }, true),
        tx(
          'price_section_mileage_price',
          null,
          { price: formatPrice(excess_mileage_rate_view, false), unit: distance_unit ?? '' },
          true,
        ),
      ];
  return (
    <View style={styles.mileage}>
      {texts.map(text => (
        <Text key={text} variant="bodyBold" textAlign="center">
          {text}
        </Text>
      ))}
    </View>
  );
}

const RateCallout = ({ title }: { title: string }) => (
  <View style={styles.rate}>
    <ArrowView borderColor={Colors.primary1} backgroundColor={Colors.primary1}>
      <Text variant="allCaps" color={Colors.primaryWhite} textAlign="center" flexStyle={styles.rateText}>
        {title}
      </Text>
    </ArrowView>
  </View>
);

/**
 * Under a net rate the amount gives way to a text, and the test ID goes with it. Otherwise £100.50
 * ends in ** when a pay-later booking is paid in another currency, and in * when not.
 */
function EstimatedTotal({ cost }: { cost: ReturnType<typeof useRentalCost> }) {
  return (
    <View accessible style={styles.total}>
      <Text variant="bodyLgBold">{tx('reservation_review_estimated_total_title')}</Text>
      {cost.shouldDisplayNetRate ? (
        <Text variant="bodyLgBold">{tx('reservation_price_unavailable')}</Text>
      ) : (
        <Amount
          price={cost.estimatedTotal}
          variant="headingLgBold"
          mark={cost.isConverted ? '**' : '*'}
          testID={RentalCostTestIDs.total}
        />
      )}
    </View>
  );
}
