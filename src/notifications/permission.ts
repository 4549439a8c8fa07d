import * as phone from '@/platform/notifications';
import { getPermission, requestPermission as askUser, type Permission } from '@/platform/permissions';
import { createChannel } from './channel';
import { initNotificationHandler } from './presses';

/** Asks the user, after making sure that there is a channel to show notifications in. */
export async function requestPermission(): Promise<Permission['status']> {
  await createChannel();
  return (await askUser('notifications')).status;
}

export async function isPermissionGranted(): Promise<boolean> {
  return (await getPermission('notifications')).status === 'granted';
}

/** Opens the phone's settings for this app's notifications. */
export async function openNotificationSettings(): Promise<void> {
  await phone.openNotificationSettings();
}

export function initNotifications(): void {
  initNotificationHandler();
}

/** Shows a message a second after the given time. */
export async function scheduleNotification({
  type,
  message,
  sendAt,
}: {
  type: string;
  message: string;
  sendAt: Date;
}): Promise<void> {
  const notification = {
    id: `${type} ${sendAt.getTime()}`,
    title: '',
    body: message,
    channelId: await createChannel(),
    data: { eventCode: type },
  };
  await phone.scheduleNotification(notification, new Date(sendAt.getTime() + 1000));
}
