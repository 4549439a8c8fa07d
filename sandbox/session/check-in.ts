/*
 * Turns an open check-in into the records the app shows: the driver, the card, the policies and
 * the ticket with its price. Two sources meet here. The progress holds the booking as the renter
 * is changing it, while the stored reservation supplies what was agreed and what an earlier
 * check-in left behind. checkInRecord reads both from the state and passes them down, together
 * with the pick-up branch, which decides the currency of the ticket. The functions build new
 * records and write nothing back. Some of them are exported on their own, such as ticketVehicle,
 * which needs just bookings, a market and an offer.
 */
import type {
  Branch,
  CheckIn,
  CheckInDriver,
  CheckInPolicyCode,
  CheckInTicket,
  PaymentDetail,
  ServiceMessage,
  TicketUpgrade,
  TicketVehicle,
  TovoSession,
} from '../../src/client-library/records';
import type { CallContext } from '../core/call';
import { branchRecord } from '../data/branches';
import { findContract } from '../data/contracts';
import type {
  BookedReservation,
  Booking,
  CheckInCard,
  CheckInProgress,
  TicketDriver,
} from '../data/reservations';
import type { OpenCheckIn } from '../data/state';
import { dayOf, inUtc, rentalDays } from '../data/time';
import type { Offer } from '../data/vehicles';
import { extras, findVehicle } from '../data/vehicles';
import { mask, maskEmail, maskWords } from './masks';
import { money } from './money';
import type { TicketBookings } from './prices';
import { extraRecords, ticketSummary } from './prices';
import type { Market } from './pricing';
import { chargesOf, POINTS_PER_DAY, total } from './pricing';
import { ticketNumberOf } from './reservation';
import { mileageInfo, vehicleFeatures, vehicleImage } from './vehicles';

/** The online check-in on the user's screen. */
export function checkInRecord(
  { confirmationNumber, progress }: OpenCheckIn,
  context: CallContext,
): CheckIn | undefined {
  // The open check-in names its reservation only by number. If the state no longer holds that
  // number, the session simply has no check-in record.
  const reservation = context.state.reservations[confirmationNumber];
  if (!reservation) return undefined;

  // The branch is taken from the booking in progress and not from the stored reservation, so the
  // addenda, currency and time zone follow the booking that the ticket prices.
  const pickup = branchRecord(progress.booking.pickupBranch, context);
  const european = pickup.address.country_region === 'EU';
  return {
    analytics_process_scenario: european ? 'Digital signature' : undefined,
    national_id_required: progress.nationalIdMissing,
    young_renter_fee_modal: progress.youngRenterFeeToAccept ? 'SHOW_MODAL' : '',
    european_country: european,
    local_addendum: {
      rental_local_addenda: pickup.branch_local_addenda.map(addendum => addendum.display_text).join(''),
    },
    policies,
    available_payment_method: progress.card && {
      payment_detail: paymentDetail(progress.card),
      payment_method_from_profile: progress.card.fromProfile,
    },
    driver_info: progress.driver && driverRecord(progress.driver, progress, context),
    ticket: ticketRecord(confirmationNumber, reservation, progress, pickup, context),
  };
}

export function paymentDetail(card: CheckInCard): PaymentDetail {
  return {
    payment_type: card.paymentType,
    payment_reference_id: card.id,
    payment_session_id: card.sessionId ?? '',
    card_type: card.type,
    masked_number: card.lastFour,
    expiration_date: card.expirationDate,
  };
}

/** The check-in's part in the state of the conversation. */
export function tovoCheckIn({ state }: CallContext): TovoSession['check_in'] {
  // Whether the renter is checked in is read from the stored reservation, since the progress alone
  // doesn't tell. The declined protections are found by filtering the list of extras, so they come
  // in the order of that list and a code unknown to it drops out.
  const { checkIn } = state.session;
  if (!checkIn) return undefined;
  return {
    flags: { checked_in: state.reservations[checkIn.confirmationNumber]?.checkedIn !== undefined },
    declined_protections: extras
      .filter(({ code }) => checkIn.progress.declinedProtections.includes(code))
      .map(({ code, name }) => ({ code, name })),
  };
}

/** Tickets know only the currency of the pick-up branch. */
export function ticketMarket(pickup: Branch): Market {
  // View and payment must be the same currency here. ticketSummary writes its totals in the
  // payment currency without converting them, which is right only as long as both are equal.
  return { country: pickup.address.country_code, view: pickup.currency_code, payment: pickup.currency_code };
}

