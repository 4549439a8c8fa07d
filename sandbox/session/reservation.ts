/*
 * Builds what a client sees of a reservation, from the first choice of a car to a booked one that
 * is being modified. An open reservation holds the booking being edited; its confirmation number
 * leads to the stored one, whose driver, payment and fees are added once it exists. Branch, market
 * and vehicle offer are worked out first, as classes, prices and flags depend on them. The same
 * offer is used to price an upgrade for the state of the conversation.
 */
import type {
  Branch,
  KeyFactsPolicy,
  Policy,
  Reservation,
  ReservationDriver,
  TovoSession,
} from '../../src/client-library/records';
import type { CallContext } from '../core/call';
import { branchRecord } from '../data/branches';
import { findContract } from '../data/contracts';
import type { BookedReservation, Booking, Driver } from '../data/reservations';
import type { OpenReservation } from '../data/state';
import { inUtc, instantOf } from '../data/time';
import { findVehicle } from '../data/vehicles';
import { currencyOf } from './countries';
import { mask, maskEmail } from './masks';
import { convert, money } from './money';
import { spendablePoints } from './points';
import { inBoth } from './prices';
import type { Market } from './pricing';
import { chargesOf, POINTS_PER_DAY, total } from './pricing';
import type { VehicleOffer } from './vehicles';
import {
  offeredClasses,
  upgradeDetails,
  upgradeDifference,
  vehicleClass,
  vehicleDetails,
  vehicleFilters,
} from './vehicles';

/**
 * In milliseconds, the unit in which getTime counts.
 */
const HOUR = 3_600_000;
const CHECK_IN_OPENS_DAYS_AHEAD = 7;

/** The reservation on the user's screen. */
export function reservationRecord(open: OpenReservation, context: CallContext): Reservation {
  // This is the version being edited. While a reservation is modified it can differ from the
  // stored booking that is read below.
  const { booking } = open;
  // Undefined until the reservation is booked, which is what the rest of the method tells the two
  // stages apart by.
  const booked = context.state.reservations[open.confirmationNumber ?? ''];
  const pickup = branchRecord(booking.pickupBranch, context);
  // Made once and shared by the classes, the chosen vehicle and the upgrade, so that their prices
  // rest on the same booking and market.
  const offer = vehicleOffer(open, pickup, context);
  const contract = findContract(booking.contractNumber);
  const vehicle = findVehicle(booking.vehicleClass);
  // The next class up from the chosen one. It is undefined if no class is chosen or the chosen one
  // leads to no other.
  const upgrade = findVehicle(vehicle?.upgradeTo);
  // A booked reservation lists classes and their policies only while it is modified.
  const choosing = !booked || open.modifying;
  // One object is picked as a whole: a booked reservation without a delivery shows none, even if
  // the open one has some.
  const { delivery, collection } = booked ?? open;
  // The filters are derived from this list too, so they are built from an empty one when there is
  // nothing to choose.
  const classes = choosing ? offeredClasses(offer).map(each => vehicleClass(each, offer)) : [];
  // The members of a booked reservation are spread last and would win over equal names above;
  // before booking, spreading undefined adds nothing. Delivery and collection are allowed
  // separately, but delivery_collection appears only if the contract has both. The notice is
  // limited below 24 hours, which includes a pick-up time that has passed.
  return {
    pickup_location: pickup,
    return_location: branchRecord(booking.returnBranch, context),
    pickup_time: booking.pickupTime,
    return_time: booking.returnTime,
    pickup_time_utc: inUtc(booking.pickupTime, pickup.time_zone_id),
    one_way_rental: booking.pickupBranch !== booking.returnBranch,
    renter_age: booking.renterAge,
    car_classes: classes,
    car_classes_filters: vehicleFilters(classes),
    car_class_details: vehicle && vehicleDetails(vehicle, offer),
    upgrade_vehicle_possible: choosing && upgrade !== undefined,
    upgrade_car_class_details: open.upgradesShown && upgrade ? [upgradeDetails(upgrade, offer)] : [],
    charge_type: booking.chargeType,
    prepay_selected: booking.chargeType === 'PREPAY',
    redemption_day_count: booking.redeemedDays,
    coupons: contract
      ? [{ code: contract.details.contract_number, type: contract.details.contract_type }]
      : [],
    contract_details: contract?.details,
    contract_has_additional_benefits: contract?.additionalBenefits ?? false,
    travel_purpose: booking.travelPurpose,
    additional_information: booking.contractAnswers,
    billing_account: booking.billingNumber
      ? { billing_account_number: mask(booking.billingNumber), billing_account_type: 'EXISTING' }
      : undefined,
    delivery_allowed: contract?.delivery !== undefined,
    collection_allowed: contract?.collection !== undefined,
    delivery_collection:
      contract?.delivery && contract.collection
        ? { delivery: contract.delivery, collection: contract.collection }
        : undefined,
    policies: choosing ? reservationPolicies(offer.market.country) : [],
    key_facts_policies: keyFacts,
    highly_recommended_protections: ['MX', 'BR'].includes(offer.market.country) ? ['CDW'] : [],
    protections_disclosure_acknowledgement_required: offer.market.country === 'US',
    volatile_currency_indicator: offer.market.country === 'BR',
    limited_advance_notice_indicator: hoursUntil(booking, pickup, context) < 24,
    analytic_data: { reservation_sub_total: { currencies: subtotals(booking, offer.market) } },
    vehicle_logistics:
      delivery || collection ? { delivery_info: delivery, collection_info: collection } : undefined,
    ...(booked && bookedMembers(open, booked, pickup, offer.market, context)),
  };
}

