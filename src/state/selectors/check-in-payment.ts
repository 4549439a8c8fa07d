/*
 * Turns the ticket of a running check-in into what the payment screens show: charges by section,
 * protections, contract and card, and whether a payment method is asked for. Prices hang on the
 * ticket's first vehicle rate, so most price selectors extend one shared path and have an answer
 * ready for a ticket without a rate. Line of business and pick-up region are read once and feed
 * both the screen records and the rules about the payment step. A debug choice kept in storage can
 * override one of those rules.
 */
import type {
  Branch,
  CardDetailsAnswer,
  CheckInTicket,
  Extra,
  LineCategory,
  PaymentLine,
  TicketPriceSummary,
  TicketVehicle,
  TovoSession,
} from '@/client-library/records';
import { youngRenterFeeCode } from '@/foundation/constants/app';
import { countryRegions } from '@/foundation/constants/country-groups';
import { getStorageString } from '@/foundation/storage';
import { DetailCharges, KplusRedemptionRateCode } from '../constants/booking';
import { ExtraStatus } from '../constants/extras';
import { withPaid } from '../formatters/charges';
import type { Selector } from '../selecting';
import { below, createRecordSelector, createSelector, key, listAt, plainAt, valueAt } from '../selecting';

/** Pick-up countries with rules of their own for payment. */
export const alternativePaymentRegionList: readonly string[] = ['GB', 'IE'];

export const LineOfBusiness = { CORPORATE: 'CORPORATE', OTHER: 'OTHER' } as const;

/** A developer's choice of how the check-in speaks of payment. */
export const CheckInPaymentLanguageOptimizationBehavior = {
  debugForceOn: 'debugForceOn',
  default: 'default',
  debugForceOff: 'debugForceOff',
} as const;

// What the check-in's ticket charges

// A ticket has one rate: others are never read.
const firstRate = key('nuvi.session.check_in.ticket.car_class_details.vehicle_rates.0');
const selectFirstRate = valueAt(firstRate);
/**
 * Tells a ticket without a rate from one whose rate has empty parts; the protections and the
 * unlimited mileage depend on that difference.
 */
const hasRate: Selector<boolean> = state => selectFirstRate(state) !== undefined;

export const selectPriceSummary: Selector<TicketPriceSummary | undefined> = plainAt(
  below(firstRate, 'price_summary'),
);

/** The estimated charges by section. */
export interface EstimatedChargesBreakdown {
  /**
   * The formatted amount if there is one, otherwise the plain amount, and '' without a total.
   */
  estimatedTotalAmount: string;
  estimatedTotalSymbol: string;
  estimatedTotalSeparator: string;
  /**
   * The quantity of the first vehicle rate line as text: 3 becomes "3", and no line gives ''.
   */
  resDays: string;
  dailyVehicleRate: string;
  dailyRateType: string;
  isUnlimitedMiles: boolean;
  /**
   * Leaves out lines whose total is exactly "0.00". The days and the daily rate are still taken
   * from the unfiltered lines.
   */
  vehicleList: PaymentLine[];
  protectionProductsList: PaymentLine[];
  extrasProductList: PaymentLine[];
  taxesAndFeesList: PaymentLine[];
  /**
   * Starts with the line for redeemed points, if there is one, followed by the savings.
   */
  adjustmentsList: PaymentLine[];
}