/** The vehicle of a check-in or rental ticket with its price. */
export function ticketVehicle(
  bookings: TicketBookings,
  market: Market,
  offer: Offer,
  origin: string,
): TicketVehicle {
  const { now } = bookings;
  const vehicle = findVehicle(now.vehicleClass);
  // Without a known class there is neither a name nor a price to show, so this stops with an error
  // instead of returning half a ticket.
  if (!vehicle) throw new Error(`A ticket needs a vehicle class, not "${now.vehicleClass}"`);
  // With no redeemed days both point fields come to 0, which "|| undefined" turns into a missing
  // value. Each charge type other than PREPAY, redemption included, is reported as PAYLATER.
  return {
    code: vehicle.code,
    name: vehicle.name,
    make_model_or_similar_text: vehicle.model,
    image: vehicleImage(vehicle.code, origin),
    features: vehicleFeatures(vehicle),
    mileage_info: mileageInfo(vehicle, market.view),
    redemption_day_count: now.redeemedDays || undefined,
    loyalty_points_used: now.redeemedDays * POINTS_PER_DAY || undefined,
    vehicle_rates: [
      {
        charge_type: now.chargeType === 'PREPAY' ? 'PREPAY' : 'PAYLATER',
        price_summary: ticketSummary(bookings, market, offer),
        extras: extraRecords(now, market, offer),
      },
    ],
  };
}

function ticketRecord(
  confirmationNumber: string,
  reservation: BookedReservation,
  progress: CheckInProgress,
  pickup: Branch,
  context: CallContext,
): CheckInTicket {
  const { booking } = progress;
  // A booking without a known contract leaves this undefined. The ticket then counts as OTHER and
  // has no contract details.
  const contract = findContract(booking.contractNumber)?.details;
  const market = ticketMarket(pickup);
  // The price compares three bookings. "before" is the one from the last completed check-in, or
  // the reserved one if there was none, so a second check-in shows only what it changes itself.
  // "reserved" stays the original booking, because a prepaid amount is worked out from it.
  return {
    confirmation_number: confirmationNumber,
    ticket_number: ticketNumberOf(confirmationNumber, reservation),
    messages: conditions(progress, context),
    line_of_business: contract?.contract_type === 'CORPORATE' ? 'CORPORATE' : 'OTHER',
    loyalty_redemption_customer: booking.redeemedDays > 0,
    contract_details: contract && { contract_name: contract.contract_name },
    driver_info: { first_name: reservation.driver.firstName, last_name: reservation.driver.lastName },
    pickup_time: booking.pickupTime,
    return_time: booking.returnTime,
    pickup_time_utc: inUtc(booking.pickupTime, pickup.time_zone_id),
    pickup_location: withColons(pickup),
    return_location: withColons(branchRecord(booking.returnBranch, context)),
    method_of_pickup: methodOfPickup(reservation),
    debit_card_allowed: market.country === 'US',
    no_additional_debit_card_policy_requirements: false,
    incomplete_rental_allow_cancel: reservation.mayChange,
    incomplete_rental_allow_modify: reservation.mayChange,
    next_upgrade_car_class: upgradeRecord(reservation, progress, market, context.origin),
    car_class_details: ticketVehicle(
      {
        now: booking,
        before: reservation.checkedIn?.booking ?? reservation.booking,
        reserved: reservation.booking,
      },
      market,
      'check-in',
      context.origin,
    ),
  };
}

function methodOfPickup({ delivery, renterPickup }: BookedReservation): CheckInTicket['method_of_pickup'] {
  // Delivery wins if a reservation has both. With neither, the result is undefined and the ticket
  // names no method.
  if (delivery) {
    // The empty defaults have to stand before the spread, so that they fill only the gaps and
    // whatever the delivery address holds replaces them.
    return {
      type: 'DELIVER',
      address: { street_addresses: [], city: '', country_code: '', ...delivery.address },
    };
  }
  return renterPickup && { type: 'PICK_UP', address: renterPickup };
}

/** The better class on offer. Once it is taken, the record leads back to the class before. */
function upgradeRecord(
  { checkIn }: BookedReservation,
  { booking, upgradedFrom }: CheckInProgress,
  market: Market,
  origin: string,
): TicketUpgrade | undefined {
  const vehicle = findVehicle(checkIn.upgradeTo);
  if (!vehicle) return undefined;
  // Prices the whole booking again with another class and leaves all else as it is, so the
  // difference between two results comes from the class alone, including whatever charges depend
  // on it.
  const priceWith = (vehicleClass: string | undefined) =>
    total(chargesOf({ ...booking, vehicleClass } satisfies Booking, market, { offer: 'check-in' }));
  const upgraded = priceWith(vehicle.code);
  // After the upgrade is taken, the booking may already carry the better class. The class before
  // it must then come from upgradedFrom, or both prices would be equal and the difference 0.
  const before = priceWith(upgradedFrom ?? booking.vehicleClass);
  const days = rentalDays(booking.pickupTime, booking.returnTime);
  // The difference is spread over the rental days and rounded to whole minor units: 18000 against
  // 15000 over 3 days gives 1000, shown as 10.00 a day. The total beside it is for the whole
  // rental.
  return {
    car_class_code: vehicle.code,
    name: vehicle.name,
    make_model_or_similar_text: vehicle.model,
    image: vehicleImage(vehicle.code, origin),
    undo_upgrade_car_class_code: upgradedFrom,
    estimated_daily_rate_out_of_pocket_difference: money(
      Math.round((upgraded - before) / days),
      market.payment,
    ),
    rental_total_including_upgraded_car_class: money(upgraded, market.payment),
  };
}

