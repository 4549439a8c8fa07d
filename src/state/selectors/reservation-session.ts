/*
 * Reads the booking session out of the state, mostly through one fixed key path per selector, with
 * a fallback where callers need a value before anything is stored. Paths under nuvi.session.tovo
 * hold sign-in, the starting request and the upgrade flag; those under
 * nuvi.session.prax.reservation hold the booking. The longest chain runs from the stored charge
 * type through the one used for prices to the matching rate and on to that rate's extras, so a
 * change at its start reaches the rest. Input lists are evaluated while the module loads, so a
 * selector must stand above those that list it.
 */
import { Map } from 'immutable';
import type { KeyPath, StoredRecord } from '@/client-library';
import type {
  ChargeType,
  ClockText,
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
import { kplusMaxRedemptionDaysReason } from '@/foundation/constants/app';
import {
  ChargeTypeConsts,
  DifferenceTypeConst,
  TravelPurposeConstants,
  VehicleClassStatus,
} from '../constants/booking';
import { checkVehicleEligibleForPromotion } from '../formatters/vehicle-categories';
import { findRate, getPrepaySaving } from '../formatters/vehicle-class';
import type { Selector } from '../selecting';
import { createSelector, key, listAt, plainAt, recordAt, toPlain, valueAt } from '../selecting';
import type { DateTimeStrings } from './date-time-strings';
import { dateTimeStringsAt } from './date-time-strings';
import { forUser } from './user-locale';

/** Whether there is anything but false, 0 or an empty text. */
function isSetAt(path: KeyPath): Selector<boolean> {
  const read = valueAt(path);
  // A missing value counts as not set. The text "false" counts as set, and so does a stored
  // collection, even an empty one, because objects are truthy.
  return state => Boolean(read(state));
}

// The session

export const selectSession = recordAt(key('nuvi.session'));
/** Whether a member is signed in. */
export const tovoLoginStatus = isSetAt(key('nuvi.session.tovo.logged_in'));
/** Whether the member wants to stay signed in from one start to the next. */
export const selectKeepsSignedIn = isSetAt(key('nuvi.session.tovo.keep_me_logged_in_enabled'));
/**
 * Unlike the flags made by isSetAt, the stored value is handed on unconverted; false is just the
 * fallback.
 */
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
/**
 * True as soon as one of the two records has a key, whatever its value: { renter_age: undefined }
 * already counts. Both inputs must be objects, since Object.keys throws on undefined.
 */
export const hasAnotherReservationValues: Selector<boolean> = createSelector(
  [selectReservationInitiateRequest, selectReservationPreSelected],
  (...records) => records.some(record => Object.keys(record).length > 0),
);

/**
 * The member's name fixes the result type as well, so a selector made with 'renter_age' is typed
 * as that member of the request. A member that the request lacks comes out as undefined.
 */
const ofRequest = <Member extends keyof InitiateRequest>(member: Member) =>
  createSelector([selectReservationInitiateRequest], request => request[member]);

export const selectInitiateRequestRenterAge = ofRequest('renter_age');
export const selectInitiateRequestPickupTime = ofRequest('pickup_time');
export const selectInitiateRequestReturnTime = ofRequest('return_time');
export const selectInitiateRequestPickupLocation = ofRequest('pickup_location');
export const selectInitiateRequestReturnLocation = ofRequest('return_location');
/**
 * Derived by a plain function, since an id is a text and compares by value; there is no new object
 * to hold on to. Undefined as long as the request has no pick-up branch.
 */
export const selectInitiateRequestPickupLocationId: Selector<string | undefined> = state =>
  selectInitiateRequestPickupLocation(state)?.id;
/**
 * Stays undefined when the request names no return branch; it does not fall back on the pick-up
 * one.
 */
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
/**
 * False without classes, whereas selectNoRedemptionAllowed is true then. The check is passed to
 * some() directly, so it is also handed the index and the list; a second parameter added to it
 * would receive the index.
 */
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
/** A class that is not sold out, by its code; any other member may hold it too. */
export const selectSingleVehicle = (code: string): Selector<VehicleClass | undefined> =>
  createSelector([selectVehicleClasses], classes =>
    classes.find(
      vehicle =>
        // Classes have empty members too.
        code !== '' &&
        vehicle.status !== VehicleClassStatus.SOLD_OUT &&
        Object.values(vehicle).includes(code),
    ),
  );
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
  /**
   * Comes from getPrepaySaving and is not the difference of the two totals beside it.
   */
  diffPrepay: string;
  paylaterTotalAmount: string;
  prepayTotalAmount: string;
}> = createSelector([selectVehicleClassDetails], carClass => {
  // A gap at any step, from a missing rate to a missing written amount, ends in an empty text. A
  // class that has just a PAYLATER rate written as "£180.00" gives that text for PAYLATER and ''
  // for PREPAY.
  const total = (chargeType: VehicleRate['charge_type']) =>
    findRate(carClass, chargeType)?.price_summary?.estimated_total_view?.format ?? '';
  return {
    diffPrepay: getPrepaySaving(carClass),
    paylaterTotalAmount: total(ChargeTypeConsts.PAYLATER),
    prepayTotalAmount: total(ChargeTypeConsts.PREPAY),
  };
});
export const selectUpgradeCarClassDetails = listAt(
  key('nuvi.session.prax.reservation.upgrade_car_class_details'),
);
/**
 * Kept in the tovo branch, while the classes offered as upgrades come from the prax one, so
 * replacing the booking in the state leaves this flag as it was.
 */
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
  // Read through the selector instead of the path, so that its fallback holds here too: with
  // nothing stored this is already PAYLATER.
  const chargeType = selectReservationChargeType(state);
  // REDEMPTION becomes PAYLATER and PREPAY passes unchanged. The comparison also narrows the type,
  // which lets the result leave REDEMPTION out without a cast.
  return chargeType === ChargeTypeConsts.REDEMPTION ? ChargeTypeConsts.PAYLATER : chargeType;
};
/** In its persistent form. */
export const selectCurrentRates: Selector<StoredRecord<VehicleRate> | undefined> = createSelector(
  [valueAt(key('nuvi.session.prax.reservation.car_class_details.vehicle_rates')), selectChargeType],
  (rates, chargeType) => rates?.find(rate => rate.get('charge_type') === chargeType),
);
/**
 * Extras belong to a rate, so they switch with the charge type; a booking with points gets those
 * of the PAYLATER rate. The rate is in persistent form, hence get() and toPlain(). Without extras
 * the result still has an insurance list that can be filtered, but the other members are absent,
 * hence Partial.
 */
