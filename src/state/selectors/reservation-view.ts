/*
 * Flattens the stored booking into one plain object for screens. Besides the booking itself it
 * takes the current rate, the charge type and the extras from the session's selectors, so the
 * total, the currency symbol and the extras follow the charge type used for prices. The rate
 * arrives in persistent form and is converted here, while the booking is read as a plain record.
 * Some lists, flags and texts get an empty value when the booking lacks them; optional members
 * stay undefined, which tells a screen that nothing is known.
 */
import type {
  ChargeType,
  ClockText,
  ContractDetails,
  Coupon,
  Money,
  Reservation,
  SiteRule,
  TravelPurpose,
  VehicleClass,
  VehicleExtras,
} from '@/client-library/records';
import type { FormattedExtras } from '@/client-library/utils/reservation-extras';
import { formatPrice } from '@/foundation/texts';
import { ExtrasItemAllocation, ExtraStatus } from '../constants/extras';
import { getFormattedReservationExtras } from '../formatters/reservation';
import type { Selector } from '../selecting';
import { createSelector, key, recordAt, toPlain } from '../selecting';
import { selectChargeType, selectCurrentRates, selectReservationExtras } from './reservation-session';

/** A protection that is recommended and not included. */
export interface RecommendedProtection {
  protectionCode: string;
  protectionName: string;
  detailedDescription: string;
  price: string;
}

/**
 * Partial because there may be no booking yet, so the compiler demands a check or a fallback
 * wherever a member is required.
 */
type Booked = Partial<Reservation>;
type BookedClass = NonNullable<Booked['car_class_details']>;

/** The booking in the session as screens show it. */
export interface ReservationSession {
  rentalState?: Booked['rental_state'];
  carClasses: VehicleClass[];
  ticketNumber?: string;
  oneWayRental?: boolean;
  /**
   * An empty list when the analytic data or its subtotal is missing.
   */
  currencies: Reservation['analytic_data']['reservation_sub_total']['currencies'];
  selectedPaymentMethod?: Booked['selected_payment_method'];
  prepaySelected?: boolean;
  redemptionDayCount?: number;
  /** "£180.00" */
  reservationTotalAmount: string;
  formattedExtras: FormattedExtras;
  /** Chosen equipment that the branch must ask for, or that is made for a driver. */
  hasLimitedOrADAEquipment: boolean;
  currencySymbol?: string;
  isUpgradePossible?: boolean;
  carClassDetails?: BookedClass;
  /**
   * Reads PAYLATER for a booking with points; selectReservationChargeType still tells REDEMPTION
   * apart.
   */
  chargeType: Exclude<ChargeType, 'REDEMPTION'>;
  locationDetails?: Booked['pickup_location'];
  returnLocationDetails?: Booked['return_location'];
  /** "180.00" */
  currentCarTotal?: string;
  confirmationNumber?: string;
  driverInfo: Partial<NonNullable<Booked['driver_info']>>;
  pickUpTimeUtc?: ClockText;
  pickUpTime?: ClockText;
  isPickUpLimitedAdvanceNotice: boolean;
  returnTime?: ClockText;
  airlineInfo?: Booked['airline_info'];
  travelPurpose?: TravelPurpose;
  vehicleLogistics?: Booked['vehicle_logistics'];
  deliveryAllowed: boolean;
  collectionAllowed: boolean;
  /**
   * An empty text when there is no delivery rule, independently of deliveryAllowed.
   */
  deliveryType: SiteRule['type'] | '';
  collectionType: SiteRule['type'] | '';
  /**
   * Undefined when the extras have no insurance list, and an empty list when there is one but
   * nothing in it qualifies.
   */
  protections?: RecommendedProtection[];
  contractHasAdditionalBenefits?: boolean;
  /** The price is not for the renter's eyes. */
  shouldDisplayNetRate: boolean;
  contractDetails?: ContractDetails;
  coupons: Coupon[];
  cardDetails?: NonNullable<Booked['payments']>[number]['card_details'];
  collectNewPaymentCardInModify?: boolean;
  /**
   * Taken from the first payment alone, not a sum over the payments.
   */
  formattedPaidAmount?: string;
  /**
   * The chosen class's own count, 0 when missing. redemptionDayCount above is the booking's count
   * and stays undefined when missing.
   */
  carClassRedemptionDayCount: number;
  maxDaysRedeemable?: number;
  carCode?: string;
  redemptionPoints?: number;
  pointsRedeemed?: number;
  originalValueWithoutRedemption: string;
  profileDetails?: Booked['profile_details'];
  hasVolatileCurrency: boolean;
}

