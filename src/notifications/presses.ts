import { crashlyticsLogState } from '@/analytics/crash-breadcrumbs';
import { RouteConstants } from '@/foundation/constants';
import { dialNumber } from '@/foundation/links';
import { kmLog, LogType } from '@/foundation/log';
import { isNavigationReady, navigateTo } from '@/navigation';
import { showDialog } from '@/platform/dialogs';
import {
  cancelNotification,
  handleNotificationPresses,
  takeLaunchPress,
  type NotificationPress,
} from '@/platform/notifications';
import { requestPermission as askUser } from '@/platform/permissions';
import { leaveWork } from '@/services/lost-work';
import {
  setAppOpenFromNotification,
  setNotificationTripId,
  setNotificationType,
} from '@/state/slices/account';
import { findNearByGasStation, openMap } from './maps';
import { NotificationPressActions } from './vocabulary';

type NotificationPressHandler = (press: NotificationPress) => void | Promise<void>;

type PressedNotification = NotificationPress['notification'];

/** Takes down which notification was pressed. */
function handleNotificationData(notification?: PressedNotification): void {
  if (!notification) return;
  // The id of a check-in alert is a bare number: that counts as the kind, and there is no trip.
  const [kind = '', trip = ''] = notification.id.split('_');
  setNotificationTripId(trip);
  setNotificationType(kind);
}

/** Acts on the press that started the app. */
export function handleInitialNotificationTriggered(press: NotificationPress): void {
  if (runButton(press)) return;
  // The dashboard goes on from here, once it shows.
  setAppOpenFromNotification(true);
  handleNotificationData(press.notification);
}

/** Acts on a pressed button. */
export function handleActionPressed(press?: NotificationPress): void {
  if (press) runButton(press);
}

/** Looks for the press that started the app. */
export async function bootstrap(): Promise<void> {
  const press = await takeLaunchPress();
  if (press) handleInitialNotificationTriggered(press);
}

/** Says who hears of presses; without arguments the app's own handlers do. */
export function initNotificationHandler(
  inBackground: NotificationPressHandler = handleBackgroundPress,
  inForeground: NotificationPressHandler = handleForegroundPress,
): void {
  handleNotificationPresses({
    inBackground: press => void run(inBackground, press),
    inForeground: press => void run(inForeground, press),
  });
}

export async function requestPermission(): Promise<void> {
  const { status } = await askUser('notifications');
  if (status === 'denied') showDialog({ title: 'User denied permissions request' });
}

async function run(handler: NotificationPressHandler, press: NotificationPress): Promise<void> {
  try {
    await handler(press);
  } catch (error) {
    kmLog(LogType.Notifications, `Error: ${String(error)}`);
  }
}

async function handleBackgroundPress(press: NotificationPress): Promise<void> {
  const { notification, action } = press;
  if (action !== undefined) return handleActionPressed(press);
  if (!notification.id) return;
  openNotificationRoute(notification);
  await cancelNotification(notification.id);
}

function handleForegroundPress(press: NotificationPress): void {
  const { notification, action } = press;
  if (action !== undefined) return handleActionPressed(press);

  handleNotificationData(notification);
  crashlyticsLogState('baseForegroundHandler before navigation');
  if (!isNavigationReady()) return crashlyticsLogState('navigation not ready to perform actions');
  try {
    navigateTo({ pathname: RouteConstants.localNotification });
    leaveWork();
  } catch {
    // Without the trip's number, which opens a booking.
    const id = /^[^_]*(?=_)/.exec(notification.id) ?? '';
    crashlyticsLogState(
      `Error on baseForegroundHandler when trying to handle local notification. notification_id: ${id}, type: press`,
    );
  }
}

const buttons: Record<string, ((notification: PressedNotification) => void) | undefined> = {
  [NotificationPressActions.call]: ({ data }) => void dialNumber(textOf(data.phone))(),
  [NotificationPressActions.direction]: ({ data }) =>
    void openMap({
      latitude: coordinateOf(data.lat),
      longitude: coordinateOf(data.lon),
      formattedAddress: textOf(data.address),
      name: textOf(data.name),
    }),
  [NotificationPressActions.gasStations]: ({ data }) =>
    void findNearByGasStation(coordinateOf(data.lat), coordinateOf(data.lon)),
  [NotificationPressActions.terminalDirection]: openNotificationRoute,
  [NotificationPressActions.afterHourReturn]: openNotificationRoute,
};

/** False for a press on the notification itself, and for buttons that the app doesn't know. */
function runButton({ notification, action = '' }: NotificationPress): boolean {
  const runAction = buttons[action];
  runAction?.(notification);
  return runAction !== undefined;
}

/** Shows the page that belongs to the notification. */
export function openNotificationRoute(notification: PressedNotification): void {
  handleNotificationData(notification);
  navigateTo({ pathname: RouteConstants.localNotification });
  leaveWork();
}

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');
const coordinateOf = (value: unknown): number => Number.parseFloat(textOf(value)) || 0;
