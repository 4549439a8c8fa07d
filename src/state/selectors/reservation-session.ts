// Filled next.
import type { StoredRecord } from '@/client-library';
import type {
  ChargeType,
  ContractDetails,
  InitiateRequest,
  PriceDifference,
  Reservation,
  SiteRule,
  TravelPurpose,
  VehicleClass,
  VehicleExtras,
  VehicleRate,
} from '@/client-library/records';
import type { FormattedExtras } from '@/client-library/utils/reservation-extras';
import { kplusMaxRedemptionDaysReason } from '@/foundation/constants/app';
import type { Selector } from '@/foundation/selecting';
import { createSelector, key, listAt, plainAt, recordAt, valueAt } from '@/foundation/selecting';
import { unfilled } from '@/foundation/unfilled';
import { ChargeTypeConsts, DifferenceTypeConst, TravelPurposeConstants } from '../constants/booking';
import { checkVehicleEligibleForPromotion } from '../formatters/vehicle-categories';
import type { DateTimeStrings } from './date-time-strings';

// The session

export const selectSession = recordAt(key('nuvi.session'));
/** Whether a member is signed in. */
export const tovoLoginStatus: Selector<boolean> = state =>
  Boolean(valueAt(key('nuvi.session.tovo.logged_in'))(state));
export const selectIsSessionModify = valueAt(key('nuvi.session.tovo.modify'), false);

// What a link or an earlier booking brought along, and what the booking was started with

export const selectReservationPreSelected = recordAt(key('nuvi.session.tovo.reservation.pre_selected'));
export const selectPreSelectedBillingAccount = recordAt(
  key('nuvi.session.tovo.reservation.pre_selected.reservation.billing_account'),
);
export const selectPreSelectedReservationMessages = listAt(
  key('nuvi.session.tovo.reservation.pre_selected.reservation.messages'),
);
/** What the server says about the link. */
export const selectDeeplinkExpired = createSelector(
  [listAt(key('nuvi.session.tovo.reservation.pre_selected.messages'))],
  ([first]) => first,
);
export const selectReservationInitiateRequest = recordAt(
  key('nuvi.session.tovo.reservation.initiate_request'),
);
export const hasAnotherReservationValues: Selector<boolean> = createSelector(
  [selectReservationInitiateRequest, selectReservationPreSelected],
  (...records) => records.some(record => Object.keys(record).length > 0),
);

const ofRequest = <Member extends keyof InitiateRequest>(member: Member) =>
  createSelector([selectReservationInitiateRequest], request => request[member]);

export const selectInitiateRequestPickupTime = ofRequest('pickup_time');
export const selectInitiateRequestReturnTime = ofRequest('return_time');
export const selectInitiateRequestPickupLocation = ofRequest('pickup_location');
export const selectInitiateRequestReturnLocation = ofRequest('return_location');
export const selectInitiateRequestPickupLocationId: Selector<string | undefined> = state =>
  selectInitiateRequestPickupLocation(state)?.id;
export const selectInitiateRequestReturnLocationId: Selector<string | undefined> = state =>
  selectInitiateRequestReturnLocation(state)?.id;
export const selectSessionPickupLocationDetails = recordAt(
  key('nuvi.session.tovo.reservation.pickup_location_with_detail'),
);
export const selectSessionReturnLocationDetails = recordAt(
  key('nuvi.session.tovo.reservation.return_location_with_detail'),
);

// Vehicle classes, prices and upgrades

