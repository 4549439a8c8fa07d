// Filled next.
import type {
  Branch,
  CurrentTripsAnswer,
  LookupRental,
  RetrievedTrips,
  UpcomingTrip,
} from '@/client-library/records';
import type { TextKey } from '@/localization';
import type { NotificationButton } from '@/platform/notifications';

export interface ReminderTexts {
  title: TextKey;
  body: TextKey;
  bodyParams?: Record<string, string>;
}

/** A reminder that was scheduled or shown. */
export interface SentNotification {
  id: string;
  /** The time it was meant for, in milliseconds. */
  timestamp: number;
}

/** What the reminder to confirm or change a return needs. Without one of the first three there is none. */
export interface CMReturnReminder {
  return_time?: string;
  confirmation_number?: string;
  name?: string;
  locationTimezoneID?: string;
}

/** Schedules reminders and watches branches. Its callers never see a failure. */
export class NotificationManager {
  /** Reads which reminders were sent before. */
  init(): void {}

  storeNotifications(_id: string, _timestamp: number): void {}

  checkIfNotificationAlreadySent(_id: string, _timestamp: number): boolean {
    return false;
  }

  /** Answers with the id, or null when the phone refused. */
  async createTriggerNotification(
    _id: string,
    _timestamp: number,
    _texts: ReminderTexts,
    _payload?: Record<string, string>,
    _category?: string,
    _buttons?: NotificationButton[],
  ): Promise<string | null> {
    return null;
  }

  /** Shows a reminder at once, unless it was sent before. */
  async sendAlert(_id: string, _timestamp: number, _texts: ReminderTexts): Promise<void> {}

  handleCheckInAlerts(_reservations?: readonly UpcomingTrip[] | null): void {}

  handleUnauthCheckInAlert(_trips?: Partial<RetrievedTrips> | null): void {}

  handlePickupReminder(_reservations?: readonly UpcomingTrip[] | null): void {}

  handleReturnReminder(_trips?: Partial<CurrentTripsAnswer> | null): void {}

  handleCMReturnReminder(_trips?: Partial<CurrentTripsAnswer> | null): void {}

  async setUpCMReturnReminder(_reminder: CMReturnReminder): Promise<void> {}

  /** Takes back everything, shown or still to come, and forgets what was sent. */
  cancelAllTriggerNotification(): void {}

  /** Takes back what is still to come. What is scheduled meanwhile waits for it. */
  async cancelScheduledNotification(): Promise<void> {}

  getNotificationSent(): readonly SentNotification[] {
    return [];
  }

  retrieveTriggerNotifications(): void {}

  async requestPermission(): Promise<void> {}

  setupGeofenceForAirport(_reservations?: readonly UpcomingTrip[] | null): void {}

  handleUnauthAirportGeofence(_trips?: Partial<RetrievedTrips> | null): void {}

  setupAuthAfterHourReturnGeofence(_trips?: Partial<CurrentTripsAnswer> | null): void {}

  setupUnauthAfterHourReturnGeofence(
    _rental: Partial<LookupRental>,
    _returnBranch: Pick<Branch, 'id' | 'gps'>,
  ): void {}

  async setupGeofenceForAfterHourReturn(
    _tripIdentifier: string,
    _branchId: string,
    _latitude: number,
    _longitude: number,
  ): Promise<void> {}

  storeGenfences(_id: string, _branchId: string): void {}
}

export const KNotification = new NotificationManager();
