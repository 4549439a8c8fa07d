/*
 * Picks the rate that fits the way to pay and reshapes its price summary into the amounts, lists
 * and flags that the cost panel draws. The class comes from the caller, while redemption, net rate
 * and contract come from the store. Missing lists become empty, except the rental lines, which
 * stay undefined and so leave their section out. The helpers at the end decide whether extras and
 * fees count as included.
 */
import type { Money, PaymentLine, PaymentLines, VehicleClassDetails } from '@/client-library/records';
import { RouteConstants } from '@/foundation/constants';
import { ChargeTypeConsts, ContractSubType } from '@/state/constants/booking';
import { PaymentLineItemStatus } from '@/state/constants/extras';
import { findRate, findRateOrFirst, getRateTitle } from '@/state/formatters/vehicle-class';
import { selectSessionContractDetails } from '@/state/selectors/reservation-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { useAppSelector } from '@/state/use-app-selector';

/** What the panel reads of a class. */
export type PricedClass = Partial<
  Pick<VehicleClassDetails, 'status' | 'vehicle_rates' | 'price_differences' | 'mileage_info'>
>;

export interface RentalCostSource {
  chargeType: string;
  carClassDetails: PricedClass | undefined;
  screenName: 'reservationConfirmation' | 'reviewAndReserve';
}

/** The price of the chosen rate by section. Every amount comes from the server. */
export function useRentalCost({ chargeType, carClassDetails = {}, screenName }: RentalCostSource) {
  const { carClassRedemptionDayCount, redemptionPoints, shouldDisplayNetRate } =
    useAppSelector(selectReservationSession);
  const contractDetails = useAppSelector(selectSessionContractDetails);

  // Falls back to the first rate when none has the charge type, so a class with just a PREPAY rate
  // still shows a price under PAYLATER. The lookup below asks for PAYLATER itself, and its result
  // may be missing.
  const price = findRateOrFirst(carClassDetails, chargeType)?.price_summary;
  const paylaterPrice = findRate(carClassDetails, ChargeTypeConsts.PAYLATER)?.price_summary;
  const lines: Partial<PaymentLines> = price?.payment_line_items ?? {};
  const freeDays = lines.KPLUS_REDEMPTION_SAVINGS ?? [];
  const extraLines = [lines.EQUIPMENT, lines.COVERAGE, lines.FUEL].flatMap(list => list ?? []);
  const fees = [...(lines.FEE ?? []), ...(lines.TAX ?? [])];
  const estimatedTotalExtras = price?.estimated_total_extras_and_coverages_view;
  const estimatedTotalTaxesAndFees = price?.estimated_total_taxes_and_fees_view;
  const exclusiveCharge = price?.total_exclusive_charge_view;
  const isTourOperator = contractDetails?.contract_sub_type === ContractSubType.TOUR;
  // A zero total is enough, and so is a list in which each line is included. An empty list passes
  // too: with no fee or tax lines, a total of 5.50 still reads as included.
  const isAllFeesIncluded = isFree(estimatedTotalTaxesAndFees) || isLineItemAllIncluded(fees);

  const estimatedVehicleCharges = price?.estimated_total_vehicle_view;
  const estimatedTotalSavings = price?.estimated_total_savings_view;

  // A total is missing when its object is absent; one of 0.00 is present and does not open the
  // sections. The tour billing needs three things at once: the confirmation screen, a tour
  // contract and a charge above zero, so "30.00" shows it, while an absent charge counts as 0.
  return {
    /** The sections then show their lines in place of their totals. */
    hasMissingTotals: [
      estimatedVehicleCharges,
      estimatedTotalSavings,
      estimatedTotalExtras,
      estimatedTotalTaxesAndFees,
    ].some(total => !total),
    mileageInfo: carClassDetails.mileage_info,
    /** Other classes may have such a price where this one has not. */
    rateTitle: getRateTitle(carClassDetails),
    rentalFees: lines.VEHICLE_RATE,
    estimatedVehicleCharges,
    adjustments: [...freeDays, ...(lines.SAVINGS ?? [])],
    estimatedTotalSavings,
    isRedeemingPoints: freeDays.length > 0,
    carClassRedemptionDayCount,
    redemptionPoints,
    extraEquipments: lines.EQUIPMENT ?? [],
    extraCoverages: lines.COVERAGE ?? [],
    extraFuel: lines.FUEL ?? [],
    isExtraAvailable: extraLines.length > 0,
    isAllExtraIncluded: isFree(estimatedTotalExtras) || isLineItemAllIncluded(extraLines),
    estimatedTotalExtras,
    fees,
    isAllFeesIncluded,
    shouldShowTourSummary: isTourOperator && isAllFeesIncluded,
    estimatedTotalTaxesAndFees,
    estimatedTotal: price?.estimated_total_view,
    shouldDisplayNetRate,
    /** Only who pays later pays in another currency. */
    isConverted:
      chargeType === ChargeTypeConsts.PAYLATER &&
      price?.estimated_total_payment?.code !== price?.estimated_total_view?.code,
    paylaterEstimatedTotalView: paylaterPrice?.estimated_total_view,
    paylaterEstimatedTotalPayment: paylaterPrice?.estimated_total_payment,
    shouldShowTourOperatorBilling:
      screenName === RouteConstants.reservationConfirmation &&
      isTourOperator &&
      Number(exclusiveCharge?.amount ?? 0) > 0,
    contractName: contractDetails?.contract_name ?? '',
    formattedExclusiveCharge: exclusiveCharge?.format ?? '',
  };
}

/**
 * The first check is needed because Number('') is 0: an empty amount would otherwise count as
 * free. "0.00" is a non-empty string equal to 0 and gives true; a missing total gives false.
 */
const isFree = (total: Money | undefined): boolean => Boolean(total?.amount) && Number(total?.amount) === 0;

const isLineItemAllIncluded = (lines: readonly PaymentLine[]): boolean =>
  lines.every(({ status }) => status === PaymentLineItemStatus.INCLUDED);