export const selectReservationExtras: Selector<Partial<VehicleExtras>> = createSelector(
  [state => selectCurrentRates(state)?.get('extras')],
  extras => toPlain<VehicleExtras>(extras) ?? { insurance: [] },
);
/** The quantities of the chosen extras, by code. */
export const selectExtras: Selector<Record<string, number>> = createSelector(
  [listAt(key('nuvi.ui.reservations.extras'))],
  extras => Object.fromEntries(extras.map(({ code, quantity }) => [code, quantity])),
);
/**
 * Read from its own member, not worked out from charge_type.
 */
export const selectSessionPrepaySelected = isSetAt(key('nuvi.session.prax.reservation.prepay_selected'));
export const selectReservationVolatileCurrencyIndicator = isSetAt(
  key('nuvi.session.prax.reservation.volatile_currency_indicator'),
);
/**
 * Falls back on USD straight away; the pick-up branch's currency is not consulted.
 */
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
/**
 * forUser supplies the user's region as the second argument, and the branch's country wins over
 * it: for a user in GB a branch in FR gives 'FR', and no branch gives 'GB'. Because of ??, a
 * stored empty text would be kept.
 */
const regionAt = (path: KeyPath<string>): Selector<string> => {
  const read = valueAt(path);
  return forUser((state, region) => read(state) ?? region);
};

/** The user's own region when the booking has no branch. */
export const selectPickupLocationRegion = regionAt(
  key('nuvi.session.prax.reservation.pickup_location.address.country_code'),
);
/**
 * Falls back on the user's region like the pick-up one, not on the pick-up branch's country.
 */
export const selectReturnLocationRegion = regionAt(
  key('nuvi.session.prax.reservation.return_location.address.country_code'),
);
/**
 * The three times are read independently, so one can be present while another is undefined. The
 * UTC form is read for the pick-up alone.
 */
export const selectReservationPickupAndReturnTimes: Selector<{
  pickUpTime?: ClockText;
  returnTime?: ClockText;
  pickUpTimeUtc?: ClockText;
}> = createSelector(
  [
    valueAt(key('nuvi.session.prax.reservation.pickup_time')),
    valueAt(key('nuvi.session.prax.reservation.return_time')),
    valueAt(key('nuvi.session.prax.reservation.pickup_time_utc')),
  ],
  (pickUpTime, returnTime, pickUpTimeUtc) => ({ pickUpTime, returnTime, pickUpTimeUtc }),
);
/**
 * Starts from the same pickup_time as the selector above, not from pickup_time_utc.
 */
