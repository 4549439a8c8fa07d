import type { Branch, ClockText, CurrentTrip, UpcomingTrip } from '@/client-library/records';
import { addToDate, formatUpcomingResDate, knownTimeZone, momentAt, readClock } from '@/foundation/dates';
import { tx, type TextKey } from '@/localization';
import { getNewTimeZone } from '@/platform/locale';
import type { NotificationButton } from '@/platform/notifications';
import { getCopiableLocationAddress } from './maps';
import {
  checkInAlertNotification,
  cmReturnReminderNotification,
  generateNotificationId,
  NotificationPressActions,
  pickupReminderNotification,
  returnReminderNotification,
} from './vocabulary';

export interface ReminderTexts {
  title: TextKey;
  body: TextKey;
  bodyParams?: Record<string, string>;
}

export interface Reminder {
  id: string;
  /** When it is meant to show, in milliseconds. */
  timestamp: number;
  texts: ReminderTexts;
  payload?: Record<string, string>;
  buttons?: NotificationButton[];
}

/** What the reminder to confirm or change a return needs. Without one of the first three there is none. */
export interface CMReturnReminder {
  return_time?: ClockText;
  confirmation_number?: string;
  name?: string;
  locationTimezoneID?: string;
}

/** A day before the pick-up, by the phone's clock. */
export function checkInAlert(trip: UpcomingTrip): Reminder {
  return {
    id: trip.confirmation_number,
    timestamp: dayBeforeOnPhone(trip.pickup_time),
    texts: checkInAlertNotification,
  };
}

/** Two hours before the pick-up; null when that is over. */
export function pickupReminder(trip: UpcomingTrip): Reminder | null {
  const { pickup_location: branch, pickup_time: pickupTime } = trip;
  const phone = branch.phones?.[0]?.formatted_phone_number ?? '';
  const pickup = momentAt(pickupTime, zoneOf(branch));
  if (pickup.getTime() < Date.now()) return null;

  const timestamp = pickup.getTime() - 2 * HOUR;
  return {
    id: generateNotificationId('pickupReminder', trip.confirmation_number),
    timestamp,
    texts: {
      ...pickupReminderNotification,
      bodyParams: { name: trip.customer_first_name, time: formatUpcomingResDate(pickupTime).time },
    },
    payload: {
      ...placePayload(branch, timestamp),
      phone,
      name: branch.name,
    },
    buttons: [
      ...(phone
        ? [{ title: tx('notifications_call_branch_button'), action: NotificationPressActions.call }]
        : []),
      directionsButton(),
    ],
  };
}

/** Two hours before the return. */
export function returnReminder(trip: CurrentTrip): Reminder {
  const { return_location: branch, return_time: returnTime } = trip;
  const timestamp = momentAt(returnTime, zoneOf(branch)).getTime() - 2 * HOUR;
  return {
    id: generateNotificationId('returnReminder', trip.ticket_number),
    timestamp,
    texts: {
      ...returnReminderNotification,
      bodyParams: { name: trip.customer_first_name, time: formatUpcomingResDate(returnTime).time },
    },
    payload: placePayload(branch, timestamp),
    buttons: [
      { title: tx('notification_gas_station_button'), action: NotificationPressActions.gasStations },
      directionsButton(),
    ],
  };
}

/** A day before the return; null when something is missing. */
export function cmReturnReminder(reminder: CMReturnReminder): Reminder | null {
  const { return_time: returnTime, confirmation_number: trip, name, locationTimezoneID: zone } = reminder;
  if (!returnTime || !trip || !name) return null;
  return {
    id: generateNotificationId('cmReturnReminder', trip),
    timestamp: zone ? momentAt(returnTime, zone).getTime() - 24 * HOUR : dayBeforeOnPhone(returnTime),
    texts: {
      ...cmReturnReminderNotification,
      bodyParams: { name, ...formatUpcomingResDate(returnTime) },
    },
  };
}

const HOUR = 3_600_000;

/** The same time of the day before, by the phone's clock. */
const dayBeforeOnPhone = (time: ClockText): number =>
  momentAt(addToDate(readClock(time), { amount: -1, unit: 'day' }), getNewTimeZone()).getTime();

/** Pick-ups and returns at a branch without a zone are in UTC. */
const zoneOf = (branch: Branch): string => knownTimeZone(branch.time_zone_id) ?? 'UTC';

const directionsButton = (): NotificationButton => ({
  title: tx('notification_get_directions_button'),
  action: NotificationPressActions.direction,
});

/** What the buttons need to lead to the branch. */
const placePayload = ({ address, gps }: Branch, timestamp: number) => ({
  timeStamp: String(timestamp),
  address: getCopiableLocationAddress(address),
  lat: String(gps.latitude),
  lon: String(gps.longitude),
});
