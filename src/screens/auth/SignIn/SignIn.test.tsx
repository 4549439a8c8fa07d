/*
 * Runs the whole sign-in screen against the app's own store, with navigation, biometrics and some
 * service calls replaced by mocks. `open` renders it with route params, `type` and `press` act as
 * the user, and `visible` reads from the store which modal is open. The tests then check how often
 * and with what `loginService` was called, which modal remains and what was stored. Store, storage
 * and mocks outlive a single test, so `beforeEach` has to clear them.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { getLocales } from 'expo-localization';
import { Provider } from 'react-redux';

import {
  clearStoredCredentials,
  ENROLLMENT_ENTRY_KEY,
  getStoredCredentials,
  setStorageBoolean,
  setStoredCredentials,
} from '@/foundation/storage';
import { dismissToScreen, useLocalRouteParams } from '@/navigation';
import { fakeRouter } from '@/navigation/testing';
import { authenticate } from '@/platform/biometrics';
import { fetchKplusTermsAndConditions } from '@/services/calls/content';
import * as session from '@/services/calls/session';
import { hideModal, showModal } from '@/state/app-slices';
import { selectModalVisible } from '@/state/selectors/app-ui';
import { store } from '@/state/store';
import { SignIn } from './SignIn';
import { SignInFormTestID } from './styles';

jest.mock('@/navigation', () => ({
  dismissToScreen: jest.fn(),
  navigateTo: jest.fn(),
  useLocalRouteParams: jest.fn(() => ({})),
}));
jest.mock('@/platform/biometrics');
// Only these three calls are replaced; the rest of the module stays real. `loginService` and
// `getCurrentSession` get their answers in `beforeEach`, while `logout` succeeds from the start.
jest.mock('@/services/calls/session', () => ({
  ...jest.requireActual<object>('@/services/calls/session'),
  loginService: jest.fn(),
  getCurrentSession: jest.fn(),
  logout: jest.fn(async () => ({})),
}));
jest.mock('@/services/calls/content', () => ({
  ...jest.requireActual<object>('@/services/calls/content'),
  fetchKplusTermsAndConditions: jest.fn(async () => ({})),
}));

const loginService = jest.mocked(session.loginService);
const answer = (logged_in: boolean) =>
  ({ tovo: { logged_in } }) as unknown as Awaited<ReturnType<typeof session.getCurrentSession>>;
const success = {} as Awaited<ReturnType<typeof session.loginService>>;

const noNetwork = { alternativeError: 'ERR_NETWORK' };
const refusal = (code: string) => ({ code, message: `Refused: ${code}` });
/**
 * Lets a query find the banner and the fields while an open modal hides the screen below it from
 * accessibility.
 */
const behindModals = { includeHiddenElements: true };
const visible = () => selectModalVisible(store.getState());

function open(params: Record<string, string> = {}) {
  jest.mocked(useLocalRouteParams).mockReturnValue(params);
  render(
    <Provider store={store}>
      <SignIn />
    </Provider>,
  );
}

const type = (field: 'username' | 'password', text: string) =>
  fireEvent.changeText(screen.getByTestId(SignInFormTestID[field]), text);
/**
 * The focus goes before the screen is unmounted, so code that asks the router afterwards finds the
 * screen left.
 */
const goBack = () => {
  fakeRouter.isFocused = false;
  screen.unmount();
};
const press = (id: string) => fireEvent.press(screen.getByTestId(id));

// `clearAllMocks` forgets recorded calls but keeps implementations. `loginService` therefore needs
// `mockReset` as well: a rejection queued by one test and never used would otherwise hit the first
// sign-in of the next.
beforeEach(() => {
  jest.clearAllMocks();
  loginService.mockReset().mockResolvedValue(success);
  jest.mocked(session.getCurrentSession).mockResolvedValue(answer(false));
  for (const level of ['warn', 'error'] as const) jest.spyOn(console, level).mockImplementation();
  hideModal();
  clearStoredCredentials();
});

// Each row lists the failures in order, the modal that remains and the number of attempts. In 'a
// network that comes and goes' the first attempt finds no network and the second is refused with
// RNTR00720: two calls, and `defaultError` is open. RNTR01401 ends after one call; a second would
// get the default success from `beforeEach`, and the counts would no longer match.
test.each([
  ['a wrong password', [refusal('RNTR01401')], '', 1],
  ['a locked account', [refusal('RNTR00719')], 'defaultError', 1],
  ['a forced update', [null], '', 1],
  ['no network', [noNetwork, noNetwork], '', 2],
  ['a network that comes and goes', [noNetwork, refusal('RNTR00720')], 'defaultError', 2],
  ['a refusal without a reason', [refusal('401'), refusal('401')], '', 2],
])('%s counts as one failure, and the loader goes', async (_, failures, modal, attempts) => {
  for (const failure of failures) loginService.mockRejectedValueOnce(failure);
  open();
  type('username', 'alice@example.com');
  type('password', 'secret');
  press(SignInFormTestID.signIn);
  await screen.findByText(/Login_error_title/, behindModals);
  expect(visible()).toBe(modal);
  // The server's own words appear once when a modal is open, and nowhere when the banner alone
  // tells of the failure.
  expect(screen.queryAllByText(/^Refused/)).toHaveLength(modal ? 1 : 0);
  expect(screen.getByTestId(SignInFormTestID.password, behindModals).props.value).toBe('secret');
  // Only the last attempt may tell of a missing network.
  expect(loginService.mock.calls.map(([, , options]) => options?.skipShowNetworkErrorModal ?? false)).toEqual(
    attempts === 1 ? [true] : [true, false],
  );
});

