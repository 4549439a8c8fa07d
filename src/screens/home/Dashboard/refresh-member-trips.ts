import { isSuccess } from '@/client-library/request/is-success';
import { isRefusal } from '@/foundation/api-errors';
import { forgetOthers } from '@/components/ActiveRental/forget-others';
import { KNotification } from '@/notifications';
import { fetchAuthUpcomingReservations, getCurrentTrips } from '@/services/calls/trips';
import { isSessionTimeoutError } from '@/services/errors';
import type { CallOptions } from '@/services/request';
import { globalState } from '@/state/global-store';
import { tovoLoginStatus } from '@/state/selectors/reservation-session';

/** Loads a member's rentals and bookings, then has reminders sent for them. It fails with what the server has to say. */
export async function refreshMemberTrips(options?: CallOptions): Promise<void> {
  const [current, upcoming] = await Promise.allSettled([
    getCurrentTrips(true, options),
    fetchAuthUpcomingReservations({ tripsLimit: 5 }, options),
  ]);
  const rentals = current.status === 'fulfilled' && isSuccess(current.value) ? current.value : undefined;
  const bookings = upcoming.status === 'fulfilled' ? upcoming.value : undefined;

  // Who has signed out meanwhile gets no reminders any more.
  if (tovoLoginStatus(globalState())) {
    // A trip can be gone since the last time. But only who knows all trips may take reminders back.
    if (rentals && bookings) {
      await KNotification.cancelScheduledNotification();
      await forgetOthers(rentals, bookings);
    }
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

  // Nobody waits for these trips: only what the server has to say is worth an interruption.
  for (const { reason } of [upcoming, current].filter(call => call.status === 'rejected')) {
    if (isRefusal(reason) || isSessionTimeoutError(reason)) throw reason;
  }
}
