/*
 * Runs the biometric sign-in with the prompt and the session calls mocked, and judges it by the
 * calls made, the modal in the app state and the credentials left in storage. Before each test
 * everything is set for a success: stored credentials, the opt-in, a passed prompt and an accepted
 * login. A test then changes the one condition it is about.
 */
import { getStoredCredentials, setStorageBoolean, setStoredCredentials } from '@/foundation/storage';
import { authenticate } from '@/platform/biometrics';
import { loginService, logout } from '@/services/calls/session';
import { hideModal } from '@/state/app-slices';
import { globalState } from '@/state/global-store';
import { selectModalText, selectModalVisible } from '@/state/selectors/app-ui';
import '@/state/store';
import { biometricsSignIn } from './biometrics-sign-in';
import { callUnderLoader } from './testing';

jest.mock('@/platform/biometrics');
jest.mock('@/services/calls/session');

const signInSuccess = jest.fn();
const caller = {
  signInSuccess,
  underLoader: callUnderLoader(),
  keepSignIn: true,
  callUsModalId: 'lookupUpcomingCallUsError',
} as const;
const credentials = { username: 'K1', password: 'secret' };
/**
 * Functions, so that they read the state after the sign-in and not the one at load time.
 */
const shownModal = () => selectModalVisible(globalState());
const shownText = () => selectModalText(globalState());

beforeEach(() => {
  // This forgets recorded calls but keeps mocked answers, so the answers are set anew below.
  // Otherwise a rejection from one test would reach the next.
  jest.clearAllMocks();
  jest.spyOn(console, 'error').mockImplementation();
  hideModal();
  setStoredCredentials(credentials);
  setStorageBoolean('hasOptedInBiometricSignIn', true);
  jest.mocked(authenticate).mockResolvedValue({ success: true });
  jest.mocked(loginService).mockResolvedValue({} as never);
});

test('A finger signs in with what is remembered, after a sign-out when the member only confirms', async () => {
  await biometricsSignIn(caller);
  expect(logout).not.toHaveBeenCalled();
  expect(loginService).toHaveBeenCalledWith({ ...credentials, remember_credentials: true });
  expect(signInSuccess).toHaveBeenCalled();
  // The second run adds a loyalty number equal to the stored username. It has to come after the
  // check that logout was not called, because the mock counts over both runs.
  await biometricsSignIn({ ...caller, loyaltyNumber: 'K1' });
  expect(logout).toHaveBeenCalled();
});

test('Nobody is asked who has not switched it on', async () => {
  setStorageBoolean('hasOptedInBiometricSignIn', false);
  await biometricsSignIn(caller);
  expect(authenticate).not.toHaveBeenCalled();
});

// Cancelling is the user's own choice and shows no modal; a prompt that can't work shows the
// default error.
test.each([
  ['user_cancel', ''],
  ['not_enrolled', 'defaultError'],
])('After the prompt ended with "%s" the modal is "%s"', async (error, modal) => {
  jest.mocked(authenticate).mockResolvedValue({ success: false, error });
  await biometricsSignIn(caller);
  expect(shownModal()).toBe(modal);
  expect(loginService).not.toHaveBeenCalled();
});

// The columns after the error are the modal, its text and whether the credentials stay. Only wrong
// credentials erase them. An error displayed as "callus" opens the modal that the caller named,
// with no text. The last row rejects with null, so the error can't be assumed to be an object.
test.each([
  ['wrong credentials', { code: 'RNTR01401', message: 'Wrong' }, 'defaultError', 'Wrong', false],
  [
    'a locked account',
    { code: 'A', message: 'Call', display_as: 'callus' },
    'lookupUpcomingCallUsError',
    '',
    true,
  ],
  ['a missing network', { alternativeError: 'ERR_NETWORK' }, '', '', true],
  ['a forced update', null, '', '', true],
])('A sign-in that fails for %s', async (_, error, modal, text, isRemembered) => {
  jest.mocked(loginService).mockRejectedValue(error);
  await biometricsSignIn(caller);
  expect([shownModal(), shownText()]).toEqual([modal, text]);
  expect(getStoredCredentials() !== null).toBe(isRemembered);
});

test('Credentials that are cut off are forgotten, and no finger is asked for them', async () => {
  // Replaces the full record from the setup with one that has no password.
  setStoredCredentials({ username: 'K1' });
  await biometricsSignIn(caller);
  expect(authenticate).not.toHaveBeenCalled();
  expect(getStoredCredentials()).toBeNull();
});