export const selectEstimatedDrawerData: Selector<EstimatedChargesBreakdown> = createSelector(
  [
    selectPriceSummary,
    hasRate,
    valueAt(key('nuvi.session.check_in.ticket.car_class_details.mileage_info.unlimited_mileage')),
  ],
  (summary, isPriced, isUnlimited) => {
    const total = summary?.estimated_total_view;
    // Hands the charged and the prepaid lines of one category to `withPaid`. Either side can be
    // undefined, for a ticket without a price summary or without prepayment.
    const linesOf = (category: LineCategory) =>
      withPaid(
        summary?.payment_line_items?.[category],
        summary?.prepaid_summary?.prepaid_line_items[category],
      );
    const rates = linesOf(DetailCharges.vehicleRate);
    // Takes just the first line whose rate is given in the redemption code; other lines of this
    // category do not reach the screen.
    const pointsUsed = linesOf(DetailCharges.kplusRedemptionSavings).find(
      line => line.rate_amount_view?.symbol === KplusRedemptionRateCode,
    );
    // `??` and `||` differ here on purpose of the result: a quantity of 0 stays "0", whereas an
    // empty formatted amount gives way to the plain one. In the vehicle list the comparison is
    // with text, so a line without a total view is kept.
    return {
      estimatedTotalAmount: total?.formatted_amount || total?.amount || '',
      estimatedTotalSymbol: total?.symbol ?? '',
      estimatedTotalSeparator: total?.decimal_separator ?? '',
      resDays: String(rates[0]?.rate_quantity ?? ''),
      dailyVehicleRate: rates[0]?.rate_amount_view?.format ?? '',
      dailyRateType: rates[0]?.rate_type ?? '',
      isUnlimitedMiles: isPriced && Boolean(isUnlimited),
      vehicleList: rates.filter(line => line.total_amount_view?.amount !== '0.00'),
      protectionProductsList: linesOf(DetailCharges.coverage),
      extrasProductList: [...linesOf(DetailCharges.equipment), ...linesOf('MISCELLANEOUS')],
      taxesAndFeesList: [...linesOf(DetailCharges.tax), ...linesOf(DetailCharges.fee)],
      adjustmentsList: [...(pointsUsed ? [pointsUsed] : []), ...linesOf(DetailCharges.savings)],
    };
  },
);
export const selectCheckInExtras = plainAt(below(firstRate, 'extras'));
/** The mandatory ones, then all others; nothing without a rate. */
export const selectProtections: Selector<[mandatory: Extra[], others: Extra[]] | []> = createSelector(
  [hasRate, listAt(below(below(firstRate, 'extras'), 'insurance'))],
  (isPriced, protections) => {
    const isMandatory = ({ status }: Extra) => status === ExtraStatus.MANDATORY;
    // A rate without protections gives two empty lists, a ticket without a rate gives an empty
    // tuple. Callers can tell the two apart by the length, and must allow for a missing first
    // list.
    return isPriced
      ? [protections.filter(isMandatory), protections.filter(protection => !isMandatory(protection))]
      : [];
  },
);
/**
 * Searches the fee lines as the ticket charges them, without the prepaid lines that
 * `selectEstimatedDrawerData` mixes in. Gives undefined when no line has the code.
 */
export const selectYoungRenterFee: Selector<PaymentLine | undefined> = createSelector(
  [listAt(below(below(below(firstRate, 'price_summary'), 'payment_line_items'), DetailCharges.fee))],
  fees => fees.find(({ code }) => code === youngRenterFeeCode),
);

// How it is paid

const selectCountryRegion = valueAt(
  key('nuvi.session.check_in.ticket.pickup_location.address.country_region'),
);
/**
 * False as well while no region is known, so a ticket that has not been loaded counts as outside.
 */
export const selectIsPickupLocationInNorthAmerica: Selector<boolean> = state =>
  selectCountryRegion(state) === countryRegions.NA;

export interface CheckInPaymentDetails {
  lineOfBusiness?: CheckInTicket['line_of_business'];
  loyaltyRedemptionCustomer?: boolean;
  /**
   * Empty when the ticket has no rate.
   */
  chargeType: TicketVehicle['vehicle_rates'][number]['charge_type'] | '';
  europeanCountry: boolean;
  /**
   * Undefined means that there is no contract; an empty text means a contract that has no name.
   */
  contractName?: string;
  redemptionDayCount?: number;
  declinedProtections?: NonNullable<TovoSession['check_in']>['declined_protections'];
  mileageInfo?: TicketVehicle['mileage_info'];
  countryRegion?: Branch['address']['country_region'];
  countryCode?: string;
  /**
   * Read from the payment data under `nuvi.tovo.ticket`, not from the ticket of the check-in
   * session as most other fields are.
   */
  selectedCard?: Partial<CardDetailsAnswer>;
  noAdditionalDebitCardPolicy: boolean;
}

const selectLineOfBusiness = valueAt(key('nuvi.session.check_in.ticket.line_of_business'));
/** What the ticket and the chosen card say to every screen about payment. */
const paymentBasics = {
  lineOfBusiness: selectLineOfBusiness,
  countryRegion: selectCountryRegion,
  countryCode: valueAt(key('nuvi.session.check_in.ticket.pickup_location.address.country_code')),
  selectedCard: plainAt(key('nuvi.tovo.ticket.payment.card_details')),
};