export const selectVehicleClasses = listAt(key('nuvi.session.prax.reservation.car_classes'));
export const selectIsPromotionApplicable: Selector<boolean> = createSelector(
  [selectVehicleClasses],
  classes => classes.some(checkVehicleEligibleForPromotion),
);
/** Also when there are no classes. */
export const selectNoRedemptionAllowed: Selector<boolean> = createSelector([selectVehicleClasses], classes =>
  classes.every(
    vehicle =>
      vehicle.kplus_max_redemption_days_reason === kplusMaxRedemptionDaysReason.REDEMPTION_NOT_ALLOWED,
  ),
);
/** A class that is not sold out, by its code. */
export const selectSingleVehicle: (code: string) => Selector<VehicleClass | undefined> = unfilled();
/** The chosen class. */
export const selectVehicleClassDetails = recordAt(key('nuvi.session.prax.reservation.car_class_details'));
/** What the changed booking costs more or less. */
export const selectModifiedResPriceDifference: Selector<PriceDifference | undefined> = createSelector(
  [selectVehicleClassDetails],
  ({ price_differences }) =>
    price_differences?.find(
      ({ difference_type }) => difference_type === DifferenceTypeConst.PREVIOUS_RESERVATION,
    ),
);
/** Written prices, empty when absent. */
export const selectVehicleTotalRates: Selector<{
  diffPrepay: string;
  paylaterTotalAmount: string;
  prepayTotalAmount: string;
}> = unfilled();
export const selectUpgradeCarClassDetails = listAt(
  key('nuvi.session.prax.reservation.upgrade_car_class_details'),
);
export const selectIsCarClassUpgraded = valueAt(key('nuvi.session.tovo.reservation.upgrade_selected'), false);
export const selectCarClassUpgradePrices = recordAt(
  key('nuvi.session.tovo.reservation.upgrade_vehicle_price_differences'),
);

// How the booking is paid, the rate that follows from it, and extras

/** As the server has it. */
export const selectReservationChargeType: Selector<ChargeType> = valueAt(
  key('nuvi.session.prax.reservation.charge_type'),
  ChargeTypeConsts.PAYLATER,
);
/** The one that prices are taken from: with points the price is that of paying later. */
export const selectChargeType: Selector<Exclude<ChargeType, 'REDEMPTION'>> = state => {
  const chargeType = selectReservationChargeType(state);
  return chargeType === ChargeTypeConsts.REDEMPTION ? ChargeTypeConsts.PAYLATER : chargeType;
};
/** In its persistent form. */
export const selectCurrentRates: Selector<StoredRecord<VehicleRate> | undefined> = unfilled();
export const selectReservationExtras: Selector<Partial<VehicleExtras>> = unfilled();
/** The quantities of the chosen extras, by code. */
export const selectExtras: Selector<Record<string, number>> = unfilled();
export const selectSessionPrepaySelected: Selector<boolean> = state =>
  Boolean(valueAt(key('nuvi.session.prax.reservation.prepay_selected'))(state));
export const selectReservationVolatileCurrencyIndicator: Selector<boolean> = state =>
  Boolean(valueAt(key('nuvi.session.prax.reservation.volatile_currency_indicator'))(state));
export const selectReturnLocationCurrency: Selector<string> = valueAt(
  key('nuvi.session.prax.reservation.return_location.currency_code'),
  'USD',
);

// Branches and times

export const selectPickUpLocationDetails = recordAt(key('nuvi.session.prax.reservation.pickup_location'));
export const selectIsMultiTerminal = valueAt(
  key('nuvi.session.prax.reservation.pickup_location.multi_terminal'),
  false,
);
/** The user's own region when the booking has no branch. */
export const selectPickupLocationRegion: Selector<string> = unfilled();
export const selectReturnLocationRegion: Selector<string> = unfilled();
export const selectReservationPickupAndReturnTimes: Selector<{
  pickUpTime?: string;
  returnTime?: string;
  pickUpTimeUtc?: string;
}> = unfilled();
export const selectSessionPickupDateTimeStrings: Selector<DateTimeStrings> = unfilled();
export const selectSessionReturnDateTimeStrings: Selector<DateTimeStrings> = unfilled();

// Contract and what it asks

