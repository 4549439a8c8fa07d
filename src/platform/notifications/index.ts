import {
  addNotificationResponseReceivedListener,
  AndroidImportance,
  cancelAllScheduledNotificationsAsync,
  cancelScheduledNotificationAsync,
  clearLastNotificationResponse,
  DEFAULT_ACTION_IDENTIFIER,
  dismissAllNotificationsAsync,
  dismissNotificationAsync,
  getAllScheduledNotificationsAsync,
  getLastNotificationResponse,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationCategoryAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
} from 'expo-notifications';
import type { NotificationResponse, NotificationTriggerInput } from 'expo-notifications';
import { applicationId } from 'expo-application';
import { Linking } from 'react-native';
import { isGeofenceNotice } from '../geofences/notice';
import { followPlace } from './place';
import { createPressInbox } from './press-inbox';
import type {
  Notification,
  NotificationButton,
  NotificationChannel,
  NotificationPress,
  NotificationPressHandlers,
} from './types';

export type * from './types';

const launchResponse = getLastNotificationResponse();
const placeOfPress = followPlace();
const inbox = createPressInbox(launchResponse && toPress(launchResponse));

addNotificationResponseReceivedListener(response => {
  const press = toPress(response);
  if (press) inbox.receive(press, placeOfPress());
});

// Without it the phone shows nothing while the app is in front.
setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false,
  }),
});

/** Makes the channel, or leaves it as the user has set it since. */
export async function createNotificationChannel({ id, name }: NotificationChannel): Promise<void> {
  await setNotificationChannelAsync(id, { name, importance: AndroidImportance.DEFAULT });
}

/** Shows a notification at an instant that is still ahead. */
export async function scheduleNotification(notification: Notification, at: Date): Promise<void> {
  const { channelId } = notification;
  await present(notification, { type: SchedulableTriggerInputTypes.DATE, date: at, channelId });
}

export async function showNotification(notification: Notification): Promise<void> {
  await present(notification, { channelId: notification.channelId });
}

/** The ids of the notifications that are still to come. */
export async function getPendingNotifications(): Promise<string[]> {
  const requests = await getAllScheduledNotificationsAsync();
  return requests.map(({ identifier }) => identifier);
}

/** Takes one notification back, shown or still to come. */
export async function cancelNotification(id: string): Promise<void> {
  await Promise.all([cancelScheduledNotificationAsync(id), dismissNotificationAsync(id)]);
}

/** Takes back what is still to come. */
export async function cancelPendingNotifications(): Promise<void> {
  await cancelAllScheduledNotificationsAsync();
}

/** Takes everything back, shown or still to come. */
export async function cancelAllNotifications(): Promise<void> {
  await Promise.all([cancelAllScheduledNotificationsAsync(), dismissAllNotificationsAsync()]);
}

/** Presses that came before are handed over at once. */
export function handleNotificationPresses(handlers: NotificationPressHandlers): void {
  inbox.setHandlers(handlers);
}

/** The press that started the app, for whoever asks first; null when another way did. */
export async function takeLaunchPress(): Promise<NotificationPress | null> {
  const press = inbox.takeLaunchPress();
  if (press) {
    clearLastNotificationResponse();
    if (press.action === undefined) await dismissNotificationAsync(press.notification.id);
  }
  return press;
}

/** Opens the page of the phone's settings where the user allows notifications. */
export async function openNotificationSettings(): Promise<void> {
  await Linking.sendIntent('android.settings.APP_NOTIFICATION_SETTINGS', [
    { key: 'android.provider.extra.APP_PACKAGE', value: applicationId ?? '' },
  ]);
}

async function present(
  { id, title, body, data = {}, buttons = [] }: Notification,
  trigger: NotificationTriggerInput,
): Promise<void> {
  const categoryIdentifier = buttons.length > 0 ? await createCategory(buttons) : undefined;
  await scheduleNotificationAsync({
    identifier: id,
    content: { title, body, data, categoryIdentifier, autoDismiss: false },
    trigger,
  });
}

/** The phone keeps buttons by the name of a set. They are looked up when the notification shows. */
async function createCategory(buttons: NotificationButton[]): Promise<string> {
  // Colons and hyphens are not allowed in the name.
  const name = buttons.map(({ title, action }) => `${action} ${title}`.replaceAll(/[:-]/g, ' ')).join(', ');
  const actions = buttons.map(({ title, action }) => ({ identifier: action, buttonTitle: title }));
  await setNotificationCategoryAsync(name, actions);
  return name;
}

/** Null for the notices of geofences: their presses have a way of their own. */
function toPress({ actionIdentifier, notification }: NotificationResponse): NotificationPress | null {
  const { identifier: id, content } = notification.request;
  const { data = {} } = content;
  if (isGeofenceNotice(data)) return null;
  const press = { notification: { id, data } };
  return actionIdentifier === DEFAULT_ACTION_IDENTIFIER ? press : { ...press, action: actionIdentifier };
}
