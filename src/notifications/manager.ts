import type {
  Branch,
  CurrentTripsAnswer,
  LookupRental,
  RetrievedTrips,
  UpcomingTrip,
} from '@/client-library/records';
import { isRecord } from '@/foundation/json';
import { kmLog, LogType, reasonOf } from '@/foundation/log';
import {
  isArrivalAssistanceEnabled,
  isNotificationAllowed,
  isPickupReminderEnabled,
  isReturnReminderEnabled,
} from '@/foundation/preferences';
import { isRentalSavedLocally } from '@/foundation/saved-rentals';
import { getStorageArray, setStorageArray } from '@/foundation/storage';
import { tx } from '@/localization';
import { showDialog } from '@/platform/dialogs';
import { removeGeofences, type Geofence } from '@/platform/geofences';
import * as phone from '@/platform/notifications';
import type { NotificationButton } from '@/platform/notifications';
import { requestPermission } from '@/platform/permissions';
import { isReservationSaved } from '@/services/saved-reservations';
import { hasTerminalDirections } from '@/state/formatters/terminal-directions';
import { createChannel } from './channel';
import { GeofenceDistanceConst, removeAllGeofence, triggerGeofencing } from './geofences';
import { isPermissionGranted } from './permission';
import {
  checkInAlert,
  cmReturnReminder,
  pickupReminder,
  returnReminder,
  type CMReturnReminder,
  type Reminder,
  type ReminderTexts,
} from './reminders';
import {
  DEBUG_NOTIFICATION_ID,
  generateNotificationId,
  getNotificationIds,
  getReminderIds,
  tripOf,
  type NotificationIdKind,
} from './vocabulary';

/** A reminder that was scheduled or shown. */
interface SentNotification {
  id: string;
  /** The time it was meant for, in milliseconds. */
  timestamp: number;
}

interface RegisteredGeofence {
  id: string;
  locationId: string;
}

const SENT_KEY = 'androidSentNotifications';
const GEOFENCES_KEY = 'registeredGeofences';

/** The areas that the phone watches, also those of earlier starts. */
const getAreas = (): RegisteredGeofence[] => (getStorageArray(GEOFENCES_KEY) ?? []).filter(isRegistered);

/** The branch of an area that the phone watches. */
export function findGeofenceBranch(kind: NotificationIdKind, tripIdentifier: string): string | undefined {
  const id = generateNotificationId(kind, tripIdentifier);
  return getAreas().find(area => area.id === id)?.locationId;
}

/** A reminder whose time is over shows this much later. */
const LATE_DELAY_MS = 1000;

/** Schedules reminders and watches branches. Its callers never see a failure. */
export class NotificationManager {
  private notificationsSent: readonly SentNotification[] = [];
  /** When they really show. Only known for those of this run, and only late ones differ. */
  private readonly triggerTimes = new WeakMap<SentNotification, number>();
  private lastTask: Promise<unknown> = Promise.resolve();

  /** Reads which reminders were sent before. */
  init(): void {
    const stored = getStorageArray(SENT_KEY);
    if (stored) this.notificationsSent = stored.filter(isSentNotification).filter(isOver);
    // The app may have been closed right after a no.
    if (!isArrivalAssistanceEnabled() && getAreas().length > 0) this.stopWatching();
  }

  storeNotifications(id: string, timestamp: number, triggerAt = timestamp): void {
    const sent = { id, timestamp };
    this.triggerTimes.set(sent, triggerAt);
    this.setSent([...this.notificationsSent, sent]);
  }

  checkIfNotificationAlreadySent(id: string, timestamp: number): boolean {
    if (id.includes(DEBUG_NOTIFICATION_ID)) return false;
    return this.notificationsSent.some(sent => sent.id === id && sent.timestamp === timestamp);
  }

  /** Answers with the id, or null when the phone refused. */
  createTriggerNotification(
    id: string,
    timestamp: number,
    texts: ReminderTexts,
    payload?: Record<string, string>,
    _category?: string,
    buttons?: NotificationButton[],
  ): Promise<string | null> {
    return this.afterOthers(() => this.schedule({ id, timestamp, texts, payload, buttons }));
  }

  /** Shows a reminder at once, unless it was sent before. */
  async sendAlert(id: string, timestamp: number, texts: ReminderTexts): Promise<void> {
    await this.afterOthers(async () => {
      if (!this.checkIfNotificationAlreadySent(id, timestamp)) await this.show({ id, timestamp, texts });
    });
  }

