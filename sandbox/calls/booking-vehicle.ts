/*
 * Lets the client look at a vehicle class, choose it, upgrade it, add extras and switch the way of
 * paying. The handlers work on the session's open reservation, which has to be started first, and
 * replace its `booking` by a changed copy instead of altering it. Looking at a class changes
 * nothing, while choosing one resets extras and upgrade; extras, upgrades and the payment switch
 * need a chosen class. The helpers at the end hold the shared checks and refuse by throwing,
 * except `hasPoints`, whose callers decide what too few points mean.
 */
import type { ClassDetailsAnswer, ServiceMessage } from '../../src/client-library/records';
import { count, countInQuery, flag, list, optional, read, record, text } from '../core/body';
import type { CallContext, CallTable } from '../core/call';
import { refusal } from '../core/call';
import { branchRecord, knownBranch } from '../data/branches';
import type { OpenReservation } from '../data/state';
import type { VehicleFacts } from '../data/vehicles';
import { spendablePoints } from '../session/points';
import { POINTS_PER_DAY } from '../session/pricing';
import { vehicleOffer } from '../session/reservation';
import { redeemableDays, vehicleDetails } from '../session/vehicles';
import { classesIn } from './availability';
import { extraStatus } from './extra-rules';
import { chosenVehicle, openReservation } from './open-booking';

/** The car of a booking, its extras, and how it is paid. */
export const bookingVehicleCalls: CallTable = {
  'POST reservations/carClassDetails': { answer: classDetails },
  'POST reservations/selectCarClass': { session: 'member', answer: selectClass },
  'GET reservations/upgrade/rates': { session: 'member', answer: showUpgrades },
  'POST reservations/upgrade/select': { session: 'whole', answer: takeUpgrade },
  'POST reservations/extras/update': { session: 'member', answer: updateExtras },
  'GET reservations/prepay/flop': { session: 'member', answer: turnPayment },
};

function classDetails(context: CallContext): ClassDetailsAnswer & { messages: ServiceMessage[] } {
  const { carClassCode, redemptionDayCount: days = 0 } = read(context.query, {
    carClassCode: text,
    redemptionDayCount: optional(countInQuery),
  });
  const open = openReservation(context);
  const { booking } = open;
  const vehicle = offeredVehicle(carClassCode, open);
  checkRedeemedDays(days, vehicle, open, context);

  // A copy priced as if the class were chosen, so that looking leaves the session alone. Extras
  // count only for the class they were chosen with, since `selectClass` would drop them for
  // another.
  const priced: OpenReservation = {
    ...open,
    booking: {
      ...booking,
      redeemedDays: days,
      extras: vehicle.code === booking.vehicleClass ? booking.extras : {},
    },
  };
  const offer = vehicleOffer(priced, branchRecord(booking.pickupBranch, context), context);
  // Too few points only warn here, and the price still comes; `selectClass` refuses the same
  // request. The refusal is built just for its messages and not thrown.
  return {
    messages: hasPoints(days, open, context)
      ? []
      : refusal('SANDBOX_REFUSED', TOO_FEW_POINTS, { priority: 'WARN' }).messages,
    car_class_details: vehicleDetails(vehicle, offer),
    additional_data: { redemption_day_count: days },
  };
}

function selectClass(context: CallContext) {
  const {
    car_class_code: code,
    prepay_selected: prepay = false,
    redemption_day_count: days = 0,
  } = read(context.body, {
    car_class_code: text,
    prepay_selected: optional(flag),
    redemption_day_count: optional(count),
  });
  const open = openReservation(context);
  const vehicle = offeredVehicle(code, open);
  // Such classes can still be looked at through `classDetails`; they are stopped here, before the
  // booking changes.
  if (vehicle.status === 'SOLD_OUT' || vehicle.status === 'RESTRICTED_AT_RETAIL_RATE') {
    throw refusal('SANDBOX_REFUSED', `${code} cannot be booked`);
  }
  if (prepay && !vehicle.prepay) throw refusal('SANDBOX_REFUSED', `${code} cannot be paid now`);
  if (prepay && days > 0) throw refusal('SANDBOX_REFUSED', 'Days paid with points cannot be paid now too.');
  checkRedeemedDays(days, vehicle, open, context);
  if (!hasPoints(days, open, context)) throw refusal('SANDBOX_REFUSED', TOO_FEW_POINTS);

  // Days and prepayment exclude each other by now, so the order of the cases hides nothing: 2 days
  // give REDEMPTION, 0 days without prepayment PAYLATER.
  open.booking = {
    ...open.booking,
    vehicleClass: code,
    chargeType: prepay ? 'PREPAY' : days > 0 ? 'REDEMPTION' : 'PAYLATER',
    redeemedDays: days,
    extras: {},
  };
  // An upgrade belongs to the class it started from, so a new choice forgets it.
  open.upgradesShown = false;
  open.upgradedFrom = undefined;
  return {};
}

