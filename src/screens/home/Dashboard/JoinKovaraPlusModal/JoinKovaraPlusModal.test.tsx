/*
 * Tests when the modal that invites a guest to join appears, and what answering it leaves behind.
 * The booking is read from storage under `KEY`, and the modal runs against the real store, with
 * navigation, focus and the calendar replaced. Store and storage outlive a single test, so each
 * starts from a reset.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { useIsFocused } from 'expo-router';
import { Provider } from 'react-redux';

import { setNuviState } from '@/client-library/actions/nuvi-state';
import { getStorageString, setStorageString } from '@/foundation/storage';
import { navigateTo } from '@/navigation';
import { hideModal } from '@/state/app-slices';
import { globalDispatch } from '@/state/global-store';
import { key } from '@/state/selecting';
import { selectJoinedKPlusFrom } from '@/state/selectors/app-ui';
import { clearJoinedKPlusFrom } from '@/state/slices/account';
import { store } from '@/state/store';
import { JoinKovaraPlusModal } from './JoinKovaraPlusModal';

// Focus is a mock function, so a test can move the user off the dashboard and back.
jest.mock('expo-router', () => ({ useIsFocused: jest.fn(() => true), useFocusEffect: () => undefined }));
jest.mock('@/navigation', () => ({ navigateTo: jest.fn() }));
// Only the calendar call is replaced; the module's other exports stay real.
jest.mock('@/state/formatters/calendar-events', () => ({
  ...jest.requireActual<object>('@/state/formatters/calendar-events'),
  addEventToCalendar: jest.fn(async () => undefined),
}));

const event = { title: 'Pick-up', startDate: '2030-05-01T09:00:00.000Z' };
const booking = {
  showModal: true,
  pickupDateTime: '2030-05-01T09:00:00.000Z',
  returnDateTime: '2030-05-03T09:00:00.000Z',
  pickupEventDetails: event,
  returnEventDetails: { ...event, title: 'Return' },
  confirmationNumber: '80001',
};
const KEY = 'firstUnauthReservation';
/**
 * A function, because `rerender` needs a new element: React may skip one that it has already
 * rendered.
 */
const modal = () => (
  <Provider store={store}>
    <JoinKovaraPlusModal />
  </Provider>
);
const title = /reservation_confirm_modal_title/;

// `clearAllMocks` forgets calls but keeps return values, so a test that changes the focus has to
// set it back itself.
beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation();
  hideModal();
  clearJoinedKPlusFrom();
  setStorageString(KEY, JSON.stringify(booking));
});

test.each([
  'apppref_join_kovara_plus_link',
  'reservation_confirm_modal_cal',
  'save_res_locally_modal_close_button',
])('is answered for good by "%s"', async button => {
  render(modal());
  fireEvent.press(screen.getByText(new RegExp(button)));
  await waitFor(() => expect(screen.queryByText(title)).toBeNull());
  // The booking stays in storage with only `showModal` turned off, which keeps the modal from
  // returning.
  expect(JSON.parse(getStorageString(KEY))).toEqual({ ...booking, showModal: false });

  // Of the three keys only `apppref_join_kovara_plus_link` contains `join`. That button records
  // the origin and navigates once; the other two do neither.
  const isJoining = button.includes('join');
  expect(selectJoinedKPlusFrom(store.getState())).toBe(isJoining ? 'dashboard' : '');
  expect(jest.mocked(navigateTo).mock.calls).toEqual(isJoining ? [[{ pathname: 'enrollmentStep1' }]] : []);
});

test('never comes for who has signed in since, nor for who is there after them', () => {
  const signIn = (isSignedIn: boolean) =>
    void globalDispatch(setNuviState(key('nuvi.session.tovo.logged_in'), isSignedIn));
  signIn(true);
  render(modal());
  expect(screen.queryByText(title)).toBeNull();
  // Signing out again must not bring the modal back. It also leaves the shared store signed out
  // for the next test.
  act(() => signIn(false));
  expect(screen.queryByText(title)).toBeNull();
});

test('waits until the user is on the dashboard, and passes over what it can not read', () => {
  jest.mocked(useIsFocused).mockReturnValue(false);
  const { rerender } = render(modal());
  expect(screen.queryByText(title)).toBeNull();
  jest.mocked(useIsFocused).mockReturnValue(true);
  // Storage is untouched in between, so the focus alone makes the modal appear.
  rerender(modal());
  expect(screen.getByText(title)).toBeTruthy();

  screen.unmount();
  hideModal();
  // Cut off after a readable `"showModal":true`, so the modal must stay away because parsing
  // fails, not because the flag is missing.
  setStorageString(KEY, '{"showModal":true,');
  render(modal());
  expect(screen.queryByText(title)).toBeNull();
});
