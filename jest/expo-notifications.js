/**
 * Stands in for the notifications library in unit tests. Permissions are granted, and what is
 * scheduled stays in a map that can be listed and cancelled through the library's own functions.
 * Constants come from the real package, and the functions are mocks that a test can inspect or
 * give another answer.
 */
const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' });
/**
 * The listener is not called by anything here. A test that wants an event can take it from the
 * mock's calls.
 */
const subscribe = () => ({ remove: jest.fn() });
/**
 * Lives as long as the loaded module, so a notification stays for later tests until it is
 * cancelled.
 */
const scheduled = new Map();

// The real names are spread first, so that those below win where both exist.
module.exports = {
  ...jest.requireActual('expo-notifications/build/Notifications.types'),
  ...jest.requireActual('expo-notifications/build/NotificationChannelManager.types'),
  ...jest.requireActual('expo-notifications/build/NotificationPermissions.types'),
  DEFAULT_ACTION_IDENTIFIER: 'expo.modules.notifications.actions.DEFAULT',

  getPermissionsAsync: jest.fn(granted),
  requestPermissionsAsync: jest.fn(granted),
  setNotificationChannelAsync: jest.fn(async () => null),
  setNotificationCategoryAsync: jest.fn(async () => ({})),
  setNotificationHandler: jest.fn(),
  registerTaskAsync: jest.fn(async () => null),

  scheduleNotificationAsync: jest.fn(
    async ({ identifier = `notification-${scheduled.size + 1}`, ...request }) => {
      // A known identifier replaces its entry. Without one, the first notification in an empty map
      // becomes notification-1.
      scheduled.set(identifier, { identifier, ...request });
      return identifier;
    },
  ),
  getAllScheduledNotificationsAsync: jest.fn(async () => [...scheduled.values()]),
  cancelScheduledNotificationAsync: jest.fn(async identifier => void scheduled.delete(identifier)),
  cancelAllScheduledNotificationsAsync: jest.fn(async () => scheduled.clear()),
  dismissNotificationAsync: jest.fn(async () => {}),
  dismissAllNotificationsAsync: jest.fn(async () => {}),

  addNotificationReceivedListener: jest.fn(subscribe),
  addNotificationResponseReceivedListener: jest.fn(subscribe),
  getLastNotificationResponse: jest.fn(() => null),
  clearLastNotificationResponse: jest.fn(),
};