function showUpgrades(context: CallContext) {
  const open = openReservation(context);
  // Called for its refusal: without an upgrade, `upgradesShown` must not be set.
  upgradeOf(open);
  open.upgradesShown = true;
  return {};
}

function takeUpgrade(context: CallContext) {
  const { car_class_code: code } = read(context.body, { car_class_code: text });
  const open = openReservation(context);
  if (upgradeOf(open) !== code) throw refusal('SANDBOX_REFUSED', `${code} is not offered as an upgrade`);
  // Has to come before the next line, which overwrites the class remembered here. Extras and
  // payment stay as chosen.
  open.upgradedFrom = open.booking.vehicleClass;
  open.booking = { ...open.booking, vehicleClass: code };
  return {};
}

function updateExtras(context: CallContext) {
  const { extras: given } = read(context.body, { extras: list(record({ code: text, quantity: count })) });
  const open = openReservation(context);
  chosenVehicle(open);
  // `extraStatus` also throws for an extra that cannot be had in this number, so it runs before
  // the quantity is looked at, even for 0.
  const chosen = given.filter(
    ({ code, quantity }) => extraStatus(code, quantity, 'booking') === 'OPTIONAL' && quantity > 0,
  );
  // The list replaces the former extras as a whole: one that is left out or has quantity 0 is
  // gone, and of a repeated code the last quantity counts.
  open.booking = {
    ...open.booking,
    extras: Object.fromEntries(chosen.map(({ code, quantity }) => [code, quantity])),
  };
  return {};
}

function turnPayment(context: CallContext) {
  const open = openReservation(context);
  if (!chosenVehicle(open).prepay) {
    throw refusal('SANDBOX_REFUSED', 'This vehicle class has only one way to pay.');
  }
  // Not a full circle for points: REDEMPTION turns to PREPAY and then to PAYLATER, and the
  // redeemed days are lost at the first turn.
  const chargeType = open.booking.chargeType === 'PREPAY' ? 'PAYLATER' : 'PREPAY';
  open.booking = { ...open.booking, chargeType, redeemedDays: 0 };
  return {};
}

const TOO_FEW_POINTS = 'You do not have enough points for so many days.';

function offeredVehicle(code: string, { booking }: OpenReservation): VehicleFacts {
  // The country of the pick-up branch alone decides what is offered; the return branch plays no
  // part.
  const offered = classesIn(knownBranch(booking.pickupBranch).place.country);
  const vehicle = offered.find(each => each.code === code);
  if (!vehicle) throw refusal('SANDBOX_REFUSED', `The branch has no vehicle class "${code}".`);
  return vehicle;
}

function upgradeOf(open: OpenReservation): string {
  const { upgradeTo } = chosenVehicle(open);
  if (!upgradeTo) throw refusal('SANDBOX_REFUSED', 'There is no upgrade from this vehicle class.');
  return upgradeTo;
}

function checkRedeemedDays(
  days: number,
  vehicle: VehicleFacts,
  { booking }: OpenReservation,
  context: CallContext,
): void {
  // The limit itself is allowed: with a limit of 3, 3 days pass and 4 are refused. Whether the
  // member has the points is left to `hasPoints`.
  const limit = redeemableDays(vehicle, booking, branchRecord(booking.pickupBranch, context));
  if (days > limit) {
    throw refusal('SANDBOX_REFUSED', `Points can pay for at most ${limit} days of this rental.`);
  }
}

function hasPoints(days: number, open: OpenReservation, context: CallContext): boolean {
  return days * POINTS_PER_DAY <= spendablePoints(open, context);
}
