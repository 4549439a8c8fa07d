import type { TextKey } from '@/localization';

/** What a notification is about. Its id is this name, "_" and the number of the trip. */
export const NotificationIdType = {
  pickupReminder: 'pickupReminder',
  returnReminder: 'returnReminder',
  cmReturnReminder: 'cmReturnReminder',
  geofenceAirportAssistance: 'geofenceAirportAssistance',
  geofenceAfterHourReturn: 'geofenceAfterHourReturn',
} as const;

export type NotificationIdKind = keyof typeof NotificationIdType;

/** What the buttons of a notification do. */
export const NotificationPressActions = {
  call: 'CALL',
  direction: 'DIRECTION',
  gasStations: 'GAS_STATIONS',
  terminalDirection: 'TERMINAL_DIRECTION',
  afterHourReturn: 'AFTER_HOUR_RETURN',
} as const;

/** An id that contains it never counts as sent. */
export const DEBUG_NOTIFICATION_ID = 'DEBUG';

export const generateNotificationId = (kind: NotificationIdKind, tripIdentifier: string): string =>
  `${NotificationIdType[kind]}_${tripIdentifier}`;

/** All ids that a trip can have. That of a check-in alert is its bare number. */
export const getNotificationIds = (tripIdentifier: string): string[] => [
  tripIdentifier,
  ...Object.values(NotificationIdType).map(kind => generateNotificationId(kind, tripIdentifier)),
];

/** Those that come at a time, and not at a place. */
export const getReminderIds = (tripIdentifier: string): string[] =>
  getNotificationIds(tripIdentifier).filter(id => !id.startsWith('geofence'));

/** The trip that an id belongs to. */
export const tripOf = (id: string): string => id.slice(id.lastIndexOf('_') + 1);

interface ReminderKeys {
  title: TextKey;
  body: TextKey;
}

export const checkInAlertNotification: ReminderKeys = {
  title: 'notification_check_in_eligible_title',
  body: 'notification_check_in_eligible_body',
};

/** The body takes `name` and `time`. */
export const pickupReminderNotification: ReminderKeys = {
  title: 'notifications_alert_upcoming_title',
  body: 'notifications_upcoming_rental_alert_message',
};

/** The body takes `name` and `time`. */
export const returnReminderNotification: ReminderKeys = {
  title: 'notifications_alert_current_title',
  body: 'notifications_current_rental_alert_message',
};

/** The body takes `name`, `date` and `time`. */
export const cmReturnReminderNotification: ReminderKeys = {
  title: 'confirm_modify_return_reminder_subject',
  body: 'confirm_modify_return_reminder_body',
};
