/*
 * Turns stored reservations, rental agreements and receipts into the trip and invoice records of
 * the client library. Each function takes one stored item and the call context, which supplies the
 * state, the origin for images and what branch records need. The lists of trips copy names, times
 * and branches, while the invoice prices its booking again through chargesOf and splits the result
 * between driver and company. Nothing here writes to the state.
 */
import type {
  CurrentTrip,
  Invoice,
  PastTrip,
  PaymentLine,
  RetrievedTrips,
  UpcomingTrip,
} from '../../src/client-library/records';
import type { CallContext } from '../core/call';
import { branchRecord } from '../data/branches';
import { findContract } from '../data/contracts';
import type { Receipt, RentalAgreement } from '../data/rentals';
import type { BookedReservation } from '../data/reservations';
import { findVehicle } from '../data/vehicles';
import { ticketMarket } from './check-in';
import { money } from './money';
import { priceSummary } from './prices';
import { chargesOf, splitByPayer, total } from './pricing';
import { isReturnNear, vehicleRecord } from './rental';
import { checkInFlags } from './reservation';
import { vehicleImage } from './vehicles';

/** A reservation in the lists of trips. */
export function upcomingTrip(
  number: string,
  reservation: BookedReservation,
  context: CallContext,
): UpcomingTrip {
  // Delivery comes before pick-up of the renter if a reservation has both. A class that isn't
  // found gives an empty model text.
  const { booking, driver, delivery, renterPickup } = reservation;
  // Kept in a variable because the check-in flags depend on the same branch record.
  const pickup = branchRecord(booking.pickupBranch, context);
  return {
    confirmation_number: number,
    customer_first_name: driver.firstName,
    customer_last_name: driver.lastName,
    pickup_time: booking.pickupTime,
    return_time: booking.returnTime,
    pickup_location: pickup,
    return_location: branchRecord(booking.returnBranch, context),
    vehicle_details: {
      make_model_or_similar_text: findVehicle(booking.vehicleClass)?.model ?? '',
      images: [{ name: 'SideProfile', ...vehicleImage(booking.vehicleClass ?? '', context.origin) }],
    },
    method_of_pickup: delivery ? { type: 'DELIVER' } : renterPickup && { type: 'PICK_UP' },
    frictionless_data: checkInFlags(reservation, pickup, context),
  };
}

/** What a check-in may have changed of a trip. */
export function checkInData(
  { checkedIn }: BookedReservation,
  { origin }: CallContext,
): RetrievedTrips['upcoming'][number]['check_in_data'] {
  const vehicle = findVehicle(checkedIn?.booking.vehicleClass);
  // There is nothing to report before check-in, nor when the class chosen there is unknown.
  // Otherwise time and class come from the booking as checked in, not from the reserved one.
  if (!checkedIn || !vehicle) return undefined;
  return {
    pickup_time: checkedIn.booking.pickupTime,
    car_class_details: {
      image: vehicleImage(vehicle.code, origin),
      make_model_or_similar_text: vehicle.model,
    },
  };
}

/**
 * One number serves as both ticket and agreement number. Check-in eligibility is fixed at false
 * here, whereas upcomingTrip works it out from the reservation.
 */
export function currentTrip(number: string, rental: RentalAgreement, context: CallContext): CurrentTrip {
  const { booking, driver } = rental;
  return {
    ticket_number: number,
    rental_agreement_number: number,
    customer_first_name: driver.firstName,
    customer_last_name: driver.lastName,
    pickup_time: booking.pickupTime,
    return_time: booking.returnTime,
    pickup_location: branchRecord(booking.pickupBranch, context),
    return_location: branchRecord(booking.returnBranch, context),
    vehicle_details: vehicleRecord(rental),
    within24_hrs_of_return_time: isReturnNear(rental, context),
    confirm_modify: rental.changeOnline,
    rental_return_confirmed: rental.returnConfirmed,
    after_hours_return_selected: rental.afterHoursReturn,
    one_way_rental: booking.pickupBranch !== booking.returnBranch,
    frictionless_data: { universal_check_in_eligible: false },
  };
}

