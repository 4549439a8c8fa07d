/*
 * Checks the registry through its exported functions on one map shared by the module, with jest
 * mocks as the cancel functions.
 */
import {
  addService,
  cancelAllServices,
  cancelService,
  CancelServicesKey,
  getServiceKeys,
  removeService,
} from './cancel-registry';

const { login, logout, session } = CancelServicesKey;

// Empties the shared map, so that no key left by one test reaches the next.
afterEach(cancelAllServices);

test('The end of an older call leaves the newer one of its key in place', () => {
  const [older, newer] = [jest.fn(), jest.fn()];
  addService(session)(older);
  addService(session)(newer);
  // The key now holds `newer`, so this deletes nothing.
  removeService(session, older);
  cancelService(session);
  // Finds no entry, since the first cancel deleted it: `newer` stays at one call.
  cancelService(session);
  expect(older).not.toHaveBeenCalled();
  expect(newer).toHaveBeenCalledTimes(1);
});

test('Signing out cancels every call but itself, and forgets all', () => {
  const [other, signOut] = [jest.fn(), jest.fn()];
  addService(login)(other);
  addService(logout)(signOut);
  cancelAllServices();
  expect(other).toHaveBeenCalledTimes(1);
  // The sign-out is skipped when cancelling, yet its key is gone too, as the map is cleared first.
  expect(signOut).not.toHaveBeenCalled();
  expect(getServiceKeys()).toEqual([]);
});
