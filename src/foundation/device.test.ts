/*
 * Checks what the app reports about the phone, its own version and the notification permission,
 * with fakes in place of the real version and the real request.
 */
import { Platform } from 'react-native';
import { getAppVersion, getOperatingSystem, getPlatform, requestNotificationPermission } from './device';
import { fillPorts } from './ports';
import { setStorageBoolean } from './storage';

// Only getVersion is replaced; the module's other exports stay as they are.
jest.mock('@/platform/app', () => ({
  ...jest.requireActual<object>('@/platform/app'),
  getVersion: () => '9.2.0',
}));

test('knows the phone', () => {
  expect([getPlatform(), getOperatingSystem()]).toEqual(['android', 'android 14']);
  const platform = jest.replaceProperty(Platform, 'OS', 'ios');
  // Passed uncalled, so that expect can catch the throw.
  expect(getPlatform).toThrow('Unsupported platform');
  platform.restore();
});

test("has the phone's version of the app, unless a developer fixes it", () => {
  expect(getAppVersion()).toBe('9.2.0');
  setStorageBoolean('manuallySetVersion', true);
  expect(getAppVersion()).toBe('8.1.0');
});

test('leaves the question about notifications to their owner', async () => {
  // Has to come before the call, which goes straight to this port.
  fillPorts({ requestNotificationPermission: async () => 'denied' });
  await expect(requestNotificationPermission()).resolves.toBe('denied');
});
