import { isSuccess } from '@/client-library/request/is-success';
import { KNotification } from '@/notifications';
import { fetchAuthUpcomingReservations, getCurrentTrips } from '@/services/calls/trips';
import { globalState } from '@/state/global-store';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';

/** Loads a member's rentals and bookings, then has reminders sent for them. Fails as its calls do. */
export async function refreshMemberTrips(): Promise<void> {
  const [current, upcoming] = await Promise.allSettled([
    getCurrentTrips(),
    fetchAuthUpcomingReservations({ tripsLimit: 5 }),
  ]);
  const rentals = current.status === 'fulfilled' && isSuccess(current.value) ? current.value : undefined;
  const bookings = upcoming.status === 'fulfilled' ? upcoming.value : undefined;

  // Who has signed out meanwhile gets no reminders any more.
  if (tovoLoginStatus(globalState())) {
    // A trip can be gone since the last time. But only who knows all trips may take reminders back.
    if (rentals && bookings) await KNotification.cancelScheduledNotification();
    if (rentals) {
      KNotification.handleCMReturnReminder(rentals);
      KNotification.handleReturnReminder(rentals);
      KNotification.setupAuthAfterHourReturnGeofence(rentals);
    }
    if (bookings) {
      const { upcoming_reservations: trips } = bookings;
      KNotification.handleCheckInAlerts(trips);
      KNotification.handlePickupReminder(trips);
      KNotification.setupGeofenceForAirport(trips);
    }
  }

  for (const call of [upcoming, current]) if (call.status === 'rejected') throw call.reason;
}