/** The reservation's part in the state of the conversation. */
export function tovoReservation(context: CallContext): TovoSession['reservation'] {
  // Nothing needs to be open yet: the request and the preselection are kept in the session by
  // themselves, and the members below fall back to false or undefined.
  const { reservation: open, initiateRequest, preSelected } = context.state.session;
  // Passes a missing branch through as undefined, so the lookup runs only with an id.
  const detail = (branch?: { id: string }) => branch && branchRecord(branch.id, context);
  // The request carries shortened branches, while the two members with detail carry the complete
  // records of the same branches.
  return {
    modify: open?.modifying ?? false,
    initiate_request: initiateRequest && {
      ...initiateRequest,
      pickup_location: shortBranch(initiateRequest.pickup_location.id, context),
      return_location: shortBranch(initiateRequest.return_location.id, context),
    },
    pickup_location_with_detail: detail(initiateRequest?.pickup_location),
    return_location_with_detail: detail(initiateRequest?.return_location),
    pre_selected: preSelected,
    upgrade_selected: open?.upgradedFrom !== undefined,
    upgrade_vehicle_price_differences: open && upgradePrice(open, context),
  };
}

/** What a user chose a branch by, without its long lists. */
function shortBranch(id: string, context: CallContext) {
  // Fields are named one by one, so a new field of a branch stays out of the request until it is
  // added here and in the return below.
  const { name, brand, location_type, indicators, address, gps, time_zone_id, additional_data } =
    branchRecord(id, context);
  return { id, name, brand, location_type, indicators, address, gps, time_zone_id, additional_data };
}

/** Where and in which currencies a booking is priced for the user. */
function marketFor(pickup: Branch, { country }: Pick<CallContext, 'country'>): Market {
  // Tax follows the country of the pick-up branch, the shown currency follows the user's country,
  // and payment is in the currency of the branch. Someone browsing from abroad can therefore see
  // one currency and pay in another.
  return {
    country: pickup.address.country_code,
    view: currencyOf(country),
    payment: pickup.currency_code,
  };
}

/** Online check-in opens a week before the pick-up, and is done once. */
export function checkInFlags(reservation: BookedReservation, pickup: Branch, context: CallContext) {
  // Uses the stored booking, so a change of pick-up time that isn't saved yet doesn't affect
  // check-in.
  const hours = hoursUntil(reservation.booking, pickup, context);
  const isCheckedIn = reservation.checkedIn !== undefined;
  // Seven days are 168 hours, and that limit is included: 168 hours ahead is eligible, 169 is not,
  // and neither is the moment of pick-up itself with 0 hours left.
  return {
    universal_check_in_eligible: !isCheckedIn && hours > 0 && hours <= CHECK_IN_OPENS_DAYS_AHEAD * 24,
    universal_check_in_complete: isCheckedIn,
  };
}

