import type { InitiateRequest } from '../../src/client-library/records';
import type { CallContext } from '../core/call';
import { refusal } from '../core/call';
import type { BookedReservation, Booking } from '../data/reservations';
import type { OpenReservation } from '../data/state';
import type { VehicleFacts } from '../data/vehicles';
import { findVehicle } from '../data/vehicles';

/** What the calls of a booking start from. Those that come out of order are told that the session has ended. */

export function shownReservation({ state }: Pick<CallContext, 'state'>): OpenReservation {
  return state.session.reservation ?? outOfOrder('Start a reservation first.');
}

/** A booked reservation changes only while it is being modified. */
export function openReservation(context: Pick<CallContext, 'state'>): OpenReservation {
  const open = shownReservation(context);
  return open.confirmationNumber && !open.modifying
    ? outOfOrder('This reservation is booked already.')
    : open;
}

export function chosenVehicle({ booking }: OpenReservation): VehicleFacts {
  return findVehicle(booking.vehicleClass) ?? outOfOrder('Choose a vehicle class first.');
}

/** The number and record of the reservation on the screen, which must be a booked one. */
export function shownBooked(context: Pick<CallContext, 'state'>): {
  open: OpenReservation;
  number: string;
  booked: BookedReservation;
} {
  const open = shownReservation(context);
  const number = open.confirmationNumber ?? '';
  const booked = context.state.reservations[number] ?? outOfOrder('This reservation is not booked yet.');
  return { open, number, booked };
}

/** The request that would start this booking. */
export function initiateRequestOf(booking: Booking): InitiateRequest {
  const { contractNumber: code } = booking;
  return {
    pickup_location: { id: booking.pickupBranch },
    return_location: { id: booking.returnBranch },
    pickup_time: booking.pickupTime,
    return_time: booking.returnTime,
    renter_age: booking.renterAge,
    one_way_rental: booking.pickupBranch !== booking.returnBranch,
    ...(code && { contract_number: code, coupons: [{ code }] }),
    travel_purpose: booking.travelPurpose,
    additional_information: booking.contractAnswers,
  };
}

function outOfOrder(message: string): never {
  throw refusal('409', message);
}