export const selectSessionContractDetails = plainAt(key('nuvi.session.prax.reservation.contract_details'));
/** The same, an empty record without a contract. */
export const selectContractDetails: Selector<Partial<ContractDetails>> = recordAt(
  key('nuvi.session.prax.reservation.contract_details'),
);
export const selectThirdPartyEmailNotify = valueAt(
  key('nuvi.session.prax.reservation.contract_details.third_party_email_notify'),
  false,
);
export const selectLoyaltySignUpEligibilty = valueAt(
  key('nuvi.session.prax.reservation.contract_details.loyalty_sign_up_eligible'),
  false,
);
/** The contract's questions. */
export const selectSessionContractAdditionalInformation = listAt(
  key('nuvi.session.prax.reservation.contract_details.additional_information'),
);
/** The renter's answers. */
export const selectSessionAdditionalInformation = listAt(
  key('nuvi.session.prax.reservation.additional_information'),
);
export const selectSessionTravelPurpose: Selector<TravelPurpose> = valueAt(
  key('nuvi.session.prax.reservation.travel_purpose'),
  TravelPurposeConstants.BUSINESS,
);
export const selectIsPageLevelAcknowledgement = valueAt(
  key('nuvi.session.prax.reservation.protections_disclosure_acknowledgement_required'),
  false,
);

// The booking as a whole

/** In its persistent form. */
export const selectReservationData: Selector<StoredRecord<Reservation>> = unfilled();
export const selectResTicketNumber = valueAt(key('nuvi.session.prax.reservation.ticket_number'), '');
export const selectModifyAllowed = valueAt(
  key('nuvi.session.prax.reservation.res_eligibility.modify.allowed'),
  false,
);
/** Written amounts, all empty when cancelling costs nothing. */
export const selectReservationCancelFeeDetails: Selector<{
  cancelationOriginalAmount: string;
  cancelationFeeAmount: string;
  cancelationRefundedAmount: string;
}> = unfilled();
export const selectDeliveryCollectionSession: Selector<{
  deliveryAllowed: boolean;
  collectionAllowed: boolean;
  deliveryDetails?: SiteRule;
  collectionDetails?: SiteRule;
}> = unfilled();

/** A protection that is recommended and not included. */
export interface RecommendedProtection {
  protectionCode: string;
  protectionName: string;
  detailedDescription: string;
  price: string;
}

type Booked = Partial<Reservation>;
type BookedClass = NonNullable<Booked['car_class_details']>;

/** The booking in the session as screens show it. */
export interface ReservationSession {
  rentalState?: Booked['rental_state'];
  carClasses: VehicleClass[];
  ticketNumber?: string;
  oneWayRental?: boolean;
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
  chargeType: Exclude<ChargeType, 'REDEMPTION'>;
  locationDetails?: Booked['pickup_location'];
  returnLocationDetails?: Booked['return_location'];
  /** "180.00" */
  currentCarTotal?: string;
  confirmationNumber?: string;
  driverInfo: Partial<NonNullable<Booked['driver_info']>>;
  pickUpTimeUtc?: string;
  pickUpTime?: string;
  isPickUpLimitedAdvanceNotice: boolean;
  returnTime?: string;
  airlineInfo?: Booked['airline_info'];
  travelPurpose?: TravelPurpose;
  vehicleLogistics?: Booked['vehicle_logistics'];
  deliveryAllowed: boolean;
  collectionAllowed: boolean;
  deliveryType: SiteRule['type'] | '';
  collectionType: SiteRule['type'] | '';
  protections?: RecommendedProtection[];
  contractHasAdditionalBenefits?: boolean;
  /** The price is not for the renter's eyes. */
  shouldDisplayNetRate: boolean;
  contractDetails?: ContractDetails;
  coupons: Reservation['coupons'];
  cardDetails?: NonNullable<Booked['payments']>[number]['card_details'];
  collectNewPaymentCardInModify?: boolean;
  formattedPaidAmount?: string;
  carClassRedemptionDayCount: number;
  maxDaysRedeemable?: number;
  carCode?: string;
  redemptionPoints?: number;
  pointsRedeemed?: number;
  originalValueWithoutRedemption: string;
  profileDetails?: Booked['profile_details'];
  hasVolatileCurrency: boolean;
}

export const selectReservationSession: Selector<ReservationSession> = unfilled();