/**
 * A ticket exists only after check-in; before that the result is undefined. Confirmation number
 * 1002 would give T1002.
 */
export function ticketNumberOf(confirmationNumber: string, { checkedIn }: BookedReservation) {
  return checkedIn && `T${confirmationNumber}`;
}

/** What the prices of an open reservation's vehicle classes depend on. */
export function vehicleOffer(open: OpenReservation, pickup: Branch, context: CallContext): VehicleOffer {
  const market = marketFor(pickup, context);
  // Looked up only during a modification, since there is no earlier price to compare with
  // otherwise.
  const booked = open.modifying ? context.state.reservations[open.confirmationNumber ?? ''] : undefined;
  // The booked total is priced in the same market as the new choice, so the two can be subtracted.
  // Points buy whole days only: 2999 spendable points at 1000 a day make 2 days. Without a member
  // number affordableDays stays undefined, which differs from a member who can afford 0.
  return {
    booking: open.booking,
    market,
    pickup,
    origin: context.origin,
    bookedTotal: booked && total(chargesOf(booked.booking, market)),
    affordableDays: context.state.session.memberNumber
      ? Math.floor(spendablePoints(open, context) / POINTS_PER_DAY)
      : undefined,
  };
}

function bookedMembers(
  open: OpenReservation,
  booked: BookedReservation,
  pickup: Branch,
  market: Market,
  context: CallContext,
): Partial<Reservation> {
  // Priced from the stored booking and not the edited one, so the payment and the refund don't
  // move while the user tries out changes. The refund is this sum less the cancellation fee.
  const paid = total(chargesOf(booked.booking, market));
  // The booking keeps just the airline's code; its name comes from the list of the pick-up branch.
  const airline = pickup.airline_details.find(({ code }) => code === booked.airline?.code);
  // The payment already made comes first, then the card named for the pick-up. If there is
  // neither, no payment method is shown as selected.
  const paymentId = booked.paidWith?.sessionId ?? booked.cardAtPickup;
  return {
    confirmation_number: open.confirmationNumber,
    ticket_number: ticketNumberOf(open.confirmationNumber ?? '', booked),
    rental_state: booked.pendingConfirmation ? 'PENDING_CONFIRMATION' : 'UPCOMING',
    driver_info: driverRecord(booked.driver),
    airline_info: booked.airline && {
      code: booked.airline.code,
      // Who comes without a flight has a code too, but no airline.
      description: airline?.description ?? '',
      flight_number: booked.airline.flightNumber,
    },
    res_eligibility: { modify: { allowed: booked.mayChange }, cancel: { allowed: booked.mayChange } },
    frictionless_data: checkInFlags(booked, pickup, context),
    selected_payment_method: paymentId === undefined ? undefined : { payment_session_id: paymentId },
    payments: booked.paidWith
      ? [
          {
            amount: inBoth(paid, market).payment,
            card_details: { card_type: booked.paidWith.cardType, number: booked.paidWith.lastFour },
          },
        ]
      : [],
    cancellation_details: booked.cancelFee
      ? {
          cancel_fee_details: [
            {
              fee_apply: true,
              original_amount_view: money(paid, market.view),
              fee_amount_view: money(booked.cancelFee, market.view),
              refund_amount_view: money(paid - booked.cancelFee, market.view),
            },
          ],
        }
      : undefined,
    profile_details: booked.memberNumber
      ? { loyalty_data: { loyalty_number: booked.memberNumber } }
      : undefined,
    collect_new_payment_card_in_modify: open.modifying && open.booking.chargeType === 'PREPAY',
  };
}

function driverRecord({ firstName, lastName, email, phone, wantsOffers }: Driver): ReservationDriver {
  // Both email members get the masked address, so a client can't read the full one from either.
  return {
    first_name: firstName,
    last_name: lastName,
    mask_email_address: maskEmail(email),
    email_address: maskEmail(email),
    phone: { phone_number: mask(phone.number), country_code: phone.countryCode, phone_type: phone.type },
    request_email_promotions: wantsOffers,
  };
}

/**
 * The open booking already has the upgraded class, so the price difference is found by setting the
 * earlier class back in a copy.
 */
