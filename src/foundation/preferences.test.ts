/*
 * Checks what the preference getters return for good, missing and damaged stored data. The tests
 * write either through the module's setters or, to plant damaged text, directly through the
 * storage functions, and then read back through the getters. They share one storage, so the hook
 * before each test has to empty the parts they use.
 */
import type * as Preferences from './preferences';
import {
  clearRenterDetails,
  getNotificationPermissionStatus,
  getRenterDetails,
  isFirebaseAnalyticsEnabled,
  isNotificationAllowed,
  isPickupReminderEnabled,
  isSavedSearchHistoryEnabled,
  readPersistentCookie,
  RENTER_DETAILS_KEY,
  setFirebaseAnalyticEnabled,
  setNotificationPermissionStatus,
  storePersistentCookie,
} from './preferences';
import {
  clearStoredCredentials,
  getStoredCredentials,
  setStorageString,
  setStoredCredentials,
  storageInstances,
} from './storage';

const noRenter = { emailAddress: '', firstName: '', lastName: '', phone: '', regionCode: '', phoneType: '' };

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  storageInstances.kapp.clear();
  // Cookies are kept apart from the plain storage, so clearing `kapp` doesn't reach them. Without
  // this the cookie test could not count on null at its start.
  clearStoredCredentials('persistentCookie');
});

test('every preference has a default', () => {
  expect([isSavedSearchHistoryEnabled(), isPickupReminderEnabled()]).toEqual([true, false]);
  expect(getNotificationPermissionStatus()).toBe('unknown');
  // Text that matches no known permission reads as `unknown`, just like a missing entry.
  setStorageString('notificationPermissionStatus', '');
  expect(getNotificationPermissionStatus()).toBe('unknown');
  setNotificationPermissionStatus('granted');
  expect(isNotificationAllowed()).toBe(true);
});

test('a development build can switch analytics off, a shipped one cannot', () => {
  setFirebaseAnalyticEnabled(false);
  expect(isFirebaseAnalyticsEnabled()).toBe(false);

  // The switch is a constant taken at import, so the module has to be loaded again with the mock
  // in place. There `!isDevelopmentBuild` is already true, and the stored choice isn't consulted.
  jest.isolateModules(() => {
    jest.doMock('./device', () => ({ ...jest.requireActual('./device'), isDevelopmentBuild: false }));
    const shipped = jest.requireActual<typeof Preferences>('./preferences');
    expect(shipped.isFirebaseAnalyticsEnabled()).toBe(true);
  });
});

test("keeps the renter's details, and has empty ones for what it can't read", () => {
  const renter = { ...noRenter, firstName: 'Ana', phone: '555' };
  setStorageString(RENTER_DETAILS_KEY, JSON.stringify(renter));
  expect(getRenterDetails()).toEqual(renter);
  clearRenterDetails();
  expect(getRenterDetails()).toEqual(noRenter);

  // In turn: JSON that breaks off, a list instead of a record, and a record whose member is a
  // number.
  for (const text of ['{"firstName":"A', '[]', '{"firstName":5}']) {
    setStorageString(RENTER_DETAILS_KEY, text);
    expect(getRenterDetails()).toEqual(noRenter);
  }
});

test('keeps cookies encrypted, with their dates, and tells none from an empty list', () => {
  expect(readPersistentCookie()).toBeNull();
  const cookie = {
    name: 'a',
    value: '1',
    path: '/',
    secure: true,
    expires: new Date('2030-01-01T00:00:00Z'),
  };
  storePersistentCookie([cookie]);
  expect(readPersistentCookie()).toEqual([cookie]);
  // The plain storage must hold nothing, while the encrypted entry holds the date as JSON text.
  // `readPersistentCookie` turns that text back into a `Date`.
  expect(storageInstances.kapp.getString('persistentCookie')).toBeNull();
  expect(getStoredCredentials('persistentCookie')).toContain('2030-01-01');
  storePersistentCookie([]);
  expect(readPersistentCookie()).toEqual([]);
});

test('leaves out cookies that were stored wrongly', () => {
  // Only the first has text for both name and value; its unreadable date becomes undefined instead
  // of costing the cookie.
  setStoredCredentials([{ name: 'a', value: '1', expires: 'soon' }, { name: 'b' }, null], 'persistentCookie');
  expect(readPersistentCookie()).toEqual([{ name: 'a', value: '1', expires: undefined }]);
  setStoredCredentials({}, 'persistentCookie');
  expect(readPersistentCookie()).toBeNull();
});