  handleCheckInAlerts(reservations?: readonly UpcomingTrip[] | null): void {
    forEachRecord(reservations, trip => {
      if (!trip.frictionless_data?.universal_check_in_eligible) return;
      if (isNotificationAllowed()) void this.sendOnce(checkInAlert(trip), 'now');
      else logAbsence('checkInAlert', 'no permission');
    });
  }

  handleUnauthCheckInAlert(trips?: Partial<RetrievedTrips> | null): void {
    this.handleCheckInAlerts(trips?.upcoming?.map(({ trip }) => trip));
  }

  handlePickupReminder(reservations?: readonly UpcomingTrip[] | null): void {
    forEachRecord(reservations, trip => {
      if (isPickupReminderEnabled()) void this.sendOnce(pickupReminder(trip));
      else logAbsence('pickupReminder', 'preference off');
    });
  }

  handleReturnReminder(trips?: Partial<CurrentTripsAnswer> | null): void {
    forEachRecord(trips?.trip_summaries, trip => {
      if (isReturnReminderEnabled()) void this.sendOnce(returnReminder(trip));
      else logAbsence('returnReminder', 'preference off');
    });
  }

  handleCMReturnReminder(trips?: Partial<CurrentTripsAnswer> | null): void {
    forEachRecord(trips?.trip_summaries, trip => {
      if (!isNotificationAllowed()) return logAbsence('cmReturnReminder', 'no permission');
      void this.setUpCMReturnReminder({
        return_time: trip.return_time,
        confirmation_number: trip.ticket_number,
        name: trip.customer_first_name,
        locationTimezoneID: trip.return_location?.time_zone_id,
      });
    });
  }

  async setUpCMReturnReminder(reminder: CMReturnReminder): Promise<void> {
    try {
      if (await isPermissionGranted()) await this.sendOnce(cmReturnReminder(reminder), 'now');
      else logAbsence('cmReturnReminder', 'no permission');
    } catch (error) {
      logFailure(error);
    }
  }

  /**
   * For who signs out: takes back everything, shown or still to come, and forgets what was sent. The areas of a guest's
   * trips stay, or who is in one would be told of it again.
   */
  cancelAllTriggerNotification(): void {
    this.setSent([]);
    void this.afterOthers(async () => {
      // Reminders that were under way have been recorded since.
      this.setSent([]);
      await phone.cancelAllNotifications();
    }).catch(logFailure);
    void this.keepOnly([]);
  }

  /**
   * Everything here belongs to a trip: to one of the member's, whose numbers these are, or to one that the phone keeps for a
   * guest. Takes back what belongs to any other.
   */
  async keepOnly(tripsOfMember: readonly string[]): Promise<void> {
    const isGone = (id: string) => {
      const trip = tripOf(id);
      return !tripsOfMember.includes(trip) && !isReservationSaved(trip) && !isRentalSavedLocally(trip);
    };
    await this.takeBack(async () => {
      const kept = [...this.notificationsSent, ...getAreas()].map(({ id }) => id);
      // Of those still to come, only the phone knows all.
      return [...new Set([...(await phone.getPendingNotifications()), ...kept])].filter(isGone);
    });
  }

  /** Takes back what is still to come. What is scheduled meanwhile waits for it. */
  async cancelScheduledNotification(): Promise<void> {
    await this.afterOthers(async () => {
      const now = Date.now();
      this.setSent(
        this.notificationsSent.filter(sent => (this.triggerTimes.get(sent) ?? sent.timestamp) <= now),
      );
      await phone.cancelPendingNotifications();
    }).catch(logFailure);
  }

  /**
   * Takes back all that belongs to one booking or rental, shown or still to come. When the same trip comes again, it gets
   * its reminders anew.
   */
  async takeBackReminders(tripIdentifier: string): Promise<void> {
    await this.takeBack(() => getNotificationIds(tripIdentifier));
  }

  /**
   * The same for one that has changed, but for what is still right: nobody reads that twice. Its areas stay, or who is in
   * one would be told of it again.
   */
  async takeBackTimes(tripIdentifier: string, stillRight: readonly string[] = []): Promise<void> {
    await this.takeBack(() => getReminderIds(tripIdentifier).filter(id => !stillRight.includes(id)));
  }

