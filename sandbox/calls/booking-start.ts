/*
 * Starts a rental, or gives a reservation under modification new terms. The readers in `members`
 * take the body apart, then branches, contract code and rental are checked, and the result becomes
 * the session's `reservation`, with `initiateRequest` beside it for a later change. The session is
 * written after the checks, so a refusal leaves the open reservation as it was. What the earlier
 * reservation hands on depends on whether it is being modified and whether its contract code stays
 * the same.
 */
import type { Reader } from '../core/body';
import { flag, list, oneOf, optional, read, record, text, time } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import { branchRecord, knownBranch, renterAges } from '../data/branches';
import type { Booking } from '../data/reservations';
import type { OpenReservation } from '../data/state';
import { findVehicle } from '../data/vehicles';
import { redeemableDays } from '../session/vehicles';
import { classesIn } from './availability';
import { answersReader, checkContract, knownContract, withAnswers } from './contract-rules';
import { initiateRequestOf } from './open-booking';
import { checkRental } from './rental-rules';

export const bookingStartCalls: CallTable = {
  'POST reservations/initiate': { session: 'member', answer: initiate },
};

/** Prices a rental. While a booked reservation is modified, all that fits the new terms stays. */
function initiate(context: CallContext) {
  const { state, body } = context;
  const given = read(body, members);
  const before = state.session.reservation;

  const rental = {
    pickupBranch: branchId(given.pickup_location_id ?? given.pickup_location?.id, 'pickup_location_id'),
    returnBranch: branchId(given.return_location_id ?? given.return_location?.id, 'return_location_id'),
    pickupTime: given.pickup_time,
    returnTime: given.return_time,
    renterAge: given.renter_age,
  };
  // The flag must agree both ways: two different branches without it are refused, and so is a
  // single branch with it.
  if (given.one_way_rental !== (rental.pickupBranch !== rental.returnBranch)) {
    throw refusal('SANDBOX_REFUSED', 'one_way_rental does not fit the branches');
  }
  const terms = contractTerms(given, before, context);
  checkRental(rental, context);

  // Old choices come first, so that the new rental and terms overwrite them. The terms name
  // `billingNumber` even when it is undefined, which removes the number of another contract.
  const booking: Booking = {
    ...(before?.modifying ? stillFitting(before.booking, rental) : newChoices),
    ...rental,
    ...terms,
  };
  limitRedeemedDays(booking, context);
  state.session.initiateRequest = {
    ...initiateRequestOf(booking),
    booking_agent: given.booking_agent,
    preferred_car_category_code: given.preferred_car_category_code,
    preferred_car_class_codes: given.preferred_car_class_codes,
    product_code: given.product_code,
    renter_age_label: given.renter_age_label,
  };
  // The confirmation number goes on only under modification; a start after a finished booking
  // makes a separate reservation. Delivery and collection stay as long as the contract code does.
  state.session.reservation = {
    booking,
    confirmationNumber: before?.modifying ? before.confirmationNumber : undefined,
    modifying: before?.modifying ?? false,
    upgradesShown: false,
    ...(before?.booking.contractNumber === booking.contractNumber && {
      delivery: before?.delivery,
      collection: before?.collection,
    }),
  };
  return {};
}

/**
 * Names no vehicle class, so one must be chosen again. Bookings made from this share one `extras`
 * object, which has to be replaced, not changed in place.
 */
const newChoices = { chargeType: 'PAYLATER', redeemedDays: 0, extras: {} } as const;

/**
 * Compares as text, so 30 and "30" both match an offered age.
 */
const renterAge: Reader<number> = (value, name) => {
  const age = renterAges.find(option => option.value === String(value));
  if (!age) throw refusal('SANDBOX_REFUSED', value == null ? `${name} is missing` : `${name} is not offered`);
  return Number(age.value);
};

/** A code as a text, or in the record in which the session tells it. */
const coupon: Reader<string | undefined> = (value, name) =>
  typeof value === 'string' ? value || undefined : record({ code: optional(text) })(value, name).code;

