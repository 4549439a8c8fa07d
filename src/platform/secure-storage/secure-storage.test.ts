/*
 * Checks how the secure store makes, finds and replaces its key, and when the data behind it
 * survive. Opening the store again stands for a new start of the app. Failures are queued on the
 * mocked key store for single calls, so their number must match the reads that the code makes.
 */
import { getItem, setItem } from 'expo-secure-store';
import { openSecureStore } from './index';

const KEY_NAME = 'store.key';

test('makes its own key once and finds its data again with it', () => {
  openSecureStore(KEY_NAME).setString('login', 'secret');
  const key = getItem(KEY_NAME);

  expect(key).toMatch(/^[\w-]{32}$/);
  expect(new Set(key).size).toBeGreaterThan(8);
  expect(openSecureStore(KEY_NAME).getString('login')).toBe('secret');
  expect(getItem(KEY_NAME)).toBe(key);
});

test('starts empty, with a new key, when the phone has lost the key', () => {
  openSecureStore(KEY_NAME).setString('login', 'secret');
  // Null means that there is no key, unlike an error: a new one is made at once and the old data
  // are deleted.
  jest.mocked(getItem).mockReturnValueOnce(null);

  const store = openSecureStore(KEY_NAME);
  expect(store.getString('login')).toBeNull();

  store.setString('login', 'new secret');
  expect(openSecureStore(KEY_NAME).getString('login')).toBe('new secret');
});

test('drops nothing while the phone fails to read the key, and tries more than once', () => {
  const fail = () => {
    throw new Error('The key store is busy');
  };
  openSecureStore(KEY_NAME).setString('login', 'secret');
  // Three failures use up all tries of one `readKey`. The error has no `ERR_DECRYPT` code, so it
  // doesn't count towards a lost key.
  for (let tries = 0; tries < 3; tries += 1) jest.mocked(getItem).mockImplementationOnce(fail);
  expect(() => openSecureStore(KEY_NAME)).toThrow('busy');

  jest.mocked(getItem).mockImplementationOnce(fail).mockImplementationOnce(fail);
  expect(openSecureStore(KEY_NAME).getString('login')).toBe('secret');
});

test('drops nothing when the phone takes no new key', () => {
  openSecureStore(KEY_NAME).setString('login', 'secret');
  jest.mocked(getItem).mockReturnValueOnce(null);
  // The new key is stored before the old data are deleted, so an error here leaves them in place.
  jest.mocked(setItem).mockImplementationOnce(() => {
    throw new Error('Could not encrypt');
  });

  expect(() => openSecureStore(KEY_NAME)).toThrow('Could not encrypt');
  expect(openSecureStore(KEY_NAME).getString('login')).toBe('secret');
});

test('replaces a key that five starts in a row could not read, in a keychain that still works', () => {
  const { broken } = jest.requireMock<{ broken: Set<string> }>('expo-secure-store');
  const start = () => openSecureStore(KEY_NAME).getString('login');
  const failFourTimes = () => {
    broken.add('');
    for (let starts = 0; starts < 4; starts += 1) expect(start).toThrow('decrypt');
  };
  openSecureStore(KEY_NAME).setString('login', 'secret');

  failFourTimes();
  broken.clear();
  // A successful read clears the count, so the next four failures start from zero again; only the
  // fifth in a row gives up the key.
  expect(start()).toBe('secret');
  failFourTimes();
  expect(start()).toBeNull();

  openSecureStore(KEY_NAME).setString('login', 'new secret');
  expect(start()).toBe('new secret');
});
