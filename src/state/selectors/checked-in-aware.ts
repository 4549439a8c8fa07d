/*
 * Settles which rental times and charge type count once a check-in exists. The ticket's times are
 * used only if it has a return time and its number equals the booking's; otherwise the booking's
 * times are handed on whole, so the two sources never mix.
 */
import type { ClockText } from '@/client-library/records';
import type { Selector } from '../selecting';
import { createSelector, key, valueAt } from '../selecting';
import { selectCheckInReturnTime, selectConfirmationNumber } from './check-in-session';
import { selectReservationPickupAndReturnTimes } from './reservation-session';

export interface RentalTimes {
  pickUpTime?: ClockText;
  returnTime?: ClockText;
  /**
   * May be undefined even when the ticket is used, since only its return time is tested.
   */
  pickUpTimeUtc?: ClockText;
}

/** Of the booking in the session, or of its check-in ticket, which knows later changes. */
export const selectCheckedInAwarePickReturnTimes: Selector<RentalTimes> = createSelector(
  [
    selectReservationPickupAndReturnTimes,
    valueAt(key('nuvi.session.prax.reservation.confirmation_number'), ''),
    selectConfirmationNumber,
    valueAt(key('nuvi.session.check_in.ticket.pickup_time')),
    selectCheckInReturnTime,
    valueAt(key('nuvi.session.check_in.ticket.pickup_time_utc')),
  ],
  (booked, bookedNumber, ticketNumber, pickUpTime, returnTime, pickUpTimeUtc) =>
    returnTime && ticketNumber === bookedNumber ? { pickUpTime, returnTime, pickUpTimeUtc } : booked,
);

/**
 * Looks at the first rate alone.
 */
export const selectCheckInVehicleChargeType: Selector<string> = valueAt(
  key('nuvi.session.check_in.ticket.car_class_details.vehicle_rates.0.charge_type'),
  '',
);