// With a session reported as open, the first refusal leads to one logout and a second attempt with
// the same payload. The button is pressed twice, yet `loginService` is called two times and not
// four, so the second press starts nothing. The loyalty number K1 takes the place of the username
// field and is sent and stored as the username. The enrollment entry is gone after the success.
test('a session in the way is left before the second attempt, which signs in', async () => {
  loginService.mockRejectedValueOnce(refusal('401'));
  jest.mocked(session.getCurrentSession).mockResolvedValue(answer(true));
  setStoredCredentials({ password: 'new' }, ENROLLMENT_ENTRY_KEY);
  open({ loyaltyNumber: 'K1' });
  expect(screen.queryByTestId(SignInFormTestID.username)).toBeNull();
  type('password', 'secret');
  press(SignInFormTestID.signIn);
  press(SignInFormTestID.signIn);
  await waitFor(() => expect(dismissToScreen).toHaveBeenCalledTimes(1));

  expect(session.logout).toHaveBeenCalledTimes(1);
  const credentials = { username: 'K1', password: 'secret' };
  const payload = { ...credentials, remember_credentials: false };
  expect(loginService.mock.calls.map(([sent]) => sent)).toEqual([payload, payload]);
  expect(JSON.parse(getStoredCredentials() ?? '')).toEqual(credentials);
  expect(getStoredCredentials(ENROLLMENT_ENTRY_KEY)).toBeNull();
  expect(visible()).toBe('');
});

// The promise stays open until `answer` is called, so the screen can close while the sign-in is
// still under way. `sessionTimeout` plays a modal that something else has opened since: the late
// result may neither close nor replace it, nor navigate. The row without a failure resolves
// instead of rejecting.
test.each([
  ['a locked account', refusal('RNTR00719')],
  ['new terms', refusal('TARQ_LOGIN_TERMS_AND_CONDITIONS_ACCEPT_VERSION_MISMATCH')],
  ['a success', undefined],
])('whoever closed the screen meanwhile is left in peace by %s', async (_, failure) => {
  let answer = () => {};
  loginService.mockReturnValueOnce(
    new Promise((resolve, reject) => (answer = () => (failure ? reject(failure) : resolve(success)))),
  );
  open({ emailAddress: 'alice@example.com' });
  type('password', 'secret');
  press(SignInFormTestID.signIn);
  await waitFor(() => expect(loginService).toHaveBeenCalledTimes(1));
  goBack();
  showModal('sessionTimeout');
  await act(async () => answer());
  expect(visible()).toBe('sessionTimeout');
  expect(dismissToScreen).not.toHaveBeenCalled();
});

// Stored credentials and the opt-in bring up the fingerprint prompt as soon as the screen opens.
// The sign-in still goes out after the screen has closed, but no modal may remain.
test('a fingerprint given after the screen has closed leaves no loader behind', async () => {
  let answer = () => {};
  jest
    .mocked(authenticate)
    .mockReturnValueOnce(new Promise(resolve => (answer = () => resolve({ success: true }))));
  setStoredCredentials({ username: 'K1', password: 'secret' });
  setStorageBoolean('hasOptedInBiometricSignIn', true);
  open();
  await waitFor(() => expect(authenticate).toHaveBeenCalledTimes(1));
  // `beforeEach` does not reset the opt-in, so without this line later tests would start with it.
  setStorageBoolean('hasOptedInBiometricSignIn', false);
  goBack();
  await act(async () => answer());
  await waitFor(() => expect(loginService).toHaveBeenCalledTimes(1));
  expect(visible()).toBe('');
});

// The call resolves with messages in place of terms and does not reject, so awaiting it is not
// enough to know that the terms are there. The general error has to open, not the terms.
test('new terms that do not load are not asked for', async () => {
  const unreadable = { messages: [{ code: 'ERR_NETWORK', message: 'Refused', priority: 'ERROR' }] };
  jest.mocked(fetchKplusTermsAndConditions).mockResolvedValueOnce(unreadable as never);
  loginService.mockRejectedValueOnce(refusal('TARQ_LOGIN_TERMS_AND_CONDITIONS_ACCEPT_VERSION_MISMATCH'));
  open({ emailAddress: 'alice@example.com' });
  type('password', 'secret');
  press(SignInFormTestID.signIn);
  await screen.findByText(/reachability_details/);
  expect(visible()).toBe('defaultError');
});

test('the terms go with the screen below them', () => {
  open();
  act(() => void showModal('termsAndConditionsModal'));
  expect(screen.getByTestId('termsAndConditionsModalAccept')).toBeTruthy();
  screen.unmount();
  expect(visible()).toBe('');
});

test('a masked text is told at once, and Americans stay signed in unless they say otherwise', async () => {
  const [locale] = getLocales();
  jest.mocked(getLocales).mockReturnValue([{ ...locale!, regionCode: 'US' }]);
  open();
  expect(screen.getByTestId(SignInFormTestID.keepSignIn)).toBeChecked();
  type('username', 'a•••@example.com');
  await screen.findByText(/login_unrecognized_characters_inline_error/);
  // Put back by hand, because `clearAllMocks` would leave the US region in place.
  jest.mocked(getLocales).mockReturnValue([locale!]);
});