/**
 * The last name comes from the member the receipt points to and is empty if the state has no such
 * member. Make and model come from the receipt's own vehicle, not from the list of classes.
 */
export function pastTrip(invoiceNumber: string, receipt: Receipt, context: CallContext): PastTrip {
  const { booking, vehicle } = receipt;
  return {
    customer_last_name: context.state.members[receipt.memberNumber]?.lastName ?? '',
    pickup_time: booking.pickupTime,
    return_time: booking.returnTime,
    rental_agreement_number: receipt.agreementNumber,
    invoice_number: invoiceNumber,
    vehicle_details: { make: vehicle.make, model: vehicle.model },
    pickup_location: branchRecord(booking.pickupBranch, context),
    return_location: branchRecord(booking.returnBranch, context),
  };
}

export function invoice(receipt: Receipt, context: CallContext): Invoice {
  const { booking, odometer } = receipt;
  const member = context.state.members[receipt.memberNumber];
  // The branch of pickup decides the market, and with it the currency in which the invoice states
  // its totals.
  const market = ticketMarket(branchRecord(booking.pickupBranch, context));
  const charges = chargesOf(booking, market);
  // Only charges whose payer is BILLTO count as the company's; the driver's payment is the total
  // minus this sum. With a total of 118.00 and 60.00 for the company, the driver pays 58.00.
  const byCompany = total(splitByPayer(booking, charges).filter(({ payer }) => payer === 'BILLTO'));
  // Sums just these two charge types. A sum of zero leaves the savings out of the invoice.
  const savings = total(charges, 'SAVINGS', 'KPLUS_REDEMPTION_SAVINGS');
  const vehicleClass = findVehicle(booking.vehicleClass)?.name ?? '';
  const { payment_line_items: lines } = priceSummary(charges, market);
  // Amounts are held in minor units, so 11800 stands for 118.00 until it is formatted here.
  const amount = (minor: number) => money(minor, market.payment);
  // Overwrites the status on a copy and keeps the other fields of the line. It is applied to the
  // lines of the vehicle rate, so equipment, coverage, taxes and fees keep their own status.
  const hidden = (line: PaymentLine): PaymentLine =>
    receipt.hiddenRates ? { ...line, status: 'HIDDEN' } : line;
  // The order of the spread matters: fields of vehicleRecord replace the class names above it, and
  // the odometer fields below replace any of its own. Readings of 12000 and 12350 give a distance
  // of 350.
  return {
    customer_first_name: member?.firstName ?? '',
    pickup_time: booking.pickupTime,
    membership_number: receipt.memberNumber,
    contract_name: findContract(booking.contractNumber)?.details.contract_name,
    customer_address: {
      street_addresses: (member?.address.street_addresses ?? []).filter(Boolean),
      city: member?.address.city ?? '',
      postal: member?.address.postal,
    },
    vehicle_details: {
      vehicle_class_driven: vehicleClass,
      vehicle_class_charged: vehicleClass,
      ...vehicleRecord(receipt),
      starting_odometer: String(odometer.start),
      ending_odometer: String(odometer.end),
      distance_traveled: String(odometer.end - odometer.start),
      distance_unit: 'miles',
    },
    payment_details: [
      { payment_method: receipt.card.type, masked_credit_card_number: `•••• ${receipt.card.lastFour}` },
    ],
    price_summary: {
      estimated_total_view: amount(total(charges)),
      estimated_total_savings_view: savings === 0 ? undefined : amount(savings),
      estimated_driver_payment: amount(total(charges) - byCompany),
      estimated_bill_to_payment: byCompany > 0 ? amount(byCompany) : undefined,
      currency_code: market.payment,
      payment_line_items: {
        VEHICLE_RATE: lines.VEHICLE_RATE.map(hidden),
        EQUIPMENT: lines.EQUIPMENT,
        COVERAGE: lines.COVERAGE,
        // Receipts have one list for taxes and fees.
        FEE: [...lines.TAX, ...lines.FEE],
      },
    },
  };
}
