// Filled next.
import { requestPermission as askUser, type Permission } from '@/platform/permissions';

/** Asks the user, after making sure that there is a channel to show notifications in. */
export async function requestPermission(): Promise<Permission['status']> {
  return (await askUser('notifications')).status;
}

export async function isPermissionGranted(): Promise<boolean> {
  return false;
}

/** Opens the phone's settings for this app's notifications. */
export async function openNotificationSettings(): Promise<void> {}

export function initNotifications(): void {}

/** Shows a message a second after the given time. */
export async function scheduleNotification(_notification: {
  type: string;
  message: string;
  sendAt: Date;
}): Promise<void> {}