/** What the renter still has to settle. These messages come with a successful answer. */
export function conditions(
  { driver, nationalIdMissing }: CheckInProgress,
  { now }: Pick<CallContext, 'now'>,
): ServiceMessage[] {
  // Both messages can appear together, the licence first. As long as no driver is known there is
  // no licence message, but a missing ID is still reported.
  return [
    ...(driver && isExpired(driver, now)
      ? [{ code: 'TOVO_PROFILE_LICENSE_IS_EXPIRED', message: 'Your licence has expired.' }]
      : []),
    ...(nationalIdMissing
      ? [{ code: 'TOVO_NATIONAL_ID_MISSING', message: 'Please add a passport or an ID card.' }]
      : []),
  ];
}

function isExpired({ license }: TicketDriver, now: Date): boolean {
  // Days written as year, month and day sort correctly as text, so no parsing is needed. A licence
  // whose date is today already counts as expired, and one without a date never does.
  return license.expirationDate !== undefined && license.expirationDate <= dayOf(now);
}

function driverRecord(
  driver: TicketDriver,
  { booking, nationalIds, nationalIdMissing }: CheckInProgress,
  { now }: CallContext,
): CheckInDriver {
  const { license, address } = driver;
  // A driver who has to prove who they are sees only parts of what is on file.
  const text = (value?: string) => (nationalIdMissing && value ? maskWords(value) : value);
  // The licence number, email and phone numbers are masked in each case, the fields that go
  // through text() only while an ID is missing: "2030-05-31" then becomes "••••-••-••". Both
  // expiry flags are worked out from the stored date, as masked text could not be compared. A
  // licence that ends on the day of return counts as expiring during the reservation.
  return {
    first_name: driver.firstName,
    last_name: driver.lastName,
    profile: { basic_profile: { first_name: driver.firstName, last_name: driver.lastName } },
    license_profile: {
      license_number: mask(license.number),
      country_code: license.countryCode,
      country_subdivision_code: license.subdivisionCode,
      date_of_birth: text(license.birthDate),
      license_issue_date: text(license.issueDate),
      license_expiration_date: text(license.expirationDate),
      expired: isExpired(driver, now),
      expires_during_reservation:
        license.expirationDate !== undefined && license.expirationDate <= booking.returnTime.slice(0, 10),
      do_not_rent_indicator: false,
    },
    address_profile: address && {
      ...address,
      country_subdivision_code: text(address.country_subdivision_code),
      postal: text(address.postal),
    },
    contact_profile: {
      email: maskEmail(driver.email),
      phones: driver.phones.map(phone => ({ ...phone, phone_number: mask(phone.phone_number) })),
    },
    national_ids: nationalIds,
  };
}

/** Inside tickets opening times are written "08:00". */
function withColons(branch: Branch): Branch {
  // Only text of exactly four digits is changed: "0830" becomes "08:30", while "08:30" stays as it
  // is. The branch is copied down to the single times, so the record passed in keeps its own
  // format.
  const time = (text: string) => text.replace(/^(\d\d)(\d\d)$/, '$1:$2');
  return {
    ...branch,
    hours: branch.hours.map(({ type, days }) => ({
      type,
      days: days.map(day => ({
        ...day,
        open_close_times: day.open_close_times.map(times => ({
          open_time: time(times.open_time),
          close_time: time(times.close_time),
        })),
      })),
    })),
  };
}

/**
 * The Record type makes the compiler demand a text for each policy code. The order here is also
 * the order in which the policies are listed.
 */
const policyTexts: Record<CheckInPolicyCode, string> = {
  CIPT: 'Bring your licence and a card in your own name.',
  WSCI: 'Skip the counter: your car is waiting for you.',
  REQ3: 'Your card is charged when you return the car. A deposit of 200 is held until then.',
  REQ4: 'We could not check your debit card. Please bring a second card to the counter.',
  REQ5: 'Your company pays a part. Please bring a card for the rest.',
  CISA: 'You agree to receive messages about this rental.',
};

/**
 * Built once when the module loads and shared by all check-in records, so nobody may change the
 * list in place. The cast is needed because Object.keys returns plain strings.
 */
const policies = (Object.keys(policyTexts) as CheckInPolicyCode[]).map(code => ({
  code,
  policy_text: `<p>${policyTexts[code]}</p>`,
}));