function upgradePrice(open: OpenReservation, context: CallContext) {
  const vehicle = findVehicle(open.booking.vehicleClass);
  // Without an upgrade there is nothing to compare, and the member stays undefined.
  if (!open.upgradedFrom || !vehicle) return undefined;
  const pickup = branchRecord(open.booking.pickupBranch, context);
  const offer = vehicleOffer(open, pickup, context);
  // Both levels are copied, because changing the class in place would undo the upgrade in the open
  // booking.
  const before = { ...offer, booking: { ...open.booking, vehicleClass: open.upgradedFrom } };
  return { difference_amount_payment: inBoth(upgradeDifference(vehicle, before), offer.market).payment };
}

/** Before taxes and fees, in the currencies that reports are made in. */
function subtotals(booking: Booking, market: Market) {
  const charges = chargesOf(booking, market);
  // Savings, extras and days paid with points stay in. Three economy days in the US total 10500;
  // less 500 tax and 1000 airport fee, that leaves 9000.
  const subtotal = total(charges) - total(charges, 'TAX', 'FEE');
  // Each currency is converted from the shown one directly, so rounding in one doesn't carry over
  // to the next.
  return ['USD', 'EUR', 'GBP'].map(code => ({
    code,
    amount: money(convert(subtotal, market.view, code), code).amount,
  }));
}

function hoursUntil(booking: Booking, pickup: Branch, { now }: CallContext): number {
  // The pick-up time is a local time without a zone, so it needs the branch's zone to become an
  // instant. The result can be a fraction, and is negative once the time has passed.
  return (instantOf(booking.pickupTime, pickup.time_zone_id).getTime() - now.getTime()) / HOUR;
}

function reservationPolicies(country: string): Policy[] {
  // Starts with no alternate policies; the damage waiver below replaces that empty list by naming
  // the member after the spread.
  const policy = (code: string, description: string, text: string): Policy => ({
    code,
    description,
    policy_text: `<p>${text}</p>`,
    alternate_policies: [],
  });
  return [
    policy('EXO', 'Exotic car policy', 'Drivers of exotic cars are at least 30 years old.'),
    {
      ...policy('CDW', 'Damage waiver', 'You pay nothing for damage to the car.'),
      alternate_policies: [
        { disclosure: 'Conspicuous', policy_text: '<p>Your own insurance may cover damage already.</p>' },
        { disclosure: 'Inconspicuous', policy_text: '<p>The waiver is no insurance.</p>' },
      ],
    },
    policy('LRQ', 'Licence requirements', 'Bring a valid licence.'),
    policy('PYMT', 'Payment', 'Bring a card in your own name.'),
    ...(country === 'US'
      ? [policy('PPD', 'Protection products', 'Protection products are optional. Read before you buy.')]
      : []),
  ];
}

/**
 * Built once when the module loads and shared by all reservation records, so it must not be
 * changed in place. It can call keyFact ahead of its definition because function declarations are
 * hoisted; a const arrow function would fail here.
 */
const keyFacts: KeyFactsPolicy[] = [
  keyFact('TPL', 'Third party', 'PROTECTIONS', 'Damage to others is covered.', { key_facts_included: true }),
  keyFact('CDW', 'Damage waiver', 'PROTECTIONS', 'Damage to the car can be covered.', {
    policy_exclusions: [{ policy_text: '<p>Tyres</p>' }],
  }),
  keyFact('AGE', 'Minimum age', 'MINIMUM_REQUIREMENTS', 'Renters are at least 21 years old.'),
  keyFact('PETS', 'Pets', 'ADDITIONAL', 'Pets are welcome in a clean car.'),
];

function keyFact(
  code: string,
  description: string,
  section: KeyFactsPolicy['key_facts_section'],
  text: string,
  more: Partial<KeyFactsPolicy> = {},
): KeyFactsPolicy {
  // The extra members come last so that they replace the defaults, as with the third party fact,
  // which turns key_facts_included to true.
  return {
    code,
    description,
    policy_text: `<p>${text}</p>`,
    key_facts_section: section,
    key_facts_included: false,
    policy_exclusions: [],
    ...more,
  };
}
