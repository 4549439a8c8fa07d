import { isPickupBranchKept } from '@/services/booking/terms';
import { globalState } from '@/state/global-store';
import { selectSessionRental } from '@/state/selectors/profile-session';
import { selectReservationSession } from '@/state/selectors/reservation-view';
import { checkInAlert, cmReturnReminder, pickupReminder, type Reminder } from './reminders';

/**
 * What the reminders of a trip are, now that it has changed: as far as they say the same as before, if they are meant for
 * the same time. The others lead to a branch, which may be another one.
 */
export function findStandingReminders(tripIdentifier: string): (Reminder | null)[] {
  const state = globalState();
  const booking = selectReservationSession(state);
  const { confirmationNumber, pickUpTime, locationDetails, driverInfo } = booking;
  if (confirmationNumber === tripIdentifier && pickUpTime && locationDetails) {
    const trip = {
      confirmation_number: tripIdentifier,
      customer_first_name: driverInfo.first_name ?? '',
      pickup_time: pickUpTime,
      pickup_location: locationDetails,
    };
    return [checkInAlert(trip), isPickupBranchKept(tripIdentifier) ? pickupReminder(trip) : null];
  }

  const { ticket } = selectSessionRental(state);
  if (ticket?.ticket_number !== tripIdentifier) return [];
  return [
    cmReturnReminder({
      return_time: ticket.return_time,
      confirmation_number: tripIdentifier,
      name: ticket.driver_info.first_name,
      locationTimezoneID: ticket.return_location.time_zone_id,
    }),
  ];
}