/**
 * Each entry is a selector, and the result has the same keys with the selected values. A new field
 * therefore needs an entry here as well as in `CheckInPaymentDetails`.
 */
export const selectCheckInPaymentDetailsScreenData: Selector<CheckInPaymentDetails> = createRecordSelector({
  ...paymentBasics,
  loyaltyRedemptionCustomer: valueAt(key('nuvi.session.check_in.ticket.loyalty_redemption_customer')),
  chargeType: valueAt(below(firstRate, 'charge_type'), ''),
  europeanCountry: valueAt(key('nuvi.session.check_in.european_country'), false),
  contractName: createSelector(
    [plainAt(key('nuvi.session.check_in.ticket.contract_details'))],
    contract => contract && (contract.contract_name ?? ''),
  ),
  redemptionDayCount: valueAt(key('nuvi.session.check_in.ticket.car_class_details.redemption_day_count')),
  declinedProtections: plainAt(key('nuvi.session.tovo.check_in.declined_protections')),
  mileageInfo: plainAt(key('nuvi.session.check_in.ticket.car_class_details.mileage_info')),
  noAdditionalDebitCardPolicy: valueAt(
    key('nuvi.session.check_in.ticket.no_additional_debit_card_policy_requirements'),
    false,
  ),
});

const selectIsCheckedIn = valueAt(key('nuvi.session.tovo.check_in.flags.checked_in'), false);

/** Whether the check-in has the step for a payment method, and the words that go with it. */
export const selectIsPaymentLanguageOptimizations = (ignoreCheckedIn = false): Selector<boolean> =>
  createSelector(
    [selectIsCheckedIn, selectIsPickupLocationInNorthAmerica, selectLineOfBusiness],
    (isCheckedIn, isInNorthAmerica, lineOfBusiness) => {
      // Comes before the debug choice, so a finished check-in gives false even under
      // `debugForceOn`, unless the caller passes `ignoreCheckedIn`.
      if (isCheckedIn && !ignoreCheckedIn) return false;
      const { debugForceOn, debugForceOff } = CheckInPaymentLanguageOptimizationBehavior;
      // Kept in storage and not in the state, so it is no input of the selector and is read when
      // this function runs.
      const choice = getStorageString('debugCheckInPaymentLanguageOptimization');
      // Just the two forcing values decide here. `default`, a missing entry or any other text
      // falls through to the rule below.
      if (choice === debugForceOn || choice === debugForceOff) return choice === debugForceOn;
      // A line of business that is not known yet counts as not corporate: in North America the
      // answer is then true.
      return isInNorthAmerica && lineOfBusiness !== LineOfBusiness.CORPORATE;
    },
  );
/**
 * Built with `ignoreCheckedIn` off, so the step disappears once the member has checked in.
 */
export const selectHasPaymentMethodStep = selectIsPaymentLanguageOptimizations();

/**
 * The amount is a text. For a corporate ticket "0.00" parses to 0 and no payment method is needed,
 * while "12.50" needs one. A missing amount is read as "1" below, so the method is asked for until
 * the share of the renter is known.
 */
const selectRenterAmount = valueAt(
  below(below(below(firstRate, 'price_summary'), 'renter_subtotal_view'), 'amount'),
);
/** Not when a company pays for all of it. */
export const selectCheckInNeedsPaymentMethod: Selector<boolean> = state =>
  selectLineOfBusiness(state) !== LineOfBusiness.CORPORATE ||
  Number.parseFloat(selectRenterAmount(state) ?? '1') !== 0;

export const selectCheckInCompletedScreenData: Selector<
  Pick<CheckInPaymentDetails, 'lineOfBusiness' | 'countryRegion' | 'countryCode' | 'selectedCard'> & {
    priceSummary?: TicketPriceSummary;
    /**
     * Has no default here and can be undefined, whereas the record for the details screen falls
     * back to false.
     */
    noAdditionalDebitCardPolicy?: boolean;
  }
> = createRecordSelector({
  ...paymentBasics,
  priceSummary: selectPriceSummary,
  noAdditionalDebitCardPolicy: valueAt(
    key('nuvi.session.check_in.ticket.no_additional_debit_card_policy_requirements'),
  ),
});
