import type { CurrentTripsAnswer, UpcomingTrips } from '@/client-library/records';
import { KNotification } from '@/notifications';

/** For who knows all trips of a member: takes back the reminders of those that are gone. */
export const forgetOthers = (
  { trip_summaries: rentals }: CurrentTripsAnswer,
  // Bookings that are checked in stand in a list of their own.
  { upcoming_reservations: bookings, pre_write_tickets: checkedIn }: UpcomingTrips,
): Promise<void> =>
  KNotification.keepOnly([
    ...rentals.map(({ ticket_number }) => ticket_number),
    ...[...bookings, ...checkedIn].map(({ confirmation_number }) => confirmation_number),
  ]);
