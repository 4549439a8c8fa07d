/*
 * Describes rentals that have already started: the ones a user looked up, and the one whose ticket
 * is open. Both are read from the state by ticket number, and both use the same test for whether
 * the return can be confirmed. A new return that the user is trying out is laid over the stored
 * booking for display and pricing, without changing the stored rental.
 */
import type { LookupRental, Rental, RentalTicket } from '../../src/client-library/records';
import type { CallContext } from '../core/call';
import { branchRecord } from '../data/branches';
import { findContract } from '../data/contracts';
import type { RentalAgreement } from '../data/rentals';
import type { Booking } from '../data/reservations';
import type { OpenRental } from '../data/state';
import { addDays, rentalDays, wallClock, withOffset } from '../data/time';
import { ticketMarket, ticketVehicle } from './check-in';
import { threeLetterCode } from './countries';
import { mask, maskEmail } from './masks';

/** What was looked up, and the rental that is open. */
export function rentalRecord(open: OpenRental, context: CallContext): Rental {
  // The state holds rentals by number, while the open rental keeps just the numbers, so each
  // record is built from the present data of the rental.
  const { rentals } = context.state;
  const ticket = rentals[open.ticket ?? ''];
  // A number that was found but has no rental in the state is left out of lookup_rentals. The
  // ticket needs both an open number and a stored rental, whereas rental_agreement needs the
  // number alone.
  return {
    is_verified_rental: open.verified,
    lookup_rentals: open.found.flatMap(number => {
      const rental = rentals[number];
      return rental ? [lookupRecord(number, rental, context)] : [];
    }),
    rental_search_criteria: open.searchedFor && {
      first_name: open.searchedFor.firstName,
      last_name: open.searchedFor.lastName,
      email_address: open.searchedFor.email,
      phone: open.searchedFor.phone === undefined ? undefined : { phone_number: open.searchedFor.phone },
    },
    rental_agreement: open.ticket ? { rental_agreement_identifer: open.ticket } : undefined,
    rental_duration_shortened: open.shortened,
    ticket: ticket && open.ticket ? ticketRecord(open.ticket, ticket, open.newReturn, context) : undefined,
  };
}

/** A return can be confirmed once, from the day before it is due. */
export function canConfirmReturn(rental: RentalAgreement, context: CallContext): boolean {
  // All three conditions must hold. Since returnConfirmed is one of them, confirming a return
  // closes this off for good unless that flag is reset.
  return rental.changeOnline && !rental.returnConfirmed && isReturnNear(rental, context);
}

/**
 * There is no lower limit, so an overdue return counts as near too.
 */
export function isReturnNear({ booking }: RentalAgreement, context: CallContext): boolean {
  // Today is taken at the branch where the car is returned, as the date there can differ from the
  // one at the server or the pick-up.
  const today = wallClock(context.now, branchRecord(booking.returnBranch, context).time_zone_id).slice(0, 10);
  // Only dates count, not hours. A return due on 2025-06-16 at any time is near from the start of
  // 2025-06-15, because adding one day to that date gives the 16th.
  return booking.returnTime.slice(0, 10) <= addDays(today, 1);
}

/**
 * The short form for search results. It masks the email and phone of the driver, and takes the
 * times from the stored booking, since a new return belongs to the open ticket alone.
 */
function lookupRecord(number: string, rental: RentalAgreement, context: CallContext): LookupRental {
  const { booking, driver } = rental;
  return {
    rental_agreement_identifier: number,
    renter: {
      first_name: driver.firstName,
      last_name: driver.lastName,
      email_address: maskEmail(driver.email),
      phone: { phone_number: mask(driver.phone.number) },
    },
    length_of_rental: {
      pick_up_date_time: booking.pickupTime,
      estimated_return_date_time: booking.returnTime,
      receiving_location: {
        branch: booking.returnBranch,
        branch_name: branchRecord(booking.returnBranch, context).name,
      },
    },
    vehicle: {
      latest_fleet_vehicle: { vehicle_asset: { registration_plate: { number: rental.vehicle.plate } } },
    },
    after_hours_return: rental.afterHoursReturn,
    allowed_to_confirm_rental: canConfirmReturn(rental, context),
    confirm_modify: rental.changeOnline,
  };
}

/**
 * Times, places and price follow the new return if there is one, but canConfirmReturn gets the
 * stored rental and so still judges the return that was agreed.
 */
function ticketRecord(
  number: string,
  rental: RentalAgreement,
  newReturn: OpenRental['newReturn'],
  context: CallContext,
): RentalTicket {
  // A copy, so that trying out another branch or time leaves the rental in the state untouched.
  const now: Booking = newReturn
    ? { ...rental.booking, returnBranch: newReturn.branch, returnTime: newReturn.time }
    : rental.booking;
  const pickup = branchRecord(now.pickupBranch, context);
  const returned = branchRecord(now.returnBranch, context);
  const contract = findContract(now.contractNumber)?.details;
  // The stored booking serves both as the state before the change and as what was reserved, so the
  // vehicle can be priced against it. Without a new return all three are the same object.
  const vehicle = ticketVehicle(
    { now, before: rental.booking, reserved: rental.booking },
    ticketMarket(pickup),
    'booking',
    context.origin,
  );
  // The date has the year first: 2027-08 gives the year 2027 and the month 08. The defaults keep
  // both values strings if a part is absent.
  const [expirationYear = '', expirationMonth = ''] = rental.card.expirationDate.split('-');
  // The longest duration is counted from the pick-up to latestReturn, so it doesn't move with a
  // new return. The farthest return time does take the time zone of the newly chosen branch.
  return {
    ticket_number: number,
    pickup_time: now.pickupTime,
    return_time: now.returnTime,
    pickup_location: pickup,
    return_location: returned,
    one_way_rental: now.pickupBranch !== now.returnBranch,
    assign_vehicle: vehicleRecord(rental),
    allowed_to_confirm_rental: canConfirmReturn(rental, context),
    return_confirmed: rental.returnConfirmed,
    after_hours_return_selected: rental.afterHoursReturn,
    farthest_allowed_return_time: withOffset(rental.latestReturn, returned.time_zone_id),
    max_rental_duration_in_days: rentalDays(now.pickupTime, rental.latestReturn),
    loyalty_redemption_customer: now.redeemedDays > 0,
    driver_info: {
      first_name: rental.driver.firstName,
      last_name: rental.driver.lastName,
      address: {
        country_subdivision_code: rental.address.country_subdivision_code,
        country_code: threeLetterCode(rental.address.country_code),
      },
    },
    contract_details: contract && { contract_name: contract.contract_name, hide_contract_name: false },
    payments: [
      {
        card_details: {
          payment_type: 'CREDIT_CARD',
          card_type: rental.card.type,
          last_four_digits: rental.card.lastFour,
          expiration_month: expirationMonth,
          expiration_year: expirationYear,
        },
      },
    ],
    car_class_details: {
      ...vehicle,
      // Here the estimated total is the renter's part alone.
      vehicle_rates: vehicle.vehicle_rates.map(rate => ({
        ...rate,
        price_summary: {
          ...rate.price_summary,
          estimated_total_view: rate.price_summary.renter_subtotal_view,
          estimated_total_payment: rate.price_summary.renter_subtotal_view,
        },
      })),
    },
  };
}

/**
 * Asks for no more than the vehicle of a rental, so a caller needs no whole agreement. The plate
 * is renamed for the client, and other vehicle fields are left out.
 */
export function vehicleRecord({ vehicle }: Pick<RentalAgreement, 'vehicle'>) {
  const { make, model, color, plate } = vehicle;
  return { make, model, color, license_plate: plate };
}
