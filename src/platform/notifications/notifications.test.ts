/*
 * Runs the notification module against a mocked `expo-notifications` and a mocked app state, and
 * checks that a press arrives once and with the right place. `start` loads the modules afresh and
 * returns `press`, which plays the phone, and `handle`, which sets handlers that write to `heard`.
 * A press sent before `handle` waits for it, so their order matters. Fake timers also drive
 * `Date.now()`, on which the choice between background and foreground depends.
 */
import type * as ExpoNotifications from 'expo-notifications';
import type { AppState } from '../app';
import type * as Geofences from '../geofences';
import { noticeData } from '../geofences/notice';
import type * as Storage from '../storage';
import type * as Notifications from './index';

/**
 * Filled with the newest listener when the loaded code subscribes. Jest lets a hoisted mock
 * factory use an outer variable only when its name begins with `mock`.
 */
let mockChangeAppState: (state: AppState) => void;
jest.mock('../app', () => ({
  getAppState: () => 'active',
  onAppStateChange: (listener: (state: AppState) => void) => (mockChangeAppState = listener),
}));

const BODY = 'expo.modules.notifications.actions.DEFAULT';

/** A press as the phone reports it. */
function response(identifier: string, actionIdentifier = BODY, data: object = { phone: '1' }) {
  const notification = { date: 0, request: { identifier, content: { data }, trigger: null } };
  return { actionIdentifier, notification } as unknown as ExpoNotifications.NotificationResponse;
}

/** Starts the app's scripts, after a press on a notification or without one. */
function start(launch: ExpoNotifications.NotificationResponse | null = null) {
  // New module instances give each start its own inbox and place; otherwise handlers or an untaken
  // launch press would carry over.
  jest.resetModules();
  const phone = jest.mocked(require('expo-notifications') as typeof ExpoNotifications);
  phone.addNotificationResponseReceivedListener.mockClear();
  // Set before `./index` loads, so that the answer is there however early the module asks for it.
  phone.getLastNotificationResponse.mockReturnValue(launch);
  const notifications = require('./index') as typeof Notifications;
  const geofences = require('../geofences') as typeof Geofences;

  const heard: string[] = [];
  return {
    notifications,
    geofences,
    heard,
    press: (pressed: ExpoNotifications.NotificationResponse) =>
      phone.addNotificationResponseReceivedListener.mock.calls.forEach(([listener]) => listener(pressed)),
    handle: () =>
      notifications.handleNotificationPresses({
        inBackground: ({ notification, action }) => heard.push(`background ${notification.id} ${action}`),
        inForeground: ({ notification, action }) => heard.push(`foreground ${notification.id} ${action}`),
      }),
  };
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('every press comes once: the one that started the app, early ones and all later ones', async () => {
  const { notifications, press, handle, heard } = start(response('launch', 'CALL'));
  // Same id and action as the launch press, so the inbox drops it as long as that one is not
  // taken. `early` differs, and waits for `handle`.
  press(response('launch', 'CALL'));
  press(response('early'));
  handle();
  expect(heard).toEqual(['foreground early undefined']);

  expect(await notifications.takeLaunchPress()).toEqual({
    notification: { id: 'launch', data: { phone: '1' } },
    action: 'CALL',
  });
  expect(await notifications.takeLaunchPress()).toBeNull();
  // Taking the launch press cleared it, so an equal press now counts as a new one.
  press(response('launch', 'CALL'));
  expect(heard).toEqual(['foreground early undefined', 'foreground launch CALL']);
});

// The phone takes the app from the front for the press itself, and may report that before or after it.
test.each<[string, string, (press: () => void) => void]>([
  [
    'in front',
    'foreground',
    press => {
      mockChangeAppState('background');
      press();
      mockChangeAppState('active');
    },
  ],
  [
    'in front, and reported back there first',
    'foreground',
    press => {
      // Away for 0 ms, less than `BLINK_MS`, so `returnedAt` stays as it was and the return
      // doesn't count as one from the background.
      mockChangeAppState('background');
      mockChangeAppState('active');
      press();
    },
  ],
  [
    'in the background',
    'background',
    press => {
      mockChangeAppState('background');
      jest.advanceTimersByTime(5000);
      press();
    },
  ],
  [
    'in the background, and reported in front first',
    'background',
    press => {
      mockChangeAppState('background');
      jest.advanceTimersByTime(5000);
      // Back after 5000 ms, so `returnedAt` is set to now; the press comes 0 ms later, within the
      // 1000 ms that still count as background.
      mockChangeAppState('active');
      press();
    },
  ],
])('a press while the app is %s', (_case, place, happen) => {
  const { press, handle, heard } = start();
  handle();
  jest.advanceTimersByTime(5000);
  happen(() => press(response('pickupReminder_1')));
  expect(heard).toEqual([`${place} pickupReminder_1 undefined`]);
});

test("a press on a geofence's notice is a tap, and waits in the store while nobody listens", () => {
  const notice = response('geofenceAirportAssistance_1', 'OPEN', noticeData);
  const { notifications, geofences, press, handle, heard } = start(notice);
  const { openStore } = require('../storage') as typeof Storage;
  handle();
  expect(openStore('kapp').getString('GEOFENCE_NOTIFICATION_ID')).toBe('geofenceAirportAssistance_1');

  // Reset by hand, so that the second look in the store shows that a tap somebody hears is not
  // kept there as well.
  openStore('kapp').setString('GEOFENCE_NOTIFICATION_ID', '');
  geofences.onGeofenceTap(id => heard.push(`tap ${id}`));
  press(notice);
  expect(heard).toEqual(['tap geofenceAirportAssistance_1']);
  expect(openStore('kapp').getString('GEOFENCE_NOTIFICATION_ID')).toBe('');
  return expect(notifications.takeLaunchPress()).resolves.toBeNull();
});
