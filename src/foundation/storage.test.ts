/*
 * Checks what the storage functions answer for absent values, which stores a clear reaches and how
 * credentials are kept entry by entry. The first three tests share the module imported here and
 * the stores it opened. The last one loads a second copy, because the encrypted store is opened
 * once, while the module loads.
 */
import type * as Storage from './storage';
import {
  clearKAPPStore,
  clearStoredCredentials,
  getStorageArray,
  getStorageBoolean,
  getStorageString,
  getStoredCredentials,
  removeFromStorage,
  setStorageArray,
  setStorageBoolean,
  setStorageString,
  setStoredCredentials,
} from './storage';

test('has an empty text for what was never written, and null for a boolean or list', () => {
  expect([getStorageString('a'), getStorageBoolean('a'), getStorageArray('a')]).toEqual(['', null, null]);
  // A stored false must stay apart from null, which stands for a key without a value.
  setStorageBoolean('a', false);
  expect(getStorageBoolean('a')).toBe(false);
  removeFromStorage('a');
  expect(getStorageBoolean('a')).toBeNull();
});

test('keeps its instances apart, and clears all but the credentials', () => {
  setStorageString('a', 'app');
  setStorageArray('a', [1], 'language');
  setStoredCredentials({ username: 'ana', password: 'x' });
  expect([getStorageString('a'), getStorageArray('a', 'language')]).toEqual(['app', [1]]);

  clearKAPPStore();
  expect([getStorageString('a'), getStorageArray('a', 'language')]).toEqual(['', null]);
  expect(getStoredCredentials()).toBe('{"username":"ana","password":"x"}');
});

test('keeps each entry of the credentials for itself', () => {
  setStoredCredentials({ username: 'ana' });
  setStoredCredentials({ username: 'bo' }, 'tempSecureStore');
  // An empty entry name makes the setter do nothing and the getter answer null.
  setStoredCredentials({ username: 'nobody' }, '');
  // Without an argument only the default entry goes, so the text for "bo" stays.
  clearStoredCredentials();
  expect([undefined, 'tempSecureStore', ''].map(entry => getStoredCredentials(entry))).toEqual([
    null,
    '{"username":"bo"}',
    null,
  ]);
});

test('works without credentials on a phone that has no safe place for them', () => {
  const error = jest.spyOn(console, 'error').mockImplementation();
  // The fresh module registry makes the storage module run again and meet the opener that throws.
  jest.isolateModules(() => {
    jest.doMock('@/platform/secure-storage', () => ({
      openSecureStore: () => {
        throw new Error('No key store');
      },
    }));
    const storage = jest.requireActual<typeof Storage>('./storage');
    storage.setStoredCredentials({ username: 'ana' });
    storage.clearStoredCredentials();
    expect(storage.getStoredCredentials()).toBeNull();
  });
  // The one error comes from the failed opening; the three calls after it find no store and stay
  // quiet.
  expect(error).toHaveBeenCalledTimes(1);
  error.mockRestore();
});