export const selectSessionPickupDateTimeStrings: Selector<DateTimeStrings> = dateTimeStringsAt(
  key('nuvi.session.prax.reservation.pickup_time'),
);
export const selectSessionReturnDateTimeStrings: Selector<DateTimeStrings> = dateTimeStringsAt(
  key('nuvi.session.prax.reservation.return_time'),
);

// Contract and what it asks

export const selectSessionContractDetails = plainAt(key('nuvi.session.prax.reservation.contract_details'));
/** The same, an empty record without a contract. */
export const selectContractDetails: Selector<Partial<ContractDetails>> = recordAt(
  key('nuvi.session.prax.reservation.contract_details'),
);
/**
 * False without a contract as well, so the two cases cannot be told apart here;
 * selectSessionContractDetails shows whether there is one.
 */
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
/** The age that the server books with. */
export const selectSessionRenterAge = valueAt(key('nuvi.session.prax.reservation.renter_age'));
/** The renter's answers. */
export const selectSessionAdditionalInformation = listAt(
  key('nuvi.session.prax.reservation.additional_information'),
);
/**
 * With nothing stored this says BUSINESS, just as if it had been chosen. The travelPurpose of
 * selectReservationSession has no such fallback and can be undefined.
 */
export const selectSessionTravelPurpose: Selector<TravelPurpose> = valueAt(
  key('nuvi.session.prax.reservation.travel_purpose'),
  TravelPurposeConstants.BUSINESS,
);
export const selectIsPageLevelAcknowledgement = valueAt(
  key('nuvi.session.prax.reservation.protections_disclosure_acknowledgement_required'),
  false,
);

// The booking as a whole

const noReservation: StoredRecord<Partial<Reservation>> = Map<string, unknown>();

/** In its persistent form. */
export const selectReservationData: Selector<StoredRecord<Partial<Reservation>>> = valueAt(
  key('nuvi.session.prax.reservation'),
  noReservation,
);
/**
 * An empty text without a ticket, whereas the ticketNumber of selectReservationSession is
 * undefined then.
 */
export const selectResTicketNumber = valueAt(key('nuvi.session.prax.reservation.ticket_number'), '');
/**
 * Changing a booking needs an explicit permission: when the eligibility record or its modify part
 * is absent, the answer is false.
 */
export const selectModifyAllowed = valueAt(
  key('nuvi.session.prax.reservation.res_eligibility.modify.allowed'),
  false,
);
/** Written amounts, all empty when cancelling costs nothing. */
export const selectReservationCancelFeeDetails: Selector<{
  cancelationOriginalAmount: string;
  cancelationFeeAmount: string;
  cancelationRefundedAmount: string;
}> = createSelector(
  [listAt(key('nuvi.session.prax.reservation.cancellation_details.cancel_fee_details'))],
  fees => {
    // The first fee that applies decides and later ones are ignored. For a list whose first fee
    // has fee_apply false and whose second has it true, the second is taken; if none applies, fee
    // is undefined and the three texts below are empty.
    const fee = fees.find(({ fee_apply }) => fee_apply);
    // Each amount has its own fallback, so a fee without a refund amount still shows the other
    // two.
    return {
      cancelationOriginalAmount: fee?.original_amount_view?.format ?? '',
      cancelationFeeAmount: fee?.fee_amount_view?.format ?? '',
      cancelationRefundedAmount: fee?.refund_amount_view?.format ?? '',
    };
  },
);
/**
 * Permission and details come from separate members and are not matched here: details can be
 * present while the flag is false, or missing while it is true, so a caller that needs both must
 * check both.
 */
export const selectDeliveryCollectionSession: Selector<{
  deliveryAllowed: boolean;
  collectionAllowed: boolean;
  deliveryDetails?: SiteRule;
  collectionDetails?: SiteRule;
}> = createSelector(
  [
    valueAt(key('nuvi.session.prax.reservation.delivery_allowed'), false),
    valueAt(key('nuvi.session.prax.reservation.collection_allowed'), false),
    recordAt(key('nuvi.session.prax.reservation.delivery_collection')),
  ],
  (deliveryAllowed, collectionAllowed, { delivery, collection }) => ({
    deliveryAllowed,
    collectionAllowed,
    deliveryDetails: delivery,
    collectionDetails: collection,
  }),
);
