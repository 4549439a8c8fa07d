import { getAppState } from '../app';
import { openAppSettings } from '../links';
import { onPhoneEvent, readPhone, reportCall, updatePhone } from '../simulated-phone';
import type { SimulatedNotification } from '../simulated-phone/record';
import { createPressInbox } from './press-inbox';
import type {
  Notification,
  NotificationChannel,
  NotificationPress,
  NotificationPressHandlers,
} from './types';

export type * from './types';

const { launch } = readPhone('notifications');
const inbox = createPressInbox(
  launch && { notification: { id: launch.id, data: launch.data }, action: launch.action },
);

onPhoneEvent('notifications', 'press', ({ id, action }) => {
  const { pending, shown } = readPhone('notifications');
  const data = [...shown, ...pending].find(notification => notification.id === id)?.data ?? {};
  const place = getAppState() === 'active' ? 'inForeground' : 'inBackground';
  inbox.receive({ notification: { id, data }, action }, place);
});

export async function createNotificationChannel(_channel: NotificationChannel): Promise<void> {}

export async function scheduleNotification(notification: Notification, at: Date): Promise<void> {
  const scheduled = { ...toSimulated(notification), at: at.toISOString() };
  reportCall('notifications', 'schedule', scheduled);
  const { pending, shown } = present();
  updatePhone('notifications', { pending: [...without(notification.id, pending), scheduled], shown });
}

export async function showNotification(notification: Notification): Promise<void> {
  const simulated = toSimulated(notification);
  reportCall('notifications', 'show', simulated);
  const { pending, shown } = present();
  updatePhone('notifications', { pending, shown: [...without(notification.id, shown), simulated] });
}

export async function getPendingNotifications(): Promise<string[]> {
  return present().pending.map(({ id }) => id);
}

export async function cancelNotification(id: string): Promise<void> {
  reportCall('notifications', 'cancel', { id });
  const { pending, shown } = present();
  updatePhone('notifications', { pending: without(id, pending), shown: without(id, shown) });
}

export async function cancelPendingNotifications(): Promise<void> {
  reportCall('notifications', 'cancelPending', {});
  updatePhone('notifications', { pending: [], shown: present().shown });
}

export async function cancelAllNotifications(): Promise<void> {
  reportCall('notifications', 'cancelAll', {});
  updatePhone('notifications', { pending: [], shown: [] });
}

export function handleNotificationPresses(handlers: NotificationPressHandlers): void {
  inbox.setHandlers(handlers);
}

export async function takeLaunchPress(): Promise<NotificationPress | null> {
  const press = inbox.takeLaunchPress();
  // A reload is a start without a press.
  if (press) updatePhone('notifications', { launch: null });
  return press;
}

export async function openNotificationSettings(): Promise<void> {
  await openAppSettings();
}

function toSimulated({ id, title, body, data = {}, buttons = [] }: Notification): SimulatedNotification {
  return { id, title, body, data, buttons };
}

/** What the phone shows by now, and what is still to come. */
function present(): { pending: SimulatedNotification[]; shown: SimulatedNotification[] } {
  const { pending, shown } = readPhone('notifications');
  const isDue = ({ at }: SimulatedNotification) => at !== undefined && Date.parse(at) <= Date.now();
  return {
    pending: pending.filter(notification => !isDue(notification)),
    shown: [...shown, ...pending.filter(isDue)],
  };
}

function without(id: string, notifications: SimulatedNotification[]): SimulatedNotification[] {
  return notifications.filter(notification => notification.id !== id);
}