  /** For a trip that has changed, and needs no help at that place any more. */
  private dropArea(id: string): void {
    if (getAreas().some(area => area.id === id)) void this.takeBack(() => [id]);
  }

  private async takeBack(findIds: () => string[] | Promise<string[]>): Promise<void> {
    await this.afterOthers(async () => {
      const ids = await findIds();
      if (ids.length === 0) return;
      this.setSent(this.notificationsSent.filter(({ id }) => !ids.includes(id)));
      setStorageArray(
        GEOFENCES_KEY,
        getAreas().filter(({ id }) => !ids.includes(id)),
      );
      await Promise.all([...ids.map(id => phone.cancelNotification(id)), removeGeofences(ids)]);
    }).catch(logFailure);
  }

  /**
   * For who wants no assistance on arrival: the phone watches no branch any more, whenever that began. A notice that
   * shows already still finds its branch.
   */
  stopWatching(): void {
    removeAllGeofence().catch(logGeofenceFailure);
  }

  getNotificationSent(): readonly SentNotification[] {
    return this.notificationsSent;
  }

  retrieveTriggerNotifications(): void {
    phone.getPendingNotifications().catch(logFailure);
  }

  async requestPermission(): Promise<void> {
    try {
      const { status } = await requestPermission('notifications');
      if (status === 'granted') showDialog({ title: 'Permission authorized' });
    } catch (error) {
      kmLog(LogType.Permission, `Failed to request permission, error: ${reasonOf(error)}`);
    }
  }

  setupGeofenceForAirport(reservations?: readonly UpcomingTrip[] | null): void {
    if (!isArrivalAssistanceEnabled()) return;
    forEachRecord(reservations, ({ confirmation_number: trip, pickup_location: branch }) => {
      const id = generateNotificationId('geofenceAirportAssistance', trip);
      if (!hasTerminalDirections(branch)) return this.dropArea(id);
      triggerGeofencing({
        id,
        title: tx('notifications_rental_assistant_title'),
        description: tx('notifications_wayfinding_alert_message', '', { name: branch.name }, true),
        lat: branch.gps.latitude,
        lon: branch.gps.longitude,
        radius: GeofenceDistanceConst.airport,
        actionName: tx('notifications_wayfinding_button'),
      }).catch(logGeofenceFailure);
      this.storeGenfences(id, branch.id);
    });
  }

  handleUnauthAirportGeofence(trips?: Partial<RetrievedTrips> | null): void {
    this.setupGeofenceForAirport(trips?.upcoming?.map(({ trip }) => trip));
  }

  setupAuthAfterHourReturnGeofence(trips?: Partial<CurrentTripsAnswer> | null): void {
    forEachRecord(trips?.trip_summaries, trip => {
      if (!trip.after_hours_return_selected) {
        return this.dropArea(generateNotificationId('geofenceAfterHourReturn', trip.ticket_number));
      }
      const { id, gps } = trip.return_location;
      void this.setupGeofenceForAfterHourReturn(trip.ticket_number, id, gps.latitude, gps.longitude);
    });
  }

  setupUnauthAfterHourReturnGeofence(
    rental: Partial<LookupRental>,
    returnBranch: Pick<Branch, 'id' | 'gps'>,
  ): void {
    if (!rental.after_hours_return) return;
    forEachRecord([returnBranch], ({ id, gps }) => {
      const { rental_agreement_identifier: trip = '' } = rental;
      void this.setupGeofenceForAfterHourReturn(trip, id, gps.latitude, gps.longitude);
    });
  }

  async setupGeofenceForAfterHourReturn(
    tripIdentifier: string,
    branchId: string,
    latitude: number,
    longitude: number,
  ): Promise<void> {
    if (!isArrivalAssistanceEnabled()) return;
    const area: Geofence = {
      id: generateNotificationId('geofenceAfterHourReturn', tripIdentifier),
      title: tx('notifications_rental_assistant_title'),
      description: tx('notifications_after_hours_alert_message'),
      lat: latitude,
      lon: longitude,
      radius: GeofenceDistanceConst.branch,
      actionName: tx('notifications_after_hours_button'),
    };
    await this.afterOthers(async () => {
      await triggerGeofencing(area);
      this.storeGenfences(area.id, branchId);
    }).catch(logGeofenceFailure);
  }

