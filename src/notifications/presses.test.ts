/*
 * Follows a press from the platform's callbacks to what it causes: a link, a navigation or values
 * in the store. The handlers are captured from a mocked platform call, while the store and the
 * link helpers above the platform are real. The three ways a press can arrive share one set of
 * button tests, and presses on the notification itself are tested apart, because there the ways
 * differ.
 */
import { crashlyticsLogState } from '@/analytics/crash-breadcrumbs';
import { isNavigationReady, navigateTo } from '@/navigation';
import { canOpenLink, openLink } from '@/platform/links';
import type { NotificationPress, NotificationPressHandlers } from '@/platform/notifications';
import * as phone from '@/platform/notifications';
import {
  selectIsAppOpenFromNotification,
  selectNotificationTripId,
  selectNotificationType,
} from '@/state/selectors/app-ui';
import { clearNotificationData } from '@/state/slices/account';
import { store } from '@/state/store';
import { bootstrap, initNotificationHandler } from './presses';

jest.mock('@/analytics/crash-breadcrumbs');
jest.mock('@/navigation');
jest.mock('@/platform/links');
jest.mock('@/platform/notifications');

let handlers: NotificationPressHandlers;

// The reset also drops mocked implementations, so they are set again here. The capture has to be
// in place before initNotificationHandler, which is what fills handlers.
beforeEach(() => {
  jest.resetAllMocks();
  jest.mocked(canOpenLink).mockResolvedValue(true);
  jest.mocked(isNavigationReady).mockReturnValue(true);
  jest.mocked(phone.handleNotificationPresses).mockImplementation(given => (handlers = given));
  clearNotificationData();
  initNotificationHandler();
});

/**
 * The registered callbacks return no promise, so a test lets the pending promise steps run out
 * before it looks.
 */
const settle = () => new Promise(resolve => setImmediate(resolve));

/**
 * The lon can't be read as a number and becomes 0, which is why the petrol search below goes to
 * 53.7,0.
 */
const data = { phone: '+44 20 1', address: '1 Quay, Hull', name: 'Harbour', lat: '53.7', lon: 'abc' };
const press = (id: string, action?: string, payload: Record<string, unknown> = data): NotificationPress => ({
  notification: { id, data: payload },
  action,
});

async function launchBy(launch: NotificationPress | null) {
  jest.mocked(phone.takeLaunchPress).mockResolvedValue(launch);
  await bootstrap();
}

function recorded() {
  const state = store.getState();
  return [
    selectNotificationType(state),
    selectNotificationTripId(state),
    selectIsAppOpenFromNotification(state),
  ];
}

describe.each([
  ['that starts the app', launchBy],
  ['in the background', async (pressed: NotificationPress) => handlers.inBackground(pressed)],
  ['in the foreground', async (pressed: NotificationPress) => handlers.inForeground(pressed)],
])('a button pressed %s', (_place, send) => {
  // With no data at all, the address and name become empty texts and both coordinates 0, which
  // still gives a link: q=0,0().
  test.each([
    ['CALL', data, 'tel:+44 20 1'],
    ['DIRECTION', data, 'geo:0,0?q=1 Quay, Hull(Harbour)'],
    ['DIRECTION', {}, 'geo:0,0?q=0,0()'],
    ['GAS_STATIONS', data, 'geo:53.7,0?q=gas+stations'],
  ])('%s acts at once, with %j', async (action, payload, url) => {
    await send(press('pickupReminder_7', action, payload));
    await settle();
    expect(openLink).toHaveBeenCalledWith(url);
    expect(navigateTo).not.toHaveBeenCalled();
    expect(recorded()).toEqual(['', '', false]);
  });

  // The last value stays false even at launch, because a known button returns before the flag for
  // the dashboard is set.
  test('can lead to the route of notifications', async () => {
    await send(press('geofenceAirportAssistance_7', 'TERMINAL_DIRECTION'));
    expect(navigateTo).toHaveBeenCalledWith({ pathname: 'localNotification' });
    expect(recorded()).toEqual(['geofenceAirportAssistance', '7', false]);
  });
});

describe('a press on the notification itself', () => {
  // The id is split at underscores and only the first two parts count, so 456 is dropped. A bare
  // number becomes the kind, with an empty trip.
  test.each([
    ['cmReturnReminder_123_456', 'cmReturnReminder', '123'],
    ['70001', '70001', ''],
  ])('that starts the app leaves the way to the dashboard: %s', async (id, kind, trip) => {
    await launchBy(press(id));
    expect(recorded()).toEqual([kind, trip, true]);
    expect(navigateTo).not.toHaveBeenCalled();
  });

  test('opens its route; only one from the background goes off the screen', async () => {
    handlers.inForeground(press('cmReturnReminder_1'));
    await settle();
    expect(navigateTo).toHaveBeenCalledTimes(1);
    expect(phone.cancelNotification).not.toHaveBeenCalled();

    handlers.inBackground(press('cmReturnReminder_2'));
    await settle();
    expect(navigateTo).toHaveBeenCalledTimes(2);
    expect(phone.cancelNotification).toHaveBeenCalledWith('cmReturnReminder_2');
    expect(recorded()).toEqual(['cmReturnReminder', '2', false]);
  });

  // The handler runs synchronously up to its own catch, so the crumb can be checked without
  // settling.
  test('never fails in the foreground, and leaves the number of the trip out of its crumb', () => {
    jest.mocked(navigateTo).mockImplementation(() => {
      throw new Error('No route');
    });
    handlers.inForeground(press('cmReturnReminder_70001'));
    expect(crashlyticsLogState).toHaveBeenLastCalledWith(
      'Error on baseForegroundHandler when trying to handle local notification. notification_id: cmReturnReminder, type: press',
    );
  });
});

test('a start without a press records nothing', async () => {
  await launchBy(null);
  expect(recorded()).toEqual(['', '', false]);
});