const members = {
  pickup_location_id: optional(text),
  return_location_id: optional(text),
  pickup_location: optional(record({ id: text })),
  return_location: optional(record({ id: text })),
  pickup_time: time,
  return_time: time,
  one_way_rental: flag,
  renter_age: renterAge,
  contract_number: optional(text),
  coupons: optional(list(coupon)),
  auth_pin: optional(text),
  travel_purpose: optional(oneOf('BUSINESS', 'LEISURE')),
  additional_information: optional(answersReader),
  // Only remembered, for the next change of the booking.
  booking_agent: optional(text),
  preferred_car_category_code: optional(text),
  preferred_car_class_codes: optional(list(text)),
  product_code: optional(text),
  renter_age_label: optional(text),
};

function branchId(id: string | undefined, name: string): string {
  if (!id) throw refusal('SANDBOX_REFUSED', `${name} is missing`);
  return knownBranch(id).id;
}

/** A promotion comes as a coupon, as a contract or as both, but a booking takes only one code. */
function contractTerms(
  given: ReturnType<typeof read<typeof members>>,
  before: OpenReservation | undefined,
  context: CallContext,
): Pick<Booking, 'contractNumber' | 'travelPurpose' | 'contractAnswers' | 'billingNumber' | 'companyShare'> {
  // The set drops repetitions: "CORP1" as contract and as coupon leaves one code. Empty coupons
  // came out of the reader as undefined and are filtered out.
  const codes = new Set([given.contract_number, ...(given.coupons ?? [])].filter(code => code !== undefined));
  if (codes.size > 1) throw refusal('SANDBOX_REFUSED', 'coupons and contract_number differ');
  const [code] = codes;
  const contract = code === undefined ? undefined : knownContract(code);

  const isOpen = before && (before.modifying || !before.confirmationNumber);
  const sameContract = isOpen && before.booking.contractNumber === code ? before.booking : undefined;
  // Purpose and answers are taken over only under modification. A fresh start must give them
  // again, though it keeps the billing data of an unconfirmed booking with the same code.
  const booked = before?.modifying ? sameContract : undefined;
  const terms = {
    travelPurpose: given.travel_purpose ?? booked?.travelPurpose,
    contractAnswers: withAnswers(given.additional_information ?? [], booked?.contractAnswers ?? [], contract),
  };
  // Checks the merged terms, so a modification need not repeat its answers. The PIN is used here
  // and does not enter the booking.
  if (contract) checkContract(contract, { ...terms, pin: given.auth_pin }, context);
  return {
    ...terms,
    contractNumber: code,
    billingNumber: sameContract?.billingNumber,
    companyShare: sameContract?.companyShare,
  };
}

/** What was chosen for a reservation, without what its new terms rule out. */
function stillFitting(before: Booking, now: Pick<Booking, 'pickupBranch' | 'returnBranch' | 'renterAge'>) {
  const country = knownBranch(now.pickupBranch).place.country;
  // A class that the new pick-up country does not have takes extras, points and payment with it.
  if (!classesIn(country).some(({ code }) => code === before.vehicleClass)) return newChoices;
  const sameBranches = before.pickupBranch === now.pickupBranch && before.returnBranch === now.returnBranch;
  return {
    ...before,
    agreedPrice: sameBranches ? before.agreedPrice : undefined,
    youngRenterFee: before.renterAge === now.renterAge ? before.youngRenterFee : undefined,
  };
}

/** A shorter rental, or one from a branch without points, can have fewer days paid with them. */
function limitRedeemedDays(booking: Booking, context: CallContext): void {
  const vehicle = findVehicle(booking.vehicleClass);
  if (!vehicle || booking.redeemedDays === 0) return;
  const pickup = branchRecord(booking.pickupBranch, context);
  // Only ever lowers the number: 3 days under a new limit of 2 become 2, and 1 day under a limit
  // of 5 stays 1.
  booking.redeemedDays = Math.min(booking.redeemedDays, redeemableDays(vehicle, booking, pickup));
  // With no day left to redeem, the booking must not go on as one paid with points.
  if (booking.redeemedDays === 0) booking.chargeType = 'PAYLATER';
}