  /** Remembers the branch of an area. */
  storeGenfences(id: string, branchId: string): void {
    const others = getAreas().filter(area => area.id !== id);
    setStorageArray(GEOFENCES_KEY, [...others, { id, locationId: branchId }]);
  }

  /** Sends a reminder that was not sent for the same time. One whose time is over shows at once, or a moment later. */
  private async sendOnce(reminder: Reminder | null, whenLate: 'now' | 'soon' = 'soon'): Promise<void> {
    if (!reminder) return;
    await this.afterOthers(async () => {
      const { id, timestamp } = reminder;
      if (this.checkIfNotificationAlreadySent(id, timestamp)) return logAbsence(kindOf(id), 'already sent');
      if (whenLate === 'now' && timestamp < Date.now()) await this.show(reminder);
      else await this.schedule(reminder);
      // It was sent all the same: the user may allow it before its time.
      if (!(await isPermissionGranted())) logAbsence(kindOf(id), 'no permission');
    }).catch(logFailure);
  }

  private async schedule(reminder: Reminder): Promise<string | null> {
    const { id, timestamp, payload, buttons } = reminder;
    try {
      if (Number.isNaN(timestamp)) throw new RangeError('A reminder has no readable time.');
      const channelId = await createChannel();
      const now = Date.now();
      const triggerAt = timestamp < now ? now + LATE_DELAY_MS : timestamp;
      const notification = { id, ...textsOf(reminder), channelId, data: payload, buttons };
      await phone.scheduleNotification(notification, new Date(triggerAt));
      this.storeNotifications(id, timestamp, triggerAt);
      return id;
    } catch (error) {
      logFailure(error);
      return null;
    }
  }

  private async show(reminder: Reminder): Promise<void> {
    const { id, timestamp } = reminder;
    try {
      const channelId = await createChannel();
      await phone.showNotification({ id, ...textsOf(reminder), channelId, data: { timestamp } });
      this.storeNotifications(id, timestamp, Date.now());
    } catch (error) {
      logFailure(error);
    }
  }

  /**
   * Runs one task after the other. Otherwise a reminder that is cancelled while it is being scheduled would be recorded
   * as sent, and never come.
   */
  private afterOthers<Result>(task: () => Promise<Result>): Promise<Result> {
    const result = this.lastTask.then(task);
    this.lastTask = result.catch(() => {});
    return result;
  }

  private setSent(sent: readonly SentNotification[]): void {
    this.notificationsSent = sent;
    setStorageArray(SENT_KEY, sent);
  }
}

export const KNotification = new NotificationManager();

/** A record that lacks what its reminder needs doesn't keep the others from theirs. */
function forEachRecord<Entry>(
  records: readonly Entry[] | null | undefined,
  handle: (record: Entry) => void,
): void {
  for (const record of records ?? []) {
    try {
      handle(record);
    } catch (error) {
      logFailure(error);
    }
  }
}

/** The body without the cache of texts, which would keep the values of the last reminder. */
function textsOf({ texts }: Reminder): { title: string; body: string } {
  return { title: tx(texts.title), body: tx(texts.body, '', texts.bodyParams, true) };
}

const isRegistered = (value: unknown): value is RegisteredGeofence =>
  isRecord(value) && typeof value.id === 'string' && typeof value.locationId === 'string';

function isSentNotification(value: unknown): value is SentNotification {
  return isRecord(value) && typeof value.id === 'string' && typeof value.timestamp === 'number';
}

/** The phone may have dropped what is still to come, and doesn't tell. Planned again, it takes the place of the old one. */
const isOver = ({ timestamp }: SentNotification): boolean => timestamp <= Date.now();

/** Tells whoever misses a reminder. The trip's number stays out of the log, since it opens a booking. */
const logAbsence = (kind: string, reason: 'preference off' | 'no permission' | 'already sent'): void =>
  kmLog(LogType.Notifications, `No ${kind}: ${reason}`);

const kindOf = (id: string): string => /^(.*?)_/.exec(id)?.[1] ?? 'checkInAlert';

const logFailure = (error: unknown): void => kmLog(LogType.Notifications, `Error: ${reasonOf(error)}`);
const logGeofenceFailure = (error: unknown): void => kmLog(LogType.Geofence, `Error: ${reasonOf(error)}`);