export const selectReservationSession: Selector<ReservationSession> = createSelector(
  [
    recordAt(key('nuvi.session.prax.reservation')),
    selectCurrentRates,
    selectChargeType,
    selectReservationExtras,
  ],
  (booked, rate, chargeType, extras) => {
    // Without a matching rate this is undefined, and then so are currencySymbol and
    // currentCarTotal, while shouldDisplayNetRate is false.
    const total = toPlain<Money>(rate?.getIn(['price_summary', 'estimated_total_view']));
    // Formatted up front because the result is used twice: handed on whole, and searched for
    // chosen equipment that is adaptive or on request.
    const formattedExtras = getFormattedReservationExtras(extras);
    const vehicle = booked.car_class_details;
    // The empty list is needed since destructuring undefined would throw; with no payments,
    // payment is simply undefined.
    const [payment] = booked.payments ?? [];
    // For shouldDisplayNetRate the amount must be exactly the text "0.00", and no points may have
    // been used. A total of "0.00" with 500 points used gives false, because the points explain
    // the zero; the same total with 0 points or none recorded gives true.
    return {
      rentalState: booked.rental_state,
      carClasses: booked.car_classes ?? [],
      ticketNumber: booked.ticket_number,
      oneWayRental: booked.one_way_rental,
      currencies: booked.analytic_data?.reservation_sub_total?.currencies ?? [],
      selectedPaymentMethod: booked.selected_payment_method,
      prepaySelected: booked.prepay_selected,
      redemptionDayCount: booked.redemption_day_count,
      reservationTotalAmount: formatPrice(total, false),
      formattedExtras,
      hasLimitedOrADAEquipment: formattedExtras.equipment.selected.some(
        ({ adaptive_equipment, allocation }) =>
          adaptive_equipment || allocation === ExtrasItemAllocation.ON_REQUEST,
      ),
      currencySymbol: total?.symbol,
      isUpgradePossible: booked.upgrade_vehicle_possible,
      carClassDetails: vehicle,
      chargeType,
      locationDetails: booked.pickup_location,
      returnLocationDetails: booked.return_location,
      currentCarTotal: total?.amount,
      confirmationNumber: booked.confirmation_number,
      driverInfo: booked.driver_info ?? {},
      pickUpTimeUtc: booked.pickup_time_utc,
      pickUpTime: booked.pickup_time,
      isPickUpLimitedAdvanceNotice: booked.limited_advance_notice_indicator ?? false,
      returnTime: booked.return_time,
      airlineInfo: booked.airline_info,
      travelPurpose: booked.travel_purpose,
      vehicleLogistics: booked.vehicle_logistics,
      deliveryAllowed: booked.delivery_allowed ?? false,
      collectionAllowed: booked.collection_allowed ?? false,
      deliveryType: booked.delivery_collection?.delivery?.type ?? '',
      collectionType: booked.delivery_collection?.collection?.type ?? '',
      protections: findRecommended(extras.insurance, booked.highly_recommended_protections ?? []),
      contractHasAdditionalBenefits: booked.contract_has_additional_benefits,
      shouldDisplayNetRate: total?.amount === '0.00' && !vehicle?.kplus_points_used,
      contractDetails: booked.contract_details,
      coupons: booked.coupons ?? [],
      cardDetails: payment?.card_details,
      collectNewPaymentCardInModify: booked.collect_new_payment_card_in_modify,
      formattedPaidAmount: payment?.amount?.format,
      carClassRedemptionDayCount: vehicle?.redemption_day_count ?? 0,
      maxDaysRedeemable: vehicle?.kplus_max_redemption_days,
      carCode: vehicle?.code,
      redemptionPoints: vehicle?.redemption_points,
      pointsRedeemed: vehicle?.kplus_points_used,
      originalValueWithoutRedemption: vehicle?.no_redemption_original_total_view?.format ?? '',
      profileDetails: booked.profile_details,
      hasVolatileCurrency: booked.volatile_currency_indicator ?? false,
    };
  },
);

/**
 * Keeps the order of the insurance list, not that of the recommended codes: with insurance A, B,
 * C, where B is included, and the recommended codes C, B, A, the result is A, C. Codes without an
 * insurance entry drop out silently. Being a const below its user, it works because the selector
 * calls it after the module has loaded.
 */
const findRecommended = (
  insurance: VehicleExtras['insurance'] | undefined,
  recommended: readonly string[],
): RecommendedProtection[] | undefined =>
  insurance
    ?.filter(({ code, status }) => recommended.includes(code) && status !== ExtraStatus.INCLUDED)
    .map(protection => ({
      protectionCode: protection.code,
      protectionName: protection.name,
      detailedDescription: protection.detailed_description,
      price: protection.rate_amount_view?.format,
    }));
