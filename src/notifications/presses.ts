// Filled next.
import type { NotificationPress } from '@/platform/notifications';

export type NotificationPressHandler = (press: NotificationPress) => void | Promise<void>;

/** Takes down which notification was pressed. */
export function handleNotificationData(_notification?: NotificationPress['notification']): void {}

/** Acts on the press that started the app. */
export function handleInitialNotificationTriggered(_press: NotificationPress): void {}

/** Acts on a pressed button. */
export function handleActionPressed(_press?: NotificationPress): void {}

/** Looks for the press that started the app. */
export async function bootstrap(): Promise<void> {}

/** Says who hears of presses; without arguments the app's own handlers do. */
export function initNotificationHandler(
  _inBackground?: NotificationPressHandler,
  _inForeground?: NotificationPressHandler,
): void {}

export async function requestPermission(): Promise<void> {}
